import { safeAddress } from "./webAddress";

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
