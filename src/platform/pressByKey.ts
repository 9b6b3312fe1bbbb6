/** Only a browser's user presses things by the space bar and Enter. */
export function pressByKey() {}
