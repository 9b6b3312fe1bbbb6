import type { ReactNode } from "react";
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName, SmallPressable } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { ActionSheet, type ActionSheetRef } from "./ActionSheet";

interface Props {
  text?: string;
  /** "" counts as none. */
  icon?: GlyphName | "";
  color?: string;
  fontSize?: number;
  hideText?: boolean;
  /** How much waits behind it. */
  count?: number;
  /** A press runs `singleEvent`; otherwise it offers the actions. */
  isSingle?: boolean;
  singleEvent?: () => void;
  actionOptions?: readonly ReactNode[];
  actionEvents?: readonly (() => void)[];
  /** The options are elements, drawn as they are. */
  isCustom?: boolean;
}

/** The header's right side: one action, or a sheet of them. */
export function HeaderRightMore({ text = "更多", icon, hideText = true, ...props }: Props) {
  const { color = colors.accent, fontSize, count = 0, isSingle, singleEvent } = props;
  const { actionOptions = [], actionEvents = [], isCustom = false } = props;
  const sheet = useRef<ActionSheetRef>(null);
  const isIcon = Boolean(icon) && hideText;
  const size = fontSize ?? getPixel(isIcon ? 22 : 16);
  const cancel = isCustom ? <CustomText style={styles.cancel}>取消</CustomText> : "取消";
  return (
    <>
      <SmallPressable
        accessibilityLabel={text}
        style={styles.button}
        onPress={() => (isSingle ? singleEvent?.() : sheet.current?.show())}
      >
        {/* It comes later than the text, which stays where it is at the edge. */}
        {count > 0 && (
          <View style={styles.badge}>
            <CustomText selectable={false} style={styles.count}>
              {count > 99 ? "99+" : count}
            </CustomText>
          </View>
        )}
        {icon ? <FontIcon name={icon} size={size} color={color} /> : null}
        {!isIcon && <CustomText style={[styles.text, { fontSize: size }]}>{text}</CustomText>}
      </SmallPressable>
      {!isSingle && actionOptions.length > 0 && (
        <ActionSheet
          ref={sheet}
          options={[...actionOptions, cancel]}
          cancelIndex={actionOptions.length}
          onPress={(index) => actionEvents[index]?.()}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", gap: 2 },
  text: { color: colors.accent },
  badge: {
    // Together with the gap, 5 from the text.
    marginRight: 3,
    minWidth: getPixel(16),
    height: getPixel(16),
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: getPixel(4),
    borderRadius: getPixel(8),
    backgroundColor: colors.badge,
  },
  count: { fontSize: getPixel(10), color: colors.white },
  cancel: { fontSize: getPixel(17), color: "#616161" },
});
