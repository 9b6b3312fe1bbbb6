/** A copy that can be changed without touching the original; functions are shared. */
export function deepClone<T>(value: T): T {
  if (typeof value !== "object" || value === null) return value;
  if (value instanceof Date) return new Date(value) as T;
  if (Array.isArray(value)) return value.map(deepClone) as T;
  const entries = Object.entries(value).map(([key, item]) => [key, deepClone(item)]);
  return Object.fromEntries(entries) as T;
}
