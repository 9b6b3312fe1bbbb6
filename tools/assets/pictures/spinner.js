// The small turning wheel beside what is still on its way.
import sharp from "sharp";
import { assets } from "../draw.js";

const SPOKES = 12;
const SIZE = 60;
// A GIF's points are there or not: the trail fades in colour.
const tint = (share) =>
  `rgb(${[53, 178, 255].map((level) => Math.round(level + (232 - level) * share)).join()})`;
const frame = (step) => {
  const spokes = Array.from({ length: SPOKES }, (_, spoke) => {
    const age = ((step - spoke + SPOKES) % SPOKES) / SPOKES;
    return `<rect x="27" y="3" width="6" height="15" rx="3" fill="${tint(age)}" transform="rotate(${spoke * (360 / SPOKES)} 30 30)"/>`;
  });
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">${spokes.join("")}</svg>`,
  );
};
const frames = await Promise.all(
  Array.from({ length: SPOKES }, (_, step) => sharp(frame(step)).png().toBuffer()),
);
await sharp(frames, { join: { animated: true } })
  .gif({ loop: 0, delay: frames.map(() => 80), effort: 10 })
  .toFile(`${assets}images/loading.gif`);
