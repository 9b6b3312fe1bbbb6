/*
 * Runs the app from its first screen against a back end started in the same process, with real
 * requests and sockets and only some native modules replaced. The back end has to be up before
 * anything is drawn, as its address goes into the global `fetch` and `location`. The tests then
 * walk through guide and sign-in, and wait by polling the screen or by watching the shared count
 * of open requests. They also share the back end, and the first one signs out at its end so that
 * the second finds the sign-in form again.
 */
import { once } from "node:events";
import http from "node:http";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Alert, Platform } from "react-native";
import { WebSocket } from "ws";
import { rootNavigation } from "@/core/navigation/rootNavigation";
import { applicationLogo } from "@/core/screen/applicationLogo";
import { logout } from "@/core/screen/session";
import { keyValueStore } from "@/platform/keyValueStore";
import { startBackend } from "../../../backend/server";
import { PrivacyGate } from "./PrivacyGate";

jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual("react-native-safe-area-context/jest/mock").default,
);
jest.mock("react-native-webview", () => ({ WebView: "WebView" }));
jest.mock("expo-video", () => ({}));
jest.mock("expo-intent-launcher", () => ({}));
jest.mock("expo-notifications", () => ({ setBadgeCountAsync: async () => true }));

let openRequests = 0;

/** What the phone's `fetch` does. */
const fetchFrom = (host: string) => async (path: string, init: RequestInit) => {
  const { method, headers, body } = init;
  const sent = { method, headers: headers as http.OutgoingHttpHeaders };
  openRequests += 1;
  try {
    const request = http.request(host + path, sent).end(body);
    const [response] = (await once(request, "response")) as [http.IncomingMessage];
    const chunks: Uint8Array[] = [];
    for await (const chunk of response) chunks.push(chunk);
    // Joined before it is decoded, as a Chinese character takes several bytes and may be split
    // between two chunks.
    const text = Buffer.concat(chunks).toString();
    const status = response.statusCode ?? 0;
    return { status, ok: status < 300, headers: new Headers(), text: async () => text };
  } finally {
    // Also after a failed request, or the count would stay above zero and `allAnswered` would wait
    // until the test times out.
    openRequests -= 1;
  }
};

/**
 * Waiting inside `act` lets React apply whatever state the answers change in the meantime.
 */
const pause = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 50)));

async function until(isThere: () => boolean) {
  // Gives up after 300 pauses of 50 ms, some 15 seconds, and the line below then fails the test at
  // the step that got stuck.
  for (let tries = 0; !isThere() && tries < 300; tries += 1) await pause();
  expect(isThere()).toBe(true);
}

/** A screen may ask again for what it has just learnt of. */
async function allAnswered() {
  // Three checks in a row must find no open request. If the second finds one, the count falls from
  // 1 back to 0 and three more are needed.
  for (let quiet = 0; quiet < 3; quiet = openRequests === 0 ? quiet + 1 : 0) await pause();
}

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  // Port 0 lets the system pick a free one, so the address is known only once the server has
  // started.
  backend = await startBackend({ port: 0 });
  const location = { origin: backend.url };
  Object.assign(globalThis, { WebSocket, location, fetch: fetchFrom(backend.url) });
});
afterAll(() => backend.close());

/** Each start shows it, as tests have no version of the app. */
async function passGuide() {
  await until(() => screen.queryByLabelText("立即体验") !== null);
  fireEvent.press(screen.getByLabelText("立即体验"));
}

/**
 * Returns only when the applications are on the screen, so that a caller may navigate straight
 * away.
 */
async function signIn() {
  await until(() => screen.queryByPlaceholderText("请输入手机号码") !== null);
  fireEvent.press(screen.getByText("密码登陆"));
  fireEvent.changeText(screen.getByPlaceholderText("请输入手机号码"), "13800000001");
  fireEvent.changeText(screen.getByPlaceholderText("请输入密码"), "brellin123");
  fireEvent.press(screen.getByRole("checkbox"));
  fireEvent.press(screen.getByText("登 录"));
  await until(() => screen.queryByText("全部应用") !== null);
}

/** The library would rather have no functions in a route's parameters. */
beforeEach(() => {
  jest.spyOn(console, "warn").mockImplementation();
});

test("on a phone somebody signs in and opens every application", async () => {
  // A spy without a replacement: errors are still printed, and one written anywhere on the way
  // fails the test at its end.
  const failures = jest.spyOn(console, "error");
  render(<PrivacyGate />);
  if (Platform.OS === "android") {
    await until(() => screen.queryByText("同意") !== null);
    fireEvent.press(screen.getByText("同意"));
  }
  await passGuide();
  await signIn();

  // Collected rather than thrown at once, so that one run names all the applications that fail.
  const broken: string[] = [];
  for (const { label, press } of Object.values(applicationLogo).filter(
    (one) => one !== undefined,
  )) {
    if (!press) continue;
    act(() => press(rootNavigation));
    await allAnswered();
    // The retry button is what a screen shows in place of content that failed.
    if (screen.queryByText("重新加载")) broken.push(label);
    act(() => rootNavigation.goBack());
  }
  // Signing out may itself send requests; they are waited for before the screens go.
  act(logout);
  await allAnswered();
  screen.unmount();
  expect(broken).toEqual([]);
  expect(failures).not.toHaveBeenCalled();
}, 400_000);

test("a patrol is offered again after the phone has put the app away, but not its process", async () => {
  const ask = jest.spyOn(Alert, "alert").mockImplementation();
  // With consent stored beforehand, neither start below has to press 同意, as the first test does on
  // Android.
  await keyValueStore.write("accept-permission", "true");
  const openPatrol = async () => {
    act(() => rootNavigation.navigate("PatrolSheet", { isSingle: true }));
    await until(() => screen.queryByLabelText("具体位置") !== null);
    await allAnswered();
  };
  render(<PrivacyGate />);
  await passGuide();
  await signIn();
  await openPatrol();
  fireEvent.changeText(screen.getByLabelText("具体位置"), "九层");
  // Only the screens go. What modules and the storage hold stays, as it does while the process
  // lives on.
  screen.unmount();

  render(<PrivacyGate />);
  await passGuide();
  // There is no second sign-in here: the session has outlived the screens.
  await until(() => screen.queryByText("全部应用") !== null);
  await openPatrol();
  await until(() => ask.mock.calls.length > 0);
  // The second argument of `Alert.alert` is its message, after the title.
  expect(ask.mock.calls[0]?.[1]).toContain("是否继续填写？");
  screen.unmount();
}, 100_000);
