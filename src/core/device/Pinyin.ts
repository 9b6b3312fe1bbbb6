import { pinyin } from "pinyin-pro";

/** Chinese text as toneless pinyin (ü as v); other characters stay as they are. */
export function Pinyin(text: string | null | undefined, separator = " "): string {
  if (!text || /^ +$/.test(text)) return "";
  const syllables = pinyin(text, { toneType: "none", type: "array", v: true });
  return syllables.join(separator);
}
