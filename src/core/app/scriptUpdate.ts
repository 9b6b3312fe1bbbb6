import { AppConfig } from "@/core/config/AppConfig";
import { navigationRef } from "@/core/navigation/rootNavigation";
import appStore from "@/core/session/AppStore";
import { installUpdate, restartApp } from "@/platform/updates";

const AWAY = 30 * 60_000;
const RESTART_DELAY = 500;

export const isOffered = (mode: string | null) => mode === "mandatory" || mode === "optional";

/** Installs a newer script for the next start; without one, or without a network, nothing happens. */
export async function checkForHotUpdate() {
  const mode = await installUpdate().catch(() => "");
  if (mode !== "") appStore.setUpdateMode(mode);
}

export const restartSoon = () => void setTimeout(restartApp, RESTART_DELAY);

/** Above the tabs a form may be open, and a restart would lose it. */
function isAtTabs() {
  const main = navigationRef.getRootState()?.routes[0];
  return main?.state === undefined || main.state.index === 0;
}

/** After half an hour away the app looks for an update, or restarts into the one it has. */
export function appStateChange(state: string) {
  const { active } = AppConfig.appState;
  if (state !== active) {
    appStore.setBackgroundTime(Date.now());
  } else if (Date.now() - (appStore.backgroundTime ?? 0) > AWAY) {
    if (!appStore.updateMode) checkForHotUpdate();
    else if (isAtTabs()) restartSoon();
  }
}
