/** The system that the phone runs. */
export type GetOperatingSystem = () => 'ios' | 'android';
