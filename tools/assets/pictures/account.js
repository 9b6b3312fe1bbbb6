// The mine tab, the QR cards, and the pages of account and company.
import { at, blue, box, disc, gradient, green, icon, orange, red, save, text } from "../draw.js";
import { board, person, skyline } from "../site.js";

/**
 * The id given here must match the url(#water) used as the fill below, and the definition has to
 * reach save as defs, or the fill finds nothing.
 */
const water = gradient("water", "#1F9CF0", "#5EC4FF");
await save(
  "images/mine_bg.png",
  375,
  220,
  `${box(0, 0, 375, 220, 0, "url(#water)")}${skyline(375, 220, 0.85, { far: "#47B7FA", near: "#57BFFC", panes: "#76CCFE", line: "#6BC7FD" })}`,
  { defs: water },
);
// Texts and codes of any height stand on this card: only its edges are coloured.
await save(
  "images/mine_code.png",
  322,
  449,
  `${box(0, 0, 322, 449, 12, "#FFFFFF")}<path d="M0 12A12 12 0 0 1 12 0h298a12 12 0 0 1 12 12v108H0z" fill="url(#top)"/>
   <g opacity="0.55">${skyline(322, 449, 0.42, { far: "#E6F4FF", near: "#D5ECFE", panes: "#FFFFFF", line: "#BFE3FD" })}</g>`,
  { defs: gradient("top", "#D9EFFF", "#FFFFFF") },
);
await save(
  "images/dashes.png",
  282,
  2,
  `<path d="M1 1h280" stroke="#D5E3EE" stroke-width="1.5" stroke-dasharray="6 5"/>`,
);

/**
 * Each key becomes a file name, with the icon's name and its colour as the value.
 */
const rows = {
  icon_QRcode: ["qrcode", "#FFFFFF"],
  selectCom: ["office-building", blue],
  selectPro: ["crane", orange],
  share: ["share-variant", green],
  help: ["help-circle", blue],
  customer: ["headset", orange],
  setting: ["cog", "#8FA3B5"],
};
for (const [name, [shape, color]] of Object.entries(rows)) {
  await save(`brl/images/mine/${name}.png`, 22, 22, icon(shape, 0, 0, 22, color));
}

/**
 * A backdrop for pictures of 160 by 108: a shadow on the ground and a pale disc, drawn before the
 * content so that they lie behind it.
 */
const stage = (content) =>
  `<ellipse cx="80" cy="98" rx="72" ry="8" fill="#E6F3FE"/>${disc(80, 52, 48, "#EFF8FF")}${content}`;
/**
 * A tall block with a lower wing that overlaps it by 12, making 60 by 66 in all. Both parts end at
 * 66, so they stand on one ground line. At x 50 and scale 1 the house spans 50 to 110, centred on
 * the stage's 80.
 */
const house = (x, y, scale) =>
  at(
    x,
    y,
    `${box(0, 0, 44, 66, 3, "#7CC9FD")}${box(32, 22, 28, 44, 3, "#B6E0FE")}${[10, 24, 38].map((top) => box(8, top, 8, 8, 1, "#FFFFFF") + box(20, top, 8, 8, 1, "#FFFFFF")).join("")}${box(42, 32, 7, 7, 1, "#FFFFFF")}${box(42, 46, 7, 7, 1, "#FFFFFF")}`,
    { scale },
  );
// The company goes to another owner; the company is dissolved
const owner = { vest: blue, helmet: "#FFFFFF", brim: "#D5E6F3", shirt: "#24598F" };
// Icons are placed by their corner and discs by their centre: 20 wide at 70, 34 puts the arrows in
// the middle of the disc at 80, 44.
await save(
  "brl/images/mine/company/company_yjqy.png",
  160,
  108,
  stage(
    `<g clip-path="inset(0 0 10 0)">${person(18, 34, { scale: 0.46 })}${person(96, 34, { ...owner, scale: 0.46 })}</g>${disc(80, 44, 12, blue)}${icon("swap-horizontal-bold", 70, 34, 20, "#FFFFFF")}`,
  ),
);
// The white disc is 2 wider in radius than the red one, which leaves a ring that sets the warning
// apart from the house.
await save(
  "brl/images/chuangjianqiye.png",
  160,
  108,
  stage(
    `${house(50, 32, 1)}${disc(112, 84, 13, "#FFFFFF")}${disc(112, 84, 11, red)}${icon("exclamation-thick", 103.5, 75.5, 17, "#FFFFFF")}`,
  ),
);

