import type {Reply, Route} from '../route';
import {issueToken, isValid, readToken, type TokenKind} from '../tokens';
import type {World} from '../world';

const GRANTS: Readonly<Record<string, {field: string; kind: TokenKind}>> = {
  authorization_code: {field: 'code', kind: 'code'},
  refresh_token: {field: 'refresh_token', kind: 'refresh'},
};

/** What the log-in page hands to the app once somebody has signed in. It can be traded once. */
export const issueCode = (world: World, personId: string) => issueToken(world, 'code', personId);

const refused: Reply = {status: 400, json: {error: 'invalid_grant'}};

export const identityRoutes: Route[] = [
  [
    'POST',
    '/identity/token',
    ({url: {searchParams}}, world) => {
      const grant = GRANTS[searchParams.get('grant_type') ?? ''];
      const token = grant && readToken(searchParams.get(grant.field));
      const isForApp =
        searchParams.get('p') === 'B2C_1A_CUSTOMER_SIGNUPORSIGNIN' &&
        searchParams.get('redirect_uri') === 'korbelundapp://auth.code' &&
        searchParams.get('scope')?.split(' ').includes('offline_access');
      if (!grant || !isForApp || !isValid(token, grant.kind) || world.usedCodes.includes(token.serial))
        return refused;
      if (token.kind === 'code') world.usedCodes.push(token.serial);
      return {
        json: {
          access_token: issueToken(world, 'login', token.holder),
          expires_in: world.tokenLifetimes.login,
          refresh_token: issueToken(world, 'refresh', token.holder),
          refresh_token_expires_in: world.tokenLifetimes.refresh,
        },
      };
    },
  ],
];
