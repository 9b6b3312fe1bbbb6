import type { EnumEntry } from "@/core/utils/lists";

/**
 * The back end's words with what the user sees for them, in the order in which options show them.
 * One word may read differently in two maps, so each screen names the map it means.
 */
export type EnumMap = readonly EnumEntry<string>[];

/** The words of a map: `ValueOf<typeof ProblemTypeMap>`. */
export type ValueOf<M extends EnumMap> = M[number]["value"];
