// Small pieces from which pictures.js composes the app's pictures, as SVG.
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { Resvg } from "@resvg/resvg-js";

const assets = new URL("../../src/assets/", import.meta.url).pathname;

/** An icon of the open set, `size` square, its upper left corner at x, y. */
export function icon(name, x, y, size, color) {
  const svg = readFileSync(`node_modules/@mdi/svg/svg/${name}.svg`, "utf8");
  const path = /<path d="([^"]+)"/.exec(svg)[1];
  return `<path transform="translate(${x} ${y}) scale(${size / 24})" d="${path}" fill="${color}"/>`;
}

export const text = (words, x, y, size, color, weight = 400) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${color}" text-anchor="middle" font-family="Noto Sans CJK SC">${words}</text>`;

export const gradient = (id, from, to) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

const tower = (x, width, height, ground, color, panes) => {
  const rows = Math.floor((height - 14) / 16);
  const columns = Math.floor((width - 8) / 12);
  const gap = (width - columns * 6) / (columns + 1);
  const windows = Array.from({ length: rows * columns }, (_, at) => {
    const [column, row] = [at % columns, Math.floor(at / columns)];
    return `<rect x="${x + gap + column * (6 + gap)}" y="${ground - height + 10 + row * 16}" width="6" height="8" rx="1" fill="${panes}"/>`;
  }).join("");
  return `<rect x="${x}" y="${ground - height}" width="${width}" height="${height}" rx="3" fill="${color}"/>${windows}`;
};

const crane = (x, ground, height, color) => `
  <g stroke="${color}" stroke-width="3" fill="none" stroke-linecap="round">
    <path d="M${x} ${ground}V${ground - height}M${x + 8} ${ground}V${ground - height}"/>
    <path d="M${x - 34} ${ground - height}H${x + 84}M${x + 4} ${ground - height - 20}L${x - 30} ${ground - height}M${x + 4} ${ground - height - 20}L${x + 78} ${ground - height}M${x + 4} ${ground - height - 20}V${ground - height}"/>
    <path d="M${x + 62} ${ground - height}V${ground - height + 30}" stroke-width="1.5"/>
    <path d="M${x} ${ground - height + 12}l8 12M${x} ${ground - height + 36}l8 12M${x} ${ground - height + 60}l8 12" stroke-width="1.5"/>
  </g>
  <rect x="${x + 52}" y="${ground - height + 30}" width="20" height="10" rx="2" fill="${color}"/>
  <rect x="${x - 34}" y="${ground - height}" width="16" height="10" rx="2" fill="${color}"/>`;

const cloud = (x, y, size, color) =>
  `<g fill="${color}"><circle cx="${x}" cy="${y}" r="${size}"/><circle cx="${x + size * 1.3}" cy="${y - size * 0.5}" r="${size * 1.25}"/><circle cx="${x + size * 2.7}" cy="${y}" r="${size}"/><rect x="${x}" y="${y}" width="${size * 2.7}" height="${size}"/></g>`;

/** A building site on a skyline, as wide as the picture, standing on `ground`. */
export function site(width, ground, scale, { far, near, panes, line }) {
  const inner = width / scale;
  const level = ground / scale;
  const place = (share) => inner * share;
  return `<g transform="scale(${scale})">
    ${cloud(place(0.08), level - 132, 9, far)}${cloud(place(0.74), level - 148, 7, far)}
    ${tower(place(0.02), 44, 70, level, far, panes)}${tower(place(0.2), 36, 96, level, far, panes)}
    ${tower(place(0.62), 48, 84, level, far, panes)}${tower(place(0.86), 42, 62, level, far, panes)}
    ${crane(place(0.46), level, 124, line)}
    ${tower(place(0.1), 40, 50, level, near, panes)}${tower(place(0.32), 46, 72, level, near, panes)}
    ${tower(place(0.74), 40, 58, level, near, panes)}
  </g>`;
}

/** Writes a picture in the densities that phones have; React Native takes the fitting one. */
export function save(path, width, height, content, { densities = [1, 2, 3], defs = "" } = {}) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}"><defs>${defs}</defs>${content}</svg>`;
  mkdirSync(dirname(assets + path), { recursive: true });
  for (const density of densities) {
    const image = new Resvg(svg, {
      fitTo: { mode: "width", value: width * density },
      font: { loadSystemFonts: true },
    }).render();
    const name = density === 1 ? path : path.replace(/(\.\w+)$/, `@${density}x$1`);
    writeFileSync(assets + name, image.asPng());
  }
}
