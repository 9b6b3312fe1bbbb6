import type { RouteEntry } from "@/core/navigation/routeEntry";
import AuthLoading from "./AuthLoading";
import Login from "./Login";

declare module "@/core/navigation/navigation" {
  interface RouteParams {
    AuthLoading: undefined;
    Login: undefined;
    NewPerson: undefined;
  }
}

interface StartRoutes {
  AuthLoading: RouteEntry<"AuthLoading">;
  Login: RouteEntry<"Login">;
  NewPerson: RouteEntry<"NewPerson">;
}

/** The way in: routing after a start, sign-in, and the first screen of a user without a company. */
export const routes: StartRoutes = {
  // Whoever opens the app sees one of these first: they come with it.
  AuthLoading: { screen: () => ({ default: AuthLoading }), header: false },
  Login: { screen: () => ({ default: Login }), header: false },
  NewPerson: { screen: () => import("./NewPerson"), header: false },
};
