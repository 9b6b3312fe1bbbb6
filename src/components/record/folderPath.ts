/** An open folder page, as the chooser hands it over. */
export interface OpenFolder {
  name: string;
  params?: { boxName?: string };
}

/** The folders' names from the top down; the top itself has none. */
export const folderPath = (routes: readonly OpenFolder[]) =>
  routes
    .filter(({ name, params }) => name === "MoveToFolder" && params?.boxName)
    .map(({ params }) => `/${params?.boxName}`)
    .join("");
