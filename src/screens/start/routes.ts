import type { RouteEntries } from "@/core/navigation/routeEntry";
import AuthLoading from "./AuthLoading";
import Login from "./Login";

interface StartRoutes {
  AuthLoading: undefined;
  Login: undefined;
  NewPerson: undefined;
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends StartRoutes {}
}

/** The way in: routing after a start, sign-in, and the first screen of a user without a company. */
export const routes: RouteEntries<keyof StartRoutes> = {
  // Whoever opens the app sees one of these first: they come with it.
  AuthLoading: { screen: () => ({ default: AuthLoading }), header: false },
  Login: { screen: () => ({ default: Login }), header: false },
  NewPerson: { screen: () => import("./NewPerson"), header: false },
};
