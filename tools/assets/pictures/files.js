// Kinds of file and folder.
import { blue, box, disc, icon, save, text } from "../draw.js";

/**
 * The page runs from 6 to 36 across, so its middle line is x 21, on which signs and letters are
 * centred. The mark comes last because later shapes are painted over earlier ones.
 */
const sheet = (color, mark) =>
  `<path d="M9 2h16l11 11v26a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3z" fill="${color}"/><path d="M25 2l11 11H28a3 3 0 0 1-3-3z" fill="#FFFFFF" opacity="0.5"/>${mark}`;
const sign = (name) => icon(name, 10.5, 16, 21, "#FFFFFF");
/**
 * Three letters at 18 would be too wide for a page of 30, so anything longer than one letter drops
 * to 12.
 */
const letter = (letters) =>
  text(letters, 21, 33, letters.length > 1 ? 12 : 18, "#FFFFFF", { weight: 700 });
const files = {
  word: ["#3B8BFF", letter("W")],
  excel: ["#1DC68C", letter("X")],
  ppt: ["#FF7A45", letter("P")],
  pdf: ["#F96452", letter("PDF")],
  zip: ["#FFB00C", letter("ZIP")],
  video: ["#8A7BFF", sign("play")],
  pic: [blue, sign("image")],
  music: ["#F76FA5", sign("music-note")],
  text: ["#8FA3B5", sign("text")],
  other: ["#B4C0CB", letter("?")],
};
for (const [name, [color, mark]] of Object.entries(files)) {
  await save(`brl/images/storage/${name}.png`, 41, 44, sheet(color, mark));
}
await save("images/word.png", 41, 44, sheet(...files.word));

const folder = `<path d="M4 8a3 3 0 0 1 3-3h10l5 5h12a3 3 0 0 1 3 3v8H4z" fill="#FFA71A"/>${box(2, 14, 37, 26, 4, "#FFC64D")}`;
await save("brl/images/storage/file.png", 41, 44, folder);
// The white disc of 8.5 under the blue one of 7 leaves a ring of 1.5 that parts the lock from the
// folder.
await save(
  "brl/images/storage/file_lock.png",
  41,
  44,
  folder +
    disc(31, 34, 8.5, "#FFFFFF") +
    disc(31, 34, 7, blue) +
    icon("lock", 26.2, 28.8, 9.6, "#FFFFFF"),
);
