/*
 * Checks the size of the emoji table and how a text is cut into words and pictures.
 */
import { chatEmojiTable, piecesOf } from "./chatEmojiTable";

test("every token has a picture, and only tokens become pictures", () => {
  expect(Object.keys(chatEmojiTable.emojiList.emoji)).toHaveLength(125);
  // Each picture is reduced to true or false, so the expected list needn't name image sources.
  const pieces = piecesOf("你好[大笑]！[没有][]").map(({ piece, img }) => [piece, Boolean(img)]);
  expect(pieces).toEqual([
    ["你好", false],
    ["[大笑]", true],
    ["！", false],
    ["[没有]", false],
    ["[]", false],
  ]);
});
