/** What a code asks for; the address before it only serves those who scan with another app. */
type CodeContent = Partial<Record<string, string>>;

/** The pairs behind the first "?", as they stand: nothing in them is decoded. */
export function readCode(text: string): CodeContent {
  const start = text.indexOf("?");
  if (start < 0) return {};
  const pairs = text.slice(start + 1).split("&");
  return Object.fromEntries(
    pairs.map((pair) => {
      const [key = "", value] = pair.split("=");
      return [key, value];
    }),
  );
}
