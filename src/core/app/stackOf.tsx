import { createNativeStackNavigator } from "@react-navigation/native-stack";
import type { HeaderParams, RouteName } from "@/core/navigation/navigation";
import type { RouteEntries, RouteEntry } from "@/core/navigation/routeEntry";
import { routedScreen } from "./routedScreen";
import { StackHeader } from "./StackHeader";

/** A stack of these routes, the first one at the bottom. */
export function stackOf(routes: RouteEntries<RouteName>) {
  const Stack = createNativeStackNavigator();
  const entries = Object.entries(routes) as [RouteName, RouteEntry<RouteName>][];
  const screens = entries.map(([name, entry]) => (
    <Stack.Screen
      key={name}
      name={name}
      component={routedScreen(entry)}
      options={{ title: entry.title ?? "", headerShown: entry.header !== false }}
    />
  ));
  return function StackNavigator() {
    return (
      <Stack.Navigator
        screenOptions={({ route }) => ({
          header: (props) => <StackHeader {...props} />,
          // A screen that asks before it is left can't be swiped away.
          gestureEnabled: !(route.params as HeaderParams | undefined)?.back,
        })}
      >
        {screens}
      </Stack.Navigator>
    );
  };
}
