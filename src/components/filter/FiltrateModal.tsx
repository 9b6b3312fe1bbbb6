import { type ReactNode, type Ref, useImperativeHandle, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { CheckRadio } from "@/components/list/CheckRadio";
import { colors } from "@/core/utils/colors";
import { deepClone } from "@/core/utils/deepClone";
import type { EnumEntry } from "@/core/utils/lists";
import { deviceHeight, getPixel } from "@/core/utils/metrics";
import { DatePanel, dateEditOf } from "./DatePanel";
import { DayPanel, dayEditOf } from "./DayPanel";
import { captionOf, chosenOptions, type DateNames, type FilterTab, isSet } from "./filterTabs";
import { PanelEnd } from "./PanelEnd";
import { RegionPanel } from "./RegionPanel";

export interface FiltrateRef {
  /** Sets what a custom tab's own picker has brought; doesn't submit. */
  confirmCustomValue(key: string, value: unknown): void;
}

interface Props {
  /** Read once, when the bar is created. */
  dataSource: readonly FilterTab[];
  /** The tabs with their values, whenever a choice is confirmed. */
  submit: (tabs: FilterTab[]) => void;
  dateName?: DateNames;
  ref?: Ref<FiltrateRef>;
}

const toggled = (options: EnumEntry[], option: EnumEntry) =>
  options.some(({ value }) => value === option.value)
    ? options.filter(({ value }) => value !== option.value)
    : [...options, option];

/** The filters of a list: a bar of tabs, each with a panel that drops down from it. */
export function FiltrateModal({ dataSource, submit, dateName, ref }: Props) {
  const [tabs, setTabs] = useState<FilterTab[]>(() => deepClone([...dataSource]));
  const [open, setOpen] = useState(-1);
  const [dates, setDates] = useState(() => dateEditOf(tabs.find((tab) => tab.type === "date")));
  const [days, setDays] = useState(() => dayEditOf(tabs.find((tab) => tab.type === "day")?.value));

  const change = (index: number, fields: Partial<FilterTab>) => {
    const next = tabs.map((tab, at) => (at === index ? { ...tab, ...fields } : tab));
    setTabs(next);
    return next;
  };
  const confirm = (fields: Partial<FilterTab> = {}) => {
    submit(change(open, fields));
    setOpen(-1);
  };
  useImperativeHandle(ref, () => ({
    confirmCustomValue: (key, value) => {
      const index = tabs.findIndex((tab) => tab.key === key);
      if (index < 0) return;
      const tab = change(index, { value, ...(key === "date" && { defType: "" as const }) })[index];
      if (key === "date") setDates(dateEditOf(tab));
    },
  }));

  const tab = tabs[open];
  const panel = (): ReactNode => {
    if (!tab) return null;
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
            onConfirm={({ code, name }) => confirm({ value: code, name })}
          />
        );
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

  const press = (index: number) => {
    const pressed = tabs[index];
    if (pressed?.type === "custom") pressed.press?.();
    else setOpen(index === open ? -1 : index);
  };
  const buttons = tabs.map((entry, index) => {
    const isOpen = index === open;
    const color = isOpen || isSet(entry) ? colors.accent : "#CCCCCC";
    return (
      <Pressable
        key={entry.key}
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        style={[styles.tab, tabs.length <= 4 && styles.equal]}
        onPress={() => press(index)}
      >
        <CustomText numberOfLines={1} selectable={false} style={styles.caption}>
          {captionOf(entry, dateName)}
        </CustomText>
        <FontIcon
          name={entry.icon ?? (isOpen ? "s_shouqi" : "s_zhankai")}
          size={getPixel(14)}
          color={color}
        />
        {isOpen && tabs.length > 1 && <View style={styles.marked} />}
      </Pressable>
    );
  });
  return (
    <View style={styles.filter}>
      {tabs.length <= 4 ? (
        <View style={styles.bar}>{buttons}</View>
      ) : (
        <ScrollView
          horizontal
          style={styles.scroll}
          contentContainerStyle={styles.bar}
          showsHorizontalScrollIndicator={false}
        >
          {buttons}
        </ScrollView>
      )}
      {tab && (
        <View style={styles.drop}>
          <Pressable
            style={styles.veil}
            accessibilityLabel="关闭筛选"
            onPress={() => setOpen(-1)}
          />
          <View style={styles.panel}>{panel()}</View>
        </View>
      )}
    </View>
  );
}

const HEIGHT = getPixel(46);

const styles = StyleSheet.create({
  // Above the list that follows, so that the open panel covers it.
  filter: { height: HEIGHT, zIndex: 10 },
  scroll: { height: HEIGHT, flexGrow: 0, backgroundColor: colors.white },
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
  drop: { position: "absolute", top: HEIGHT, left: 0, right: 0, height: deviceHeight },
  veil: { position: "absolute", inset: 0, backgroundColor: "rgba(0, 0, 0, 0.4)" },
  panel: { maxHeight: deviceHeight / 2, backgroundColor: colors.white },
  rows: { flexGrow: 0, flexShrink: 1 },
});
