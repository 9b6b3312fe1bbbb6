/*
 * Ties the calendar together: a strip with the picked week, the months that unfold over it, and
 * the summary of the picked day. Week and months both report to `pick`, which moves the store's
 * query to the new date, waits for the answer and then folds the months away. On opening, the
 * store is emptied and set to today before the first load. The store is shared, so the page for a
 * single kind of records starts from the same day.
 */
import { observer } from "mobx-react";
import { useLayoutEffect, useRef, useState } from "react";
import { Animated, Easing, StyleSheet } from "react-native";
import { TimeLoadingForPage } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { deviceHeight } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import { useNewDay } from "@/core/utils/useNewDay";
import { showToast } from "@/platform/toast";
import { DaySummary } from "./DaySummary";
import calendar from "./EngineerCalendarStore";
import { MonthCalendar } from "./MonthCalendar";
import { WeekStrip } from "./WeekStrip";

const UNFOLD = 500;

const load = () => calendar.getProjectCalendar().catch(dealSysError);

/** What was recorded in the project, day by day. */
const ProjectCalendar = observer(({ navigation }: ScreenProps<"ProjectCalendar">) => {
  const [hasMonths, setHasMonths] = useState(false);
  const unfolded = useRef(new Animated.Value(0)).current;
  const { query } = calendar;

  // Runs before the first paint, so what the shared store kept from an earlier visit is cleared
  // before it can be seen. With neither a project nor a company there is nothing to ask for, and
  // the screen leaves at once.
  useLayoutEffect(() => {
    if (!appStore.projectId && !appStore.companyId) {
      showToast("当前无选中项目和企业");
      navigation.goBack();
      return;
    }
    calendar.empty();
    // Has to come before `load`, which takes its project and date from the query.
    calendar.resetQuery();
    load();
  }, [navigation]);
  useEvent("refreshList", load);

  const unfold = (toValue: 0 | 1) => {
    // The native driver can't animate `height`, so this one runs in JavaScript.
    const move = { toValue, duration: UNFOLD, easing: Easing.ease, useNativeDriver: false };
    // The months must be mounted before their height starts to grow, or an empty space would
    // unfold.
    if (toValue === 1) setHasMonths(true);
    Animated.timing(unfolded, move).start(() => toValue === 0 && setHasMonths(false));
  };
  const pick = async (date: string) => {
    calendar.setMarkDate(date);
    // The date has already moved by now, so the strip marks the new day while the old records are
    // still on show. A failure is handled here and doesn't reject further.
    await calendar.getProjectCalendar().catch(() => {
      showToast("查询失败");
      // Back to the day whose records are still on show.
      calendar.setMarkDate(calendar.engineerCalendar?.date ?? date);
    });
    // Also reached after a failed query. `hasMonths` is the value from the render in which the day
    // was picked, so a pick made from the strip alone has nothing to fold.
    if (hasMonths) unfold(0);
  };
  useNewDay(query.date, pick);
  // Maps the progress from 0 to 1 onto a height; halfway, on a device 800 high, it is 400. The
  // `maxHeight` in the style stops it at the height of the parent.
  const height = unfolded.interpolate({ inputRange: [0, 1], outputRange: [0, deviceHeight] });

  return (
    <TimeLoadingForPage timeFirstLoad {...calendar.frame(query.projectId)} reload={load}>
      {hasMonths && (
        <Animated.View style={[styles.months, { height }]}>
          <MonthCalendar picked={query.date} onPick={pick} />
        </Animated.View>
      )}
      <WeekStrip picked={query.date} onPick={pick} onOpenMonths={() => unfold(1)} />
      <DaySummary />
    </TimeLoadingForPage>
  );
});

export default ProjectCalendar;

const styles = StyleSheet.create({
  months: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    maxHeight: "100%",
    zIndex: 2,
    overflow: "hidden",
  },
});
