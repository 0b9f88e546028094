/** The version of Android as its interfaces count it; 0 on any other system. */
export type GetApiLevel = () => number;
