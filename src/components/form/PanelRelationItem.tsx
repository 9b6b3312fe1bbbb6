import { observer } from "mobx-react";
import { Platform, Pressable, ScrollView, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { getPixel } from "@/core/utils/metrics";

interface Props<T extends object> {
  list?: readonly T[];
  /** The field of each item that is shown. */
  labelName?: keyof T;
  onPress?: (item: T) => void;
  /** The field being typed; the list shows while there is one. */
  active?: string;
  /** Screen points. */
  top?: number;
  maxHeight?: number;
}

function RelationItem<T extends object>({ list = [], labelName, onPress, ...props }: Props<T>) {
  const { active, top = getPixel(60), maxHeight = getPixel(115) } = props;
  if (active !== undefined && !active) return null;
  const label = labelName ?? ("name" as keyof T);
  return (
    <ScrollView
      {...unstopped}
      style={[styles.list, { top, maxHeight }]}
      keyboardShouldPersistTaps="always"
    >
      {list.map((item, at) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: suggestions may repeat
          key={at}
          accessibilityRole="menuitem"
          {...unstopped}
          onPress={() => onPress?.(item)}
        >
          <CustomText numberOfLines={1} selectable={false} style={styles.item}>
            {String(item[label] ?? "")}
          </CustomText>
        </Pressable>
      ))}
    </ScrollView>
  );
}

// They go with the focus of the field above: in a browser the tab key passes by them to the next.
const unstopped = Platform.OS === "web" && { tabIndex: -1 as const };

/** Suggestions under the row that is being typed. */
export const PanelRelationItem = observer(RelationItem) as typeof RelationItem;

const styles = StyleSheet.create({
  list: {
    position: "absolute",
    left: 0,
    right: 0,
    zIndex: 999,
    backgroundColor: "#F5F6F8",
    boxShadow: "0 4px 8px rgba(0, 0, 0, 0.08)",
  },
  item: { paddingHorizontal: getPixel(20), fontSize: getPixel(14), lineHeight: getPixel(34) },
});
