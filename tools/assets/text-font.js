// Cuts the text font down to Latin letters, digits and signs; Chinese comes from the system's own face.
import { copyFileSync, readFileSync, writeFileSync } from "node:fs";
import subsetFont from "subset-font";

const app = new URL("../../", import.meta.url).pathname;
const fonts = `${app}src/assets/brl/fonts`;

const printable = Array.from({ length: 0x7f - 0x20 }, (_, at) => String.fromCodePoint(0x20 + at));
const signs = "°±²³µ·×÷©®€£¥–—•…";
const source = readFileSync("node_modules/@fontsource/inter/files/inter-latin-400-normal.woff2");
const font = await subsetFont(source, printable.join("") + signs, { targetFormat: "truetype" });
writeFileSync(`${fonts}/PingFang.ttf`, font);
copyFileSync("node_modules/@fontsource/inter/LICENSE", `${fonts}/PingFang.LICENSE.txt`);
