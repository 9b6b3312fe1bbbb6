/** Only a browser has a "back" of its own. */
export const followBrowserBack = () => {};
