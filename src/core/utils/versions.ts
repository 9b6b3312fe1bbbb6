const parts = (version: string) => version.split(".").map((part) => Number.parseInt(part, 10) || 0);

/** Whether a version comes after another: 1.10.0 after 1.9.9, 1.0.5 not after 1.1.0. */
export function isNewerVersion(version: string, than: string) {
  const [a, b] = [parts(version), parts(than)];
  for (let i = 0; i < Math.max(a.length, b.length); i += 1) {
    const difference = (a[i] ?? 0) - (b[i] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}
