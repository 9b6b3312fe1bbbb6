/*
 * Checks that pairs are read only from behind the first "?", stay undecoded, and lose whatever
 * follows a second "=".
 */
import { readCode } from "./qrCode";

test.each([
  ["https://a.example/code?qrType=company&id=7", { qrType: "company", id: "7" }],
  ["anything at all?qrType=company&id=7", { qrType: "company", id: "7" }],
  ["qrType=company&id=7", {}],
  ["?id=a%20b&id=c%20d", { id: "c%20d" }],
  ["?id=1=2&bare", { id: "1", bare: undefined }],
  ["?next=/a?b=c", { next: "/a?b" }],
])("the content of %s", (text, content) => {
  expect(readCode(text)).toEqual(content);
});
