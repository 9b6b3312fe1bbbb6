/*
 * Drives the date and time wheel as a user would, by scrolling, pressing, and the actions of a
 * screen reader, and checks the text it hands back. Time is faked: a column comes to rest when a
 * test advances the clock past its delay, which lets a test act while the wheel is still turning.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { ScrollView } from "react-native";
import { DatetimeWheel, type DatetimeWheelRef } from "./DatetimeWheel";
import { ROW } from "./WheelColumn";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Turns the hour and the minute to the entries at these places. */
const turn = (...places: number[]) => {
  // The scroll views come in the order of the columns, hour before minute.
  const columns = screen.UNSAFE_getAllByType(ScrollView);
  places.forEach((at, column) => {
    // Hours and minutes both start at 00, so a place is also the number: 9 rows down is "09".
    fireEvent.scroll(columns[column], { nativeEvent: { contentOffset: { x: 0, y: at * ROW } } });
  });
};

const open = () => {
  const select = jest.fn();
  const wheel = createRef<DatetimeWheelRef>();
  render(<DatetimeWheel ref={wheel} mode="time" value="08:05" onSelect={select} />);
  act(() => wheel.current?.show());
  return select;
};

test("what is confirmed while the wheel still turns is what it comes to rest on", () => {
  const select = open();
  turn(9, 30);
  fireEvent.press(screen.getByText("确定"));
  expect(select).not.toHaveBeenCalled();
  // Longer than the 120 milliseconds after which a column settles, so both have reported their
  // rest.
  act(() => jest.advanceTimersByTime(200));
  expect(select.mock.calls).toEqual([["09:30"]]);
});

test("an entry that is pressed stays chosen, however slowly the wheel rolls there", () => {
  const select = open();
  // The minutes hold a "10" as well; the first match is the hour. The entries are hidden from
  // screen readers, hence the option.
  fireEvent.press(screen.getAllByText("10", { includeHiddenElements: true })[0]);
  // The roll has got no further than 8.1 rows. Were this taken for a user's turn, it would settle
  // on "08"; as the target is still row 10, the column rolls on instead.
  turn(8.1);
  act(() => jest.advanceTimersByTime(200));
  fireEvent.press(screen.getByText("确定"));
  expect(select.mock.calls).toEqual([["10:05"]]);
});

test("read aloud, a column is one thing that is turned entry by entry", () => {
  const select = open();
  const [hour, minute] = screen.getAllByRole("adjustable");
  const swipe = (column: typeof hour, actionName: string) =>
    fireEvent(column, "accessibilityAction", { nativeEvent: { actionName } });
  swipe(hour, "increment");
  swipe(minute, "decrement");
  expect([hour, minute].map(({ props }) => props.accessibilityValue.text)).toEqual(["09", "04"]);
  // These turns involve no scrolling, so nothing is moving and the press confirms without any time
  // passing.
  fireEvent.press(screen.getByText("确定"));
  expect(select.mock.calls).toEqual([["09:04"]]);
});

test("without a value it opens on now, until something was confirmed", () => {
  const select = jest.fn();
  const wheel = createRef<DatetimeWheelRef>();
  const show = (time: string) => {
    jest.setSystemTime(new Date(`2026-12-24T${time}:00`));
    act(() => wheel.current?.show());
  };
  jest.setSystemTime(new Date("2026-12-24T08:10:00"));
  render(<DatetimeWheel ref={wheel} mode="time" onSelect={select} />);
  show("08:20");
  turn(9, 30);
  act(() => jest.advanceTimersByTime(200));
  fireEvent.press(screen.getByText(/取消/));
  show("17:20");
  fireEvent.press(screen.getByText("确定"));
  show("18:00");
  fireEvent.press(screen.getByText("确定"));
  // The turn to 09:30 was cancelled and left no trace, so the next opening took the clock's 17:20.
  // Once confirmed, that time wins over the clock at 18:00.
  expect(select.mock.calls).toEqual([["17:20"], ["17:20"]]);
});
