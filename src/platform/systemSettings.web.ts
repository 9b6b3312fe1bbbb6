/** A page can't open the browser's settings. */
export const openSystemSettings = async (_page: "location" | "app") => false;
