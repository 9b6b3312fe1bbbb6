import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useIsFocused,
} from "@react-navigation/native";
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import { BackHandler } from "react-native";
import { endInterval } from "@/components/basic/callOnceInInterval";
import { LoadingForPage, RetryView } from "@/components/loading";
import { NavigationContext } from "@/core/navigation/context";
import type { HeaderParams, RouteName, ScreenProps } from "@/core/navigation/navigation";
import { createNavigation } from "@/core/navigation/rootNavigation";
import type { RouteEntry, ScreenFile } from "@/core/navigation/routeEntry";
import { useKeptFocus } from "@/platform/keptFocus";
import { TapGuard } from "@/platform/TapGuard";
import { renewPage } from "@/platform/updates";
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

/** On a screen that has just come to the front every press is meant, but the second tap of two. */
function ScreenGuard() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) endInterval();
  }, [isFocused]);
  useKeptFocus(isFocused);
  return <TapGuard isInFront={isFocused} />;
}

/**
 * A screen, loaded on first use. Not with `lazy` and `Suspense`: React holds a loading mark that it
 * has once shown for 300 ms, though the script is there after 10.
 */
function loadedScreen<N extends RouteName>(entry: RouteEntry<N>) {
  let loaded: ScreenFile<N> | undefined;
  let hasFailed = false;
  const load = () => loaded ?? entry.screen();

  return function LoadedScreen(props: ScreenProps<N>) {
    const [file, setFile] = useState(load);
    useLayoutEffect(() => {
      if (!(file instanceof Promise)) return;
      const fail = (failure: unknown) => {
        if (hasFailed) void renewPage();
        hasFailed = true;
        // Thrown while drawing, it reaches the boundary around the screen.
        setFile(() => {
          throw failure;
        });
      };
      file.then(setFile, fail);
    }, [file]);
    if (file instanceof Promise) return <LoadingForPage />;
    loaded = file;
    return <file.default {...props} />;
  };
}

/** What a navigator shows for a route: its screen with the app's own handle. */
export function routedScreen<N extends RouteName>(entry: RouteEntry<N>) {
  const Screen = loadedScreen(entry);

  return function RoutedScreen({ route, navigation }: NavigatorProps) {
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

    const screen = (
      <>
        <ScreenBoundary renderFailure={(tryAgain) => <RetryView onPress={tryAgain} />}>
          <Screen navigation={handle} params={params} />
        </ScreenBoundary>
        <ScreenGuard />
      </>
    );
    return (
      <NavigationContext value={handle}>
        {entry.edge === false ? screen : <AboveEdge ground={entry.edge}>{screen}</AboveEdge>}
      </NavigationContext>
    );
  };
}
