/** Apart from the other dates: every call needs it, and the first script of the app holds no date library. */
export const isTokenValid = (expiresAt: number) => expiresAt > Date.now();
