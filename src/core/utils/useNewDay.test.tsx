/*
 * Moves a fake clock to a later day and emits "newDay" by hand, to check that one hook goes on
 * from today to the new day and the other draws its component again.
 */
import { act, renderHook } from "@testing-library/react-native";
import { getDayTime } from "./dates";
import { emit } from "./events";
import { useDailyRedraw, useNewDay } from "./useNewDay";

afterEach(() => void jest.useRealTimers());

test("goes on from day to day where today is on show, and leaves any other", () => {
  jest.useFakeTimers({ now: new Date(2024, 1, 28, 20) });
  let shown = "2024-02-28";
  const { rerender } = renderHook(() => useNewDay(shown, (today) => (shown = today)));
  const sleepUntil = (day: number) => {
    jest.setSystemTime(new Date(2024, 1, day, 8));
    emit("newDay");
    // The hook compares the text given at its last render, so without this the next event would
    // still see the old day.
    rerender(undefined);
  };
  sleepUntil(29);
  expect(shown).toBe("2024-02-29");
  // February 2024 has 29 days, so day 30 is March 1.
  sleepUntil(30);
  expect(shown).toBe("2024-03-01");
  shown = "2024-02-20";
  rerender(undefined);
  sleepUntil(31);
  expect(shown).toBe("2024-02-20");
});

test("what is told as seen from today is drawn anew on the next day", () => {
  jest.useFakeTimers({ now: new Date(2024, 1, 28, 20) });
  const { result } = renderHook(() => {
    useDailyRedraw();
    return getDayTime(-1);
  });
  jest.setSystemTime(new Date(2024, 1, 29, 8));
  act(() => emit("newDay"));
  expect(result.current).toBe("2024-02-28");
});
