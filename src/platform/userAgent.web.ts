import type {GetUserAgent} from './userAgent.types';

export const getUserAgent: GetUserAgent = async () => navigator.userAgent;
