/** A chapter as it is quoted: the standard in book-title marks, then the chapter. */
export const lawTitle = (law: { name: string | null; standardName: string | null }) =>
  `《${law.standardName ?? ""}》${law.name ?? ""}`;
