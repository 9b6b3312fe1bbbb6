/** A name that came from somebody else, as one step of a path; "" when nothing of it is left. */
export function pathStep(name: string | undefined) {
  const last = (name ?? "").split(/[/\\]/).at(-1) ?? "";
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what mustn't stay
  const plain = last.replace(/[\u0000-\u001f\u007f]/g, "").trim();
  return /^\.*$/.test(plain) ? "" : plain;
}
