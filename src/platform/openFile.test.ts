import { startActivityAsync } from "expo-intent-launcher";
import { Platform } from "react-native";
import { Alert } from "./alert";
import { openFile } from "./openFile";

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
const READ = 1;

test("on Android another app may read the document to show it, or the user hears that none can", async () => {
  jest.replaceProperty(Platform, "OS", "android");
  const alert = jest.spyOn(Alert, "alert").mockImplementation();
  start.mockResolvedValueOnce({ resultCode: 0 });
  await openFile("file:///data/plan.pdf");
  const [action, { data, flags = 0 } = {}] = start.mock.lastCall ?? [];
  expect([action, data]).toEqual([
    "android.intent.action.VIEW",
    "content://com.brellin.app/files/plan.pdf",
  ]);
  expect(flags & READ).toBe(READ);
  expect(alert).not.toHaveBeenCalled();

  start.mockRejectedValueOnce(new Error("No Activity found to handle Intent"));
  await openFile("file:///data/plan.dwg");
  expect(alert).toHaveBeenCalledWith("手机上没有可以打开此文件的应用");
});
