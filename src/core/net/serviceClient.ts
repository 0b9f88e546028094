import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import {HTTPContentTypes, HTTPHeaders} from './httpConstants';
import type {Kind, Wire} from './wireRecord';

/**
 * A typed client of a whole service, from one table of its operations. The app itself uses none: its stores go through
 * `httpService`, which knows the tokens, and a client has to be told how to come by one.
 */

type PathParameters = {
  sessionId: string;
  flightId: string;
  passengerNumber: number;
  productCode: string;
  bookingReference: string;
  paymentMethod: string;
  transactionId: string;
};
type QueryParameters = {
  include: string;
  passengerNumbers: number[];
  flightIds: string[];
  availableSeatsOnly: boolean;
  bookingDate: string;
  pointOfSale: string;
};

export type Operation = {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** With the names of its parameters in braces. */
  path: string;
  /** In the order in which they are sent. */
  query?: readonly (keyof QueryParameters)[];
  /** The name of the parameter that is sent as the body. */
  bodyName?: string;
  body?: Kind<unknown>;
  isBodyRequired?: true;
  scopes: readonly string[];
  /** Without one the service answers nothing. */
  answer?: Kind<unknown>;
};
type Operations = Readonly<Record<string, Operation>>;

type Placeholder<Path> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Placeholder<Rest>
  : never;
type Body<Of> = Of extends {bodyName: infer Name extends string; body: infer Record}
  ? Of extends {isBodyRequired: true}
    ? {[Key in Name]: Wire<Record>}
    : {[Key in Name]?: Wire<Record>}
  : unknown;
type Parameters<Of extends Operation> = Pick<PathParameters, Placeholder<Of['path']> & keyof PathParameters> &
  (Of extends {query: readonly (infer Name extends keyof QueryParameters)[]}
    ? Partial<Pick<QueryParameters, Name>>
    : unknown) &
  Body<Of>;
type Answer<Of extends Operation> = Of extends {answer: infer Record} ? Wire<Record> : undefined;

type Call<Of extends Operation, Result> = (
  ...given: Record<never, never> extends Parameters<Of>
    ? [parameters?: Parameters<Of>, options?: RequestInit]
    : [parameters: Parameters<Of>, options?: RequestInit]
) => Promise<Result>;

type Client<Of extends Operations> = {[Name in keyof Of]: Call<Of[Name], Answer<Of[Name]>>} & {
  [Name in keyof Of as `${Name & string}Raw`]: Call<Of[Name], ApiResponse<Answer<Of[Name]>>>;
};

export type ApiResponse<Value> = {raw: Response; value: () => Promise<Value>};

export type Configuration = {
  basePath?: string;
  accessToken?: (scheme: string, scopes: readonly string[]) => Promise<string | undefined>;
};

export type RequestDescription = {
  path: string;
  method: Operation['method'];
  headers: Record<string, string>;
  query: Partial<QueryParameters>;
  body?: unknown;
};

export class RequiredError extends Error {
  constructor(
    readonly field: string,
    operation: string,
  ) {
    super(`Required parameter requestParameters.${field} was null or undefined when calling ${operation}.`);
  }
}

export class BaseAPI {
  constructor(readonly configuration: Configuration = {}) {}

  /** Repeats the key of a list for each of its values. Fails when the service refuses. */
  async request(
    {path, query, body, ...request}: RequestDescription,
    options?: RequestInit,
  ): Promise<Response> {
    const {basePath = getEnvironmentValue(EnvironmentKey.SHARED_API_BASE_URL)} = this.configuration;
    const search = new URLSearchParams(
      Object.entries(query).flatMap(([key, value]) => [value].flat().map(one => [key, String(one)])),
    ).toString();
    const response = await fetch(`${basePath}${path}${search && `?${search}`}`, {
      ...request,
      body: body === undefined ? undefined : JSON.stringify(body),
      ...options,
    });
    if (!response.ok) throw new Error(`${request.method} ${path}: ${response.status}`);
    return response;
  }
}

const isGiven = (value: unknown) => value !== undefined && value !== null;

const call = async (
  api: BaseAPI,
  name: string,
  {method, path, query = [], bodyName, body, isBodyRequired, scopes, answer}: Operation,
  parameters: Readonly<Record<string, unknown>> = {},
  options?: RequestInit,
): Promise<ApiResponse<unknown>> => {
  const placeholders = Array.from(path.matchAll(/{(\w+)}/g), ([, placeholder = '']) => placeholder);
  const missing = [...placeholders, ...(isBodyRequired && bodyName ? [bodyName] : [])].find(
    field => !isGiven(parameters[field]),
  );
  if (missing) throw new RequiredError(missing, name);
  const token = await api.configuration.accessToken?.('bearerAuth', scopes);
  const content = bodyName === undefined ? undefined : parameters[bodyName];
  const raw = await api.request(
    {
      path: path.replace(/{(\w+)}/g, (_, field: string) => encodeURIComponent(String(parameters[field]))),
      method,
      headers: {
        ...(bodyName && {[HTTPHeaders.CONTENT_TYPE]: HTTPContentTypes.APPLICATION_JSON}),
        ...(token && {[HTTPHeaders.AUTHORIZATION]: `Bearer ${token}`}),
      },
      query: Object.fromEntries(
        query.filter(key => isGiven(parameters[key])).map(key => [key, parameters[key]]),
      ),
      body: isGiven(content) ? body?.toJSON(content) : undefined,
    },
    options,
  );
  return {raw, value: async () => answer?.fromJSON(await raw.json())};
};

/** A class with two methods for each operation: the plain one gives the answer, the raw one all of it. */
export const createServiceClient = <const Of extends Operations>(operations: Of) => {
  class ServiceClient extends BaseAPI {}
  for (const [name, operation] of Object.entries(operations)) {
    const callRaw = function (this: BaseAPI, parameters?: object, options?: RequestInit) {
      return call(this, name, operation, parameters as Record<string, unknown>, options);
    };
    Object.assign(ServiceClient.prototype, {
      [`${name}Raw`]: callRaw,
      async [name](this: BaseAPI, parameters?: object, options?: RequestInit) {
        return (await callRaw.call(this, parameters, options)).value();
      },
    });
  }
  return ServiceClient as new (
    configuration?: Configuration,
  ) => BaseAPI & Client<Of>;
};
