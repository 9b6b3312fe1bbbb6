// Small marks: tabs, ticks, badges on pictures, and what stands in for a picture that isn't there.
import { blue, box, disc, gradient, grey, icon, orange, save, text } from "../draw.js";

/**
 * Each value must name an icon that also exists with `-outline` added: the plain tab takes the
 * outlined shape, the active one the filled shape. So `home` needs both home-variant-outline and
 * home-variant.
 */
const tabs = { message: "message-processing", home: "home-variant", mine: "account" };
for (const [name, shape] of Object.entries(tabs)) {
  await save(`images/${name}.png`, 24, 24, icon(`${shape}-outline`, 0, 0, 24, "#8F9BA6"));
  await save(`images/${name}_active.png`, 24, 24, icon(shape, 0, 0, 24, blue));
}

/**
 * The keys become file names. Each `_choose` entry is the chosen state of the entry before it and
 * has the same size, so a tick doesn't jump when it changes.
 */
const ticks = {
  radio_circle: ["checkbox-blank-circle-outline", grey],
  radio_circle_choose: ["check-circle", blue],
  radio_square: ["checkbox-blank-outline", grey],
  radio_square_choose: ["checkbox-marked", blue],
};
for (const [name, [shape, color]] of Object.entries(ticks)) {
  await save(`brl/images/${name}.png`, 22, 22, icon(shape, 0, 0, 22, color));
}

// On pictures
await save(
  "brl/images/video.png",
  20,
  20,
  disc(10, 10, 9.5, "#000000", 'opacity="0.5"') + icon("play", 3.5, 3, 14, "#FFFFFF"),
);
// The ring's stroke covers 15.75 to 17.25 from the middle, which hides the edge of the dark disc
// at 17 and still stays inside the picture's 18. The play sign is centred at x 19, one to the
// right, because a triangle's weight lies on its left.
await save(
  "images/video_play.png",
  36,
  36,
  `${disc(18, 18, 17, "#000000", 'opacity="0.35"')}<circle cx="18" cy="18" r="16.5" fill="none" stroke="#FFFFFF" stroke-width="1.5"/>${icon("play", 7.5, 6.5, 23, "#FFFFFF")}`,
);

/** A tag folded over the upper left corner of a card. */
const corner = (size, color, words, letters) =>
  `<path d="M0 6a6 6 0 0 1 6-6h${size - 6}L0 ${size}z" fill="${color}"/><g transform="translate(${size * 0.31} ${size * 0.31}) rotate(-45)">${text(words, 0, letters * 0.36, letters, "#FFFFFF", { weight: 500 })}</g>`;
// With size 46 the tag's slanted edge passes through 23,23 and the words turn around 14.26,14.26,
// well inside it. The baseline is lowered by 0.36 of the letter size, here 3.42, so that the
// letters sit around that point.
await save("brl/images/storage/checked.png", 46, 46, corner(46, "#1DC68C", "已审核", 9.5));
await save("brl/images/mine/archive.png", 52, 52, corner(52, "#93A1AE", "已归档", 10.5));
await save("brl/images/college/recommend.png", 46, 46, corner(46, orange, "已加入", 9.5));
// The same triangle as `corner` draws, written out here because that function puts words in the
// tag and this one holds a tick.
await save(
  "images/chosen.png",
  28,
  28,
  `<path d="M0 6a6 6 0 0 1 6-6h22L0 28z" fill="${blue}"/>${icon("check-bold", 3, 3, 12, "#FFFFFF")}`,
);
// Only the left end is round. The right one is cut straight at 72, the picture's edge.
await save(
  "images/logo_tips.png",
  72,
  24,
  `<path d="M12 0h60v24H12a12 12 0 0 1 0-24z" fill="#FFF1E0"/>${icon("alert-circle", 6, 5, 14, orange)}${text("已提交", 45, 16.5, 12, "#E8780A", { weight: 500 })}`,
);

// The four corners of the scanner's window
const bend = `<path d="M2 20V5a3 3 0 0 1 3-3h15" fill="none" stroke="${blue}" stroke-width="3.5"/>`;
// The bend is drawn for the top left and turned clockwise about 10,10, the middle of the tile, so
// it stays within the tile at every angle. At 90 its corner moves from 2,2 to 18,2. The names must
// therefore keep to the clockwise order of their angles.
for (const [name, turn] of [
  ["top_left", 0],
  ["top_right", 90],
  ["bottom_right", 180],
  ["bottom_left", 270],
]) {
  await save(
    `brl/images/pickers/rec_${name}.png`,
    20,
    20,
    `<g transform="rotate(${turn} 10 10)">${bend}</g>`,
  );
}

