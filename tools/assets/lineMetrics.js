// The font writer adds a line gap that some browsers count: it would set every icon below its middle.
const sum = (view, offset, length) => {
  let total = 0;
  for (let at = 0; at < length; at += 4) total = (total + view.getUint32(offset + at)) >>> 0;
  return total;
};

/** Makes a line of the font exactly `ascent + descent` high, whichever of its tables a platform reads. */
export function setLineMetrics(ttf, ascent, descent) {
  const font = Buffer.alloc(Math.ceil(ttf.length / 4) * 4);
  font.set(ttf);
  const view = new DataView(font.buffer, font.byteOffset, font.length);
  const tables = new Map();
  for (let at = 12; at < 12 + 16 * view.getUint16(4); at += 16) {
    tables.set(font.toString("latin1", at, at + 4), {
      entry: at,
      offset: view.getUint32(at + 8),
      length: view.getUint32(at + 12),
    });
  }
  const os2 = tables.get("OS/2");
  view.setInt16(os2.offset + 72, 0);
  view.setUint16(os2.offset + 74, ascent);
  view.setUint16(os2.offset + 76, descent);
  view.setUint32(os2.entry + 4, sum(view, os2.offset, os2.length));
  const adjustment = tables.get("head").offset + 8;
  view.setUint32(adjustment, 0);
  view.setUint32(adjustment, 0xb1b0afba - sum(view, 0, font.length));
  return font;
}
