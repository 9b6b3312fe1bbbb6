/** Phones fill their lists by themselves. */
export function keepListsFilling() {}
