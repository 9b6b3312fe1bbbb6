/*
 * Checks one point inside the shifted area to four decimals, and one outside it that must come
 * back as it was.
 */
import { toMapPoint } from "./mapPoint";

test("a satellite position in China moves to where the maps draw it; elsewhere it stays", () => {
  const { latitude, longitude } = toMapPoint({ latitude: 39.908823, longitude: 116.39747 });
  expect(latitude).toBeCloseTo(39.910226, 4);
  expect(longitude).toBeCloseTo(116.403713, 4);
  const paris = { latitude: 48.8566, longitude: 2.3522 };
  expect(toMapPoint(paris)).toEqual(paris);
});
