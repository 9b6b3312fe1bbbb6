import { openLink } from "@/platform/link";
import { mayFollow, safeAddress } from "./webAddress";

jest.mock("@/platform/link", () => ({ openLink: jest.fn() }));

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
  ["https://files.example.com/b.pdf", true, false],
  ["blob:https://files.example.com/1", true, false],
  ["tel:4000000000", false, true],
  ["brl://KepLogin?code=1", false, false],
  ["intent://pay#Intent;end", false, false],
  ["file:///data/tokens.txt", false, false],
])("a page that leads to %s goes on: %s, opens it outside: %s", (address, goesOn, leaves) => {
  jest.mocked(openLink).mockClear();
  expect(mayFollow(address)).toBe(goesOn);
  expect(openLink).toHaveBeenCalledTimes(leaves ? 1 : 0);
});
