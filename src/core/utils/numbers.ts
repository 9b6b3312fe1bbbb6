/**
 * A number text with so many decimals, halves rounded up, and commas between the thousands unless
 * `grouping` is 0. What doesn't read as a number counts as 0.
 */
export function parseNum(value: number | string, decimals = 2, grouping = 1): string {
  const read = Number(String(value).replace(/[$,]/g, ""));
  const number = Number.isNaN(read) ? 0 : read;
  // The allowance makes 1.005 give 1.01, though its floating-point form lies just below.
  const rounded = Math.floor(Math.abs(number) * 10 ** decimals + 0.50000000001);
  const whole = String(Math.floor(rounded / 10 ** decimals));
  const fraction = String(rounded % 10 ** decimals).padStart(decimals, "0");
  const grouped = grouping === 0 ? whole : whole.replace(/\B(?=(\d{3})+$)/g, ",");
  return `${number < 0 ? "-" : ""}${grouped}${decimals > 0 ? `.${fraction}` : ""}`;
}

const units = ["B", "KB", "MB", "GB"] as const;

/** A size with one decimal and its unit; `unit` is the one that the size is in already. */
export function formatFileSize(size: number | string | null | undefined, unit = 0): string {
  let value = Number(size) || 0;
  let at = unit;
  while (value >= 1024 && at < units.length - 1) {
    value /= 1024;
    at += 1;
  }
  return `${value.toFixed(1)}${units[at]}`;
}
