import readCode from "jsqr";
import { qrMatrix } from "./qrMatrix";

/** What a scanner reads from the picture, four pixels to a module and a white edge around. */
function scan(modules: boolean[][]) {
  const side = (modules.length + 8) * 4;
  const pixels = new Uint8ClampedArray(side * side * 4).fill(255);
  for (let y = 0; y < side; y += 1) {
    for (let x = 0; x < side; x += 1) {
      const dark = modules[Math.floor(y / 4) - 4]?.[Math.floor(x / 4) - 4];
      if (dark) pixels.fill(0, (y * side + x) * 4, (y * side + x) * 4 + 3);
    }
  }
  return readCode(pixels, side, side)?.data;
}

const link = "https://console.example.com/code?qrType=project&id=";

// Each length needs another size of the code.
it.each([1, 20, 40, 60, 80, 100, 120, 150, 175, 213])("is read back with %i bytes", (length) => {
  const text = link.repeat(5).slice(0, length);
  expect(scan(qrMatrix(text))).toBe(text);
});

it("holds Chinese", () =>
  expect(scan(qrMatrix("张江人工智能岛二期工程"))).toBe("张江人工智能岛二期工程"));

it("refuses what it can't hold", () => expect(() => qrMatrix("a".repeat(214))).toThrow());
