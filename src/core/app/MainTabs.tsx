/*
 * Builds the bottom tab bar from one table, in which each tab brings its own stack of screens, its
 * label and its pictures. The table and the screen elements are made once, when the module loads;
 * rendering adds only the device's bottom inset. A tab's options look at the route in focus inside
 * its stack and hide the bar below the first screen.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { getFocusedRouteNameFromRoute } from "@react-navigation/native";
import { Platform, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { enableScreens } from "react-native-screens";
import { CustomText } from "@/components/basic";
import { homeTab } from "@/core/navigation/tree";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { routes as messageRoutes } from "@/messaging/tab/routes";
import { homeRoutes, mineRoutes } from "@/screens/home/routes";
import { routesOf } from "./screens";
import { stackOf } from "./stackOf";
import { TabBarIcon, type TabBarIconProps } from "./TabBarIcon";

/**
 * Taken from the icon's props, so a tab can't have a name that `TabBarIcon` doesn't know.
 */
type TabName = TabBarIconProps["routeName"];

/**
 * The icon holds just the two pictures; the name and the focus are added when the bar draws the
 * tab.
 */
interface Tab {
  name: TabName;
  label: string;
  stack: ReturnType<typeof stackOf>;
  icon: Pick<TabBarIconProps, "normalImage" | "selectedImage">;
}

/**
 * The tabs stand in the bar in this order. For the home tab, a route from `routesOf(homeTab)`
 * replaces one of the same name from `homeRoutes`, as it is spread later.
 */
const tabs: Tab[] = [
  {
    name: "MessageNavigator",
    label: "消息",
    stack: stackOf(messageRoutes),
    icon: {
      normalImage: require("@/assets/images/message.png"),
      selectedImage: require("@/assets/images/message_active.png"),
    },
  },
  {
    name: "HomeNavigator",
    label: "首页",
    stack: stackOf({ ...homeRoutes, ...routesOf(homeTab) }),
    icon: {
      normalImage: require("@/assets/images/home.png"),
      selectedImage: require("@/assets/images/home_active.png"),
    },
  },
  {
    name: "MineNavigator",
    label: "我的",
    stack: stackOf(mineRoutes),
    icon: {
      normalImage: require("@/assets/images/mine.png"),
      selectedImage: require("@/assets/images/mine_active.png"),
    },
  },
];

/**
 * Without the inset: above a bottom inset of 34 the bar is 88 high.
 */
const BAR_HEIGHT = 54;

// Otherwise the tabs that are left stay beneath the one on show in a browser, and the tab key goes on
// through them.
if (Platform.OS === "web") enableScreens();

const Tabs = createBottomTabNavigator();

/** The bar belongs to a tab's first screen only. */
const isBelowOthers = (route: Parameters<typeof getFocusedRouteNameFromRoute>[0]) =>
  (getFocusedRouteNameFromRoute(route) ?? "Index") !== "Index";

/**
 * A stack that hasn't rendered yet has no focused route name, which `isBelowOthers` takes for
 * "Index", so the bar shows from the start. When it returns false, the spread adds nothing and the
 * navigator's own `tabBarStyle` stays in force.
 */
const screens = tabs.map(({ name, label, stack, icon }) => (
  <Tabs.Screen
    key={name}
    name={name}
    component={stack}
    options={({ route }) => ({
      ...(isBelowOthers(route) && {
        tabBarStyle: { display: "none" },
      }),
      tabBarIcon: ({ focused }) => <TabBarIcon routeName={name} focused={focused} {...icon} />,
      tabBarLabel: ({ focused }) => (
        <CustomText style={[styles.label, focused && styles.selected]}>{label}</CustomText>
      ),
      tabBarAccessibilityLabel: label,
    })}
  />
));

/**
 * With `backBehavior="initialRoute"`, going back from the first screen of another tab leads to the
 * home tab, whatever tabs were visited in between.
 */
export function MainTabs() {
  const { bottom } = useSafeAreaInsets();
  return (
    <Tabs.Navigator
      initialRouteName="HomeNavigator"
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false, tabBarStyle: { height: BAR_HEIGHT + bottom } }}
    >
      {screens}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: getPixel(12), color: colors.textSecond },
  selected: { color: colors.accent },
});
