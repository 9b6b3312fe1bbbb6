/*
 * Lists the problems of a chosen period and type, with the controls for both above the list. The
 * filter lives in the statistics store, while the screen itself keeps only whether the type panel
 * is open and how often it was used. Each choice, from a date wheel, a tab or the panel, goes
 * through `show`, which writes the store and then refreshes the list. `loadPage` takes the filter
 * from the store again for each page.
 */
import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { ProblemItem, type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { ProblemTypeMap } from "@/components/maps";
import { DatetimeWheel, type DatetimeWheelRef } from "@/components/wheel";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { formatDay, getDayWeek } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import problemStore from "../ProblemStore";
import statistics from "./IssueStatisticsStore";

/** Problems with the procedure show under "全部" alone. */
const types = [
  { value: "", label: "全部" },
  ...ProblemTypeMap.filter(({ value }) => value !== "Program"),
];

interface DayProps {
  day: string;
  label: string;
  onSelect: (day: string) => void;
}

/**
 * A button that shows a date and opens its own wheel through the ref. It keeps no date itself: a
 * choice goes up through `onSelect`, and the button changes only when the new day comes back down
 * as `day`.
 */
function Day({ day, label, onSelect }: DayProps) {
  const wheel = useRef<DatetimeWheelRef>(null);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${label}，${formatDay(day)}`}
        style={styles.day}
        onPress={() => wheel.current?.show()}
      >
        <CustomText selectable={false} style={styles.weekday}>
          {getDayWeek(day)}
        </CustomText>
        <CustomText selectable={false} style={styles.date}>
          {formatDay(day, "MM月dd日", "yyyy年")}
        </CustomText>
      </Pressable>
      <DatetimeWheel ref={wheel} mode="date" value={day} onSelect={onSelect} />
    </>
  );
}

interface PanelProps {
  /**
   * The empty string means all types, as in the first entry of `types`.
   */
  type: string;
  /**
   * Only reports the choice; the screen closes the panel itself.
   */
  onChoose: (type: string) => void;
  onClose: () => void;
}

/** All types at once, over the list. */
const TypePanel = ({ type, onChoose, onClose }: PanelProps) => (
  <View style={styles.over}>
    <View style={styles.panel}>
      {types.map(({ value, label }) => {
        // The "全部" entry has the empty string as its value, so it is marked by the same comparison
        // as the others.
        const isChosen = value === type;
        return (
          <Pressable
            key={value}
            accessibilityRole="radio"
            aria-checked={isChosen}
            style={[styles.choice, isChosen && styles.chosen]}
            onPress={() => onChoose(value)}
          >
            <CustomText
              selectable={false}
              style={[styles.choiceText, isChosen && styles.chosenText]}
            >
              {label}
            </CustomText>
          </Pressable>
        );
      })}
    </View>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="收起"
      style={styles.backdrop}
      onPress={onClose}
    />
  </View>
);

/** The problems that were found in a period, by type. */
function IssueStatistics({ navigation }: ScreenProps<"IssueStatistics">) {
  // Read while drawing, so that the observer draws the screen anew when the store changes. These
  // values belong to one drawing, which is why `loadPage` doesn't use them.
  const { type, startDate, endDate, days } = statistics;
  const [isOpen, setOpen] = useState(false);
  /** Counts the choices made on the panel. */
  const [picked, setPicked] = useState(0);
  // Needed because a changed filter doesn't reload the list by itself; `show` has to ask for it.
  const list = useRef<RefreshListRef>(null);
  // The one way to change the filter, which keeps the store and the list in step. A value written
  // to the store without it would change the controls but leave the old problems below them.
  const show = (key: "type" | "startDate" | "endDate", value: string) => {
    // Must come before the refresh, which loads by what the store says at that moment.
    statistics.choose(key, value);
    list.current?.onHeaderRefresh();
  };
  const loadPage = (page: number) => {
    // Taken from the store and not from the variables above, since a refresh starts before the
    // screen is drawn again. After a change from "Security" to "Quality", `type` above would still
    // be "Security" here.
    const period = { startDate: statistics.startDate, endDate: statistics.endDate };
    const filter = { projectId: appStore.projectId, type: statistics.type, ...period };
    return problemStore.getProjectProblemSheets(page, filter);
  };
  return (
    <View style={styles.page}>
      <View style={styles.period}>
        <Day day={startDate} label="开始日期" onSelect={(day) => show("startDate", day)} />
        <CustomText style={styles.days}>{days}天</CustomText>
        <Day day={endDate} label="结束日期" onSelect={(day) => show("endDate", day)} />
      </View>
      <View style={styles.types}>
        {/* The tabs take a new value only as they begin. */}
        <Tabs
          key={picked}
          tab={types.map(({ label }) => label)}
          value={types.findIndex(({ value }) => value === type)}
          onPress={(index) => show("type", types[index]?.value ?? "")}
          style={styles.tabs}
        />
        <IconButton
          name="down"
          label="所有类型"
          size={getPixel(14)}
          color={colors.textHint}
          style={styles.unfold}
          onPress={() => setOpen(!isOpen)}
        />
      </View>
      <View style={styles.list}>
        <RefreshListViewWrap
          ref={list}
          loadDataList={loadPage}
          emptyText="暂无问题数据"
          renderItem={({ item }) => (
            <ProblemItem
              title={item.desc}
              pics={itemsOf(item.pics)}
              content={[item.unitEngineer?.name, item.location].filter(Boolean).join(" ")}
              type={item.type}
              status={item.status}
              time={item.discoveryTime}
              press={() => navigation.navigate("IssueDetail", { id: item.id })}
            />
          )}
        />
        {isOpen && (
          <TypePanel
            type={type}
            onClose={() => setOpen(false)}
            onChoose={(value) => {
              // Closed before the list refreshes, since the panel lies over it.
              setOpen(false);
              // Gives the tabs a new key, say 1 after 0, so that they are built afresh and begin
              // with the type chosen on the panel. Without it they would go on marking the earlier
              // one. A press on a tab itself needs no such step.
              setPicked(picked + 1);
              show("type", value);
            }}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Without the observer, a new date or type would reach the store but not the controls on the
 * screen.
 */
export default observer(IssueStatistics);

/**
 * The panel's `over` fills only the box of the list, so the period and the tabs stay within reach
 * while it is open, and `backdrop` takes the height that the choices leave. Three choices of 31%
 * fill 93% of a row and leave 7% for the two gaps between them; a fourth wraps to the next row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  types: { flexDirection: "row", backgroundColor: colors.white },
  tabs: { flex: 1 },
  unfold: { width: getPixel(44), alignItems: "center", justifyContent: "center" },
  list: { flex: 1 },
  over: StyleSheet.absoluteFill,
  panel: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: getPixel(10),
    padding: getPixel(16),
    backgroundColor: colors.white,
  },
  choice: {
    width: "31%",
    height: getPixel(40),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(4),
    backgroundColor: colors.field,
  },
  chosen: { backgroundColor: colors.accent },
  choiceText: { fontSize: getPixel(14), color: colors.title },
  chosenText: { color: colors.white },
  backdrop: { flex: 1, backgroundColor: colors.veil },
  period: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(30),
    paddingVertical: getPixel(12),
    backgroundColor: colors.white,
  },
  day: { minHeight: getPixel(44), alignItems: "center", justifyContent: "center" },
  weekday: { fontSize: getPixel(12), color: colors.textSecond },
  date: { marginTop: getPixel(4), fontSize: getPixel(16), color: colors.title },
  days: {
    paddingHorizontal: getPixel(14),
    paddingVertical: getPixel(4),
    borderRadius: getPixel(12),
    overflow: "hidden",
    fontSize: getPixel(13),
    color: colors.accent,
    backgroundColor: colors.field,
  },
});
