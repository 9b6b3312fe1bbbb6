/** What a file system takes, less the ".part" of a file that is still being fetched. */
const MOST_BYTES = 250;

const bytesIn = (text: string) => new TextEncoder().encode(text).length;

/** Shortens the name alone: by its ending other apps know the file. */
function shortened(name: string) {
  const [ending = ""] = /\.\w{1,9}$/.exec(name) ?? [];
  const length = Math.min(name.length - ending.length, MOST_BYTES);
  const signs = [...name.slice(0, length)];
  while (bytesIn(signs.join("") + ending) > MOST_BYTES) signs.pop();
  return signs.join("") + ending;
}

/** Android reads no address with these signs: their wide forms look alike. */
const widened = (name: string) =>
  name.replace(/[[\]|]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) + 0xfee0));

/** A name that came from somebody else, as one step of a path; "" when nothing of it is left. */
export function pathStep(name: string | undefined) {
  const last = (name ?? "").split(/[/\\]/).at(-1) ?? "";
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what mustn't stay
  const plain = last.replace(/[\u0000-\u001f\u007f]/g, "").trim();
  return /^\.*$/.test(plain) ? "" : shortened(widened(plain));
}

/** The folders that are a stored file's own. Its query changes with each opening. */
export const foldersOf = (address: string) =>
  (address.split(/[?#]/)[0] ?? "").split("/").map(pathStep).filter(Boolean);
