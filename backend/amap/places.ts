/** The town that the map service knows: a place in every block, the same each time. */

interface MapPoint {
  longitude: number;
  latitude: number;
}

/** A block is about 500 metres wide. */
const BLOCK = 0.005;
/**
 * Searches start from here and not from where the user is.
 */
const CENTRE = { longitude: 121.5, latitude: 31.22 };
/** As far as a search looks. */
const REACH = 16;

const roads = ["张杨路", "世纪大道", "川和路", "龙阳路", "锦绣东路", "金科路"];
const townships = ["花木街道", "张江镇", "陆家嘴街道", "北蔡镇"];
const names = ["锦绣", "世纪", "东方", "龙阳", "银桥", "春晓", "海科", "玉兰", "金桥", "碧云"];
const kinds = ["广场", "大厦", "花园", "小学", "公园", "医院", "家园", "商务中心"];

/**
 * The remainder wraps any whole number, negative ones too, into the list, which must not be empty.
 */
const pick = (list: readonly string[], number: number) => list[Math.abs(number) % list.length];

const blockOf = ({ longitude, latitude }: MapPoint) =>
  [Math.floor(longitude / BLOCK), Math.floor(latitude / BLOCK)] as const;

export function addressAt(point: MapPoint) {
  // Thousandths of a degree, both coordinates together, choose road and house number. For 121.5
  // and 31.22 that is 152720: remainder 2 of 6 gives the third road, and 620 of 900 gives number
  // 621. The township changes only every eight blocks.
  const number = Math.abs(Math.round((point.longitude + point.latitude) * 1000));
  const [column, row] = blockOf(point);
  const township = pick(townships, (column >> 3) + (row >> 3)) ?? "";
  return {
    address: `上海市浦东新区${township}${pick(roads, number)}${(number % 900) + 1}号`,
    township,
    adcode: "310115",
  };
}

function placeIn(column: number, row: number) {
  // Everything about a place follows from its block through this number, so a search and a lookup
  // on the map agree without storing anything. The offsets below run from 0.2 to 0.7 of a block,
  // which keeps the place inside it.
  const seed = Math.abs(column * 31 + row * 17);
  const location = {
    lng: Number(((column + 0.2 + (seed % 6) / 10) * BLOCK).toFixed(6)),
    lat: Number(((row + 0.2 + (seed % 5) / 8) * BLOCK).toFixed(6)),
  };
  const { address } = addressAt({ longitude: location.lng, latitude: location.lat });
  const name = `${pick(names, seed)}${pick(kinds, seed >> 2)}`;
  return { id: `${column}-${row}`, district: "上海市浦东新区", name, address, location };
}

/**
 * Covers a square of 2 * blocks + 1 on each side, nearest first: 9 places around a point, or 33 *
 * 33 = 1089 for a search.
 */
function placesWithin(point: MapPoint, blocks: number) {
  const [column, row] = blockOf(point);
  const steps = Array.from({ length: 2 * blocks + 1 }, (_, at) => at - blocks);
  return steps
    .flatMap((x) => steps.map((y) => placeIn(column + x, row + y)))
    .toSorted((a, b) => distance(a, point) - distance(b, point));
}

const distance = ({ location }: ReturnType<typeof placeIn>, point: MapPoint) =>
  Math.hypot(location.lng - point.longitude, location.lat - point.latitude);

export const placesNear = (point: MapPoint) => placesWithin(point, 1);

export const findPlaces = (text: string) =>
  text
    ? placesWithin(CENTRE, REACH)
        .filter(({ name }) => name.includes(text))
        .slice(0, 10)
    : [];
