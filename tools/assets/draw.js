// The brushes: small pieces of SVG, and the writer that turns them into the app's pictures.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import sharp from "sharp";

export const assets = new URL("../../src/assets/", import.meta.url).pathname;

export const blue = "#35B2FF";
export const deep = "#1685E0";
export const green = "#1DC68C";
export const amber = "#FFB00C";
export const orange = "#FF8E34";
export const red = "#F96452";
export const ink = "#191F25";
export const grey = "#C3CDD6";

/** An icon of the open set, `size` square, its upper left corner at x, y. */
export function icon(name, x, y, size, color) {
  const file = `node_modules/@mdi/svg/svg/${name}.svg`;
  if (!existsSync(file)) throw new Error(`No such icon: ${name}`);
  const path = /<path d="([^"]+)"/.exec(readFileSync(file, "utf8"))[1];
  return `<path transform="translate(${x} ${y}) scale(${size / 24})" d="${path}" fill="${color}"/>`;
}

export const box = (x, y, width, height, radius, fill, more = "") =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;

export const disc = (x, y, radius, fill, more = "") =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;

export const text = (words, x, y, size, color, { weight = 400, anchor = "middle" } = {}) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${color}" text-anchor="${anchor}" font-family="Noto Sans CJK SC">${words}</text>`;

export const at = (x, y, content, { scale = 1, turn = 0 } = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${content}</g>`;

/** Definitions, to be handed to `save`. */
export const gradient = (id, from, to, { across = false } = {}) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${across ? 1 : 0}" y2="${across ? 0 : 1}"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
export const blur = (id, by) =>
  `<filter id="${id}" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur stdDeviation="${by}"/></filter>`;
export const clip = (id, shape) => `<clipPath id="${id}">${shape}</clipPath>`;

const toJpeg = (image) =>
  image.flatten({ background: "#FFFFFF" }).jpeg({ quality: 86, mozjpeg: true }).toBuffer();

/** A palette makes most pictures smaller, but shows as stripes in a long gradient: only where it pays. */
async function toPng(image) {
  const full = await image.clone().png({ effort: 10, compressionLevel: 9 }).toBuffer();
  const few = await image.png({ palette: true, quality: 92, effort: 10 }).toBuffer();
  return few.length < full.length * 0.6 ? few : full;
}

/** Writes a picture in the densities that phones have; React Native takes the fitting one. */
export async function save(
  path,
  width,
  height,
  content,
  { densities = [1, 2, 3], defs = "" } = {},
) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}"><defs>${defs}</defs>${content}</svg>`;
  mkdirSync(dirname(assets + path), { recursive: true });
  for (const density of densities) {
    const image = sharp(Buffer.from(svg), { density: 72 * density });
    const file = assets + (density === 1 ? path : path.replace(/(\.\w+)$/, `@${density}x$1`));
    writeFileSync(file, await (path.endsWith(".jpg") ? toJpeg(image) : toPng(image)));
  }
}
