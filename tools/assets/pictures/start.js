// Start-up, sign-in, the new user's page, the guide pages and the update dialogs.
import {
  at,
  blue,
  blur,
  box,
  clip,
  disc,
  gradient,
  green,
  icon,
  ink,
  orange,
  save,
  text,
} from "../draw.js";
import { board, person, phoneUp, skyline } from "../site.js";

/**
 * `skyline` has no defaults for these four colours, so a palette must give them all.
 */
const pale = { far: "#E1F2FF", near: "#C9E7FE", panes: "#FFFFFF", line: "#8CCEFC" };
const onBlue = { far: "#4FBBFB", near: "#78CBFD", panes: "#BFE6FF", line: "#B4E1FF" };
/**
 * A drawing refers to this as url(#water), so each `save` that uses it must also pass it in
 * `defs`. The same goes for `soft` and its filter.
 */
const water = gradient("water", "#1F9CF0", "#5EC4FF");
const soft = blur("soft", 6);
/**
 * Spread into the options of `person`, it replaces all four default colours. It sets no `hold`, so
 * this figure has hanging arms unless one is added.
 */
const blueVest = { vest: blue, helmet: "#FFFFFF", brim: "#D5E6F3", shirt: "#24598F" };

await save(
  "images/permission_bg.png",
  375,
  667,
  `${box(0, 0, 375, 667, 0, "url(#water)")}${skyline(375, 667, 1.5, onBlue)}${icon("hard-hat", 157, 50, 60, "#FFFFFF")}`,
  { defs: water, densities: [1, 2] },
);
// The mist is painted after the skyline and runs from clear to full white, so the feet of the
// towers fade into a white page below.
await save(
  "images/login_header_img.png",
  375,
  90,
  `${box(0, 0, 375, 90, 0, "url(#sky)")}${skyline(375, 90, 0.56, pale)}${box(0, 62, 375, 28, 0, "url(#mist)")}`,
  { defs: gradient("sky", "#DDF0FF", "#FFFFFF") + gradient("mist", "#FFFFFF00", "#FFFFFF") },
);
// The strip has the colour of the near towers, so they seem to grow out of it. It starts at 224
// and the towers stand on 226, which hides their lower edge. The people end at about 227 and 228,
// just inside it.
await save(
  "images/new_bg.png",
  375,
  249,
  `${box(0, 0, 375, 249, 0, "url(#water)")}${skyline(375, 226, 1.15, onBlue)}${box(0, 224, 375, 25, 0, "#78CBFD")}
   ${person(108, 68, { hold: board, scale: 1.06 })}${person(196, 84, { ...blueVest, scale: 0.96 })}`,
  { defs: water },
);
// The blurred box lies lower than the white one, so the shadow shows mostly below. The margin
// around both is room for the blur.
await save(
  "images/shadow.png",
  343,
  115,
  `${box(8, 10, 327, 97, 8, "#8AA4BA", 'opacity="0.26" filter="url(#soft)"')}${box(6, 6, 331, 98, 8, "#FFFFFF")}`,
  { defs: soft },
);
/**
 * Returns the last two arguments of `save`, the drawing and its options, to be spread after the
 * size.
 */
const badge = (name, from, to) => [
  box(0, 0, 46, 44, 12, "url(#b)") + icon(name, 9, 8, 28, "#FFFFFF"),
  { defs: gradient("b", from, to) },
];
await save("images/join_company.png", 46, 44, ...badge("account-multiple-plus", "#5CC5FF", blue));
await save(
  "images/create_company.png",
  46,
  44,
  ...badge("office-building-plus", "#FFC069", "#FF9A2E"),
);

// Guide pages: a scene, a title, a line about it
const card = (x, y, width, height, content) =>
  at(
    x,
    y,
    `${box(2, 6, width - 4, height - 2, 12, "#5B9CCB", 'opacity="0.28" filter="url(#soft)"')}${box(0, 0, width, height, 12, "#FFFFFF")}${content}`,
  );
/**
 * Margins of 0.18 on both sides and an icon of 0.64 make up the whole square. A sign of 26 gets an
 * icon of about 16.6, set in by about 4.7.
 */
