// Draws the pictures that the app names. Run by `npm run draw`; look at what comes out.
import { gradient, icon, save, site, text } from "./draw.js";

const blue = "#35B2FF";
const deep = "#1E8BE0";
const grey = "#C7D0D9";
const light = { far: "#D6EEFF", near: "#B4DEFF", panes: "#FFFFFF", line: "#7FC8FB" };
const onBlue = { far: "#5FC3FF", near: "#8DD4FF", panes: "#E8F6FF", line: "#D8F0FF" };
const sky = gradient("sky", "#FFFFFF", "#E3F3FF");
const water = gradient("water", "#2AA5F5", "#6FCBFF");

// Start-up and sign-in
save(
  "images/permission_bg.png",
  375,
  667,
  `<rect width="375" height="667" fill="url(#water)"/>${site(375, 667, 1.5, onBlue)}${icon("hard-hat", 137, 110, 100, "#FFFFFF")}`,
  { defs: water, densities: [1, 2] },
);
save(
  "images/login_header_img.png",
  375,
  90,
  `<rect width="375" height="90" fill="url(#sky)"/>${site(375, 90, 0.6, light)}`,
  { defs: gradient("sky", "#F3FAFF", "#E3F3FF") },
);
save(
  "images/new_bg.png",
  375,
  249,
  `<rect width="375" height="249" fill="url(#water)"/>${site(375, 204, 1.15, onBlue)}`,
  { defs: water },
);
save(
  "images/mine_bg.png",
  375,
  220,
  `<rect width="375" height="220" fill="url(#water)"/>${site(375, 220, 0.9, { far: "#4DBBFB", near: "#62C4FD", panes: "#86D2FF", line: "#7CCEFF" })}`,
  { defs: water },
);
const shadow = `<filter id="soft" x="-10%" y="-20%" width="120%" height="140%"><feGaussianBlur stdDeviation="5"/></filter>`;
save(
  "images/shadow.png",
  343,
  115,
  `<rect x="8" y="10" width="327" height="97" rx="8" fill="#8AA4BA" opacity="0.28" filter="url(#soft)"/><rect x="6" y="6" width="331" height="98" rx="8" fill="#FFFFFF"/>`,
  { defs: shadow },
);
const badge = (name, from, to) => [
  `<rect width="46" height="44" rx="12" fill="url(#b)"/>${icon(name, 9, 8, 28, "#FFFFFF")}`,
  { defs: gradient("b", from, to) },
];
save("images/join_company.png", 46, 44, ...badge("account-multiple-plus", "#5CC5FF", blue));
save("images/create_company.png", 46, 44, ...badge("office-building-plus", "#FFC069", "#FF9A2E"));

