/*
 * Decides what the app shows first: a loading page while the stored answer is read, then the
 * consent page or the app itself. The hosts for alerts, toasts and overlays stay mounted beside
 * whichever of these is on show.
 */
import { StatusBar } from "expo-status-bar";
import { useEffect, useState } from "react";
import { BackHandler } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { LoadingForPage } from "@/components/loading";
import { AppConfig } from "@/core/config/AppConfig";
import { AlertHost } from "@/platform/alert";
import { keyValueStore } from "@/platform/keyValueStore";
import { OverlayHost } from "@/platform/overlay";
import { hideSplash } from "@/platform/splash";
import { ToastHost } from "@/platform/toast";
import { AppShell } from "./AppShell";
import { ConsentPage } from "./ConsentPage";

const CONSENT_KEY = "accept-permission";

/** The root of the app. On Android nothing starts before the user has agreed to the terms. */
export function PrivacyGate() {
  // Undefined until the store has been read; after that the text as stored, "true" or "false".
  const [consent, setConsent] = useState<string>();

  useEffect(() => {
    keyValueStore
      .read(CONSENT_KEY)
      // Asked again when the answer can't be read.
      .catch(() => null)
      .then((answer) => setConsent(answer ?? "false"))
      .finally(hideSplash);
  }, []);

  // The state changes first, so the page doesn't wait for the store. A refusal is written before
  // the app exits, and a failed write doesn't prevent the exit.
  const answer = async (accepted: boolean) => {
    setConsent(String(accepted));
    await keyValueStore.write(CONSENT_KEY, String(accepted)).catch(() => {});
    if (!accepted) BackHandler.exitApp();
  };

  const content = () => {
    // Has to come first: undefined isn't "true" either, so on Android the consent page would flash
    // up for users who have already agreed.
    if (consent === undefined) return <LoadingForPage />;
    if (consent !== "true" && AppConfig.isAndroid) return <ConsentPage onAnswer={answer} />;
    return <AppShell />;
  };
  return (
    <SafeAreaProvider>
      <StatusBar style="dark" />
      {content()}
      <AlertHost />
      <ToastHost />
      <OverlayHost />
    </SafeAreaProvider>
  );
}
