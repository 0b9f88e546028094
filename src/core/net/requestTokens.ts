import axios, {AxiosHeaders} from 'axios';
import {HTTPContentTypes, HTTPHeaders} from './httpConstants';

const TIME_LIMIT = 30_000;

export type TokenAnswer = {
  status: number;
  statusText: string;
  getHeader: (name: string) => string | undefined;
  /** Fails when the body is not JSON. */
  json: () => Record<string, never>;
};

/**
 * Sends a form to a service that gives tokens. Any status is an answer; only silence is a failure. Without
 * a time limit one lost request would hold up every call that waits for its token.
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
  return {
    status: answer.status,
    statusText: answer.statusText,
    getHeader: name =>
      AxiosHeaders.from(answer.headers as AxiosHeaders)
        .get(name)
        ?.toString(),
    json: () => JSON.parse(answer.data),
  };
};
