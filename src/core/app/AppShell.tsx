/*
 * Starts the app and chooses what fills the screen: the guide, a loading page, a page to try
 * again, or the navigator with its dialogs. One effect sets off the resources, the guide check and
 * the version checks side by side, and each result arrives through state of its own. None waits
 * for another, so loading goes on behind the guide.
 */
import { loadAsync } from "expo-font";
import { observer } from "mobx-react";
import { useEffect, useState } from "react";
import { AppState, StyleSheet, View } from "react-native";
import { GlobalLoading, LoadingForPage, RetryView } from "@/components/loading";
import { dropOldForms } from "@/components/record/keptForms";
import { AppConfig } from "@/core/config/AppConfig";
import { setLoadingOverlay } from "@/core/screen/LoadingUtil";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { hideSplash } from "@/platform/splash";
import { GuidePages } from "./GuidePages";
import { leaveGuide, needsGuide } from "./guideVersion";
import { tellNewDay } from "./newDay";
import { RootNavigator } from "./RootNavigator";
import { rootStores, StoreContext } from "./rootStores";
import { appStateChange, checkForHotUpdate, isOffered } from "./scriptUpdate";
import { getIosAppVersion, type StoreVersion } from "./storeVersion";
import { HotUpdateDialog, StoreUpdateDialog } from "./UpdateDialogs";

/** Fonts and the saved session; the saved chats follow by themselves. */
async function loadResources() {
  await loadAsync({
    "iconfont-font": require("@/assets/brl/fonts/iconfont.ttf"),
    ...(AppConfig.isAndroid && { "pingfang-font": require("@/assets/brl/fonts/PingFang.ttf") }),
  });
  await appStore.restore();
  // Comes after the session is restored; if the fonts or the session fail, it is skipped until a
  // new attempt succeeds.
  dropOldForms();
}

type Loading = "loading" | "ready" | "failed";

/**
 * Observed, because the update mode is read from a store while drawing and may change later.
 */
export const AppShell = observer(() => {
  const [loading, setLoading] = useState<Loading>("loading");
  const [guide, setGuide] = useState(false);
  const [storeVersion, setStoreVersion] = useState<StoreVersion | null>(null);
  // Kept in memory alone, so an update that was put off may be offered again at the next start.
  const [dismissed, setDismissed] = useState(false);

  const load = () => {
    // Also runs on a second attempt, where it replaces the page to try again with the loading
    // page.
    setLoading("loading");
    loadResources().then(
      () => setLoading("ready"),
      () => setLoading("failed"),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the app starts once
  useEffect(() => {
    const watch = AppState.addEventListener("change", (state) => {
      appStateChange(state);
      tellNewDay(state);
    });
    getIosAppVersion().then(setStoreVersion);
    needsGuide().then((needed) => {
      setGuide(needed);
      // The guide needs none of the resources, so the splash needn't wait for them.
      if (needed) hideSplash();
    });
    if (!AppConfig.isDebug) checkForHotUpdate();
    load();
    return () => watch.remove();
  }, []);

  const leave = () => {
    // Uncovers whatever state loading has reached by now, which may still be the loading page or a
    // failure.
    setGuide(false);
    leaveGuide();
  };

  // The order matters: the guide comes before a failure, which is thus not shown until the user
  // leaves the guide.
  if (guide) return <GuidePages onLeave={leave} />;
  if (loading === "failed") return <RetryView text="加载失败，请重试" onPress={load} />;
  if (loading === "loading") return <LoadingForPage />;
  return (
    <StoreContext value={rootStores}>
      <View style={styles.root}>
        <RootNavigator />
        {isOffered(appStore.updateMode) && !dismissed && (
          <HotUpdateDialog onDismiss={() => setDismissed(true)} />
        )}
        {storeVersion && <StoreUpdateDialog updateInfo={storeVersion} />}
        <GlobalLoading ref={setLoadingOverlay} />
      </View>
    </StoreContext>
  );
});

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: colors.white },
});
