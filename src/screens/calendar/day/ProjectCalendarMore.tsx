/*
 * Lists the records of one kind for one day and offers to add another. `pageType` picks an entry
 * of `dayLists`, which supplies how to read the records, open one and start a new one, so this
 * page holds little that is special to a kind; machines alone get tabs for their status. The day
 * is copied from the calendar store on opening. A change of day or status gives the list a new
 * key, which mounts it afresh and loads again.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { AddBtn, CustomText } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { PanelTitle } from "@/components/form";
import { NormalItem, RefreshListViewWrap } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { useNewDay } from "@/core/utils/useNewDay";
import calendar from "../EngineerCalendarStore";
import { CalendarActionMenu } from "./CalendarActionMenu";
import { type DayRecord, dayLists } from "./dayLists";

/**
 * The tabs report an index, which is looked up in this array, so labels and statuses must stay
 * side by side. The first entry's null stands for all machines.
 */
const machineTabs = [
  { label: "全部", status: null },
  { label: "在场", status: "OnSpot" },
  { label: "部分退场", status: "PartExit" },
  { label: "已退场", status: "AllExit" },
];

/** The records of one kind that were made on the day picked in the calendar. */
export default function ProjectCalendarMore({
  navigation,
  params,
}: ScreenProps<"ProjectCalendarMore">) {
  const { pageType } = params;
  // Only the initial value: a later change in the calendar store doesn't move this page to another
  // day.
  const [day, setDay] = useState(calendar.query);
  useNewDay(day.date, (date) => setDay({ ...day, date }));
  // Stays null for kinds other than machines, as they have no tabs to set it.
  const [status, setStatus] = useState<string | null>(null);
  // `add` is either a function that opens the one form there is, or a list of forms to choose from
  // in the menu.
  const { read, open, add } = dayLists[pageType];
  const [isChoosing, setIsChoosing] = useState(false);

  const load = async () => {
    const list = await read(day, status);
    // The day's records arrive in one go, so total and page size are both the length of the list:
    // 7 records give 7 and 7, leaving no further page to ask for.
    return { list, total: list.length, size: list.length };
  };
  return (
    <>
      {pageType === "buildMachine" && (
        <Tabs
          tab={machineTabs.map(({ label }) => label)}
          onPress={(index) => setStatus(machineTabs[index]?.status ?? null)}
        />
      )}
      <RefreshListViewWrap
        key={`${day.date} ${status}`}
        loadDataList={load}
        renderItem={({ item }) => (
          <>
            {item.group !== undefined && <PanelTitle text={item.group} />}
            <NormalItem
              title={item.title}
              date={item.note}
              user={item.aside}
              status={item.status}
              statusColor={item.statusColor}
              tag={item.badge && <Badge {...item.badge} />}
              beside={item.amount ? <Amount {...item.amount} /> : <About text={item.about} />}
              press={() => open(navigation, item.id)}
            />
          </>
        )}
      />
      <AddBtn onPress={() => (typeof add === "function" ? add(navigation) : setIsChoosing(true))} />
      <CalendarActionMenu
        visible={isChoosing}
        options={typeof add === "function" ? [] : add}
        close={() => setIsChoosing(false)}
        onPress={(form) => form.open(navigation)}
      />
    </>
  );
}

/**
 * Apart from `text`, the fields of a badge are style properties and are laid over the base style,
 * so a record brings its own colours.
 */
const Badge = ({ text, ...look }: NonNullable<DayRecord["badge"]>) => (
  <CustomText selectable={false} style={[styles.badge, look]}>
    {text}
  </CustomText>
);

/**
 * Stands in the same place as `Amount`, for records that have none. A missing or empty text draws
 * nothing.
 */
const About = ({ text }: { text?: string }) =>
  text ? (
    <CustomText selectable={false} style={styles.amount}>
      {text}
    </CustomText>
  ) : null;

/**
 * Draws a part of a whole, such as 3/5, with the first number in green. A nested text keeps both
 * on one line in the same size.
 */
const Amount = ({ left, all }: NonNullable<DayRecord["amount"]>) => (
  <CustomText selectable={false} style={styles.amount}>
    <CustomText style={styles.left}>{left}</CustomText>/{all}
  </CustomText>
);

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: getPixel(6),
    paddingVertical: getPixel(2),
    borderRadius: getPixel(2),
    overflow: "hidden",
    fontSize: getPixel(12),
  },
  amount: { fontSize: getPixel(14), color: colors.textSecond },
  left: { color: colors.green },
});
