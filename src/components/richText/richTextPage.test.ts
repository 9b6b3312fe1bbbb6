/*
 * Checks that foreign markup stays data inside the page, and which links may leave it.
 */
import { isOutwardLink, richTextPage } from "./richTextPage";

test("markup can't end the script that carries it, nor know the page's nonce", () => {
  const evil = '</script><script nonce="x">alert(1)</script>';
  const page = richTextPage(evil);
  // The one script left is the page's own.
  expect(page.match(/<script/g)).toHaveLength(1);
  expect(page).not.toContain(evil);
  // Even the same text gets a new nonce each time.
  expect(richTextPage("")).not.toBe(richTextPage(""));
});

test.each([
  ["https://example.com/a", true],
  ["tel:4000000000", true],
  ["javascript:alert(1)", false],
  ["data:text/html,x", false],
  ["about:srcdoc#top", false],
])("%s", (link, leaves) => expect(isOutwardLink(link)).toBe(leaves));