// Weather
const rays = (x, y, size) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${disc(0, 0, 8, "#FFC02E")}<path d="M0 -13v3M0 10v3M-13 0h3M10 0h3M-9.2 -9.2l2.1 2.1M7.1 7.1l2.1 2.1M9.2 -9.2l-2.1 2.1M-7.1 7.1l-2.1 2.1" stroke="#FFC02E" stroke-width="2.4" stroke-linecap="round"/></g>`;
/**
 * The cloud's base lies at 34. A negative `y` lifts it to make room below: at -7 the base is at
 * 27, clear of the drops, which start at 31.
 */
const cloud = (color, y = 0) =>
  `<path transform="translate(0 ${y})" d="M11 34a7.5 7.5 0 0 1-.5-15 10 10 0 0 1 18.5 2 6.6 6.6 0 0 1 1 13z" fill="${color}"/>`;
const drops = `<path d="M14 31l-2 5M21 31l-2 5M28 31l-2 5" stroke="${blue}" stroke-width="2.4" stroke-linecap="round"/>`;
/**
 * The middle flake hangs 3 lower than its neighbours, so the three don't form a line.
 */
const flakes = [13, 20, 27].map((x, at) => disc(x, at === 1 ? 36 : 33, 1.8, "#8CCBF5")).join("");
/**
 * The order within each sum is the order of painting: in `weather` the cloud has to follow the
 * rays to cover part of the sun. At 1.35 the rays with their round ends reach about 19.2 from the
 * middle, so a larger scale would soon cut them at 20.
 */
const skies = {
  weather: rays(25, 15, 1) + cloud("#A9DBFC"),
  weather_sun: rays(20, 20, 1.35),
  weather_cloud: cloud("#B4C3CF", -5),
  weather_rain: cloud("#9FB6C8", -7) + drops,
  weather_snow: cloud("#B4C3CF", -7) + flakes,
};
for (const [name, sky] of Object.entries(skies)) await save(`brl/images/${name}.png`, 40, 40, sky);
// The scale is 24 / 40, which fits the drawing made for a tile of 40 into this smaller one.
await save("images/weather_icon.png", 24, 24, `<g transform="scale(0.6)">${skies.weather}</g>`);

// Stand-ins
const round = (shape, from, to, size = 48) => [
  size,
  size,
  box(0, 0, size, size, size / 2, "url(#g)") +
    icon(shape, size * 0.2, size * 0.2, size * 0.6, "#FFFFFF"),
  { defs: gradient("g", from, to) },
];
// `round` returns all the arguments of `save` after the path, the size twice included, hence the
// spread. Its gradient can be called `g` each time because the definition travels with its own
// picture.
await save("images/team_avatar.png", ...round("account-group", "#63C6FF", "#2FA8F7"));
await save("images/assistant.png", ...round("robot-happy", "#48D9A6", "#17B880"));
await save("images/company.png", ...round("office-building", "#63C6FF", "#2FA8F7"));
await save("images/project.png", ...round("crane", "#FFBE5C", "#FF9A2E"));
// The shoulders close with an arc of radius 36, the same as the disc's, so that their lower edge
// follows the circle and doesn't spill over it.
await save(
  "images/default_avatar.png",
  72,
  72,
  `${disc(36, 36, 36, "#DCE6EE")}${disc(36, 28, 12, "#FFFFFF")}<path d="M12.5 62.800a24 20 0 0 1 47 0 36 36 0 0 1-47 0z" fill="#FFFFFF"/>`,
);
await save(
  "brl/images/work/issue/issue_holder.png",
  80,
  68,
  box(0, 0, 80, 68, 4, "#EFF3F6") + icon("image-outline", 25, 19, 30, "#BCC8D2"),
);
// The half-unit inset puts the dashed border, one unit wide, wholly inside the 50 by 50 picture.
// From 0 to 50, half of its width would be cut off.
await save(
  "brl/images/work/attendance/add_image.png",
  50,
  50,
  `${box(0.5, 0.5, 49, 49, 4, "#F7F9FB", 'stroke="#D5DEE6" stroke-dasharray="4 3"')}${icon("camera-plus-outline", 13, 13, 24, "#9FAEBB")}`,
);
await save("brl/images/work/attendance/search.png", 20, 20, icon("magnify", 0, 0, 20, "#A3A5A8"));

// What can be done with a contact
for (const [name, shape] of [
  ["dianhua", "phone"],
  ["xinxi", "message-text"],
  ["jiahaoyou", "account-plus"],
]) {
  await save(`brl/images/contact/contact_${name}.png`, 24, 24, icon(shape, 1, 1, 22, blue));
}
