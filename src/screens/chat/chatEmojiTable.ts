import type { ImageSourcePropType } from "react-native";
import { Emoji } from "@/core/device/Emoji";
import { emojiPictures } from "./emojiPictures";

interface EmojiEntry {
  file: string;
  img: ImageSourcePropType;
}

/** The tokens that travel inside texts, in the order of the panel, with the app's own pictures. */
export const chatEmojiTable = {
  emojiList: {
    emoji: Object.fromEntries(
      Object.entries(Emoji.emojiList.emoji).flatMap(([token, { file }]) => {
        const img = emojiPictures[file];
        return img ? [[token, { file, img }]] : [];
      }),
    ) as Record<string, EmojiEntry | undefined>,
  },
};

/** Cuts a text at its tokens; what stands in brackets but is no token stays text. */
export const piecesOf = (text: string) =>
  text
    .split(/(\[[^\]]+\])/)
    .filter(Boolean)
    .map((piece) => ({ piece, img: chatEmojiTable.emojiList.emoji[piece]?.img }));
