/** A phone has the whole app from the start. */
export const watchSharedScript = () => {};
