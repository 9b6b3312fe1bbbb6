// Draws the icon font from glyphs.json and writes the table that the app reads.
// A glyph is an icon of the open set, as it is or in one of two cuts: "NAME/large" fills more of its
// square, "NAME/tile" is a whole tile from which the icon is cut out.
import { copyFileSync, existsSync, readFileSync, writeFileSync } from "node:fs";
import { Readable } from "node:stream";
import paper from "paper/dist/paper-core.js";
import svg2ttf from "svg2ttf";
import { SVGIcons2SVGFontStream } from "svgicons2svgfont";
import { setLineMetrics } from "./lineMetrics.js";

const app = new URL("../../", import.meta.url).pathname;
const folder = "node_modules/@mdi/svg/svg";
const drawings = JSON.parse(readFileSync("glyphs.json", "utf8"));

const unknown = Object.entries(drawings).filter(
  ([, drawing]) =>
    !/^[a-z0-9-]+(\/large|\/tile)?$/.test(drawing) ||
    !existsSync(`${folder}/${drawing.split("/")[0]}.svg`),
);
if (unknown.length > 0) {
  throw new Error(`No such drawing: ${unknown.map((entry) => entry.join(" → ")).join(", ")}`);
}

paper.setup(new paper.Size(24, 24));
const middle = new paper.Point(12, 12);

function outline(drawing) {
  const [icon, cut] = drawing.split("/");
  const d = /<path d="([^"]+)"/.exec(readFileSync(`${folder}/${icon}.svg`, "utf8"))[1];
  if (!cut) return d;
  const shape = new paper.CompoundPath(d);
  shape.scale(cut === "large" ? 1.35 : 0.64, middle);
  if (cut === "large") return shape.pathData;
  const tile = new paper.Path.Rectangle({ point: [1.2, 1.2], size: [21.6, 21.6], radius: 6.3 });
  return tile.subtract(shape).reorient(true).pathData;
}

const ASCENT = 850;
const DESCENT = 150;
const FIRST_CODE = 0xe000;
const codes = new Map(
  [...new Set(Object.values(drawings))].map((drawing, at) => [drawing, FIRST_CODE + at]),
);

const font = new SVGIcons2SVGFontStream({
  fontName: "iconfont-font",
  fontHeight: ASCENT + DESCENT,
  descent: DESCENT,
  normalize: true,
  log: () => {},
});
const chunks = [];
font.on("data", (chunk) => chunks.push(chunk));
const done = new Promise((resolve, reject) => font.on("finish", resolve).on("error", reject));
const add = (name, code, d) => {
  const glyph = Readable.from([
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="${d}"/></svg>`,
  ]);
  glyph.metadata = { unicode: [String.fromCodePoint(code)], name };
  font.write(glyph);
};
for (const [drawing, code] of codes) add(drawing.replace("/", "-"), code, outline(drawing));
// Android sets a line by the font's outermost points: a glyph as large as the square keeps every other in its middle.
add("square", FIRST_CODE + codes.size, "M0 0h24v24h-24z");
font.end();
await done;

const ttf = svg2ttf(Buffer.concat(chunks.map((chunk) => Buffer.from(chunk))).toString(), {
  copyright: "Pictogrammers, Apache License 2.0",
  ts: 0,
});
const fonts = `${app}src/assets/brl/fonts`;
writeFileSync(`${fonts}/iconfont.ttf`, setLineMetrics(ttf.buffer, ASCENT, DESCENT));
copyFileSync("node_modules/@mdi/svg/LICENSE", `${fonts}/iconfont.LICENSE.txt`);

const lines = Object.entries(drawings).map(([name, drawing]) => {
  const key = /^[A-Za-z_$][\w$]*$/.test(name) ? name : `"${name}"`;
  return `  ${key}: 0x${codes.get(drawing).toString(16)},`;
});
writeFileSync(
  `${app}src/core/utils/glyphs.ts`,
  `/**
 * Drawn up by tools/assets/font.js: the code point of each glyph of the icon font.
 * The icons of applications, approvals and report templates are whole tiles, the sign cut out of them:
 * they are drawn in their own colour, with no ground behind.
 */
export const glyphs = {
${lines.join("\n")}
} as const;

export type GlyphName = keyof typeof glyphs;
`,
);
console.log(`${codes.size} drawings for ${lines.length} names`);
