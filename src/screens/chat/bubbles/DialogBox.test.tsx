/*
 * Checks that pressing a notice navigates only if a system account sent it; the same content from
 * an ordinary account must lead nowhere.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import type { IMMessage } from "@/platform/messaging/types";
import { DialogBox } from "./DialogBox";

jest.mock("expo-video", () => ({}));
/**
 * Jest lifts jest.mock above this line and lets its factory use an outer variable only if the name
 * starts with mock.
 */
const mockNavigate = jest.fn();
jest.mock("@/core/navigation/context", () => ({
  useNavigation: () => ({ navigate: mockNavigate }),
}));

const notice = { type: "Task", title: "请确认任务", content: "今天内完成", keyId: "7" };

test.each([
  ["brl_job_notice", 1],
  ["brl_system", 1],
  ["u2", 0],
])("a notice that %s sends leads on: %i", (from, times) => {
  // The notice is JSON inside JSON, so it is encoded twice.
  const msg = {
    from,
    fromNick: "项目助手",
    type: "custom",
    flow: "in",
    scene: "p2p",
    content: JSON.stringify({ msg: JSON.stringify(notice) }),
  } as IMMessage;
  // The mock is shared by all rows, and earlier calls would count.
  mockNavigate.mockClear();
  render(<DialogBox msg={msg} />);
  fireEvent.press(screen.getByText("请确认任务"));
  expect(mockNavigate).toHaveBeenCalledTimes(times);
});
