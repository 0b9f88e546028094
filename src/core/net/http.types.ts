import type {TOKEN_TYPE} from './tokenTypes';

export type HttpRequestConfig = {
  headers?: Record<string, string>;
  /** The call goes out with this kind of token or not at all. */
  specificTokenType?: TOKEN_TYPE;
  excludeTokenTypes?: TOKEN_TYPE[];
  /** After a refusal that the user did not hear of, try the next kind of token. */
  isApplyTokenResetLogic?: boolean;
  /** Never one with an equal call in flight: for writes that may overlap, whose bodies are not compared. */
  bypassConcurrencyCheck?: boolean;
  /** In milliseconds, for each attempt. */
  timeout?: number;
  /** Set on the way: the kind that the call carries. */
  tokenType?: TOKEN_TYPE;
};

/** A failed call has no data. Without an answer its status is 400. */
export type HttpResponse<Data = unknown> = {
  data?: Data;
  status: number;
  statusText: string;
  headers: Record<string, unknown>;
};
