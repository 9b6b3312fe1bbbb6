/** Only a browser's user ticks and turns with the space bar. */
export function watchSpaceBar() {}
