/*
 * Pins down the order in which mergeAnnex joins two lists, and which address thumbnailOf settles
 * on.
 */
import { mergeAnnex, thumbnailOf } from "./uploadItem";

const photo = { fileType: "Pic", uri: "photo" };
const scan = { fileType: "Pic", uri: "scan" };
const plan = { fileType: "Other", uri: "plan" };
const oldPlan = { fileType: "Other", uri: "old plan" };

test("the document row's files and the form's own photos become one list", () => {
  // The scan is in both lists but comes once, from the row; oldPlan goes, since own documents are
  // not kept.
  expect(mergeAnnex([plan, scan], [photo, scan, oldPlan])).toEqual([scan, plan, photo]);
});

test("what the document row lost is not brought back as the form's own", () => {
  // The row no longer has the scan, so only the third argument keeps it out.
  expect(mergeAnnex([plan], [scan, plan, photo], scan)).toEqual([plan, photo]);
});

test.each([
  ["a stored picture is asked for small", "https://example.com/b.jpg", /^[^?]+\/b.jpg\?x-oss/],
  ["a signed address stays as it is", "https://example.com/b?Signature=c", /^[^?]+\?Signature=c$/],
  ["so does a file on this device", "file:///b.jpg", /^file:\/\/\/b.jpg$/],
])("%s", (_, uri, expected) => {
  expect(thumbnailOf({ fileType: "Pic", uri }, 100)).toMatch(expected);
});
