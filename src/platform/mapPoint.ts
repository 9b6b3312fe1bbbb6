/*
 * Moves a position by an offset that depends on where it lies. The offset is worked out as lengths
 * to the north and east, then turned into degrees; points outside a rectangle of coordinates pass
 * unchanged.
 */
import type { Point } from "@/core/utils/distance";

const AXIS = 6378245;
const ECCENTRICITY = 0.006693421622965943;
const { PI, abs, sin, cos, sqrt } = Math;

const isInChina = ({ latitude, longitude }: Point) =>
  longitude > 73.66 && longitude < 135.05 && latitude > 3.86 && latitude < 53.55;

/**
 * A sum of sines: the parts [20, 6], [20, 2] give 20 sin(6πx) + 20 sin(2πx).
 */
const waves = (x: number, ...parts: [factor: number, frequency: number][]) =>
  parts.reduce((sum, [factor, frequency]) => sum + factor * sin(x * frequency * PI), 0);

/**
 * Takes degrees east of 105 and north of 35, so longitude comes first: 116.4, 39.9 arrives as
 * 11.4, 4.9.
 */
function shift(x: number, y: number) {
  const common = (waves(x, [20, 6], [20, 2]) * 2) / 3;
  const north = -100 + 2 * x + 3 * y + 0.2 * y * y + 0.1 * x * y + 0.2 * sqrt(abs(x)) + common;
  const east = 300 + x + 2 * y + 0.1 * x * x + 0.1 * x * y + 0.1 * sqrt(abs(x)) + common;
  return {
    north:
      north +
      (waves(y, [20, 1], [40, 1 / 3]) * 2) / 3 +
      (waves(y, [160, 1 / 12], [320, 1 / 30]) * 2) / 3,
    east:
      east +
      (waves(x, [20, 1], [40, 1 / 3]) * 2) / 3 +
      (waves(x, [150, 1 / 12], [300, 1 / 30]) * 2) / 3,
  };
}

/**
 * Satellite coordinates as Chinese maps draw them: inside China these lie some hundred metres off
 * (GCJ-02). Records keep the maps' coordinates.
 */
export function toMapPoint({ latitude, longitude }: Point): Point {
  if (!isInChina({ latitude, longitude })) return { latitude, longitude };
  const { north, east } = shift(longitude - 105, latitude - 35);
  const angle = (latitude / 180) * PI;
  // Corrects both radii for the flattened globe at this latitude. The cosine below is there
  // because a degree of longitude gets shorter towards the poles.
  const magic = 1 - ECCENTRICITY * sin(angle) ** 2;
  return {
    latitude:
      latitude + (north * 180) / (((AXIS * (1 - ECCENTRICITY)) / (magic * sqrt(magic))) * PI),
    longitude: longitude + (east * 180) / ((AXIS / sqrt(magic)) * cos(angle) * PI),
  };
}
