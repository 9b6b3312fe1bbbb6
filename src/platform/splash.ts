import * as SplashScreen from "expo-splash-screen";

/** Keeps the splash screen until `hideSplash`. */
export const keepSplash = () => void SplashScreen.preventAutoHideAsync().catch(() => {});

export const hideSplash = () => void SplashScreen.hideAsync().catch(() => {});
