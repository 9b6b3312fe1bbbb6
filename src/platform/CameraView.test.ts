/*
 * Draws a QR code, encodes it as a JPEG and expects readCodes to get the text back through its
 * fallback, since the mocked scanner rejects. Only the phone's modules are mocked; the decoding is
 * real.
 */
import { encode } from "jpeg-js";
import { encode as encodeQr } from "uqr";
import { readCodes } from "./CameraView";

let mockPicture: Uint8Array;

/** An Android phone without Google's store. */
jest.mock("expo-camera", () => ({
  scanFromURLAsync: () => Promise.reject(new Error("MLKit is not available on this device")),
}));
jest.mock("expo-file-system", () => ({
  File: class {
    bytes = async () => mockPicture;
  },
}));
jest.mock("expo-image-manipulator", () => {
  const small = { saveAsync: async () => ({ uri: "file:///small.jpg" }) };
  // Returns itself, so the chained calls work; nothing is really resized.
  const context = { resize: () => context, renderAsync: async () => small };
  return { ImageManipulator: { manipulate: () => context } };
});

test("a code in a picture of the album is read without Google's services", async () => {
  const text = "https://console.example.com/code?qrType=project&id=1";
  const { data: modules, size } = encodeQr(text, { border: 4 });
  const side = size * 4;
  // Each module becomes 4 by 4 pixels: the pixel at x 9, y 2 takes its colour from column 2, row
  // 0.
  const pixels = Array.from({ length: side * side }, (_, at) => {
    const [x, y] = [at % side, Math.floor(at / side)];
    const isDark = modules[Math.floor(y / 4)]?.[Math.floor(x / 4)];
    return isDark ? [0, 0, 0, 255] : [255, 255, 255, 255];
  });
  mockPicture = encode({ data: pixels.flat(), width: side, height: side }, 80).data;
  expect(await readCodes("file:///code.jpg")).toEqual([text]);
});
