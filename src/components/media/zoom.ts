export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** How a picture lies on the screen: how large, and how far its middle is from the screen's. */
export interface Zoom extends Point {
  scale: number;
}

const MOST = 4;
export const whole: Zoom = { scale: 1, x: 0, y: 0 };

const clamp = (value: number, least: number, most: number) =>
  Math.min(Math.max(value, least), most);

/** Never smaller than the screen, and never pulled off it. */
export function onScreen(zoom: Zoom, screen: Size): Zoom {
  const scale = clamp(zoom.scale, 1, MOST);
  const [x, y] = [((scale - 1) * screen.width) / 2, ((scale - 1) * screen.height) / 2];
  return { scale, x: clamp(zoom.x, -x, x), y: clamp(zoom.y, -y, y) };
}

/** Enlarges to a scale; what lay at one point, measured from the screen's middle, goes to another. */
export function zoomAt(zoom: Zoom, scale: number, from: Point, to: Point = from): Zoom {
  const grown = scale / zoom.scale;
  return { scale, x: to.x - (from.x - zoom.x) * grown, y: to.y - (from.y - zoom.y) * grown };
}

const TURN = 0.2;
const FLICK = 0.3;

/** The page to stop at after a pull by `dx` that ended with a speed of `vx` points a millisecond. */
export function pageAfter(page: number, count: number, { dx, vx }: Record<"dx" | "vx", number>) {
  const isTurned = (pull: number, speed: number) => pull > TURN || (pull > 0 && speed > FLICK);
  if (isTurned(-dx, -vx)) return Math.min(page + 1, count - 1);
  return isTurned(dx, vx) ? Math.max(page - 1, 0) : page;
}
