/** The bottom sheets of the app. */
export const Sheets = () => null;
