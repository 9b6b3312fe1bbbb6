// What stands on a building site, drawn in flat shapes: towers, scaffolds, a crane, and the people there.
import { at, box, disc } from "./draw.js";

/**
 * Counts from 0, so `range(3)` gives 0, 1 and 2. A count of 0 gives an empty list, and whatever is
 * mapped over it is simply not drawn.
 */
const range = (count) => Array.from({ length: count }, (_, index) => index);

const tower = (x, width, height, ground, wall, panes) => {
  // A row of windows takes 15 and a column 12, after some room for the edges. A tower of 42 by 66
  // gets three of each. One narrower than 18 or lower than 27 stays blank.
  const rows = Math.floor((height - 12) / 15);
  const columns = Math.floor((width - 6) / 12);
  // What the windows leave free is shared among one more gap than there are columns, so the
  // margins equal the spaces between: (42 - 18) / 4 = 6.
  const gap = (width - columns * 6) / (columns + 1);
  // The index runs row by row from the top: with three columns, index 4 is the second window of
  // the second row.
  const windows = range(rows * columns).map((index) =>
    box(
      x + gap + (index % columns) * (6 + gap),
      ground - height + 9 + Math.floor(index / columns) * 15,
      6,
      8,
      1,
      panes,
    ),
  );
  // The wall goes 4 below the ground, which puts its rounded lower corners under the line it
  // stands on.
  return box(x, ground - height, width, height + 4, 3, wall) + windows.join("");
};

/** A frame going up: floors on columns, the scaffold's poles and braces before them. */
export const scaffold = (x, ground, width, floors, { slab, pole }) => {
  const storey = 24;
  const height = floors * storey;
  // The bays are whole and stretched to fill the width: 72 gives three of 24. The width must be at
  // least 12, since rounding to no bays would leave a division by zero.
  const bays = Math.round(width / 24);
  const bay = width / bays;
  const floorsDrawn = range(floors).map((floor) => {
    const top = ground - (floor + 1) * storey;
    // One column more than there are bays. The last is moved left by its own thickness of 5, so
    // that it ends flush with the width. In here `at` is a number and hides the imported function.
    const columns = range(bays + 1).map((at) =>
      box(x + at * bay - (at === bays ? 5 : 0), top, 5, storey, 0, slab),
    );
    return box(x - 3, top, width + 6, 5, 1, slab) + columns.join("");
  });
  // Poles stand 6 to the left of the bay lines, so the columns behind them stay visible, and rise
  // 12 above the top floor.
  const poles = range(bays + 1).map(
    (at) => `M${x + at * bay - 6} ${ground}V${ground - height - 12}`,
  );
  // One rail more than there are floors, each 10 above its level and reaching 4 past the outer
  // poles.
  const rails = range(floors + 1).map(
    (floor) => `M${x - 10} ${ground - floor * storey - 10}h${width + 8}`,
  );
  // Each brace climbs from one pole and rail to the next pole and rail, one bay further right on
  // every floor. The remainder brings it back to the first bay when there are more floors than
  // bays.
  const braces = range(floors).map(
    (floor) => `M${x - 6 + (floor % bays) * bay} ${ground - floor * storey - 10}l${bay} -${storey}`,
  );
  return `${floorsDrawn.join("")}<path d="${[...poles, ...rails, ...braces].join("")}" stroke="${pole}" stroke-width="1.6" fill="none" stroke-linecap="round"/>`;
};

/**
 * `x` is the left side of a mast 8 wide. The arm reaches from 32 left of it to 84 right, and the
 * load hangs at 62. The lattice takes only whole steps of 12, so it stops above the ground: at a
 * height of 122 there are nine, ending 116 below the top.
 */
export const crane = (x, ground, height, color) => {
  const top = ground - height;
  const lattice = range(Math.floor((height - 8) / 12)).map(
    (step) => `M${x} ${top + 8 + step * 12}l8 12`,
  );
  return `<g stroke="${color}" fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path stroke-width="2.4" d="M${x} ${ground}V${top}M${x + 8} ${ground}V${top}M${x - 32} ${top}H${x + 84}M${x + 4} ${top - 18}V${top}"/>
    <path stroke-width="1.2" d="${lattice.join("")}M${x + 4} ${top - 18}L${x - 28} ${top}M${x + 4} ${top - 18}L${x + 80} ${top}M${x + 62} ${top}v30"/></g>
    ${box(x + 54, top + 30, 16, 7, 1.5, color)}${box(x - 34, top, 14, 9, 1.5, color)}${box(x - 1, top + 2, 12, 9, 2, color)}`;
};

/**
 * `x` and `y` are the centre of the left disc. The box fills the space between the outer discs and
 * gives the cloud its flat base, which the middle disc, raised by half a size, doesn't reach.
 */
