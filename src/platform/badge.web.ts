/** A page has no icon to put a number on. */
export const setIconBadge = async (_count: number) => {};
