/*
 * Draws a tab's picture and, where there is something to tell, a badge on its upper right. The
 * badge's text comes from the stores, which are read while the observer renders, so a change in
 * them redraws the icon. The badge's measured width goes back into its position.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import SessionStore from "@/messaging/core/SessionStore";

export interface TabBarIconProps {
  routeName: "MessageNavigator" | "HomeNavigator" | "MineNavigator";
  focused: boolean;
  normalImage: ImageSourcePropType;
  selectedImage: ImageSourcePropType;
}

/**
 * An empty string means no badge, which is what the home tab gets with its count of 0. For
 * messages, 99 gives "99" and 100 gives "99+".
 */
function badgeOf(routeName: TabBarIconProps["routeName"]) {
  if (routeName === "MineNavigator") return appStore.updateMode ? "New" : "";
  const count = routeName === "MessageNavigator" ? SessionStore.newMsgCount : 0;
  return count > 99 ? "99+" : count > 0 ? String(count) : "";
}

/** A tab's picture, with the unread messages or a waiting update as its badge. */
export const TabBarIcon = observer((props: TabBarIconProps) => {
  const { routeName, focused, normalImage, selectedImage } = props;
  // Starts at 0, so the badge is first laid out inside the picture's right edge. Once it measures
  // 20, say, `right` becomes -10 and its centre lies on that edge, however long the text is.
  const [width, setWidth] = useState(0);
  const badge = badgeOf(routeName);
  return (
    <View>
      <Image source={focused ? selectedImage : normalImage} style={styles.icon} />
      {badge !== "" && (
        <View
          style={[styles.badge, { right: -width / 2 }]}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        >
          <CustomText numberOfLines={1} style={styles.count}>
            {badge}
          </CustomText>
        </View>
      )}
    </View>
  );
});

/**
 * `minWidth` equals the height, so a single digit doesn't squeeze the badge into a narrow strip.
 */
const styles = StyleSheet.create({
  icon: { width: getPixel(24), height: getPixel(24), resizeMode: "contain" },
  badge: {
    position: "absolute",
    top: getPixel(-5),
    height: getPixel(16),
    minWidth: getPixel(16),
    paddingHorizontal: getPixel(5),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(9),
    backgroundColor: colors.badge,
  },
  count: { fontSize: getPixel(9), color: colors.white },
});
