/*
 * Checks which links open a page, and when. The spies replace the navigation state, the push and
 * the system's link events, so each test sets where the user is, delivers an address through
 * `arrive` and looks at what was pushed.
 */
import { Linking } from "react-native";
import { navigationRef, rootNavigation } from "@/core/navigation/rootNavigation";
import { holdUnsaved } from "@/core/navigation/unsaved";
import { Alert } from "@/platform/alert";
import { followDeepLinks } from "./deepLinks";

/**
 * Only the first route's name is filled in, as that is what decides whether a link may open.
 */
const isAt = (name: string) =>
  jest
    .spyOn(navigationRef, "getRootState")
    .mockReturnValue({ routes: [{ name }] } as ReturnType<typeof navigationRef.getRootState>);

/**
 * The listener that `followDeepLinks` registers, caught so that tests can call it.
 */
let arrive: (event: { url: string }) => void;
let push: jest.SpyInstance;

beforeEach(() => {
  isAt("Main");
  push = jest.spyOn(rootNavigation, "push").mockImplementation();
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue(null);
  jest.spyOn(Linking, "addEventListener").mockImplementation((_, handler) => {
    arrive = handler;
    return { remove() {} } as ReturnType<typeof Linking.addEventListener>;
  });
  // Comes last because it reads the initial address and adds its listener at once, which must meet
  // the spies.
  followDeepLinks();
});
afterEach(() => jest.restoreAllMocks());

test("a link opens a record by its id, and hands on nothing else", () => {
  arrive({ url: "brl://PatrolSheetDetail?sheetId=7&title=x" });
  arrive({ url: "brl://Main/TaskDetaill?id=12" });
  expect(push.mock.calls).toEqual([
    ["PatrolSheetDetail", { sheetId: "7" }],
    ["TaskDetaill", { id: "12" }],
  ]);
});

// Among these, `toString` exists on every plain object and must not pass for a listed page, and
// `../7` has characters that an id may not contain.
test.each([
  "brl://KepLogin?id=7",
  "brl://PCSignature?id=7",
  "brl://ApplyJoin?id=7&type=company",
  "brl://CommonPage?type=webview&title=x&link=https://example.com",
  "brl://toString",
  "brl://",
  "brl://PatrolSheetDetail",
  "brl://PatrolSheetDetail?sheetId=../7",
])("%s opens nothing", (url) => {
  arrive({ url });
  expect(push).not.toHaveBeenCalled();
});

// One link is kept at a time: 8 replaces the waiting 7, so only 8 is pushed in the end.
test("a link waits for the sign-in, and asks before it leaves an unsaved form", () => {
  isAt("Auth");
  arrive({ url: "brl://IssueDetail?id=7" });
  expect(push).not.toHaveBeenCalled();

  isAt("Main");
  const alert = jest.spyOn(Alert, "alert").mockImplementation();
  const stored = holdUnsaved();
  arrive({ url: "brl://IssueDetail?id=8" });
  stored();
  expect(push).not.toHaveBeenCalled();
  // Presses the last button of the alert, the one that agrees to leave.
  alert.mock.calls[0]?.[2]?.at(-1)?.onPress?.();
  expect(push.mock.calls).toEqual([["IssueDetail", { id: "8" }]]);
});
