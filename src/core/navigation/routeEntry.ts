import type { ComponentType } from "react";
import type { RouteName, ScreenProps } from "./navigation";

/** A browser fetches a file when it is asked for, a phone has it at once (see `babel.config.js`). */
type Loaded<File> = File | Promise<File>;

export interface ScreenFile<N extends RouteName> {
  default: ComponentType<ScreenProps<N>>;
}

/** How a route is shown. The screen's own file is loaded when the route is first opened. */
export interface RouteEntry<N extends RouteName> {
  screen: () => Loaded<ScreenFile<N>>;
  title?: string;
  /** False for a screen that draws its own header or none. */
  header?: false;
  /**
   * The colour behind the phone's own bar at the lower edge, white unless said; false where the
   * screen ends above the app's tab bar.
   */
  edge?: string | false;
}

/** A screen for each of these names. */
export type RouteEntries<N extends RouteName> = { [Name in N]: RouteEntry<Name> };

/** A screen whose file holds several of them, or makes them. */
export const screenIn =
  <File, Screen>(load: () => Loaded<File>, pick: (file: File) => Screen) =>
  (): Loaded<{ default: Screen }> => {
    const open = (file: File) => ({ default: pick(file) });
    const file = load();
    return file instanceof Promise ? file.then(open) : open(file);
  };
