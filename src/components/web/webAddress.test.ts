/*
 * Checks which addresses a web view may be given, where a page may lead its view, and which
 * entered links leave the app. The address rules run for real, with the link opener, the host and
 * the platform replaced, so that leaving the app shows as a call to the mocked opener. That mock
 * is cleared before every test, but the platform stays as the last test set it.
 */
import { Platform } from "react-native";
import type { Navigation } from "@/core/navigation/navigation";
import { Alert } from "@/platform/alert";
import { openLink } from "@/platform/link";
import { openPage } from "./openPage";
import { mayFollow, safeAddress } from "./webAddress";

jest.mock("@/platform/link", () => ({ openLink: jest.fn() }));
// The app's own pages start with this host and a slash, fixed when webAddress loads. The slash is
// what makes port 40001 foreign although its address begins with the same characters.
jest.mock("@/core/config/AppConfig", () => ({ AppConfig: { host: "http://10.0.0.2:4000" } }));

/**
 * The cases for telephone links need Android here: on an iPhone mayFollow would open them without
 * asking.
 */
const system = jest.replaceProperty(Platform, "OS", "android");
beforeEach(() => jest.mocked(openLink).mockClear());

test.each([
  ["https://files.example.com/a.pdf", true],
  ["/console/preview?file=a", true],
  ["javascript:alert(1)//.com/a.txt", false],
  ["//elsewhere.example.com", false],
  ["file:///data/tokens.txt", false],
  ["", false],
])("a web view opens %j: %s", (address, isOpened) => {
  expect(safeAddress(address)).toBe(isOpened ? address : "about:blank");
});

test.each([
  ["https://files.example.com/b.pdf", true, ""],
  ["blob:https://files.example.com/1", true, ""],
  ["http://10.0.0.2:4000/help", true, ""],
  ["http://10.0.0.2:40001/help", false, "asked"],
  ["http://news.example.com", false, "asked"],
  ["mailto:a@example.com", false, "asked"],
  ["tel:4000000000", false, "asked"],
  ["brl://KepLogin?code=1", false, ""],
  ["intent://pay#Intent;end", false, ""],
  ["file:///data/tokens.txt", false, ""],
])("a page that leads to %s goes on: %s; to open it outside the user is %s", (url, goesOn, way) => {
  // The question stays unanswered until the case presses a button. Clearing matters because the
  // spy may still hold the question of the case before.
  const ask = jest.spyOn(Alert, "alert").mockClear().mockImplementation();
  expect(mayFollow({ url })).toBe(goesOn);
  expect(openLink).not.toHaveBeenCalled();
  // Agrees by pressing the last button. Where nothing was asked the chain ends in undefined, so
  // the opener must stay without calls.
  ask.mock.lastCall?.[2]?.at(-1)?.onPress?.();
  expect(jest.mocked(openLink).mock.calls).toEqual(way ? [[url]] : []);
});

test("an iPhone dials after its own question, and a frame within a page leads nowhere", () => {
  system.replaceValue("ios");
  const ask = jest.spyOn(Alert, "alert").mockClear().mockImplementation();
  mayFollow({ url: "tel:4000000000" });
  expect(openLink).toHaveBeenCalledTimes(1);
  // Within a frame an unencrypted address doesn't count as leaving, so mayFollow gets past the
  // question.
  mayFollow({ url: "http://ads.example.com", isTopFrame: false });
  expect(ask).not.toHaveBeenCalled();
});

test.each([
  ["https://a.example.com/plan.PDF?v=1", "android", true],
  ["https://a.example.com/plan.pdf", "web", true],
  ["https://a.example.com/plan.pdf", "ios", false],
  ["https://a.example.com/a?x=.pdf", "web", false],
  ["http://a.example.com", "ios", true],
  ["javascript:alert(1)//.pdf", "web", false],
] as const)("a link that somebody has entered, %s, opens outside on %s: %s", (link, os, leaves) => {
  system.replaceValue(os);
  const navigate = jest.fn();
  openPage({ navigate } as unknown as Navigation, "", link);
  expect(openLink).toHaveBeenCalledTimes(leaves ? 1 : 0);
  // A link goes exactly one way: whatever isn't opened outside must reach the navigator.
  expect(navigate).toHaveBeenCalledTimes(leaves ? 0 : 1);
});
