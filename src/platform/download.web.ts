import type {Download} from './download.types';

export const download: Download = async (url, headers) => {
  const answer = await fetch(url, {headers});
  const content = await answer.text();
  return {status: answer.status, path: '', readText: async () => content};
};
