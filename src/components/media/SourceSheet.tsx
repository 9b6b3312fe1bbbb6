/*
 * Shows a sheet with a grid of icon buttons and one last row below it. The parent opens it through
 * the ref, which is that of the `PopMenu` inside. An action hides the sheet and waits for
 * `sheetClosed` before it does its work, while the last row hides it and goes on at once.
 */
import { type ReactNode, type Ref, useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { PopMenu, type PopMenuRef } from "@/components/chrome";
import { sheetClosed } from "@/core/device/sheetClosed";
import { colors } from "@/core/utils/colors";
import type { GlyphName } from "@/core/utils/glyphs";
import { getPixel } from "@/core/utils/metrics";

export interface SheetAction {
  /**
   * Also the React key, so no two actions of a sheet may share one.
   */
  label: string;
  icon: GlyphName;
  /**
   * Starts only after the sheet was hidden and `sheetClosed` has resolved.
   */
  press: () => void;
}

interface Props {
  actions: readonly SheetAction[];
  /** Stands above the actions. */
  children?: ReactNode;
  height?: number;
  lastText?: string;
  /**
   * Giving one also colours the last row's text; without it the row just closes the sheet.
   */
  lastPress?: () => void;
  ref?: Ref<PopMenuRef>;
}

/** The sheet of places that files come from. */
export function SourceSheet({
  actions,
  children,
  height = 180,
  lastText = "取消",
  ...props
}: Props) {
  const own = useRef<PopMenuRef>(null);
  // `close` needs a ref even when the parent gives none. It reads `current`, so the parent's has
  // to be an object as `useRef` makes it.
  const menu = (props.ref ?? own) as typeof own;
  const close = async () => {
    menu.current?.hide();
    await sheetClosed();
  };
  return (
    <PopMenu ref={menu} height={height}>
      {children}
      <View style={styles.actions}>
        {actions.map(({ label, icon, press }) => (
          <Pressable
            key={label}
            accessibilityRole="button"
            accessibilityLabel={label}
            style={styles.action}
            onPress={() => close().then(press)}
          >
            <View style={styles.icon}>
              <FontIcon name={icon} size={getPixel(26)} color={colors.textSecond} />
            </View>
            <CustomText selectable={false} style={styles.label}>
              {label}
            </CustomText>
          </Pressable>
        ))}
      </View>
      <Pressable
        accessibilityRole="button"
        style={styles.last}
        onPress={() => {
          menu.current?.hide();
          props.lastPress?.();
        }}
      >
        <CustomText
          selectable={false}
          style={[styles.lastText, props.lastPress && { color: colors.accent }]}
        >
          {lastText}
        </CustomText>
      </Pressable>
    </PopMenu>
  );
}

/**
 * At a quarter of the width each, four actions fill a row and a fifth begins the next.
 */
const styles = StyleSheet.create({
  actions: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignContent: "center",
    paddingHorizontal: getPixel(16),
    backgroundColor: colors.page,
  },
  action: { width: "25%", alignItems: "center", marginVertical: getPixel(8) },
  icon: {
    width: getPixel(60),
    height: getPixel(60),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(12),
    backgroundColor: colors.white,
  },
  label: { marginTop: getPixel(6), fontSize: getPixel(12), color: colors.textSecond },
  last: { height: getPixel(50), alignItems: "center", justifyContent: "center" },
  lastText: { fontSize: getPixel(16), color: colors.text },
});
