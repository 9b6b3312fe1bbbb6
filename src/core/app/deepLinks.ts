import { Linking } from "react-native";
import type { RouteName } from "@/core/navigation/navigation";
import { navigationRef, rootNavigation } from "@/core/navigation/rootNavigation";

const PREFIX = "brl://";

let waiting: string | null = null;

/** `brl://PatrolSheetDetail?id=7` opens that route with these texts as its parameters. */
function openWaiting() {
  const isSignedIn = navigationRef.getRootState()?.routes[0]?.name === "Main";
  if (!waiting || !isSignedIn) return;
  const [path = "", query] = waiting.slice(PREFIX.length).split("?");
  waiting = null;
  const name = path.split("/").filter(Boolean).at(-1);
  const params = Object.fromEntries(new URLSearchParams(query));
  if (name) rootNavigation.navigate(name as RouteName, params as never);
}

function take(url: string | null) {
  if (!url?.startsWith(PREFIX)) return;
  waiting = url;
  openWaiting();
}

/** Links into the app open once the user is signed in and at the tabs. */
export function followDeepLinks() {
  Linking.getInitialURL().then(take, () => {});
  const links = Linking.addEventListener("url", ({ url }) => take(url));
  const stop = navigationRef.addListener("state", openWaiting);
  return () => {
    links.remove();
    stop();
  };
}
