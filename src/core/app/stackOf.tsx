import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import type { HeaderParams, RouteName } from "@/core/navigation/navigation";
import type { RouteEntries, RouteEntry } from "@/core/navigation/routeEntry";
import { routedScreen } from "./routedScreen";
import { StackHeader } from "./StackHeader";

interface Bottom {
  name: RouteName;
  component: ComponentType;
}

/** A stack of these routes; at its bottom lies the first one, or a navigator of its own. */
export function stackOf(routes: Partial<RouteEntries<RouteName>>, bottom?: Bottom) {
  const Stack = createNativeStackNavigator();
  const entries = Object.entries(routes) as [RouteName, RouteEntry<RouteName>][];
  const screens = entries.map(([name, entry]) => (
    <Stack.Screen
      key={name}
      name={name}
      component={routedScreen(entry)}
      options={({ route }) => ({
        title: (route.params as HeaderParams | undefined)?.title ?? entry.title ?? "",
        headerShown: entry.header !== false,
      })}
    />
  ));
  const optionsOf = (params?: HeaderParams): NativeStackNavigationOptions => ({
    header: (props) => <StackHeader {...props} />,
    // A screen that asks before it is left can't be swiped away.
    gestureEnabled: !params?.back,
  });
  return function StackNavigator() {
    return (
      <Stack.Navigator screenOptions={({ route }) => optionsOf(route.params as HeaderParams)}>
        {bottom && <Stack.Screen {...bottom} options={{ headerShown: false }} />}
        {screens}
      </Stack.Navigator>
    );
  };
}
