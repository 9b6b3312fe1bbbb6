// What a screen shows when it has nothing to show.
import { at, blue, box, disc, save } from "../draw.js";

/**
 * The greys shared by these pictures, from the lightest to the darkest.
 */
const pale = "#EEF4F9";
const line = "#D3DFE9";
const strong = "#B9CBDA";
/**
 * Without fill="none" an open path would be filled in black, the SVG default.
 */
const stroke = (d, color = strong, width = 3, more = "") =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
/**
 * A flat shadow, 12% as high as it is wide: a radius of 36 gives 4.32.
 */
const ground = (x, y, radius) =>
  `<ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${radius * 0.12}" fill="${pale}"/>`;
/**
 * Stands for lines of text, one bar for each width, 10 apart: from y 29, four widths land at 29,
 * 39, 49 and 59.
 */
const rows = (x, y, widths) =>
  widths.map((width, row) => box(x, y + row * 10, width, 4, 2, line)).join("");
/**
 * Drawn around the lens, so x and y name its centre and scaling leaves that point in place.
 */
const glass = (x, y, scale = 1) =>
  at(
    x,
    y,
    `${disc(0, 0, 13, "#FFFFFF", `stroke="${blue}" stroke-width="3.5" stroke-opacity="0.75"`)}<path d="M10 10l9 9" stroke="${blue}" stroke-opacity="0.75" stroke-width="5" stroke-linecap="round"/>`,
    { scale },
  );

await save(
  "brl/images/empty.png",
  74,
  93,
  `${ground(37, 87, 36)}${box(10, 12, 54, 70, 6, pale)}${box(15, 19, 44, 57, 3, "#FFFFFF")}${box(25, 7, 24, 11, 4, strong)}${disc(37, 9, 2, "#FFFFFF")}
   ${rows(21, 29, [32, 32, 22, 28])}`,
);
await save(
  "brl/images/no_match.png",
  101,
  93,
  `${ground(50, 87, 44)}${box(20, 10, 54, 71, 6, pale)}${box(25, 16, 44, 59, 3, "#FFFFFF")}${rows(31, 25, [32, 32, 22, 26])}${glass(69, 58)}`,
);
await save(
  "brl/images/network.png",
  80,
  80,
  `${ground(40, 74, 34)}<path d="M22 58a14 14 0 0 1-1-28 20 20 0 0 1 38-3 15.5 15.5 0 0 1 1 31z" fill="${pale}"/>${stroke("M29 38q11-9 22 0M34 44.500q6-5 12 0", strong, 3.2)}${disc(40, 51, 2.6, strong)}${stroke("M54 50l10 10M64 50l-10 10", blue, 3.5, 'stroke-opacity="0.75"')}`,
);

// Charts without figures
const axes = stroke("M22 14v66h92", line, 2);
/**
 * Bars grow upwards from 79, the upper edge of the axis, which is 2 thick around 80: a height of
 * 24 starts at 55. Steps of 10 with bars of 8 leave gaps of 2, and the colours repeat when they
 * run out.
 */
const bars = (x, heights, colors) =>
  heights
    .map((height, at) => box(x + at * 10, 79 - height, 8, height, 1.5, colors[at % colors.length]))
    .join("");
/**
 * Two quarters on the right are laid over the pale disc, whose left half stays visible; the white
 * disc on top turns the pie into a ring.
 */
const pie = (x, y, radius) =>
  `${disc(x, y, radius, pale)}<path d="M${x} ${y}V${y - radius}A${radius} ${radius} 0 0 1 ${x + radius} ${y}z" fill="${strong}"/><path d="M${x} ${y}L${x + radius} ${y}A${radius} ${radius} 0 0 1 ${x} ${y + radius}z" fill="${line}"/>${disc(x, y, radius * 0.5, "#FFFFFF")}`;
/**
 * The dots repeat the path's corners in absolute numbers, so both must change together: 32, 62
 * moved by 18, -16 is the second dot at 50, 46.
 */
const trend =
  stroke("M32 62l18-16 16 9 20-25 18 8", strong, 3) +
  [
    [32, 62],
    [50, 46],
    [66, 55],
    [86, 30],
    [104, 38],
  ]
    .map(([x, y]) => disc(x, y, 3.5, "#FFFFFF", `stroke="${strong}" stroke-width="2.5"`))
    .join("");
/**
 * Keys are file names. Within a drawing, later parts cover earlier ones, so the axes come first.
 */
const charts = {
  "empty-pie": pie(68, 48, 34),
  "empty-line": axes + trend,
  "empty-pie-line": pie(40, 48, 24) + stroke("M74 24h40M74 40h28M74 56h36M74 72h20", line, 4),
  "empty-duo":
    axes +
    bars(32, [24, 40], [line, strong]) +
    bars(60, [36, 20], [line, strong]) +
    bars(88, [30, 52], [line, strong]),
  "empty-duo2":
    axes +
    bars(32, [40, 28], [strong, line]) +
    bars(60, [18, 34], [strong, line]) +
    bars(88, [50, 42], [strong, line]),
  "empty-pic": `${box(34, 12, 76, 56, 6, line)}${box(24, 22, 76, 56, 6, pale, 'stroke="#FFFFFF" stroke-width="3"')}${disc(44, 40, 6, strong)}<path d="M30 72l20-20 12 11 14-16 18 25z" fill="${line}"/>`,
};
// The shadow goes in first to lie beneath the chart, centred at 68, half the width of 136.
for (const [name, drawing] of Object.entries(charts)) {
  await save(`images/${name}.png`, 136, 96, ground(68, 88, 52) + drawing);
}
