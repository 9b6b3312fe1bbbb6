// Grounds and scenes of the work pages: attendance, safety, stage work, scores, approvals, college.
import {
  at,
  blue,
  blur,
  box,
  disc,
  gradient,
  green,
  icon,
  orange,
  red,
  save,
  text,
} from "../draw.js";
import { board, person, skyline } from "../site.js";

const water = gradient("water", "#1F9CF0", "#5EC4FF");
const soft = blur("soft", 5);
/**
 * Panes and lines share one colour, near that of the towers, so the skyline stays quiet behind
 * words and icons.
 */
const onBlue = { far: "#47B7FA", near: "#5FC2FC", panes: "#8AD4FF", line: "#8AD4FF" };
const pale = { far: "#E1F2FF", near: "#CDE8FE", panes: "#FFFFFF", line: "#A9DAFD" };

// Attendance
const clock = (color, light, hands) =>
  `<ellipse cx="60" cy="104" rx="44" ry="5" fill="${light}"/>${disc(60, 54, 46, light)}${disc(60, 54, 34, "#FFFFFF", `stroke="${color}" stroke-width="6"`)}<path d="${hands}" stroke="${color}" stroke-width="5" stroke-linecap="round" fill="none"/>`;
/**
 * The white disc is 3 wider than the coloured one and cuts the badge out of the clock's rim. It
 * has to be added after `clock`, or the rim would run over it.
 */
const done = (color, sign) =>
  disc(90, 82, 16, "#FFFFFF") + disc(90, 82, 13, color) + icon(sign, 80, 72, 20, "#FFFFFF");
// The hands are one stroke that comes down from 60,34, bends at the clock's middle, 60,54, and
// goes on to 73,62.
await save(
  "brl/images/successclock.png",
  120,
  112,
  clock(blue, "#E6F5FF", "M60 34v20l13 8") + done(green, "check-bold"),
);
// Has the same hands and layout as the picture before, so that colour and badge alone tell the two
// apart.
await save(
  "brl/images/wranclock.png",
  120,
  112,
  clock("#FFA02E", "#FFF3E2", "M60 34v20l13 8") + done(red, "exclamation-thick"),
);
// The frame's four corners lie at 8 and 106, mirrored around the middle at 57. The plus badge
// comes last because it overlaps the shoulders.
await save(
  "images/add_face.png",
  114,
  114,
  `${disc(57, 57, 44, "#EAF6FF")}<path d="M8 32V18A10 10 0 0 1 18 8h14M82 8h14a10 10 0 0 1 10 10v14M106 82v14a10 10 0 0 1-10 10H82M32 106H18A10 10 0 0 1 8 96V82" fill="none" stroke="${blue}" stroke-width="5" stroke-linecap="round"/>
   ${disc(57, 47, 16, "#8FD2FF")}<path d="M29 88a28 22 0 0 1 56 0z" fill="#8FD2FF"/>${disc(84, 82, 14, "#FFFFFF")}${disc(84, 82, 11.5, blue)}${icon("plus-thick", 75.5, 73.5, 17, "#FFFFFF")}`,
);
/**
 * Gives the drawing and its options for a card of 315 by 82, so callers must pass that same size
 * to `save`. The skyline is white with low opacity, 18 of FF or about 9% for the far towers, so it
 * suits any pair of ground colours. `sun` is a finished drawing and may as well be a moon.
 */
const punch = (from, to, sun, words, line) => [
  `${box(0, 0, 315, 82, 6, "url(#ground)")}<g clip-path="inset(0 round 6px)">${skyline(315, 82, 0.5, { far: "#FFFFFF18", near: "#FFFFFF24", panes: "#FFFFFF20", line: "#FFFFFF50" })}</g>${sun}
   ${text(words, 20, 37, 18, "#FFFFFF", { weight: 700, anchor: "start" })}${text(line, 20, 59, 12, "#FFFFFF", { anchor: "start" })}`,
  { defs: gradient("ground", from, to, { across: true }) },
];
await save(
  "brl/images/chat/startCard.png",
  315,
  82,
  ...punch(
    "#2FA8F7",
    "#8AD6FF",
    icon("white-balance-sunny", 256, 12, 36, "#FFE08A"),
    "上班打卡",
    "新的一天，注意安全",
  ),
);
// The moon is smaller than the sun but starts 2 further right, so both are centred on x 274: 256 +
// 18 and 258 + 16.
await save(
  "brl/images/chat/endCard.png",
  315,
  82,
  ...punch(
    "#3D5AA8",
    "#8C9FE0",
    icon("moon-waning-crescent", 258, 12, 32, "#FFE9AE"),
    "下班打卡",
    "辛苦了，别忘记打卡",
  ),
);

// Standards library
await save(
  "brl/images/safety/standard-bg.png",
  375,
  180,
  `${box(0, 0, 375, 180, 0, "url(#water)")}${skyline(375, 180, 0.6, onBlue)}${text("规范库", 24, 62, 24, "#FFFFFF", { weight: 700, anchor: "start" })}${text("标准在手，检查有据", 24, 88, 13, "#E3F4FF", { anchor: "start" })}${icon("book-open-page-variant", 276, 30, 68, "#FFFFFF")}`,
  { defs: water },
);
// The white box covers the shadow except for its lower edge, which ends at 89 against 86. The
// remaining 7 below are for the blur to fade out in.
await save(
  "brl/images/safety/btn-bg.png",
  345,
  96,
  `${box(9, 11, 327, 78, 8, "#8AA4BA", 'opacity="0.24" filter="url(#soft)"')}${box(6, 6, 333, 80, 8, "#FFFFFF")}`,
  { defs: soft },
);

