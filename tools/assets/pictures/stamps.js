// Stamps that say how a record stands, and the tags that head the sections of a patrol record.
import { at, blue, box, green, icon, orange, red, save, text } from "../draw.js";

/**
 * The shapes are laid out around 0,0, and 35,35 is the middle of the 70 by 70 picture. The white
 * band follows the rings to blank them out behind the words. With its stroke and rounded corners
 * it reaches about 34.8 from the middle, so a wider band would be cut.
 */
const stamp = (words, color) =>
  at(
    35,
    35,
    `<g opacity="0.85"><circle r="31" fill="none" stroke="${color}" stroke-width="2.5"/><circle r="26" fill="none" stroke="${color}" stroke-width="1" stroke-dasharray="2.5 2.5"/>
    ${box(-33, -11, 66, 22, 4, "#FFFFFF", `stroke="${color}" stroke-width="2"`)}${text(words, 0, 5.8, 16, color, { weight: 700 })}</g>`,
    { turn: -18 },
  );

/**
 * The keys are paths below brl/images, folder included. The two refusals look alike but are
 * separate files, `reject` and `rejected`.
 */
const stamps = {
  "documents/wait_audit": ["待审核", blue],
  "documents/passed": ["已通过", green],
  "documents/reject": ["已拒绝", red],
  "approval/approved": ["已同意", green],
  "approval/rejected": ["已拒绝", red],
  "tasks/not_start": ["未开始", orange],
  "tasks/perform": ["执行中", blue],
  "tasks/finish": ["已完成", green],
  "tasks/cancel": ["已取消", "#9AA7B3"],
};
for (const [name, [words, color]] of Object.entries(stamps)) {
  await save(`brl/images/${name}.png`, 70, 70, stamp(words, color));
}

const sections = {
  site: ["现场情况", "image-filter-hdr", blue],
  progress: ["进度检查", "chart-timeline-variant", green],
  safe: ["安全检查", "shield-check", red],
  quality: ["质量检查", "check-decagram", orange],
};
// The strip is square on the left and ends in a half circle at 83 + 13 = 96, the full width.
for (const [name, [words, sign, color]] of Object.entries(sections)) {
  await save(
    `brl/images/calendar/patrol_${name}.png`,
    96,
    26,
    `<path d="M0 0h83a13 13 0 0 1 0 26H0z" fill="${color}" opacity="0.12"/>${icon(sign, 9, 5, 16, color)}${text(words, 30, 18, 13, color, { weight: 500, anchor: "start" })}`,
  );
}
