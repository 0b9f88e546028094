import axios, {AxiosHeaders} from 'axios';
import {isWebPage} from './http.types';
import {HTTPContentTypes, HTTPHeaders} from './httpConstants';
import type {TokensApi} from './tokens';

const TIME_LIMIT = 30_000;

export type TokenAnswer = {
  status: number;
  statusText: string;
  getHeader: (name: string) => string | undefined;
  /** Fails when the body is not JSON. */
  json: () => TokensApi;
};

/**
 * Sends a form to a service that gives tokens. Any status is an answer; only silence is a failure, and the page of
 * somebody on the way there. Without a time limit one lost request would hold up every call that waits for its token.
 */
export const requestTokens = async (
  url: string,
  body: string,
  headers?: Record<string, string>,
): Promise<TokenAnswer> => {
  const answer = await axios.post<string>(url, body, {
    headers: {[HTTPHeaders.CONTENT_TYPE]: HTTPContentTypes.APPLICATION_FORM_URLENCODED, ...headers},
    responseType: 'text',
    timeout: TIME_LIMIT,
    validateStatus: () => true,
  });
  if (isWebPage(answer.data)) throw new Error('The answer is not from the service');
  return {
    status: answer.status,
    statusText: answer.statusText,
    getHeader: name =>
      answer.headers instanceof AxiosHeaders ? answer.headers.get(name)?.toString() : undefined,
    json: () => JSON.parse(answer.data),
  };
};
