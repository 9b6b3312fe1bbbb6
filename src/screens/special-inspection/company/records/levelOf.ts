interface Level {
  name: string;
  min: number;
  max: number;
}

/** The level that a score reaches: each begins at its least score, and only 100 belongs to its end. */
export function levelOf(score: number | null | undefined, levels: readonly Level[]) {
  const points = typeof score === "number" && !Number.isNaN(score) ? score : 100;
  const reached = levels.find(
    ({ min, max }) => points >= min && (points < max || (max === 100 && points === 100)),
  );
  return reached?.name ?? "";
}
