// The chat's emoji: emoji.json maps each picture to an icon of Fluent Emoji.
import { readFileSync } from "node:fs";
import { save } from "../draw.js";

const { icons } = JSON.parse(
  readFileSync("node_modules/@iconify-json/fluent-emoji-flat/icons.json", "utf8"),
);
for (const [picture, name] of Object.entries(JSON.parse(readFileSync("emoji.json", "utf8")))) {
  if (!icons[name]) throw new Error(`No such emoji: ${name}`);
  // Chats show them at some 30 points: one size serves every phone.
  await save(`emoji/${picture}.png`, 72, 72, `<g transform="scale(2.25)">${icons[name].body}</g>`, {
    densities: [1],
  });
}
