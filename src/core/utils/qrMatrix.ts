/**
 * Draws texts as QR codes: bytes, error correction "M" (a seventh of the code may be dirty), up to
 * 213 bytes. The tables are those of the standard, by version from 1 on.
 */
const checkWords = [10, 16, 26, 18, 24, 16, 18, 22, 22, 26];
const blockCounts = [1, 1, 1, 2, 2, 4, 4, 4, 5, 5];
const centres = [
  [],
  [6, 18],
  [6, 22],
  [6, 26],
  [6, 30],
  [6, 34],
  [6, 22, 38],
  [6, 24, 42],
  [6, 26, 46],
  [6, 28, 50],
];
const allWords = [26, 44, 70, 100, 134, 172, 196, 242, 292, 346];

const at = <T>(list: readonly T[], index: number) => list[index] as T;
const sizeOf = (version: number) => version * 4 + 17;

/** Multiplies in the field of 256 elements in which the check words are worked out. */
function times(a: number, b: number) {
  let product = 0;
  for (let bit = 7; bit >= 0; bit -= 1) {
    product = (product << 1) ^ ((product >>> 7) * 0x11d);
    if ((b >>> bit) & 1) product ^= a;
  }
  return product & 0xff;
}

function checkWordsOf(data: readonly number[], count: number) {
  const divisor: number[] = Array(count).fill(0);
  divisor[count - 1] = 1;
  for (let round = 0, root = 1; round < count; round += 1, root = times(root, 2)) {
    for (let place = 0; place < count; place += 1) {
      divisor[place] = times(at(divisor, place), root) ^ (divisor[place + 1] ?? 0);
    }
  }
  let rest: number[] = Array(count).fill(0);
  for (const word of data) {
    const factor = word ^ at(rest, 0);
    rest = [...rest.slice(1), 0].map((value, place) => value ^ times(at(divisor, place), factor));
  }
  return rest;
}

/** The text's bytes with their length in front, filled up to what the version holds. */
function dataWords(bytes: Uint8Array, version: number, capacity: number) {
  const lengthBits = version < 10 ? 8 : 16;
  const bits = [
    "0100",
    bytes.length.toString(2).padStart(lengthBits, "0"),
    ...Array.from(bytes, (byte) => byte.toString(2).padStart(8, "0")),
  ].join("");
  const ended = bits.padEnd(Math.min(bits.length + 4, capacity * 8), "0");
  const whole = ended.padEnd(Math.ceil(ended.length / 8) * 8, "0");
  const words = (whole.match(/.{8}/g) ?? []).map((word) => Number.parseInt(word, 2));
  for (let filler = 0xec; words.length < capacity; filler ^= 0xec ^ 0x11) words.push(filler);
  return words;
}

/** All words of the code: the blocks' data in turns, then their check words in turns. */
function interleaved(words: readonly number[], version: number) {
  const count = at(blockCounts, version - 1);
  const short = Math.floor(words.length / count);
  const longFrom = count - (words.length % count);
  let start = 0;
  const blocks = Array.from({ length: count }, (_, block) => {
    const end = start + short + (block >= longFrom ? 1 : 0);
    const data = words.slice(start, end);
    start = end;
    return { data, check: checkWordsOf(data, at(checkWords, version - 1)) };
  });
  const inTurns = (lists: number[][]) =>
    Array.from({ length: Math.max(...lists.map((list) => list.length)) }, (_, place) =>
      lists.flatMap((list) => list.slice(place, place + 1)),
    ).flat();
  return [...inTurns(blocks.map(({ data }) => data)), ...inTurns(blocks.map(({ check }) => check))];
}

/** A value followed by the rest of its division, as the code states its own format. */
function withRest(value: number, divisor: number, restBits: number) {
  let rest = value << restBits;
  for (let bit = 31 - Math.clz32(rest); bit >= restBits; bit = 31 - Math.clz32(rest)) {
    rest ^= divisor << (bit - restBits);
  }
  return (value << restBits) | rest;
}

type Modules = (boolean | undefined)[][];

