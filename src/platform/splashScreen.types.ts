/** Takes away what stands over the app while it starts. */
export type HideSplashScreen = () => void;
