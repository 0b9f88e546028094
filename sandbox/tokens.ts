import type {World} from './world';

export type TokenKind = 'login' | 'refresh' | 'device' | 'booking' | 'code' | 'attestation';

/** The holder is a person, a device or a booking. */
export type Token = {kind: TokenKind; holder: string; expiresAt: number; serial: number};

/** In seconds. */
export const TOKEN_LIFETIMES: Readonly<Record<TokenKind, number>> = {
  login: 3600,
  refresh: 14 * 86_400,
  device: 86_400,
  booking: 3600,
  code: 300,
  attestation: 3600,
};

/**
 * A token says itself what it is for, beginning with its kind. So the world keeps none, and those that an
 * app has stored still count after the sandbox was started anew. It also runs by the real time: moving the
 * clock of the airline signs nobody out.
 */
export const issueToken = (world: World, kind: TokenKind, holder: string) => {
  world.issuedTokens += 1;
  const expiresAt = Date.now() + world.tokenLifetimes[kind] * 1000;
  const token: Token = {kind, holder, expiresAt, serial: world.issuedTokens};
  return `${kind}.${Buffer.from(JSON.stringify(token)).toString('base64url')}`;
};

export const readToken = (text?: string | null): Token | undefined => {
  try {
    return JSON.parse(Buffer.from(text?.split('.')[1] ?? '', 'base64url').toString());
  } catch {
    return undefined;
  }
};

export const isValid = (token: Token | undefined, ...kinds: TokenKind[]): token is Token =>
  token !== undefined && kinds.includes(token.kind) && token.expiresAt > Date.now();

/** The token that came with a call: routes learn from it whose data to show. */
export const bearerOf = (headers: Headers) =>
  readToken(headers.get('authorization')?.replace(/^Bearer /, ''));
