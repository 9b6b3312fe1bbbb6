/** A page is told nothing once it is closed. */
export const startPushes = async () => "";
export const stopPushes = async () => {};
