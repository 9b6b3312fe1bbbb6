import type { ReactNode } from "react";
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

export interface TriggerProps {
  uri?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What is pressed to choose a picture: the caller's own, the current picture, or a camera. */
export function PickTrigger({
  uri,
  style,
  children,
  onPress,
}: TriggerProps & { onPress: () => void }) {
  const isText = typeof children === "string" || typeof children === "number";
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isText ? String(children) : "选择图片"}
      style={(!children || isText) && style}
      onPress={onPress}
    >
      {isText ? <CustomText selectable={false}>{children}</CustomText> : children}
      {!children && uri ? <Image source={{ uri }} style={styles.picture} /> : null}
      {!children && !uri ? (
        <View style={[styles.picture, styles.empty]}>
          <FontIcon name="l_camera" size={getPixel(24)} color={colors.textHint} />
        </View>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  picture: { width: getPixel(50), height: getPixel(50), borderRadius: getPixel(2) },
  empty: { alignItems: "center", justifyContent: "center", backgroundColor: colors.field },
});
