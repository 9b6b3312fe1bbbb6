const LONGEST = 15;
const KEPT = 7;

/** Names that begin alike often differ at the end: a long one loses its middle. */
export const shortTitle = (name: string) =>
  name.length > LONGEST ? `${name.slice(0, KEPT)}...${name.slice(-KEPT)}` : name;
