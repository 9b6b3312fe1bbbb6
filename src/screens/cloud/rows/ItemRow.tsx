/*
 * Draws the row that files and folders share. The wide part calls onPress, and a separate button
 * opens an action sheet made from the actions given. The chosen index leads back to the action at
 * that place, so labels and actions must keep the same order. Badge, veil and children are drawn
 * after the rest and so lie above it.
 */
import { type ReactNode, useRef } from "react";
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { ActionSheet, type ActionSheetRef } from "@/components/chrome/ActionSheet";
import { sheetClosed } from "@/core/device/sheetClosed";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/**
 * The label is the text of the menu entry; run is called once the sheet has closed.
 */
export interface RowAction {
  label: string;
  run: () => void;
}

interface Props {
  icon: ImageSourcePropType;
  name: string;
  note: string;
  isChecked?: boolean;
  /** It can't be opened here. */
  isVeiled?: boolean;
  /** None: there is no menu. */
  actions: readonly RowAction[];
  /**
   * Not called while the row is veiled, as the pressable part is then disabled.
   */
  onPress: () => void;
  /**
   * Drawn last, outside the pressable part; a folder puts its share sheet here.
   */
  children?: ReactNode;
}

/** A file or a folder, with a menu of what can be done with it. */
export function ItemRow({ icon, name, note, actions, onPress, ...props }: Props) {
  const { isChecked = false, isVeiled = false, children } = props;
  // Cancel is added behind the actions: with three of them it has index 3, where actions holds
  // nothing, so choosing it runs nothing. The chosen action waits for sheetClosed, so that a page
  // or question it opens doesn't meet a sheet that is still closing.
  const sheet = useRef<ActionSheetRef>(null);
  // Heads the sheet, to show which item the menu is about once the row is covered.
  const title = (
    <View style={styles.title}>
      <Image source={icon} style={styles.small} />
      <CustomText numberOfLines={1} style={styles.titleText}>
        {name}
      </CustomText>
    </View>
  );
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        style={({ pressed }) => [styles.main, pressed && styles.pressed]}
        disabled={isVeiled}
        onPress={onPress}
      >
        <Image source={icon} style={styles.icon} />
        <View style={styles.texts}>
          <CustomText numberOfLines={1} selectable={false} style={styles.name}>
            {name}
          </CustomText>
          <CustomText numberOfLines={1} selectable={false} style={styles.note}>
            {note}
          </CustomText>
        </View>
      </Pressable>
      {actions.length > 0 && (
        <>
          <IconButton
            name="more"
            label={`更多：${name}`}
            size={getPixel(20)}
            color={colors.textHint}
            room={0}
            style={styles.more}
            onPress={() => sheet.current?.show()}
          />
          <ActionSheet
            ref={sheet}
            title={title}
            options={[...actions.map(({ label }) => label), "取消"]}
            cancelIndex={actions.length}
            onPress={(index) => sheetClosed().then(() => actions[index]?.run())}
          />
        </>
      )}
      {isChecked && (
        <Image
          accessibilityLabel="已检查"
          source={require("@/assets/brl/images/storage/checked.png")}
          style={styles.badge}
        />
      )}
      {isVeiled && <View style={styles.veil} />}
      {children}
    </View>
  );
}

/**
 * The badge and the veil are positioned absolutely, so showing them doesn't shift the row. The
 * veil spans the whole row, not just its pressable part.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  main: {
    flex: 1,
    minWidth: 0,
    minHeight: getPixel(68),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(16),
    gap: getPixel(12),
  },
  pressed: { backgroundColor: colors.field },
  icon: { width: getPixel(36), height: getPixel(36), resizeMode: "contain" },
  texts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  name: { fontSize: getPixel(16), color: colors.text },
  note: { fontSize: getPixel(12), color: colors.textSecond },
  more: { padding: getPixel(16) },
  badge: { position: "absolute", left: 0, top: 0, width: getPixel(46), height: getPixel(46) },
  veil: { position: "absolute", inset: 0, backgroundColor: "rgba(255, 255, 255, 0.7)" },
  title: { maxWidth: "90%", flexDirection: "row", alignItems: "center", gap: getPixel(8) },
  small: { width: getPixel(22), height: getPixel(22), resizeMode: "contain" },
  titleText: { flexShrink: 1, fontSize: getPixel(15), color: colors.text },
});