/** The squares, the lines between them and the version; undefined is left for data. */
function frameOf(version: number): Modules {
  const size = sizeOf(version);
  const modules: Modules = Array.from({ length: size }, () => Array(size).fill(undefined));
  const set = (x: number, y: number, dark: boolean) => {
    if (x >= 0 && y >= 0 && x < size && y < size) at(modules, y)[x] = dark;
  };
  const square = (x: number, y: number, radius: number, rings: readonly number[]) => {
    for (let dy = -radius; dy <= radius; dy += 1) {
      for (let dx = -radius; dx <= radius; dx += 1) {
        set(x + dx, y + dy, rings.includes(Math.max(Math.abs(dx), Math.abs(dy))));
      }
    }
  };
  for (let place = 0; place < size; place += 1) {
    set(6, place, place % 2 === 0);
    set(place, 6, place % 2 === 0);
  }
  const far = size - 4;
  for (const [x, y] of [
    [3, 3],
    [far, 3],
    [3, far],
  ] as const) {
    square(x, y, 4, [0, 1, 3]);
  }
  const places = at(centres, version - 1);
  const last = places.at(-1);
  for (const x of places) {
    for (const y of places) {
      const isCorner = (x === 6 && (y === 6 || y === last)) || (x === last && y === 6);
      if (!isCorner) square(x, y, 2, [0, 2]);
    }
  }
  if (version >= 7) {
    const bits = withRest(version, 0x1f25, 12);
    for (let bit = 0; bit < 18; bit += 1) {
      const [near, away] = [Math.floor(bit / 3), size - 11 + (bit % 3)];
      set(near, away, ((bits >> bit) & 1) === 1);
      set(away, near, ((bits >> bit) & 1) === 1);
    }
  }
  return modules;
}

/** Names the mask beside the squares. */
function setFormat(modules: Modules, mask: number) {
  const size = modules.length;
  const bits = withRest(mask, 0x537, 10) ^ 0x5412;
  const near = [0, 1, 2, 3, 4, 5, 7, 8];
  for (let bit = 0; bit < 15; bit += 1) {
    const dark = ((bits >> bit) & 1) === 1;
    if (bit < 8) {
      at(modules, at(near, bit))[8] = dark;
      at(modules, 8)[size - 1 - bit] = dark;
    } else {
      at(modules, 8)[at(near, 14 - bit)] = dark;
      at(modules, size - 15 + bit)[8] = dark;
    }
  }
  at(modules, size - 8)[8] = true;
}

const masks: readonly ((x: number, y: number) => boolean)[] = [
  (x, y) => (x + y) % 2 === 0,
  (_, y) => y % 2 === 0,
  (x) => x % 3 === 0,
  (x, y) => (x + y) % 3 === 0,
  (x, y) => (Math.floor(x / 3) + Math.floor(y / 2)) % 2 === 0,
  (x, y) => ((x * y) % 2) + ((x * y) % 3) === 0,
  (x, y) => (((x * y) % 2) + ((x * y) % 3)) % 2 === 0,
  (x, y) => (((x + y) % 2) + ((x * y) % 3)) % 2 === 0,
];

/** Lays the words into what the frame has left, two columns at a time, up and down. */
function filled(frame: Modules, words: readonly number[], mask: number): boolean[][] {
  const modules = frame.map((row) => [...row]);
  setFormat(modules, mask);
  const size = modules.length;
  const isMasked = at(masks, mask);
  let bit = 0;
  for (let right = size - 1, up = true; right > 0; right -= 2, up = !up) {
    if (right === 6) right = 5;
    for (let step = 0; step < size; step += 1) {
      const y = up ? size - 1 - step : step;
      for (const x of [right, right - 1]) {
        if (at(modules, y)[x] !== undefined) continue;
        const dark = (((words[bit >> 3] ?? 0) >> (7 - (bit & 7))) & 1) === 1;
        at(modules, y)[x] = dark !== isMasked(x, y);
        bit += 1;
      }
    }
  }
  return modules.map((row) => row.map((dark) => dark === true));
}

/** How much a picture may mislead a scanner: long runs, and what looks like a corner's square. */
function confusion(modules: boolean[][]) {
  const rows = modules.map((row) => row.map(Number).join(""));
  const columns = modules.map((_, x) => modules.map((row) => Number(row[x])).join(""));
  return [...rows, ...columns].reduce((sum, line) => {
    const runs = (line.match(/0{5,}|1{5,}/g) ?? []).reduce((all, run) => all + run.length - 2, 0);
    return sum + runs + 40 * (line.match(/(?=10111010000|00001011101)/g) ?? []).length;
  }, 0);
}

/** The code of a text, row by row; true is dark. */
export function qrMatrix(text: string): boolean[][] {
  const bytes = new TextEncoder().encode(text);
  const room = (version: number) =>
    at(allWords, version - 1) - at(checkWords, version - 1) * at(blockCounts, version - 1);
  const versions = allWords.map((_, index) => index + 1);
  const version = versions.find((each) => bytes.length + (each < 10 ? 2 : 3) <= room(each));
  if (!version) throw new Error("The text is too long for a code");
  const words = interleaved(dataWords(bytes, version, room(version)), version);
  const frame = frameOf(version);
  // What the mask's name takes up holds no data.
  setFormat(frame, 0);
  const pictures = masks.map((_, mask) => filled(frame, words, mask));
  return pictures.reduce((best, next) => (confusion(next) < confusion(best) ? next : best));
}
