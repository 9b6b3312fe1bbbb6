/*
 * Renders TeamDetail for a team of 2000 against a fake messaging client and counts whose user
 * records it requests. The client and the stores are shared modules, so they are filled before the
 * render.
 */
import { render, screen, waitFor } from "@testing-library/react-native";
import type { Navigation } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import type { User } from "@/core/session/records";
import { ImConfig } from "@/messaging/core/ImConfig";
import SessionStore from "@/messaging/core/SessionStore";
import type { MessagingClient } from "@/platform/messaging/MessagingClient";
import TeamDetail from "./TeamDetail";

test("the settings of a large group ask only for the people that they show", async () => {
  const members = Array.from({ length: 2000 }, (_, place) => ({ account: `u${place}` }));
  // A set, so that asking twice for one person counts once.
  const asked = new Set<string>();
  // Answers at once and without error: a user for getUser, the whole member list for any other
  // operation.
  const request = (op: string, { account = "" }, done: (error: null, answer: object) => void) => {
    if (op === "getUser") asked.add(account);
    done(null, op === "getUser" ? { account, nick: `人${account}` } : { members });
  };
  ImConfig.nim = { request } as unknown as MessagingClient;
  appStore.setUser({ ...({} as User), userId: "1" });
  // Noon UTC is still 5 January in zones up to twelve hours behind, and in those less than twelve
  // ahead.
  const team = {
    teamId: "7",
    name: "全员群",
    owner: "u0",
    memberNum: 2000,
    createTime: Date.UTC(2026, 0, 5, 12),
  };
  SessionStore.userData = { 1: { teamList: [team] } };
  const navigation = { setParams: () => {} } as unknown as Navigation;
  render(<TeamDetail navigation={navigation} params={{ sessionId: "team-7", teamId: "7" }} />);
  await waitFor(() => screen.getByText("人u0 于2026-01-05创建"));
  // The seven are u0 to u6; the owner in the origin line is u0, who is among them and adds no
  // eighth.
  await waitFor(() => expect(asked.size).toBe(7));
  ImConfig.nim = null;
});
