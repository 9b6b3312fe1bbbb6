/*
 * Shows two lists behind tabs, the staff who have punched and those who haven't, which tags narrow
 * to one category. RealTimeDetails loads both lists for everybody before it draws them, and hands
 * them to DayLists as its opening state. From then on DayLists asks for one list at a time, on a
 * press of a tab or a tag, and replaces just that one. A tab, its reader and its list share one
 * index, so the three orders must agree.
 */
import { useCallback, useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { EmptyView, LoadingForModal, TimeLoadingForPage, useLoad } from "@/components/loading";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { serverDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { useNewDay } from "@/core/utils/useNewDay";
import realTimeDetail, { type StatusList } from "./RealTimeDetailStore";
import { StaffStatusRow } from "./StaffStatusRow";
import statisticsStore from "./StatisticsStore";

/** What the tabs "已打卡" and "未打卡" read; without a category, everybody. */
const readers = [
  (type?: string) => realTimeDetail.getAttendanceRealTimeCardedDetail(type),
  (type?: string) => realTimeDetail.getAttendanceRealTimeUnCardDetail(type),
];

/** The staff who have punched on a day, and those who haven't. */
export default function RealTimeDetails({ navigation }: ScreenProps<"RealTimeDetails">) {
  const [day, setDay] = useState(statisticsStore.realTimeDate);
  useNewDay(day, setDay);
  // The readers get their day from the store themselves; day is passed to useLoad beside them, not
  // to the requests.
  const { data, frame } = useLoad(() => Promise.all(readers.map((read) => read())), day);
  return (
    <TimeLoadingForPage {...frame}>
      {data && <DayLists opening={data} navigation={navigation} />}
    </TimeLoadingForPage>
  );
}

function DayLists({ opening, navigation }: { opening: StatusList[]; navigation: Navigation }) {
  // useState takes opening on the first render alone; after that the lists change only through
  // show.
  const [lists, setLists] = useState(opening);
  const [active, setActive] = useState(0);
  const [fetching, setFetching] = useState(false);
  const list = lists[active];

  // The tab switches before its answer arrives, so its earlier list stays in view meanwhile. A
  // press on a tab gives no type, and the reader then asks for everybody, which drops a tag chosen
  // there before.
  const show = async (index: number, type?: string) => {
    setActive(index);
    setFetching(true);
    try {
      // The answer is put in with a copy of the array, so React sees a new state and the other
      // list is kept. The updater works on the latest lists, also when another request has ended
      // in the meantime.
      const answer = await readers[index]?.(type);
      if (answer) setLists((now) => now.with(index, answer));
    } catch (failure) {
      // The list keeps its previous answer after a failure, though the tab has already switched.
      dealSysError(failure);
    } finally {
      // Runs after success and failure alike; otherwise the loading would stay up after an error.
      setFetching(false);
    }
  };
  // StaffStatusRow is memoized, so a new function on each render would make the rows render again
  // for nothing.
  const open = useCallback(
    (staffId: string) => {
      // Read at the press, so the callback needs no day among its dependencies.
      const day = serverDate(statisticsStore.realTimeDate);
      navigation.push("AttendanceCalendar", { staffId, day });
    },
    [navigation],
  );

  // A tab's number is the total of its list: with 12 the first reads "已打卡(12)". A press on a tag
  // asks again for the active tab with that tag's type.
  return (
    <View style={styles.page}>
      <Tabs
        needDivider
        tab={["已打卡", "未打卡"].map((label, index) => `${label}(${lists[index]?.total ?? 0})`)}
        onPress={(index) => show(index)}
      />
      {list && list.tags.length > 0 && (
        <View style={styles.tags}>
          {list.tags.map(({ type, label, count }) => (
            <Pressable
              key={type}
              accessibilityRole="button"
              aria-selected={type === list.type}
              style={[styles.tag, type === list.type && styles.chosen]}
              onPress={() => show(active, type)}
            >
              <CustomText
                selectable={false}
                style={[styles.label, type === list.type && styles.chosenLabel]}
              >
                {label}({count})
              </CustomText>
            </Pressable>
          ))}
        </View>
      )}
      <FlatList
        data={list?.staffs}
        keyExtractor={({ staff }, index) => staff?.id ?? String(index)}
        renderItem={({ item }) => (
          <StaffStatusRow staff={item.staff} second={item.punchStatus} onPress={open} />
        )}
        ListEmptyComponent={<EmptyView />}
        contentContainerStyle={styles.rows}
      />
      <LoadingForModal visible={fetching} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  tags: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: getPixel(10),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(12),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  tag: {
    paddingHorizontal: getPixel(10),
    paddingVertical: getPixel(7),
    borderRadius: getPixel(4),
    backgroundColor: "#EBF7FF",
  },
  chosen: { backgroundColor: colors.accent },
  label: { fontSize: getPixel(13), color: colors.accent },
  chosenLabel: { color: colors.white },
  rows: { flexGrow: 1 },
});
