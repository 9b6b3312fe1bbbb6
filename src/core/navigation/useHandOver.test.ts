/*
 * Runs the hook with a handle that has nothing but `goBack`, which records a name, so `closed`
 * tells whether and how often the picker closed.
 */
import { renderHook } from "@testing-library/react-native";
import type { Navigation } from "./navigation";
import { useHandOver } from "./useHandOver";

const opened = (closed: string[], name: string) => {
  const navigation = { goBack: () => closed.push(name) } as unknown as Navigation;
  return renderHook(() => useHandOver(navigation)).result.current;
};

test("a choice that is pressed twice is given once, also while the answer is awaited", async () => {
  const closed: string[] = [];
  const handOver = opened(closed, "picker");
  const confirm = jest.fn(() => Promise.resolve());
  // Both calls start before an answer is in; the flag is set ahead of the await, so the second
  // gets true without asking.
  await Promise.all([handOver(confirm), handOver(confirm)]);
  await handOver(confirm);
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(closed).toEqual(["picker"]);
});

test.each([
  ["refused", () => false],
  ["refused later", async () => false],
  ["lost to a fault", () => Promise.reject(new Error("offline"))],
])("a picker whose choice was %s stays open for another", async (_, refuse) => {
  const closed: string[] = [];
  const handOver = opened(closed, "picker");
  expect(await handOver(refuse).catch(() => false)).toBe(false);
  expect(closed).toEqual([]);
  // The refusal or fault has cleared the flag, and an answer of nothing counts as taken.
  expect(await handOver(() => {})).toBe(true);
  expect(closed).toEqual(["picker"]);
});
