/*
 * Checks which conversation counts as open when two screens lie on top of each other. The hook
 * runs for each with a fake navigation, and the calls to setCurrSession are compared in order.
 */
import { renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { NavigationContext } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { ImConfig } from "@/messaging/core/ImConfig";
import type { MessagingClient } from "@/platform/messaging/MessagingClient";
import { useOpenSession } from "./useOpenSession";

/**
 * Stands for one screen: close unmounts it, and focus fires the handler that the hook has
 * registered.
 */
function openSession(sessionId: string) {
  let focus = () => {};
  const navigation = {
    // Keeps the latest handler whatever the event is called, and returns an unsubscribe function
    // that does nothing.
    addListener: (_: string, handler: () => void) => {
      focus = handler;
      return () => {};
    },
  } as unknown as Navigation;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  );
  const { unmount } = renderHook(() => useOpenSession({ sessionId, scene: "p2p", limit: 20 }), {
    wrapper,
  });
  return { close: unmount, focus: () => focus() };
}

test("a conversation is open again once another, opened over it, is closed", () => {
  const setCurrSession = jest.fn();
  const request = jest.fn();
  ImConfig.nim = { setCurrSession, request } as unknown as MessagingClient;
  const notices = openSession("p2p-brl_job_notice");
  const chat = openSession("p2p-u5");
  chat.close();
  notices.focus();
  notices.focus();
  // Each opening sets its session and closing the chat sets null. The first focus then sets the
  // notices again, while the second adds no call because they are already open.
  expect(setCurrSession.mock.calls.flat()).toEqual([
    "p2p-brl_job_notice",
    "p2p-u5",
    null,
    "p2p-brl_job_notice",
  ]);
});
