/*
 * Draws a bar of filter tabs with at most one panel open below it, and keeps the tabs' values.
 * What is on offer is taken from dataSource at each render, while the values live in state and in
 * a ref that is current at once. Every new value goes through change, which updates both; confirm
 * and the custom pickers then submit the list from the ref. The date and day panels work on edits
 * that become a value on confirm, whereas options and sections are stored at each press.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, Veil, veiling } from "@/components/basic";
import { useVeil } from "@/components/basic/veiledScreens";
import { CheckRadio } from "@/components/list/CheckRadio";
import { LoadingAnimated, RetryView } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { deepClone } from "@/core/utils/deepClone";
import type { EnumEntry } from "@/core/utils/lists";
import { deviceHeight, getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import { DatePanel, dateEditOf } from "./DatePanel";
import { DayPanel, dayEditOf } from "./DayPanel";
import {
  captionOf,
  chosenOptions,
  chosenPreset,
  type DateNames,
  type FilterTab,
  isSet,
  pressedIn,
  sectionChoices,
} from "./filterTabs";
import { PanelEnd } from "./PanelEnd";
import { RegionPanel } from "./RegionPanel";
import { SectionsPanel } from "./SectionsPanel";
import { useInSight } from "./useInSight";

export interface FiltrateRef {
  /** Sets what a custom tab's own picker has brought; doesn't submit. */
  confirmCustomValue(key: string, value: unknown): void;
  /** Puts the open panel away. */
  close(): void;
}

interface Props {
  /** The values are read once, when the bar is created; what is on offer may change. */
  dataSource: readonly FilterTab[];
  /** The tabs with their values, whenever a choice is confirmed, or means other days by now. */
  submit: (tabs: FilterTab[]) => void;
  /** What the tabs without `data` offer couldn't be read; opening one of them tries again. */
  isFailed?: boolean;
  onRetry?: () => void;
  dateName?: DateNames;
  /** Nothing can be chosen for now. */
  disabled?: boolean;
  ref?: Ref<FiltrateRef>;
}

/** Of a tab whose choices are still to be read. */
const isWaiting = ({ type, data }: FilterTab) =>
  !data && (type === undefined || type === "single" || type === "multiple");

/**
 * Compares by value, not by object, since the chosen options may be copies of those on offer. With
 * A and B chosen, pressing A leaves B, and pressing C gives A, B, C: the order is that of the
 * presses.
 */
const toggled = (options: EnumEntry[], option: EnumEntry) =>
  options.some(({ value }) => value === option.value)
    ? options.filter(({ value }) => value !== option.value)
    : [...options, option];

/**
 * The filters of a list: a bar of tabs, each with a panel that drops down from it. The panel lies in
 * the view around the bar, which therefore also holds the list.
 */
