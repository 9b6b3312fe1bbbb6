export interface Point {
  latitude: number;
  longitude: number;
}

const EARTH_RADIUS = 6378.137;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The great-circle distance in metres, to a tenth. */
export function getDistance(a: Point, b: Point): number {
  const [φ1, φ2] = [radians(a.latitude), radians(b.latitude)];
  const Δφ = φ1 - φ2;
  const Δλ = radians(a.longitude) - radians(b.longitude);
  const chord = Math.sin(Δφ / 2) ** 2 + Math.cos(φ1) * Math.cos(φ2) * Math.sin(Δλ / 2) ** 2;
  return Math.round(2 * Math.asin(Math.sqrt(chord)) * EARTH_RADIUS * 10_000) / 10;
}

/** Whether a point lies nearer than `range` metres to at least one of the others. */
export const isInRange = (
  point: Point,
  points: Point | readonly Point[],
  options: { range: number },
) => [points].flat().some((other) => getDistance(point, other as Point) < options.range);