const sign = (x, y, size, color, name) =>
  box(x, y, size, size, size * 0.28, color) +
  icon(name, x + size * 0.18, y + size * 0.18, size * 0.64, "#FFFFFF");
/**
 * Stands for a line of writing. The radius is half the height, which makes the ends fully round.
 */
const bar = (x, y, width, color = "#DCE8F2") => box(x, y, width, 5, 2.5, color);
const words = (x, y, line, color = ink, size = 11) =>
  text(line, x, y, size, color, { weight: 500, anchor: "start" });
/**
 * Never painted itself: it is the outline to which `scene` cuts the sky and the skyline.
 */
const hill = '<path d="M20 300C-6 214 22 84 128 62s120-34 178 6 74 150 46 232z"/>';
/**
 * `content` stays outside the clipped group, so people and cards may reach beyond the hill. The
 * picture's `defs` must bring both `hill` and `sky`.
 */
const scene = (content) =>
  `<g clip-path="url(#hill)">${box(0, 0, 375, 300, 0, "url(#sky)")}${skyline(375, 300, 1.45, { far: "#DDF0FF", near: "#C6E6FE", panes: "#F6FBFF", line: "#9BD4FD" })}</g>${content}`;
/**
 * Matched to `titles` by position, so the two lists must keep the same order and length. In the
 * diary card the rows are 38 apart: the signs start at 62, 100 and 138, and the last ends at 164,
 * above the closing bars at 184.
 */
const scenes = [
  `${person(106, 76, { hold: phoneUp, scale: 1.5 })}
   ${card(18, 112, 108, 84, `${box(8, 8, 92, 46, 7, "#D3ECFF")}${icon("camera", 40, 17, 28, blue)}${icon("map-marker", 8, 61, 14, orange)}${words(24, 72, "3号楼 6层", "#5A6B7B", 10)}`)}
   ${card(254, 176, 104, 46, sign(10, 10, 26, green, "check-bold") + words(44, 22, "巡视完成") + bar(44, 30, 40))}`,
  `${card(
    92,
    66,
    190,
    232,
    `${words(16, 30, "监理日志", ink, 15)}${text("7月18日", 174, 29, 10, "#8A99A8", { anchor: "end" })}
     ${bar(16, 44, 158, "#EDF3F8")}${[
       ["walk", blue, "巡视 3 次"],
       ["account-eye", orange, "旁站 2 处"],
       ["clipboard-check", green, "验收 1 项"],
     ]
       .map(
         ([name, color, line], row) =>
           sign(16, 62 + row * 38, 26, color, name) +
           words(52, 73 + row * 38, line) +
           bar(52, 80 + row * 38, 104),
       )
       .join("")}
     ${bar(16, 184, 158)}${bar(16, 196, 120)}${bar(16, 208, 90)}`,
  )}
   ${card(12, 150, 84, 76, `${sign(26, 12, 32, blue, "calendar-week")}${text("监理周报", 42, 63, 11, ink, { weight: 500 })}`)}
   ${card(274, 196, 84, 76, `${sign(26, 12, 32, orange, "calendar-month")}${text("监理月报", 42, 63, 11, ink, { weight: 500 })}`)}`,
  `${person(48, 128, { ...blueVest, scale: 1.15 })}${person(214, 128, { hold: phoneUp, scale: 1.15 })}${person(122, 96, { hold: board, scale: 1.36 })}
   ${card(24, 62, 118, 44, sign(9, 9, 26, blue, "message-text") + words(43, 21, "整改已回复") + bar(43, 29, 56))}
   ${card(238, 52, 118, 44, sign(9, 9, 26, orange, "bell") + words(43, 21, "新的审批") + bar(43, 29, 48))}`,
];
const titles = [
  ["现场巡视，随手记录", "拍照、选点、提交，两分钟完成一次巡视"],
  ["监理资料，自动成册", "日志、周报、月报由现场记录汇总生成"],
  ["团队协作，消息直达", "问题、任务和审批，及时送到相关的人"],
];
const sky = gradient("sky", "#F1F9FF", "#DDF0FF");
// Pages count from 0 here and from 1 in the file names, so the first scene becomes guidepage1_1.
for (const [page, [title, line]] of titles.entries()) {
  const name = `images/guidepage${page + 1}`;
  // The `ground` clip cuts at 300 what goes lower: the first person ends at 76 + 1.5 × 150 = 301,
  // and shadows of cards may pass the line too. The 24 below stay empty. All four definitions are
  // needed, since the scene refers to each by name.
  await save(`${name}_1.png`, 375, 324, scene(`<g clip-path="url(#ground)">${scenes[page]}</g>`), {
    defs: sky + soft + clip("hill", hill) + clip("ground", '<path d="M0 0h375v300H0z"/>'),
  });
  await save(`${name}_2.png`, 172, 29, text(title, 86, 22, 18, ink, { weight: 700 }));
  await save(`${name}_3.png`, 295, 17, text(line, 147.5, 13.5, 13, "#7890A9"));
}
// Only the last page has this fourth picture, its button. The shadow is a lower, narrower box in
// the button's own blue.
await save(
  "images/guidepage3_4.png",
  224,
  82,
  `${box(26, 24, 172, 42, 21, blue, 'opacity="0.4" filter="url(#soft)"')}${box(22, 16, 180, 46, 23, "url(#go)")}${text("立即体验", 112, 45, 17, "#FFFFFF", { weight: 500 })}`,
  { defs: soft + gradient("go", "#4CBCFF", "#1FA2F5") },
);

