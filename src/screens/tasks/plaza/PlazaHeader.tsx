/*
 * Draws the bar above the task list: a back button, two tabs and, for those with the `TASKS`
 * right, a button that leads to the triggers. Which tab is marked follows from `isMine` alone. A
 * press changes nothing here but calls `onChange`, so the parent has to hand the new value back.
 */
import { observer } from "mobx-react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { GoBack, HeaderRightMore, SafeAreaHeader } from "@/components/chrome";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { TASKS } from "./TaskDetailStore";

interface Props {
  isMine: boolean;
  /**
   * Also called for the tab that is already selected, so the parent must expect a value that
   * hasn't changed.
   */
  onChange: (isMine: boolean) => void;
}

/** The header of the task list: everybody's tasks or the user's own, and the way to the triggers. */
export const PlazaHeader = observer(({ isMine, onChange }: Props) => {
  const navigation = useNavigation();
  // Both tabs have a bar of the same height, and only the selected one's is coloured, so the text
  // doesn't jump when the selection moves.
  const tab = (text: string, isSelected: boolean, press: () => void) => (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isSelected}
      style={styles.tab}
      onPress={press}
    >
      <CustomText selectable={false} style={[styles.text, isSelected && styles.selected]}>
        {text}
      </CustomText>
      <View style={[styles.bar, isSelected && styles.marked]} />
    </Pressable>
  );
  // The two sides take equal shares of the width, and the right one stays even without its button;
  // that keeps the tabs in the middle.
  return (
    <SafeAreaHeader>
      <View style={styles.header}>
        <View style={styles.side}>
          <GoBack />
        </View>
        <View accessibilityRole="tablist" style={styles.tabs}>
          {tab("全部", !isMine, () => onChange(false))}
          {tab("我的", isMine, () => onChange(true))}
        </View>
        <View style={[styles.side, styles.right]}>
          {appStore.getAuth(TASKS) && (
            <HeaderRightMore
              text="触发器"
              fontSize={getPixel(14)}
              isSingle
              singleEvent={() => navigation.navigate("Trigger")}
            />
          )}
        </View>
      </View>
    </SafeAreaHeader>
  );
});

/**
 * A tab is as high as the header, 48, and its content sits at the bottom, which puts the marking
 * bar on the header's lower edge.
 */
const styles = StyleSheet.create({
  header: {
    height: 48,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(12),
  },
  side: { flex: 1, flexDirection: "row" },
  right: { justifyContent: "flex-end" },
  tabs: { flexDirection: "row" },
  tab: { height: 48, justifyContent: "flex-end", paddingHorizontal: getPixel(14) },
  text: { marginBottom: 9, fontSize: getPixel(16), color: colors.textSecond },
  selected: { fontWeight: "600", color: "#000" },
  bar: { height: 2, borderRadius: 1 },
  marked: { backgroundColor: colors.accent },
});
