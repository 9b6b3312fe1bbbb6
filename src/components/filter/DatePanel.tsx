/*
 * Draws the panel where a list is filtered by a usual span of days or by a range with two ends;
 * the owner holds the edit. dateEditOf turns a tab into the first edit, then each press or chosen
 * day hands a whole new edit to onEdit and shows once it comes back as a prop. Nothing reaches
 * onConfirm before the confirm button, which turns the edit into a value and a preset name.
 */
import { type ComponentProps, type RefObject, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { CheckRadio } from "@/components/list/CheckRadio";
import { DatetimeWheel, type DatetimeWheelRef } from "@/components/wheel";
import { colors } from "@/core/utils/colors";
import { getDayTime } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { isBackwards } from "@/core/utils/periods";
import { showToast } from "@/platform/toast";
import { type DatePreset, type FilterTab, presetRange } from "./filterTabs";
import { PanelEnd } from "./PanelEnd";

/**
 * "all" and "range" exist only as marks in the edit: confirm passes "" as the preset name for
 * both.
 */
type Mark = DatePreset | "all" | "range";

interface DateEdit {
  mark: Mark;
  /**
   * Both ends are empty unless the mark is "range", and even then an end not yet chosen is "".
   */
  start: string;
  end: string;
}

/**
 * An empty value gives "all" even if a preset is named. With the value "a,b" and the preset "week"
 * only the mark is kept, because confirm works out the days afresh; without a preset the same
 * value gives a range from a to b.
 */
export function dateEditOf(tab?: FilterTab): DateEdit {
  const [start = "", end = ""] = String(tab?.value ?? "").split(",");
  if (!start && !end) return { mark: "all", start: "", end: "" };
  return tab?.defType ? { mark: tab.defType, start: "", end: "" } : { mark: "range", start, end };
}

const rows: [Mark, string][] = [
  ["all", "全部"],
  ["today", "今日"],
  ["week", "近一周"],
  ["month", "近一个月"],
];

interface Props {
  edit: DateEdit;
  onEdit: (edit: DateEdit) => void;
  onConfirm: (value: string, defType: DatePreset | "") => void;
}

/** A range of days: a usual one, or any. */
export function DatePanel({ edit, onEdit, onConfirm }: Props) {
  const { mark, start, end } = edit;
  // The order check comes first, so a refused range passes nothing on and the edit stays as it
  // was. A range with only a start is passed as "a,", which dateEditOf reads back with an empty
  // end; with neither end it is "", the same as "all".
  const confirm = () => {
    if (isBackwards(start, end)) showToast("开始日期不能大于结束日期");
    else if (mark === "all") onConfirm("", "");
    else if (mark === "range") onConfirm(start || end ? `${start},${end}` : "", "");
    else onConfirm(presetRange(mark), mark);
  };
  const first = useRef<DatetimeWheelRef>(null);
  const last = useRef<DatetimeWheelRef>(null);
  // Marks the range before the wheel is shown, so a day can be picked straight from under a
  // preset; days already chosen are kept.
  const open = (wheel: RefObject<DatetimeWheelRef | null>) => () => {
    onEdit({ ...edit, mark: "range" });
    wheel.current?.show();
  };
  return (
    <>
      <ScrollView style={styles.rows}>
        {rows.map(([value, title]) => (
          <CheckRadio
            key={value}
            type="circle"
            title={title}
            checked={mark === value}
            onPress={() => onEdit({ mark: value, start: "", end: "" })}
          />
        ))}
        <CheckRadio
          type="circle"
          title="时间段"
          checked={mark === "range"}
          onPress={() => onEdit({ mark: "range", start: getDayTime(0), end: getDayTime(0) })}
          presses={{ 开始日期: open(first), 结束日期: open(last) }}
          after={
            <View style={styles.range}>
              <Day
                ref={first}
                value={start}
                placeholder="开始日期"
                onOpen={open(first)}
                onSelect={(text) => onEdit({ mark: "range", start: text, end })}
              />
              <CustomText style={styles.dash}> - </CustomText>
              <Day
                ref={last}
                value={end}
                placeholder="结束日期"
                onOpen={open(last)}
                onSelect={(text) => onEdit({ mark: "range", start, end: text })}
              />
            </View>
          }
        />
      </ScrollView>
      <PanelEnd onReset={() => onEdit({ mark: "all", start: "", end: "" })} onConfirm={confirm} />
    </>
  );
}

/**
 * Day sets mode and title itself, after the spread, so callers can't pass them. The ref travels
 * with the other wheel props.
 */
interface DayProps extends Omit<ComponentProps<typeof DatetimeWheel>, "mode" | "title"> {
  placeholder: string;
  onOpen: () => void;
}

/** One end of the range, with a wheel of its own. */
const Day = ({ placeholder, onOpen, ...wheel }: DayProps) => (
  <>
    <CustomText accessibilityRole="button" style={styles.day} onPress={onOpen}>
      {wheel.value || placeholder}
    </CustomText>
    <DatetimeWheel {...wheel} mode="date" title={placeholder} />
  </>
);

const styles = StyleSheet.create({
  rows: { flexGrow: 0, flexShrink: 1 },
  range: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "flex-end" },
  day: {
    width: getPixel(90),
    paddingVertical: getPixel(10),
    fontSize: getPixel(14),
    textAlign: "center",
    color: colors.textHint,
  },
  dash: { color: colors.textHint },
});
