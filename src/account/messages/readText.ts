import type {PushMessage} from '../../platform/pushMessages.types';

/** Whatever else a message holds under a name is as good as nothing. */
export const readText = (data: PushMessage['data'], key: string) => {
  const value = data?.[key];
  return typeof value === 'string' ? value : undefined;
};
