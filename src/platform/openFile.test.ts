/*
 * Checks how a file is handed to another Android app, by way of openCopy, with the launcher and
 * the file class replaced by mocks. Each test sets the launcher's next answer, opens a copy and
 * looks at what was started or what the user was told.
 */
import { startActivityAsync } from "expo-intent-launcher";
import { Platform } from "react-native";
import { openCopy } from "@/core/screen/openCopy";
import { Alert } from "./alert";

jest.mock("expo-intent-launcher", () => ({ startActivityAsync: jest.fn() }));
jest.mock("expo-file-system", () => ({
  File: class {
    contentUri: string;
    constructor(uri: string) {
      this.contentUri = uri.replace("file:///data", "content://com.brellin.app/files");
    }
  },
}));

const start = jest.mocked(startActivityAsync);
const failure = (code: string) => Object.assign(new Error(), { code });

beforeEach(() => void jest.replaceProperty(Platform, "OS", "android"));

test("on Android another app may read the file, and nothing waits until the user is back", async () => {
  // This promise never settles, so the test would time out if openCopy waited for the launcher's
  // answer.
  start.mockReturnValueOnce(new Promise(() => {}));
  await openCopy(async () => "file:///data/plan.pdf");
  // A task of its own (0x10000000) would have Android answer too early.
  const data = "content://com.brellin.app/files/plan.pdf";
  expect(start.mock.calls).toEqual([["android.intent.action.VIEW", { data, flags: 1 }]]);
});

test("the user hears that no app opens the file, but not that it is open already", async () => {
  const alert = jest.spyOn(Alert, "alert").mockImplementation();
  start.mockRejectedValueOnce(failure("E_ACTIVITY_ALREADY_STARTED"));
  await openCopy(async () => "file:///data/plan.dwg");
  expect(alert).not.toHaveBeenCalled();
  // Any code but the one for a file that is open already leads to the alert.
  start.mockRejectedValueOnce(failure("ERR_UNEXPECTED"));
  await openCopy(async () => "file:///data/plan.dwg");
  expect(alert).toHaveBeenCalledWith("手机上没有可以打开此文件的应用");
});
