/*
 * Edits the check items of a lot in a list of its own and hands the whole list back through `cb`
 * when the page is left. Until then the caller sees nothing of the changes. New items come from
 * CreateCheckItem and are sorted in, while marks and descriptions are changed in place by
 * position.
 */
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomButton, RemoveButton } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { conformsOrNot, PanelRadio, PanelTitle } from "@/components/form";
import { EmptyView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { CheckPoint } from "../works/worksFields";

/**
 * An item without a type counts as a general one, just like `false`.
 */
const isMain = ({ isMaster }: CheckPoint) => isMaster === true;

/**
 * Builds a new array and leaves the given one alone. Within each group the order stays: general a,
 * main b, general c become b, a, c.
 */
const sorted = (items: readonly CheckPoint[]) => [
  ...items.filter(isMain),
  ...items.filter((item) => !isMain(item)),
];

/** The check items of a lot, the main-control ones first; they go back as the page closes. */
export default function CheckItem({ navigation, params }: ScreenProps<"CheckItem">) {
  const [items, setItems] = useState(() => sorted(params.checkItems));
  // The cleanup below is made at the first render and would see that render's items for good;
  // through the ref it reaches the current ones.
  const latest = useRef({ items, cb: params.cb });
  latest.current = { items, cb: params.cb };
  // The empty list of dependencies makes the cleanup run as the page closes, by whichever way it
  // is left. With `items` in it, `cb` would be called after each change.
  useEffect(
    () => () => {
      const { items: last, cb } = latest.current;
      cb(last);
    },
    [],
  );
  const add = () =>
    navigation.navigate("CreateCheckItem", {
      // Called later from another page, so it starts from the items of that moment and not from
      // those of the render that opened it.
      cb: (item) => setItems((now) => sorted([...now, item])),
    });
  useHeaderAction(navigation, "新增", add);
  // The position identifies an item, since items have no id. Callers change the mark or the
  // description, never the type, so no new sorting is needed.
  const set = (index: number, fields: Partial<CheckPoint>) =>
    setItems((now) => now.map((item, at) => (at === index ? { ...item, ...fields } : item)));
  // Also the position of the first general item. With 2 main items of 5 the titles stand above
  // positions 0 and 2; with none, the general title stands at 0; with 5 of 5, position 5 isn't
  // reached and that title is left out.
  const mains = items.filter(isMain).length;

  if (items.length === 0) {
    return (
      <>
        <EmptyView text="当前无检查项" />
        <View style={styles.add}>
          <CustomButton text="新增" onPress={add} />
        </View>
      </>
    );
  }
  return (
    <ScrollView>
      {items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: items have no id and may repeat
        <View key={index}>
          {index === 0 && mains > 0 && <PanelTitle text="主控项" />}
          {index === mains && <PanelTitle text="一般项" />}
          <View style={styles.row}>
            <RemoveButton
              label="删除检查项"
              style={styles.remove}
              onPress={() => setItems((now) => now.filter((_, at) => at !== index))}
            />
            <PanelRadio
              title={item.name}
              radioLayout="col"
              radioOptions={conformsOrNot}
              value={item.isPass}
              change={(isPass) => set(index, { isPass })}
              placeholder="请输入结果描述"
              inputValue={item.desc}
              inputChange={(desc) => set(index, { desc })}
              containerStyle={styles.item}
            />
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  add: { padding: getPixel(16) },
  row: {
    flexDirection: "row",
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  remove: { paddingTop: getPixel(15), paddingLeft: getPixel(16) },
  item: { flex: 1, paddingLeft: getPixel(12), borderBottomWidth: 0 },
});
