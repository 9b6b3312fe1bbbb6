import type { NavigationProp, ParamListBase, RouteProp } from "@react-navigation/native";
import { type ComponentType, lazy, Suspense, useEffect, useMemo, useRef, useState } from "react";
import { BackHandler } from "react-native";
import { LoadingForPage, RetryView } from "@/components/loading";
import { NavigationContext } from "@/core/navigation/context";
import type { HeaderParams, RouteName, ScreenProps } from "@/core/navigation/navigation";
import { createNavigation } from "@/core/navigation/rootNavigation";
import type { RouteEntry } from "@/core/navigation/routeEntry";
import { AboveEdge } from "./AboveEdge";
import { ScreenBoundary } from "./ScreenBoundary";

interface NavigatorProps {
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
}

/** The phone's own back button does what the header's does. */
function useBackButton(navigation: NavigatorProps["navigation"], back?: () => void) {
  useEffect(() => {
    if (!back) return;
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      if (!navigation.isFocused()) return false;
      back();
      return true;
    });
    return () => subscription.remove();
  }, [navigation, back]);
}

/** What a navigator shows for a route: its screen, loaded on first use, with the app's own handle. */
export function routedScreen<N extends RouteName>(entry: RouteEntry<N>) {
  const load = () => lazy(entry.screen) as unknown as ComponentType<ScreenProps<N>>;
  let loaded = load();

  return function RoutedScreen({ route, navigation }: NavigatorProps) {
    const [Screen, setScreen] = useState(() => loaded);
    const latest = useRef(navigation);
    latest.current = navigation;
    const handle = useMemo(
      () =>
        createNavigation(route.key, {
          isFocused: () => latest.current.isFocused(),
          addListener: (event, handler) => latest.current.addListener(event, handler),
        }),
      [route.key],
    );
    const params = (route.params ?? {}) as ScreenProps<N>["params"];
    useBackButton(navigation, (params as HeaderParams).back);

    const loadAgain = () => {
      loaded = load();
      setScreen(() => loaded);
    };
    const screen = (
      <ScreenBoundary
        onRetry={loadAgain}
        renderFailure={(tryAgain) => <RetryView onPress={tryAgain} />}
      >
        <Suspense fallback={<LoadingForPage />}>
          <Screen navigation={handle} params={params} />
        </Suspense>
      </ScreenBoundary>
    );
    return (
      <NavigationContext value={handle}>
        {entry.edge === false ? screen : <AboveEdge ground={entry.edge}>{screen}</AboveEdge>}
      </NavigationContext>
    );
  };
}