// Guide pages: a scene, a title, a line about it
const sheet = (x, y, w, h, lines) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="10" fill="#FFFFFF"/>${lines}`;
const row = (x, y, w, color, name) =>
  `<rect x="${x}" y="${y}" width="26" height="26" rx="8" fill="${color}"/>${icon(name, x + 4, y + 4, 18, "#FFFFFF")}<rect x="${x + 36}" y="${y + 4}" width="${w}" height="6" rx="3" fill="#D5E4F0"/><rect x="${x + 36}" y="${y + 16}" width="${w * 0.6}" height="6" rx="3" fill="#E8F0F7"/>`;
const scene = (content) =>
  `<rect width="375" height="324" fill="url(#sky)"/>${site(375, 290, 1.5, { far: "#E4F4FF", near: "#D3ECFF", panes: "#FFFFFF", line: "#BCE2FD" })}<rect y="290" width="375" height="34" fill="#D3ECFF"/>${content}`;
const phone = (content) =>
  `<rect x="116" y="66" width="143" height="236" rx="20" fill="${deep}"/><rect x="123" y="74" width="129" height="220" rx="14" fill="#F2F9FF"/>${content}`;
const guides = [
  [
    "现场巡视，随手记录",
    "拍照、选点、提交，两分钟完成一次巡视",
    phone(
      sheet(132, 90, 111, 60, icon("camera", 166, 98, 44, blue)) +
        row(136, 166, 62, blue, "shoe-print") +
        row(136, 204, 62, "#1DC68C", "check-decagram") +
        row(136, 242, 62, "#FFA02E", "alert"),
    ),
  ],
  [
    "监理资料，自动成册",
    "日志、周报、月报由现场记录汇总生成",
    phone(
      row(136, 94, 62, "#1DC68C", "notebook") +
        row(136, 132, 62, blue, "calendar-week") +
        row(136, 170, 62, "#FF8E34", "chart-bar"),
    ) +
      `<g transform="rotate(-6 250 230)">${sheet(206, 190, 104, 84, icon("file-document-check", 236, 208, 46, "#1DC68C"))}</g>`,
  ],
  [
    "团队协作，消息直达",
    "问题、任务和审批，及时送到相关的人",
    phone(
      row(136, 94, 62, "#FF8E34", "account-hard-hat") + row(136, 132, 62, blue, "account-tie"),
    ) +
      sheet(70, 190, 120, 50, row(82, 202, 50, "#1DC68C", "message-text")) +
      sheet(196, 236, 120, 50, row(208, 248, 50, blue, "bell")),
  ],
];
guides.forEach(([title, line, content], at) => {
  const name = `images/guidepage${at + 1}`;
  save(`${name}_1.png`, 375, 324, scene(content), { defs: sky, densities: [1, 2] });
  save(`${name}_2.png`, 172, 29, text(title, 86, 22, 18, "#191F25", 700));
  save(`${name}_3.png`, 295, 17, text(line, 147.5, 13.5, 13, "#7890A9"));
});
save(
  "images/guidepage3_4.png",
  224,
  82,
  `<rect x="22" y="22" width="180" height="46" rx="23" fill="${blue}" opacity="0.35" filter="url(#soft)"/><rect x="22" y="16" width="180" height="46" rx="23" fill="url(#go)"/>${text("立即体验", 112, 45, 17, "#FFFFFF", 500)}`,
  { defs: shadow + gradient("go", "#4CBCFF", "#1FA2F5") },
);

// Updates
const rocket = (x, y, size) => icon("rocket-launch", x, y, size, "#FFFFFF");
save(
  "images/hot_update.png",
  277,
  233,
  `<rect width="277" height="233" rx="14" fill="#FFFFFF"/><path d="M0 14a14 14 0 0 1 14-14h249a14 14 0 0 1 14 14v84q-138 34-277 0z" fill="url(#water)"/>${rocket(111, 20, 56)}${text("发现新版本", 138.5, 146, 18, "#191F25", 700)}${text("已准备好，重启后即可使用", 138.5, 170, 13, "#7F92A3")}`,
  { defs: water },
);
save(
  "images/update_ios.png",
  293,
  139,
  `<rect width="293" height="139" fill="url(#water)"/>${site(293, 139, 0.8, onBlue)}${rocket(116, 22, 60)}`,
  { defs: water },
);

// Tabs
for (const [name, normal, active] of [
  ["message", "message-processing-outline", "message-processing"],
  ["home", "home-variant-outline", "home-variant"],
  ["mine", "account-outline", "account"],
]) {
  save(`images/${name}.png`, 24, 24, icon(normal, 0, 0, 24, "#8F9BA6"));
  save(`images/${name}_active.png`, 24, 24, icon(active, 0, 0, 24, blue));
}

// Nothing there, no network, nothing found
const plate = (w, h) =>
  `<ellipse cx="${w / 2}" cy="${h - 7}" rx="${w * 0.42}" ry="5" fill="#E9EFF4"/>`;
save(
  "brl/images/empty.png",
  74,
  93,
  `${plate(74, 93)}${icon("clipboard-text-outline", 3, 10, 68, grey)}`,
);
save("brl/images/network.png", 80, 80, `${plate(80, 80)}${icon("wifi-off", 10, 6, 60, grey)}`);
save(
  "brl/images/no_match.png",
  101,
  93,
  `${plate(101, 93)}${icon("text-box-search-outline", 17, 8, 68, grey)}`,
);

// Marks and stand-ins
for (const [name, shape, color] of [
  ["radio_circle", "radiobox-blank", "#C3CCD4"],
  ["radio_circle_choose", "radiobox-marked", blue],
  ["radio_square", "checkbox-blank-outline", "#C3CCD4"],
  ["radio_square_choose", "checkbox-marked", blue],
]) {
  save(`brl/images/${name}.png`, 20, 20, icon(shape, 0, 0, 20, color));
}
save("brl/images/weather.png", 40, 40, icon("weather-partly-cloudy", 2, 2, 36, "#FFB00C"));
save(
  "brl/images/video.png",
  32,
  32,
  `<circle cx="16" cy="16" r="15" fill="#000000" opacity="0.45"/>${icon("play", 6, 5, 22, "#FFFFFF")}`,
);
save(
  "brl/images/work/issue/issue_holder.png",
  80,
  68,
  `<rect width="80" height="68" rx="4" fill="#EEF3F7"/>${icon("image-off-outline", 26, 20, 28, grey)}`,
);
save(
  "images/team_avatar.png",
  48,
  48,
  `<rect width="48" height="48" rx="24" fill="${blue}"/>${icon("account-group", 9, 9, 30, "#FFFFFF")}`,
);
save(
  "images/mine_code.png",
  322,
  449,
  `<rect width="322" height="449" rx="12" fill="#FFFFFF"/><path d="M0 12a12 12 0 0 1 12-12h298a12 12 0 0 1 12 12v94H0z" fill="url(#water)"/>${site(322, 106, 0.6, onBlue)}<path d="M20 106h282" stroke="#E3F3FF" stroke-dasharray="6 6"/>`,
  { defs: water, densities: [1, 2] },
);

// Kinds of file
const page = (color, name) =>
  `<path d="M8 3h18l10 10v25a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3z" fill="${color}"/><path d="M26 3l10 10H26z" fill="#FFFFFF" opacity="0.45"/>${icon(name, 9.5, 15, 22, "#FFFFFF")}`;
const files = {
  word: ["#3B8BFF", "alpha-w"],
  excel: ["#1DC68C", "alpha-x"],
  ppt: ["#FF7A45", "alpha-p"],
  pdf: ["#F96452", "file-pdf-box"],
  zip: ["#FFB00C", "zip-box"],
  video: ["#8A7BFF", "play"],
  pic: [blue, "image"],
  music: ["#F76FA5", "music-note"],
  text: ["#8FA3B5", "text"],
  other: ["#B4C0CB", "file-question-outline"],
};
for (const [name, [color, mark]] of Object.entries(files)) {
  save(`brl/images/storage/${name}.png`, 41, 44, page(color, mark));
}
save("images/word.png", 41, 44, page(...files.word));

// The app's own icon
const mark = (inset) => icon("hard-hat", inset, inset, 1024 - 2 * inset, "#FFFFFF");
save(
  "images/icon.png",
  1024,
  1024,
  `<rect width="1024" height="1024" fill="url(#water)"/>${mark(192)}`,
  { defs: water, densities: [1] },
);
save("images/adaptive_icon.png", 1024, 1024, mark(300), { densities: [1] });
save(
  "images/splash.png",
  400,
  400,
  `${icon("hard-hat", 110, 70, 180, blue)}${text("Brellin", 200, 300, 44, "#191F25", 700)}`,
  { densities: [1] },
);
save(
  "images/favicon.png",
  48,
  48,
  `<rect width="48" height="48" rx="11" fill="${blue}"/>${icon("hard-hat", 8, 8, 32, "#FFFFFF")}`,
  { densities: [1] },
);
