import { renderHook } from "@testing-library/react-native";
import { emit } from "./events";
import { useNewDay } from "./useNewDay";

test("goes on from day to day where today is on show, and leaves any other", () => {
  jest.useFakeTimers({ now: new Date(2024, 1, 28, 20) });
  let shown = "2024-02-28";
  const { rerender } = renderHook(() => useNewDay(shown, (today) => (shown = today)));
  const sleepUntil = (day: number) => {
    jest.setSystemTime(new Date(2024, 1, day, 8));
    emit("newDay");
    rerender(undefined);
  };
  sleepUntil(29);
  expect(shown).toBe("2024-02-29");
  sleepUntil(30);
  expect(shown).toBe("2024-03-01");
  shown = "2024-02-20";
  rerender(undefined);
  sleepUntil(31);
  expect(shown).toBe("2024-02-20");
  jest.useRealTimers();
});
