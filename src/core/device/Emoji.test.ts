/*
 * Pins emoji tokens and a sticker key to their picture files.
 */
import { Emoji } from "./Emoji";

test("pictures are numbered through, with the few that have numbers of their own", () => {
  const { emoji } = Emoji.emojiList;
  const fileOf = (token: string) => emoji[token]?.file;
  // [呲牙] is ninth but gets 07, since [汗] before it uses no running number.
  expect(["[大笑]", "[呲牙]", "[汗]", "[强]", "[发怒]", "[自行车]"].map(fileOf)).toEqual([
    "emoji_00.png",
    "emoji_07.png",
    "emoji_145.png",
    "emoji_34.png",
    "emoji_40.png",
    "emoji_115.png",
  ]);
  expect(Emoji.pinupList.ajmd.ajmd048?.file).toBe("ajmd048.png");
});
