/** Rare characters, as the 𬭎 of a name, are two units long: cut by units, half of one would stay. */
const signsOf = (text: string) => [...text];

/** The end of a text. */
export const lastSigns = (text: string, count: number) => signsOf(text).slice(-count).join("");

/** A text that is longer loses its end: "上海建安第...". */
export function shorten(text: string, length: number) {
  const signs = signsOf(text);
  return signs.length > length ? `${signs.slice(0, length).join("")}...` : text;
}
