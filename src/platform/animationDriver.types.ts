/** Whether animations can run beside the work of the app. */
export type HasNativeDriver = boolean;
