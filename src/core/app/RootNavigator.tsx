/*
 * Puts the app's top-level areas into one navigator without header or animation, and connects that
 * to deep links and the browser's back button. The screens and stacks are built once at load,
 * outside the component, because a component type made anew on each render would be remounted and
 * lose its state.
 */
import { DefaultTheme, NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useEffect } from "react";
import { followBrowserBack } from "@/core/navigation/browserBack";
import type { MainRoute } from "@/core/navigation/navigation";
import { navigationRef, setScreens } from "@/core/navigation/rootNavigation";
import { auth, newPersonStack } from "@/core/navigation/tree";
import { colors } from "@/core/utils/colors";
import { routes as startRoutes } from "@/screens/start/routes";
import { followDeepLinks } from "./deepLinks";
import { MainTabs } from "./MainTabs";
import { mainRoutes } from "./mainRoutes";
import { routedScreen } from "./routedScreen";
import { routesOf } from "./screens";
import { stackOf } from "./stackOf";

// Runs on import, so the names are registered before anything renders.
setScreens(Object.keys(mainRoutes) as MainRoute[]);

// Only ever one route deep (see `treeWith`): what the app leaves here is gone.
const Switch = createNativeStackNavigator();

const AuthLoading = routedScreen(startRoutes.AuthLoading);
const NewPerson = routedScreen(startRoutes.NewPerson);
const SwitchRouter = stackOf(routesOf(newPersonStack));
const Auth = stackOf(routesOf(auth));
/**
 * The tabs are themselves a screen of this stack, beside the main routes.
 */
const Main = stackOf(mainRoutes, { name: "Tabs", component: MainTabs });

/**
 * The inner spread keeps the default theme's other colours; without it the background would be the
 * only one left.
 */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.page } };

/** A browser's tab is named like the page, or like the app where that has no title. */
const documentTitle = {
  // `||` rather than `??`, so that an empty title gives the app's name too.
  formatter: (options?: { title?: string }) => options?.title || "Brellin",
};

/**
 * Effects run after the container has mounted. `followDeepLinks` returns its own cleanup, which
 * React calls on unmount. The empty `onUnhandledAction` replaces the library's handler, which logs
 * an error in development when no navigator takes an action.
 */
export function RootNavigator() {
  useEffect(followDeepLinks, []);
  useEffect(followBrowserBack, []);
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={documentTitle}
      onUnhandledAction={() => {}}
    >
      <Switch.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
        <Switch.Screen name="AuthLoading" component={AuthLoading} />
        <Switch.Screen name="NewPerson" component={NewPerson} />
        <Switch.Screen name="SwitchRouter" component={SwitchRouter} />
        <Switch.Screen name="Auth" component={Auth} />
        <Switch.Screen name="Main" component={Main} />
      </Switch.Navigator>
    </NavigationContainer>
  );
}
