/*
 * Puts the punch screen together: header, list of the day and the two dialogs. It creates the
 * PunchFlow that the list and dialogs share, while usePunchDay supplies the place and the retry.
 */
import { observer } from "mobx-react";
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { LocalLoading } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import clockInStore from "./ClockInStore";
import { DayList } from "./DayList";
import { RemarkDialog, SuccessDialog } from "./PunchDialogs";
import { PunchFlow } from "./PunchFlow";
import { PunchHeader } from "./PunchHeader";
import { initAttendanceCard, usePunchDay } from "./usePunchDay";

/** The user's punches of a day, today's at first, and the button for the next one. */
export const PunchTab = observer(({ companyId }: { companyId?: string }) => {
  const navigation = useNavigation();
  // The initializer runs once, so the same flow, with any attempt in progress, survives each
  // render.
  const [flow] = useState(() => new PunchFlow(navigation, initAttendanceCard));
  const { place, retry } = usePunchDay(companyId, flow);
  // Whoever leaves over the question for a remark doesn't punch.
  useEffect(
    () => () => {
      // Read when the screen goes, not when the effect was set up. As flow never changes, this
      // cleanup runs only on unmount.
      if (flow.remarkVisible) flow.hideRemarkModal();
    },
    [flow],
  );
  const { myStaff, currentTime } = clockInStore;
  // A failed staff request counts only while no staff id is known.
  const failed = clockInStore.isFailed() || (!myStaff.id && clockInStore.isFailed("myStaff"));
  // Keyed by person and date, so a change of time within the day doesn't bring the loading state
  // back.
  const isLoaded = clockInStore.isLoaded([myStaff.id, currentTime.slice(0, 10)]);

  // The dialogs stand outside LocalLoading, so reloading the day after a punch leaves the success
  // window alone.
  return (
    <View style={styles.page}>
      <PunchHeader />
      <LocalLoading loading={!isLoaded && !failed} failed={failed} reload={retry}>
        <ScrollView style={styles.page} contentContainerStyle={styles.list}>
          <DayList flow={flow} place={place} />
        </ScrollView>
      </LocalLoading>
      <RemarkDialog flow={flow} />
      <SuccessDialog flow={flow} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: {
    flexGrow: 1,
    paddingVertical: getPixel(20),
    borderTopWidth: getPixel(10),
    borderColor: colors.page,
  },
});
