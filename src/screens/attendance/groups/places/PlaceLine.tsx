/*
 * Draws one attendance place as a row: its remark above its address, each cut to one line. The
 * texts are the pressable part, and whatever the caller passes as children stands beside them. A
 * press on a child therefore doesn't run the row's own onPress.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { AttendancePlace } from "../groupFields";

interface Props {
  place: AttendancePlace;
  /**
   * Without it the row is plain text: the press is disabled and no button role is announced.
   */
  onPress?: () => void;
  /** Stands at the right end. */
  children?: ReactNode;
}

/** A place where the members of a group clock in. */
export const PlaceLine = ({ place, onPress, children }: Props) => (
  <View style={[rowStyles.frame, styles.row]}>
    <Pressable
      accessibilityRole={onPress && "button"}
      style={styles.texts}
      disabled={!onPress}
      onPress={onPress}
    >
      <CustomText numberOfLines={1} selectable={false} style={rowStyles.text}>
        {place.remark || "未命名地址"}
      </CustomText>
      <CustomText numberOfLines={1} selectable={false} style={styles.address}>
        {place.address}
      </CustomText>
    </Pressable>
    {children}
  </View>
);

/**
 * The texts take the width that the children leave; minWidth 0 lets them shrink, so that a long
 * address is cut instead of pushing the children out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingVertical: getPixel(9) },
  texts: { flex: 1, minWidth: 0, gap: getPixel(3) },
  address: { fontSize: getPixel(13), color: colors.textSecond },
});
