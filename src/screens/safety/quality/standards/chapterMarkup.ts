const signs: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;" };
const escapeText = (text: string) => text.replace(/[&<>]/g, (sign) => signs[sign] ?? sign);

interface Part {
  title: string | null;
  /** Markup. */
  content: string | null;
}

/** A chapter as one text: each part under its title. */
export const chapterMarkup = (parts: readonly Part[]) =>
  parts
    .map(({ title, content }) => `<p><b>${escapeText(title ?? "")}</b></p>${content ?? ""}`)
    .join("");
