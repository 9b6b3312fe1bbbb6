// Draws the icon font from glyphs.json (glyph name → icon) and writes the table that the app reads.
import { createReadStream, readFileSync, writeFileSync } from "node:fs";
import svg2ttf from "svg2ttf";
import { SVGIcons2SVGFontStream } from "svgicons2svgfont";

const app = new URL("../../", import.meta.url).pathname;
const icons = JSON.parse(readFileSync("glyphs.json", "utf8"));
const pathOf = (icon) => `node_modules/@mdi/svg/svg/${icon}.svg`;

const FIRST_CODE = 0xe000;
const codes = new Map(
  [...new Set(Object.values(icons))].map((icon, at) => [icon, FIRST_CODE + at]),
);

const font = new SVGIcons2SVGFontStream({
  fontName: "iconfont-font",
  fontHeight: 1000,
  descent: 150,
  normalize: true,
  log: () => {},
});
const chunks = [];
font.on("data", (chunk) => chunks.push(chunk));
const done = new Promise((resolve, reject) => font.on("finish", resolve).on("error", reject));
for (const [icon, code] of codes) {
  const glyph = createReadStream(pathOf(icon));
  glyph.metadata = { unicode: [String.fromCodePoint(code)], name: icon };
  font.write(glyph);
}
font.end();
await done;

const ttf = svg2ttf(Buffer.concat(chunks.map((chunk) => Buffer.from(chunk))).toString(), {
  copyright: "Pictogrammers, Apache License 2.0",
  ts: 0,
});
writeFileSync(`${app}src/assets/brl/fonts/iconfont.ttf`, Buffer.from(ttf.buffer));

const lines = Object.entries(icons).map(([name, icon]) => {
  const key = /^[A-Za-z_$][\w$]*$/.test(name) ? name : `"${name}"`;
  return `  ${key}: 0x${codes.get(icon).toString(16)},`;
});
writeFileSync(
  `${app}src/core/utils/glyphs.ts`,
  `/** Drawn up by tools/assets/font.js: the code point of each glyph of the icon font. */
export const glyphs = {
${lines.join("\n")}
} as const;

export type GlyphName = keyof typeof glyphs;
`,
);
console.log(`${codes.size} drawings for ${lines.length} names`);
