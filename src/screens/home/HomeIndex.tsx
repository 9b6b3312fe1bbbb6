/*
 * Puts the home page together and decides when its data is loaded. loadAll starts all requests at
 * once: on mounting, on focus, when the company or project changes, on a new day while the page is
 * in front, and on a pull or a retry. The parts draw themselves from the stores, so nothing is
 * passed down to them. The page body waits until homeStore is ready, or offers a reload when it is
 * out.
 */
import { reaction } from "mobx";
import { observer } from "mobx-react";
import { useCallback, useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { TimeLoadingForPage } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import CommonFetch from "@/core/screen/CommonFetch";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { useEvent } from "@/core/utils/useEvent";
import { RefreshControl } from "@/platform/RefreshControl";
import { hideSplash } from "@/platform/splash";
import { CommonApplications } from "./CommonApplications";
import { CoverCarousel } from "./CoverCarousel";
import { HomeCards } from "./cards/HomeCards";
import homeStore from "./HomeStore";
import { HomeTopBar } from "./HomeTopBar";
import { NoticeBar } from "./NoticeBar";
import { TodoTiles } from "./TodoTiles";

/** Loads everything side by side; only the applications, which the page can't do without, report. */
const loadAll = () =>
  Promise.allSettled([
    CommonFetch.refreshSelection(),
    homeStore.getAllApplications().catch(dealSysError),
    homeStore.getCoversList(),
    homeStore.getLaterDocument(),
    homeStore.getTodoNumber(),
    homeStore.getMineCardList(),
    homeStore.getCompanyScoresStat(),
  ]);

/** The first screen of the working day. */
export default observer(({ navigation }: ScreenProps<"Index">) => {
  const [refreshing, setRefreshing] = useState(false);

  // Kept apart from loadAll so that the spinner turns for a pull only, not for loads in the
  // background. allSettled doesn't reject when a request fails, so the spinner stops in that case
  // too.
  const refresh = useCallback(async () => {
    setRefreshing(true);
    await loadAll();
    setRefreshing(false);
  }, []);

  useEffect(() => {
    // Goes away on mounting, without waiting for data; the loading view below takes over.
    hideSplash();
    void loadAll();
    const stopFocus = navigation.addListener("focus", loadAll);
    // The ids are joined into one string because reaction compares results by identity: a fresh
    // array would count as a change each time. It doesn't run at the start, hence the call of
    // loadAll above.
    const stopSelection = reaction(() => [appStore.projectId, appStore.companyId].join(), loadAll);
    return () => {
      stopFocus();
      stopSelection();
    };
  }, [navigation]);

  // Under other screens it waits for its focus: it may change the project that a form is for.
  useEvent("newDay", () => {
    // A page that isn't in front skips the event and catches up through the focus listener.
    if (navigation.isFocused()) void loadAll();
  });

  // Once a piece has loaded for the selection, isReady holds and the body stays visible while
  // later loads run.
  return (
    <View style={styles.page}>
      <HomeTopBar />
      <TimeLoadingForPage
        loading={!homeStore.isReady && !homeStore.isOut}
        failed={homeStore.isOut}
        reload={loadAll}
      >
        <ScrollView
          style={styles.body}
          refreshControl={
            <RefreshControl
              refreshing={refreshing}
              colors={["rgb(217, 51, 58)"]}
              onRefresh={refresh}
            />
          }
        >
          <View style={styles.top}>
            <CoverCarousel />
            <NoticeBar />
          </View>
          <CommonApplications />
          <TodoTiles />
          <HomeCards />
        </ScrollView>
      </TimeLoadingForPage>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  body: { flex: 1, backgroundColor: colors.page },
  top: { backgroundColor: colors.white },
});
