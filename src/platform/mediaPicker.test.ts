/*
 * Runs a mixed selection through pickFromLibrary and checks that the HEIC photo goes through the
 * image manipulator while the video is passed on untouched. The Expo packages are mocked, so
 * address, name and type show which way each asset went.
 */
import { launchImageLibraryAsync } from "expo-image-picker";
import { pickFromLibrary } from "./mediaPicker";

// The size read from this File is undefined; the expectation below doesn't look at it.
jest.mock("expo-file-system", () => ({ File: class {} }));
jest.mock("expo-image-picker", () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock("expo-image-manipulator", () => {
  const made = { saveAsync: async () => ({ uri: "file:///made.jpg", width: 3, height: 4 }) };
  return { ImageManipulator: { manipulate: () => ({ renderAsync: async () => made }) } };
});

test("an iPhone's photo that comes with videos becomes a JPEG, and they stay as they are", async () => {
  const photo = { uri: "file:///a.heic", fileName: "IMG_1.HEIC", mimeType: "image/heic" };
  const video = { uri: "file:///b.mov", fileName: "IMG_2.MOV", mimeType: "video/quicktime" };
  const assets = [photo, video] as never;
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets, canceled: false });
  expect(await pickFromLibrary({ kind: "mixed" })).toMatchObject([
    { uri: "file:///made.jpg", fileName: "IMG_1.jpg", type: "image/jpeg" },
    { uri: video.uri, fileName: video.fileName, type: video.mimeType },
  ]);
});