export const cloud = (x, y, size, color) =>
  `<g fill="${color}">${disc(x, y, size, color)}${disc(x + size * 1.3, y - size * 0.5, size * 1.25, color)}${disc(x + size * 2.7, y, size, color)}${box(x, y, size * 2.7, size, 0, color)}</g>`;

/** A skyline with a site in it, as wide as the picture, standing on `ground`. */
export function skyline(width, ground, scale, { far, near, panes, line }) {
  // Everything below is drawn before scaling, so the picture's measures are divided first: a width
  // of 375 at 1.5 becomes 250, and a tower of 92 comes out 138 high.
  const inner = width / scale;
  const level = ground / scale;
  // Positions follow the width of the picture, but sizes don't, so things crowd together when the
  // width divided by the scale is small.
  const place = (share) => Math.round(inner * share);
  // Each entry is a share of the width, then the tower's own width and height.
  const towers = (list, wall) =>
    list
      .map(([share, broad, height]) => tower(place(share), broad, height, level, wall, panes))
      .join("");
  // Painted from back to front, the scaffold last. The right cloud is highest, about 150 above the
  // ground, so `ground / scale` must be larger than that for the whole scene to fit.
  return `<g transform="scale(${scale})">
    ${cloud(place(0.1), level - 124, 8, far)}${cloud(place(0.8), level - 138, 7, far)}
    ${towers(
      [
        [0.01, 42, 66],
        [0.17, 34, 92],
        [0.6, 44, 74],
        [0.9, 42, 84],
      ],
      far,
    )}
    ${crane(place(0.43), level, 122, line)}
    ${towers(
      [
        [0.08, 38, 48],
        [0.28, 42, 66],
        [0.8, 38, 56],
      ],
      near,
    )}
    ${scaffold(place(0.53), level, 72, 2, { slab: near, pole: line })}
  </g>`;
}

const SKIN = "#FFD3B0";
/**
 * The path is the arm's middle line, and the wide stroke with round ends makes the sleeve.
 * `person` hands its shirt colour to `hold`, so raised arms match the body.
 */
const arms = (shirt, path) =>
  `<path d="${path}" stroke="${shirt}" stroke-width="14" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * A person of the site down to the hips, 100 wide and 150 high, in helmet and vest.
 * `hold` is drawn before the chest, in place of hanging arms.
 */
export const person = (
  x,
  y,
  {
    helmet = "#FFC02E",
    brim = "#F5A300",
    vest = "#FF8E34",
    shirt = "#3579BD",
    hold,
    scale = 1,
  } = {},
) =>
  at(
    x,
    y,
    `
    ${hold ? "" : arms(shirt, "M25 98Q17 120 18 143M75 98q8 22 7 45")}
    <path d="M24 150V96q0-9 9-12l11-4h12l11 4q9 3 9 12v54z" fill="${shirt}"/>
    <path d="M30 150V85l12-5q8 11 16 0l12 5v65z" fill="${vest}"/>
    <path d="M37 83v67M63 83v67M30 126h40" stroke="#FFF3C9" stroke-width="5"/>
    <path d="M43 60h14v19q-7 9-14 0z" fill="#F2B88F"/>
    <path d="M33 38h34v13a17 18 0 0 1-34 0z" fill="${SKIN}"/>
    <path d="M32 38h4v12q-4-3-4-12zM64 38h4q0 9-4 12z" fill="#2B3A4A"/>
    <path d="M30 36a20 21 0 0 1 40 0z" fill="${helmet}"/><path d="M46 15.5h8V34h-8z" fill="#FFFFFF" opacity="0.35"/>
    ${box(25, 34, 50, 6, 3, brim)}
    ${hold ? hold(shirt) : ""}`,
    { scale },
  );

/** For `hold`: both hands on a board with a written sheet. */
export const board = (shirt) => `
    ${arms(shirt, "M25 98Q10 126 30 135M75 98q15 28-5 37")}
    ${box(32, 98, 36, 46, 4, "#FFFFFF")}${box(43, 95, 14, 6, 2, "#7FB9E6")}
    <path d="M38 110h24M38 118h24M38 126h14" stroke="#BBD9F0" stroke-width="3" stroke-linecap="round"/>
    ${disc(33, 135, 6.5, SKIN)}${disc(67, 135, 6.5, SKIN)}`;

/** For `hold`: a phone held up to take a picture. */
export const phoneUp = (shirt) => `
    ${arms(shirt, "M25 98Q16 132 44 116M75 98q9 34-19 18")}
    ${box(35, 92, 30, 20, 3.5, "#24476B")}${box(37.5, 94.5, 25, 15, 1.5, "#8FD2FF")}
    ${disc(39, 113, 6, SKIN)}${disc(61, 113, 6, SKIN)}`;
