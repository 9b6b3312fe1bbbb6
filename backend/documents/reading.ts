/**
 * Compares only the date part; both bounds are inclusive and optional.
 */
export const isWithin = (time: string, startDate?: string, endDate?: string) => {
  const day = time.slice(0, 10);
  return (!startDate || day >= startDate) && (!endDate || day <= endDate);
};
