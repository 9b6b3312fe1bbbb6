/** Routes outside the main stack: the root switch, the tabs and the screens only a tab holds. */
type ShellRoute =
  | "AuthLoading"
  | "Auth"
  | "Login"
  | "Main"
  | "Tabs"
  | "NewPerson"
  | "SwitchRouter"
  | "MessageNavigator"
  | "HomeNavigator"
  | "MineNavigator"
  | "Index"
  | "AllApplications"
  | "ToggleCompany"
  | "ApplicationSetting"
  | "EditCard"
  | "CoverList"
  | "AddCover";

/**
 * Every route and what it is opened with; each area adds its own in its routes.ts. Names are the wire
 * names that notices, tasks and the application registry use, odd spellings included.
 */
// biome-ignore lint/suspicious/noEmptyInterface: areas fill it in
export interface RouteParams {}

export type RouteName = keyof RouteParams | ShellRoute;

/** A screen that opens above the tabs. */
export type MainRoute = Exclude<keyof RouteParams, ShellRoute>;

/** Parameters that the stack header itself reads; any screen may set them on its own route. */
export interface HeaderParams {
  title?: string;
  headerRight?: React.ReactNode;
  /** Runs in place of going back when the user presses the back button. */
  back?: () => void;
}

export type ParamsOf<N extends RouteName> = N extends keyof RouteParams
  ? RouteParams[N]
  : Record<string, unknown> | undefined;

type Arguments<N extends RouteName> =
  undefined extends ParamsOf<N>
    ? [params?: ParamsOf<N> & HeaderParams, key?: string]
    : [params: ParamsOf<N> & HeaderParams, key?: string];

export interface RouteTarget {
  name: RouteName;
  params?: object;
}

/** What a screen can do about where the user is. Each screen gets its own as `navigation`. */
export interface Navigation {
  /** The key of the screen's own route; other screens may `goBack(key)` to close it. */
  readonly key: string;
  /**
   * Opens a route, looking outwards from the screen's own stack. A route (or key) that is open
   * already is returned to: all above it closes and the new params lie over its old ones.
   * A name without a screen leaves the user where they are.
   */
  navigate<N extends RouteName>(name: N, ...args: Arguments<N>): void;
  /** Opens a route above the others even when it is open already. */
  push<N extends RouteName>(name: N, ...args: Arguments<N>): void;
  /** Puts a route in the place of the screen's own. */
  replace<N extends RouteName>(name: N, ...args: Arguments<N>): void;
  /** Closes the topmost `count` screens of the stack; the first one always stays. */
  pop(count?: number): void;
  /**
   * With a key: closes that route and all above it, or nothing when it isn't open. Without:
   * leaves the screen's own route, and does nothing once that is gone.
   */
  goBack(key?: string): void;
  /** Makes these the only screens of the stack. */
  reset(routes: RouteTarget[]): void;
  /** Lays new params over the screen's own. */
  setParams(params: object & HeaderParams): void;
  isFocused(): boolean;
  addListener(event: "focus" | "blur", handler: () => void): () => void;
}

/** The props of a routed screen. */
export interface ScreenProps<N extends RouteName> {
  navigation: Navigation;
  params: NonNullable<ParamsOf<N>> & HeaderParams;
}
