/*
 * Runs ExpoApi with the device's pickers, location and network mocked, while the code between,
 * such as openCamera, getPosition and documentRecord, stays real. The cases check how a cancel, a
 * refusal or a failure below comes out at the top: as a value, a rejection with a status, or a
 * text for the user. Each test changes only the answers that differ from the ready phone set up
 * before it.
 */
import { Alert } from "@/platform/alert";
import * as documentPicker from "@/platform/documentPicker";
import * as location from "@/platform/location";
import * as mediaPicker from "@/platform/mediaPicker";
import * as network from "@/platform/network";
import { documentRecord } from "./documentRecord";
import { ExpoApi } from "./ExpoApi";

jest.mock("@/platform/mediaPicker");
jest.mock("@/platform/documentPicker");
jest.mock("@/platform/location");
jest.mock("@/platform/network");

const camera = jest.mocked(mediaPicker.takeWithCamera);
const photo = { uri: "file:///a.jpg", fileName: "a.jpg", size: 7 };

beforeEach(() => {
  // A reset mock returns undefined, not a promise, so calls chained with `.catch` would throw; the
  // defaults must be set again after each reset.
  jest.resetAllMocks();
  jest.mocked(mediaPicker.askForMedia).mockResolvedValue(true);
  jest.mocked(mediaPicker.askForCamera).mockResolvedValue(true);
  jest.mocked(mediaPicker.askForAlbum).mockResolvedValue(true);
  jest.mocked(network.getNetwork).mockResolvedValue("wifi");
  jest.mocked(location.isLocationOn).mockResolvedValue(true);
  jest.mocked(location.askForLocation).mockResolvedValue("precise");
});

test("without a network the camera doesn't open, so that no photo is taken and lost", async () => {
  jest.mocked(network.getNetwork).mockResolvedValue("none");
  const choice = ExpoApi.choiceImageAsync({ directly: "camera" });
  await expect(choice).rejects.toThrow("网络不可用");
  expect(camera).not.toHaveBeenCalled();
});

test("a photo, a cancelled camera and a broken one end each in their own way", async () => {
  camera.mockResolvedValueOnce([photo]).mockResolvedValueOnce([]);
  // This error has neither the name nor the code that openCamera takes for a refusal, so it is
  // thrown on and `pick` gives it the general text.
  camera.mockRejectedValueOnce(new Error("no camera"));
  const choose = () => ExpoApi.choiceImageAsync({ directly: "camera" });
  expect(await choose()).toEqual({ ...photo, cancelled: false });
  expect(await choose()).toEqual({ cancelled: true });
  await expect(choose()).rejects.toThrow("选择失败");
});

test.each([
  ["a browser's camera", new DOMException("Permission denied", "NotAllowedError"), "相机访问"],
  ["an old Android's storage", { code: "ERR_USER_REJECTED_PERMISSIONS" }, "存储"],
])(
  "%s that the user keeps closed when the camera starts gives nothing, and says so",
  async (_, failure, what) => {
    const alert = jest.spyOn(Alert, "alert").mockImplementation();
    // Rejects every time, since the camera is started twice here: once through `pick`, once
    // through chooseImageFromCamera.
    camera.mockRejectedValue(failure);
    expect(await ExpoApi.choiceImageAsync({ directly: "camera" })).toEqual({ cancelled: true });
    // The slice leaves out the third argument, the list of buttons.
    expect(alert.mock.lastCall?.slice(0, 2)).toEqual(["授权未开启", `请在系统中设置${what}权限`]);
    await expect(ExpoApi.chooseImageFromCamera()).rejects.toMatchObject({ status: "cancel" });
  },
);

test("the chat's pickers: a cancelled camera or document fails, a cancelled library doesn't", async () => {
  camera.mockResolvedValue([]);
  jest.mocked(mediaPicker.pickFromLibrary).mockResolvedValue([]);
  jest.mocked(documentPicker.pickDocument).mockResolvedValue(null);
  await expect(ExpoApi.chooseImageFromCamera()).rejects.toMatchObject({ status: "cancel" });
  await expect(ExpoApi.chooseLocalFile()).rejects.toMatchObject({ status: "cancel" });
  expect(await ExpoApi.chooseImageFromLibrary()).toEqual({ status: "cancel" });
  // Despite its name this one reads the library, so the empty library above is what cancels it.
  expect(await ExpoApi.chooseVideoFromCamera()).toEqual({ cancelled: true });
});

test("a position that can't be had says why, in words for the user", async () => {
  // Gives the message of the rejection; a position that was found would come back as an object and
  // fail the comparison.
  const refusal = (options = {}) =>
    ExpoApi.getCurrentPositionAsync(options).catch((failure) => failure.message);
  // The cases run from the last check in getPosition to the first. Each new obstacle stops the
  // call earlier, so the ones set before can stay: with location off, the missing permission is
  // never reached.
  jest.mocked(location.locate).mockRejectedValueOnce(new Error("timed out"));
  expect(await refusal()).toBe("获取位置超时");
  jest.mocked(location.locate).mockRejectedValue(new Error("No location provider available."));
  expect(await refusal()).toBe("暂时无法定位，请到开阔处重试");
  jest.mocked(location.askForLocation).mockResolvedValue("approximate");
  expect(await refusal({ precise: true })).toBe("请开启精确定位");
  jest.mocked(location.askForLocation).mockResolvedValue("none");
  expect(await refusal()).toBe("暂无权限");
  jest.mocked(location.isLocationOn).mockResolvedValue(false);
  expect(await refusal()).toBe("请打开定位功能");
});

test("a position is there though nobody says its address", async () => {
  const point = { latitude: 31.2, longitude: 121.5 };
  jest.mocked(location.locate).mockResolvedValue(point);
  // getAddress rejects when fetch does, and getPosition turns that into an empty address instead
  // of losing the point.
  jest.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Network request failed"));
  expect(await ExpoApi.getCurrentPositionAsync()).toEqual({ ...point, address: "" });
});

// Only the last dot counts, and the extension keeps its case though the type is looked up in lower
// case: JPG is still Pic.
test.each([
  ["监理.日志.v2.pdf", "pdf", "Other"],
  ["PHOTO.JPG", "JPG", "Pic"],
  ["塔吊.mov", "mov", "Video"],
  ["README", "", "Other"],
])("%s is kept as %s, %s", (name, ext, fileType) => {
  const stored = { key: "k", url: "u", size: 3 };
  expect(documentRecord(name, stored)).toMatchObject({ fileName: name, ext, fileType, uri: "u" });
});
