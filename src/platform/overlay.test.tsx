/*
 * Follows one toast through the overlay host while a modal window opens and closes around it. The
 * hosts stay mounted throughout, so the toast's own state and timers outlive the window.
 */
import { act, render, screen, within } from "@testing-library/react-native";
import { Text } from "react-native";
import { Modal } from "./modal";
import { OverlayHost } from "./overlay";
import { showToast, ToastHost } from "./toast";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a message lies over an open window, and over the page again once that is closed", () => {
  const app = (isOpen: boolean) => (
    <>
      <Modal visible={isOpen} testID="window">
        <Text>选择图片</Text>
      </Modal>
      <ToastHost />
      <OverlayHost />
    </>
  );
  render(app(false));
  screen.rerender(app(true));
  act(() => showToast("保存成功"));
  // The toast becomes visible in a timer even with no delay, so without this step nothing would be
  // drawn yet.
  act(() => jest.advanceTimersByTime(200));
  expect(within(screen.getByTestId("window")).getByText("保存成功")).toBeTruthy();
  expect(screen.getAllByText("保存成功")).toHaveLength(1);
  screen.rerender(app(false));
  expect(screen.getAllByText("保存成功")).toHaveLength(1);
  // Well past the 2000 ms the toast stays and the 150 ms it takes to fade.
  act(() => jest.advanceTimersByTime(3000));
  expect(screen.queryByText("保存成功")).toBeNull();
});