// Signing in on the web; the phone of an account
const handset = (screen) =>
  `${box(0, 0, 64, 105, 10, "#24598F")}${box(4, 5, 56, 95, 7, "#E8F5FF")}${box(24, 8, 16, 3, 1.5, "#24598F")}${screen}`;
await save(
  "images/phone.png",
  64,
  105,
  handset(
    `${disc(32, 48, 17, blue)}${icon("check-bold", 21, 37, 22, "#FFFFFF")}${box(16, 76, 32, 5, 2.5, "#B6DDFA")}${box(22, 86, 20, 5, 2.5, "#D2EAFC")}`,
  ),
);
// The handset is drawn in its own 64 by 105 and shrunk to about 42 by 69. From 99, 36 it reaches
// to about 141, 105, just inside the picture, and overlaps the monitor's right edge.
await save(
  "brl/images/pickers/kep_login.png",
  143,
  112,
  `<ellipse cx="71" cy="106" rx="62" ry="5" fill="#E6F3FE"/>${box(6, 6, 118, 78, 7, "#24598F")}${box(11, 11, 108, 66, 3, "#E8F5FF")}${box(54, 84, 22, 14, 0, "#B9D3EA")}${box(40, 96, 50, 6, 3, "#24598F")}
   ${icon("hard-hat", 46, 18, 32, blue)}${box(44, 54, 36, 5, 2.5, "#B6DDFA")}${box(50, 64, 24, 5, 2.5, "#D2EAFC")}${at(99, 36, handset(`${disc(32, 50, 18, "#1DC68C")}${icon("check-bold", 20, 38, 24, "#FFFFFF")}`), { scale: 0.66 })}`,
);

// Company pages: the home's banner, and the covers a company can choose from
const cover = (from, to, scene) => [
  `${box(0, 0, 345, 110, 0, "url(#ground)")}${scene}`,
  { defs: gradient("ground", from, to, { across: true }), densities: [1, 2] },
];
// Titles stand on the left half, in white: the site behind them stays faint.
const lines = (far, near, line) =>
  `<g opacity="0.5">${skyline(345, 110, 0.62, { far, near, panes: "#FFFFFF40", line })}</g>`;
/**
 * Each entry is a pair of content and options, the last two arguments of save. They can share the
 * gradient id "ground" because each is written as an SVG of its own.
 */
const covers = [
  cover(
    "#1685E0",
    "#63C6FF",
    lines("#4DB4F5", "#6CC6FC", "#A5DCFF") + person(258, 22, { hold: board, scale: 0.7 }),
  ),
  cover(
    "#0E9F74",
    "#58DDB0",
    lines("#3FC99B", "#5AD6AC", "#A9F0D6") + icon("clipboard-check", 250, 18, 74, "#FFFFFF"),
  ),
  cover(
    "#E8761B",
    "#FFBF6B",
    lines("#F79C47", "#FFB05F", "#FFDDB3") + icon("hard-hat", 248, 18, 76, "#FFFFFF"),
  ),
  cover(
    "#3556C8",
    "#8AA6FF",
    lines("#5C7BE6", "#7391F5", "#B9C8FF") + icon("shield-check", 252, 18, 74, "#FFFFFF"),
  ),
  cover(
    "#24476B",
    "#6E9CC7",
    lines("#4A77A3", "#5C89B5", "#A5C4E0") +
      person(232, 26, { ...owner, scale: 0.66 }) +
      person(276, 22, { scale: 0.7 }),
  ),
];
// The index starts at 0 and the file names at 1, so the order of the list decides which cover is
// default1.png. Moving an entry changes the picture behind a name.
for (const [index, drawing] of covers.entries()) {
  await save(`brl/images/home/default${index + 1}.png`, 345, 110, ...drawing);
}
/**
 * Anchored at its start, so that lines of different lengths share the left edge at 20; y is the
 * baseline.
 */
const slogan = (words, y, size, weight) =>
  text(words, 20, y, size, "#FFFFFF", { weight, anchor: "start" });
// Reuses the first cover's scene with its options, since the scene's fill needs that gradient. The
// picture is 103 high and the scene 110, so the lowest 7 are cut off.
await save(
  "brl/images/home/banner.png",
  345,
  103,
  covers[0][0] +
    slogan("监理工作，就用Brellin", 48, 19, 700) +
    slogan("巡视 · 旁站 · 验收 · 日志", 71, 12, 400),
  covers[0][1],
);
