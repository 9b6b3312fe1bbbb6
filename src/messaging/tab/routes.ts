import type { RouteEntries } from "@/core/navigation/routeEntry";

/** The first screen of the message tab. */
export const routes: RouteEntries<"Index"> = {
  Index: { screen: () => import("./MessageIndex"), header: false, edge: false },
};