// Stage work, scores
await save(
  "images/section_bg.png",
  345,
  100,
  `${box(0, 0, 345, 100, 8, "url(#water)")}<g clip-path="inset(0 round 8px)">${skyline(345, 100, 0.5, { ...onBlue, far: "#3FB2F8", near: "#4DB9FA", panes: "#63C4FC", line: "#50BAFA" })}</g>`,
  { defs: gradient("water", "#1F9CF0", "#4DB9FA", { across: true }) },
);
// The two discs run over the lower edge on purpose of the design and are cut by the picture, and
// the trophy is white at about 13%, so scores placed on top stay readable.
await save(
  "brl/images/work/project/score_banner_bg.png",
  375,
  130,
  `${box(0, 0, 375, 130, 0, "url(#water)")}${icon("trophy", 268, 14, 96, "#FFFFFF22")}${disc(30, 110, 60, "#FFFFFF", 'opacity="0.07"')}${disc(110, 140, 50, "#FFFFFF", 'opacity="0.07"')}`,
  { defs: water },
);

// Approvals
const round = (name, from, to) => [
  `${disc(22, 22, 22, "url(#g)")}${icon(name, 10, 10, 24, "#FFFFFF")}`,
  { defs: gradient("g", from, to) },
];
// `round` supplies the drawing and the options but no size, so the 44 by 44 written here must
// match the disc of radius 22 inside it.
await save("brl/images/approval/mine_audit.png", 44, 44, ...round("stamper", "#FFBE5C", "#FF9A2E"));
await save("brl/images/approval/mine_apply.png", 44, 44, ...round("send", "#63C6FF", "#2FA8F7"));
await save(
  "brl/images/approval/mine_copy.png",
  44,
  44,
  ...round("email-fast", "#52DDAE", "#17B880"),
);

// College
const tile = (name, color) => box(0, 0, 40, 40, 10, color) + icon(name, 8, 8, 24, "#FFFFFF");
/**
 * The keys are file names in the college folder. `test_task` and `exam_task` share a colour and
 * differ by their icon alone.
 */
const tasks = {
  test_task: ["clipboard-text-clock", orange],
  test_study: ["book-open-page-variant", green],
  study_task: ["book-education", blue],
  exam_task: ["clipboard-edit", orange],
};
for (const [name, [sign, color]] of Object.entries(tasks))
  await save(`brl/images/college/${name}.png`, 40, 40, tile(sign, color));

/**
 * A board of 150 by 92 with lines of writing on the left and a rising chart on the right. The
 * chart's bars must end at the same foot: 60 + 20, 46 + 34 and 32 + 48 are all 80, so a change of
 * height needs a change of top.
 */
const lectern = (x, y, scale) =>
  at(
    x,
    y,
    `${box(0, 0, 150, 92, 6, "#FFFFFF")}${box(0, 0, 150, 10, 4, "#CBE7FC")}${box(14, 24, 66, 6, 3, "#BFE2FB")}${box(14, 38, 52, 6, 3, "#DCEFFD")}${box(14, 52, 60, 6, 3, "#DCEFFD")}${box(100, 60, 10, 20, 2, "#BFE2FB")}${box(114, 46, 10, 34, 2, "#7CC9FD")}${box(128, 32, 10, 48, 2, blue)}`,
    { scale },
  );
/**
 * Spread before `defs` in the options of the two large jpg pictures.
 */
const photo = { densities: [1, 2] };
// The person ends at 46 + 1.04 × 150 = 202, just past the lower edge, so the cut at the hips
// doesn't show. The figure's frame ends at 166 across and the board begins at 172.
await save(
  "brl/images/college/test_desc.jpg",
  375,
  200,
  `${box(0, 0, 375, 200, 0, "url(#sky)")}${skyline(375, 200, 0.9, pale)}${lectern(172, 52, 1.1)}${person(62, 46, { hold: board, scale: 1.04 })}${icon("school", 16, 18, 44, "#7CC9FD")}`,
  { ...photo, defs: gradient("sky", "#F3FAFF", "#DDF0FF") },
);
// Where the two pale discs overlap their opacities combine to about 28%, 1 - 0.86 × 0.84, which
// gives a brighter core behind the trophy.
await save(
  "brl/images/college/test_result.jpg",
  375,
  277,
  `${box(0, 0, 375, 277, 0, "url(#water)")}${skyline(375, 277, 1, onBlue)}${disc(188, 116, 74, "#FFFFFF", 'opacity="0.14"')}${disc(188, 116, 56, "#FFFFFF", 'opacity="0.16"')}${icon("trophy", 146, 72, 84, "#FFD45E")}`,
  { ...photo, defs: water },
);
// At 0.95 the board is 142.5 wide and centred on about 175, the middle of the picture, and the
// play button is placed on the same line.
await save(
  "brl/images/college/self_course.png",
  350,
  159,
  `${box(0, 0, 350, 159, 0, "url(#sky)")}${skyline(350, 159, 0.75, pale)}${lectern(104, 28, 0.95)}${disc(175, 74, 24, "#FFFFFF")}${disc(175, 74, 20, blue)}${icon("play", 160, 58.5, 31, "#FFFFFF")}`,
  { defs: gradient("sky", "#E9F6FF", "#D2EAFE"), densities: [1, 2] },
);
