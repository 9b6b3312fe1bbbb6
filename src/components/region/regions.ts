/**
 * Turns the package's nested entries of label and value into provinces, cities and districts with
 * names and codes.
 */
export interface Division {
  name: string;
  code: string;
}
interface City extends Division {
  area: Division[];
}
export interface Province extends Division {
  city: City[];
}

interface Entry {
  label: string;
  value: string;
  children?: Entry[];
}

/**
 * Shorter codes are filled up to six digits: "11" becomes "110000".
 */
const divisionOf = ({ label, value }: Entry): Division => ({
  name: label,
  code: value.padEnd(6, "0"),
});

/**
 * Shared by all callers once loaded, so nobody may change it. A failed import leaves it unset, and
 * the next call tries again.
 */
let provinces: Province[] | undefined;

/** China's provinces, cities and districts. The table is fetched when it is first asked for. */
export async function loadRegions(): Promise<Province[]> {
  if (!provinces) {
    const { regionData } = await import("element-china-area-data");
    provinces = (regionData as Entry[]).map((province) => ({
      ...divisionOf(province),
      city: (province.children ?? []).map((city) => ({
        ...divisionOf(city),
        area: (city.children ?? []).map(divisionOf),
      })),
    }));
  }
  return provinces;
}
