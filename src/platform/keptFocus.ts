/** Only a browser's user goes from one thing to the next by the tab key. */
export function useKeptFocus(_isInFront: boolean) {}
