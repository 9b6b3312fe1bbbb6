/** How many weeks begin in a month ("yyyy-MM"): as many as it has Mondays. */
export function weeksOf(month: string): number {
  const [year = 0, number = 1] = month.split("-").map(Number);
  const days = new Date(year, number, 0).getDate();
  const firstMonday = 1 + ((8 - new Date(year, number - 1, 1).getDay()) % 7);
  return Math.ceil((days - firstMonday + 1) / 7);
}