export function FiltrateModal({ dataSource, submit, dateName, ref, ...choices }: Props) {
  const { isFailed = false, onRetry, disabled } = choices;
  const [kept, setTabs] = useState<FilterTab[]>(() => deepClone([...dataSource]));
  // State set in a handler is seen only at the next render. The ref lets several changes in one
  // handler build on each other and lets submit send the result at once.
  const latest = useRef(kept);
  // Joins the kept values with the present offer, matched by key. A tab that dataSource no longer
  // has keeps its old offer, and one added later doesn't appear.
  const tabs = kept.map((tab) => {
    const { data, sections } = dataSource.find(({ key }) => key === tab.key) ?? tab;
    return { ...tab, data, sections };
  });
  // The index of the open tab. With -1, tabs[open] is undefined and no panel is drawn.
  const [open, setOpen] = useState(-1);
  /** Whoever comes to a short list sees why it is. */
  const [inSight, setInSight] = useState(() => tabs.findLastIndex(isSet));
  const { bar, measure } = useInSight(inSight);
  useVeil(open >= 0);
  // Where the panel starts, measured from the top of the view that holds the bar: a bar at y 10
  // with a height of 46 gives 56. The bar's height serves until the first layout.
  const [bottom, setBottom] = useState(HEIGHT);
  // Both edits are held here because the panels unmount when they close; an unconfirmed edit is
  // there again when the panel is reopened.
  const [dates, setDates] = useState(() => dateEditOf(tabs.find((tab) => tab.type === "date")));
  const [days, setDays] = useState(() => dayEditOf(tabs.find((tab) => tab.type === "day")?.value));

  // Replaces the fields of one tab and returns the new list, without submitting. It starts from
  // the ref and not from tabs, so a second change in the same handler keeps the first. An index of
  // -1 changes nothing.
  const change = (index: number, fields: Partial<FilterTab>) => {
    latest.current = latest.current.map((tab, at) => (at === index ? { ...tab, ...fields } : tab));
    setTabs(latest.current);
    return latest.current;
  };
  // Called without fields by the panels whose presses are already stored; for them it only submits
  // and closes.
  const confirm = (fields: Partial<FilterTab> = {}) => {
    const changed = change(open, fields)[open];
    // Emptying a tab that names another in clears empties that one as well. This has to come
    // before submit, so that both changes go out in one list.
    if (changed?.clears && !isSet(changed)) setValue(changed.clears, "");
    submit(latest.current);
    setOpen(-1);
  };
  // Sets a value that didn't come from the tab's own panel, and brings the date or day edit in
  // line with it, since those are otherwise read only at creation. An unknown key is ignored.
  const setValue = (key: string, value: unknown) => {
    const index = tabs.findIndex((tab) => tab.key === key);
    if (index < 0) return;
    // The preset name must go, or dateEditOf would mark the old preset instead of the range that
    // was just set.
    const tab = change(index, { value, ...(key === "date" && { defType: "" as const }) })[index];
    if (key === "date") setDates(dateEditOf(tab));
    if (key === "day") setDays(dayEditOf(value));
  };
  // A preset covers other days once the date changes, so the tabs are submitted again just as they
  // are stored. Without a chosen preset nothing is sent.
  useEvent("newDay", () => {
    if (chosenPreset(latest.current)) submit(latest.current);
  });
  // Built anew at each render, as there is no dependency list, so that setValue looks the key up
  // in the present tabs.
  useImperativeHandle(ref, () => ({
    confirmCustomValue: setValue,
    close: () => setOpen(-1),
  }));

  const tab = tabs[open];
  const panel = (): ReactNode => {
    if (!tab) return null;
    // Comes before the switch, as those panels would otherwise show an empty list. Without onRetry
    // a failure looks like loading, because there would be nothing to press.
    if (isWaiting(tab)) {
      return (
        <View style={styles.waiting}>
          {isFailed && onRetry ? <RetryView onPress={onRetry} /> : <LoadingAnimated />}
        </View>
      );
    }
    const options = tab.data ?? [];
    switch (tab.type) {
      case "date":
        return (
          <DatePanel
            edit={dates}
            onEdit={setDates}
            onConfirm={(value, defType) => confirm({ value, defType })}
          />
        );
      case "day":
        return <DayPanel edit={days} onEdit={setDays} onConfirm={(value) => confirm({ value })} />;
      case "region":
        return (
          <RegionPanel
            code={String(tab.value ?? "")}
            onConfirm={({ code, name }) => confirm({ value: code, label: name })}
          />
        );
      // A press confirms at once, so there is no row of buttons; 全部 is added in front with the
      // value "" and undoes the choice. The comparison is strict: a stored "1" doesn't mark an
      // option whose value is 1.
      case "single":
        return (
          <ScrollView>
            {[{ value: "", label: "全部" }, ...options].map((option) => (
              <CheckRadio
                key={String(option.value)}
                type="circle"
                title={option.label}
                checked={option.value === (tab.value ?? "")}
                onPress={() =>
                  confirm({
                    value: option.value,
                    label: option.value === "" ? "" : option.label,
                  })
                }
              />
            ))}
          </ScrollView>
        );
      // A press only stores the section's new choice in the tab; submitting waits for the confirm
      // button.
      case "sections":
        return (
          <>
            <SectionsPanel
              sections={tab.sections ?? []}
              chosen={sectionChoices(tab)}
              onPress={(section, option) =>
                change(open, { value: pressedIn(section, sectionChoices(tab), option) })
              }
            />
            <PanelEnd onReset={() => change(open, { value: [] })} onConfirm={() => confirm()} />
          </>
        );
      // Serves "multiple" and tabs without a type. A custom tab never gets here, because press
      // returns before it would open.
      default:
        return (
          <>
            <ScrollView style={styles.rows}>
              {options.map((option) => (
                <CheckRadio
                  key={String(option.value)}
                  title={option.label}
                  checked={chosenOptions(tab).some(({ value }) => value === option.value)}
                  onPress={() => change(open, { value: toggled(chosenOptions(tab), option) })}
                />
              ))}
            </ScrollView>
            <PanelEnd onReset={() => change(open, { value: [] })} onConfirm={() => confirm()} />
          </>
        );
    }
  };

  // A custom tab has no panel here: its own picker gets the present value as text and a callback
  // that stores and submits the new one. For other tabs, a press on the open one closes it and a
  // press on another switches to that.
  const press = (index: number) => {
    setInSight(index);
    const pressed = tabs[index];
    if (pressed?.type === "custom") {
      const choose = (value: string) => submit(change(index, { value }));
      return pressed.press?.(String(pressed.value ?? ""), choose);
    }
    setOpen(index === open ? -1 : index);
    if (pressed && isWaiting(pressed) && isFailed) onRetry?.();
  };
  const captions = tabs.map((entry) => captionOf(entry, dateName));
  // Decides between equal shares and a bar that scrolls. Two tabs share the width whatever their
  // captions; three or four do so only while no caption is longer than 12 characters; five or more
  // scroll.
  const fits = tabs.length <= 4 && !(tabs.length > 2 && captions.some(isLong));
  const buttons = tabs.map((entry, index) => {
    const isOpen = index === open;
    const color = isOpen || isSet(entry) ? colors.accent : "#CCCCCC";
    return (
      <Pressable
        key={entry.key}
        accessibilityRole="button"
        aria-expanded={isOpen}
        disabled={disabled}
        style={[styles.tab, fits && styles.equal]}
        onLayout={(event) => measure(index, event)}
        onPress={() => press(index)}
      >
        <CustomText numberOfLines={1} selectable={false} style={styles.caption}>
          {captions[index]}
        </CustomText>
        <FontIcon
          name={entry.icon ?? (isOpen ? "s_zhankai" : "s_shouqi")}
          size={getPixel(14)}
          color={color}
        />
        {isOpen && tabs.length > 1 && <View style={styles.marked} />}
      </Pressable>
    );
  });
  // The panel is a sibling of the bar, so the measured bottom and the panel's top refer to the
  // same parent view.
  return (
    <>
      <View
        style={styles.filter}
        onLayout={({ nativeEvent: { layout } }) => setBottom(layout.y + layout.height)}
      >
        {fits ? (
          <View style={styles.bar}>{buttons}</View>
        ) : (
          <ScrollView
            ref={bar}
            horizontal
            contentContainerStyle={styles.bar}
            showsHorizontalScrollIndicator={false}
          >
            {buttons}
          </ScrollView>
        )}
      </View>
      {tab && (
        <View style={[styles.drop, { top: bottom }]} {...veiling(() => setOpen(-1))}>
          <Veil label="关闭筛选" style={styles.veil} onPress={() => setOpen(-1)} />
          <View style={styles.panel}>{panel()}</View>
        </View>
      )}
    </>
  );
}

