/*
 * Tries the window rule at its edges: every row gives two times one minute apart, of which the
 * first must fit and the second must be refused.
 */
import { fitsWindow, type WindowField } from "./punchWindow";

/**
 * The work times have a day suffix and endFrom has none, so these cases also need both notations
 * to compare as equal clock times.
 */
const whole = [{ workStart: "09:00+0", workEnd: "18:00+0", endFrom: "17:00" }];
/**
 * The two windows touch at 12:30, which is allowed: a neighbour's bound may be met but not
 * crossed, whereas a work time itself is refused.
 */
const halves = [
  { workStart: "09:00", workEnd: "12:00", endTo: "12:30" },
  { workStart: "13:00", workEnd: "18:00", startFrom: "12:30" },
];

test.each<[string, typeof whole | typeof halves, number, WindowField, string, string]>([
  ["opens before work starts", whole, 0, "startFrom", "08:59", "09:00"],
  ["closes after work starts", whole, 0, "startTo", "09:01", "09:00"],
  ["closes before leaving opens", whole, 0, "startTo", "17:00", "17:01"],
  ["opens before work ends", whole, 0, "endFrom", "17:59", "18:00"],
  ["closes after work ends", whole, 0, "endTo", "18:01", "18:00"],
  ["opens once the first period's has closed", halves, 1, "startFrom", "12:30", "12:29"],
  ["closes before the second period's opens", halves, 0, "endTo", "12:30", "12:31"],
])("a punch window %s", (_, periods, at, field, fitting, refused) => {
  expect(fitsWindow(periods, at, field, fitting)).toBe(true);
  expect(fitsWindow(periods, at, field, refused)).toBe(false);
});
