interface StrokePoint {
  x: number;
  y: number;
}

/** One list of points for each touch, so that nothing joins two strokes. */
export type Stroke = readonly StrokePoint[];

const at = ({ x, y }: StrokePoint) => `${x.toFixed(1)} ${y.toFixed(1)}`;

/** The strokes as one drawing path; a touch that didn't move draws nothing. */
export const strokePath = (strokes: readonly Stroke[]) =>
  strokes
    .filter((stroke) => stroke.length > 1)
    .map(
      ([first, ...rest]) => `M${at(first as StrokePoint)}${rest.map((p) => `L${at(p)}`).join("")}`,
    )
    .join("");
