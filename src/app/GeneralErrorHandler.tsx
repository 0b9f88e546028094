/** Says what can be done when the backend refuses a token. */
export const GeneralErrorHandler = () => null;