/**
 * Must stand above styles, which reads it while the module loads; the component reads it only when
 * it is rendered.
 */
const HEIGHT = getPixel(46);

/** Keeps the bar's place until its choices are there. */
export const FilterRoom = () => <View style={styles.filter} />;

/** Of a range of days, an equal share of the bar would show only the year. */
const isLong = (caption: string) => caption.length > 12;

const styles = StyleSheet.create({
  filter: { height: HEIGHT, backgroundColor: colors.white },
  bar: {
    height: HEIGHT,
    flexDirection: "row",
    paddingHorizontal: getPixel(5),
    borderBottomWidth: 0.5,
    borderColor: "#E4E4E4",
    backgroundColor: colors.white,
  },
  tab: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    paddingHorizontal: getPixel(14),
  },
  equal: { flex: 1, minWidth: 0, paddingHorizontal: getPixel(6) },
  caption: { flexShrink: 1, fontSize: getPixel(14), color: colors.title },
  marked: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: 2,
    backgroundColor: colors.accent,
  },
  // Above the list that follows.
  drop: { position: "absolute", left: 0, right: 0, bottom: 0, zIndex: 10 },
  veil: { backgroundColor: "rgba(0, 0, 0, 0.4)" },
  panel: { flexShrink: 1, maxHeight: deviceHeight / 2, backgroundColor: colors.white },
  rows: { flexGrow: 0, flexShrink: 1 },
  waiting: { height: getPixel(200), alignItems: "center", justifyContent: "center" },
});
