import type { RouteEntry } from "@/core/navigation/routeEntry";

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
  AuthLoading: { screen: () => import("./AuthLoading"), header: false },
  Login: { screen: () => import("./Login"), header: false },
  NewPerson: { screen: () => import("./NewPerson"), header: false },
};
