/*
 * Checks that the notice stays put while another page covers it, and goes back exactly once on
 * regaining focus.
 */
import { act, render } from "@testing-library/react-native";
import { NavigationContext } from "@/core/navigation/context";
import { rootNavigation } from "@/core/navigation/rootNavigation";
import { DeletedNotice } from "./DeletedView";

test("a page of a deleted record closes once what lies above it is gone", () => {
  let isFocused = false;
  let focus = () => {};
  const goBack = jest.fn();
  const navigation = {
    ...rootNavigation,
    goBack,
    isFocused: () => isFocused,
    // Keeps the handler whatever the event's name, so that the test can fire the focus itself.
    addListener: (_: string, handler: () => void) => {
      focus = handler;
      return () => {};
    },
  };
  render(
    <NavigationContext value={navigation}>
      <DeletedNotice text="该记录已删除" />
    </NavigationContext>,
  );
  expect(goBack).not.toHaveBeenCalled();
  // The page on top has closed now.
  isFocused = true;
  act(() => focus());
  expect(goBack).toHaveBeenCalledTimes(1);
});
