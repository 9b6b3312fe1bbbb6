/*
 * Gets the plain text out of a Word document. unzip finds the main XML part through the archive's
 * central directory, and wordText joins the text runs of each paragraph into a line.
 */
import { inflateRawSync } from "node:zlib";

const ENTRY = 0x02014b50;
const DIRECTORY_END = 0x06054b50;

/** One file of a zip archive. */
function unzip(archive: Buffer, wanted: string): Buffer | null {
  // The end record takes 22 bytes when no comment follows it, so the search starts there and steps
  // back over a comment.
  let end = archive.length - 22;
  while (end >= 0 && archive.readUInt32LE(end) !== DIRECTORY_END) end -= 1;
  if (end < 0) return null;
  let at = archive.readUInt32LE(end + 16);
  while (at + 46 <= archive.length && archive.readUInt32LE(at) === ENTRY) {
    const nameLength = archive.readUInt16LE(at + 28);
    const name = archive.toString("utf8", at + 46, at + 46 + nameLength);
    if (name === wanted) {
      const size = archive.readUInt32LE(at + 20);
      const local = archive.readUInt32LE(at + 42);
      // Both lengths are read from the local header, whose extra field may be longer or shorter
      // than the directory's.
      const start =
        local + 30 + archive.readUInt16LE(local + 26) + archive.readUInt16LE(local + 28);
      const content = archive.subarray(start, start + size);
      return archive.readUInt16LE(at + 10) === 0 ? content : inflateRawSync(content);
    }
    at += 46 + nameLength + archive.readUInt16LE(at + 30) + archive.readUInt16LE(at + 32);
  }
  return null;
}

const entities: Record<string, string> = { lt: "<", gt: ">", amp: "&", quot: '"', apos: "'" };

/** The text of a Word document, a line for each paragraph; null when it isn't one. */
export function wordText(file: Buffer): string | null {
  const xml = unzip(file, "word/document.xml")?.toString("utf8");
  if (!xml) return null;
  // Entities are decoded last and in one pass, so that an escaped ampersand isn't decoded twice.
  return xml
    .split("</w:p>")
    .map((paragraph) =>
      [...paragraph.matchAll(/<w:t(?: [^>]*)?>([^<]*)<\/w:t>/g)].map(([, text]) => text).join(""),
    )
    .join("\n")
    .replace(/&(lt|gt|amp|quot|apos);/g, (_, name) => entities[name] ?? "")
    .trim();
}