// Updates
const rocket = (x, y, size) =>
  disc(x + size / 2, y + size / 2, size * 0.78, "#FFFFFF", 'opacity="0.16"') +
  icon("rocket-launch", x, y, size, "#FFFFFF");
// The blue panel repeats the box's corner radius of 14, or white would show at the top. Its lower
// edge sags from 94 at the sides to 112 in the middle, which leaves the title room below.
await save(
  "images/hot_update.png",
  277,
  233,
  `${box(0, 0, 277, 233, 14, "#FFFFFF")}<path d="M0 14A14 14 0 0 1 14 0h249a14 14 0 0 1 14 14v80q-138 36-277 0z" fill="url(#water)"/>
   ${rocket(114, 26, 48)}${text("发现新版本", 138.5, 147, 18, ink, { weight: 700 })}${text("已准备好，重启后即可使用", 138.5, 170, 13, "#7F92A3")}`,
  { defs: water },
);
// The poles and the crane get a colour closer to the water here, so they stand out less behind the
// rocket.
await save(
  "images/update_ios.png",
  293,
  139,
  `${box(0, 0, 293, 139, 0, "url(#water)")}${skyline(293, 139, 0.7, { ...onBlue, line: "#5FC1FC" })}${rocket(118, 36, 56)}`,
  { defs: water },
);

// The app's own mark
const helmet = (size, inset, color) =>
  icon("hard-hat", inset, inset - size * 0.02, size - 2 * inset, color);
/**
 * For pictures wanted at a single density. It is passed as it is, or spread together with `defs`.
 */
const once = { densities: [1] };
await save(
  "images/icon.png",
  1024,
  1024,
  box(0, 0, 1024, 1024, 0, "url(#water)") + helmet(1024, 190, "#FFFFFF"),
  { ...once, defs: water },
);
// Android crops such an icon to the launcher's shape, so the helmet is inset by 300 and is 424
// wide, against 644 in the full icon. It has no ground of its own.
await save("images/adaptive_icon.png", 1024, 1024, helmet(1024, 300, "#FFFFFF"), once);
await save(
  "images/splash.png",
  400,
  400,
  icon("hard-hat", 110, 70, 180, blue) + text("Brellin", 200, 300, 44, ink, { weight: 700 }),
  once,
);
await save(
  "images/favicon.png",
  48,
  48,
  box(0, 0, 48, 48, 11, blue) + icon("hard-hat", 7, 7, 34, "#FFFFFF"),
  once,
);
await save(
  "images/logo.png",
  60,
  60,
  box(0, 0, 60, 60, 14, "url(#water)") + helmet(60, 8, "#FFFFFF"),
  { defs: water },
);
// White on a clear ground, so it shows only on something darker.
await save("images/watermark.png", 48, 48, icon("hard-hat", 0, 0, 48, "#FFFFFF"));
