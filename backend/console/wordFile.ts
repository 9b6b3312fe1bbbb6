/*
 * Builds a small Word document in memory. wordFile wraps each line in a paragraph of its own and
 * hands three XML parts to zip, which lays out the file records, then the central directory, then
 * the end record. Nothing is compressed, so the packed and unpacked sizes are the same number.
 */
import { crc32 } from "node:zlib";

const FILE = 0x04034b50;
const ENTRY = 0x02014b50;
const DIRECTORY_END = 0x06054b50;

/** Puts files into a zip archive as they are. */
function zip(files: Record<string, string>): Buffer {
  const parts: Buffer[] = [];
  const directory: Buffer[] = [];
  let offset = 0;
  for (const [path, text] of Object.entries(files)) {
    const name = Buffer.from(path);
    const content = Buffer.from(text);
    const head = Buffer.alloc(30);
    head.writeUInt32LE(FILE, 0);
    head.writeUInt16LE(20, 4);
    head.writeUInt32LE(crc32(content), 14);
    head.writeUInt32LE(content.length, 18);
    head.writeUInt32LE(content.length, 22);
    head.writeUInt16LE(name.length, 26);

    const entry = Buffer.alloc(46);
    entry.writeUInt32LE(ENTRY, 0);
    entry.writeUInt16LE(20, 4);
    // From the version to the length of the extra field, both headers hold the same 26 bytes in
    // the same order. In the entry they begin two bytes later, at 6 instead of 4, because it has
    // one more version field in front.
    head.copy(entry, 6, 4, 30);
    entry.writeUInt32LE(offset, 42);

    parts.push(head, name, content);
    directory.push(entry, name);
    offset += head.length + name.length + content.length;
  }
  const entries = Buffer.concat(directory);
  const end = Buffer.alloc(22);
  end.writeUInt32LE(DIRECTORY_END, 0);
  // Each file has put two buffers into the directory, its entry and its name: three files give 6 /
  // 2 = 3.
  end.writeUInt16LE(directory.length / 2, 8);
  end.writeUInt16LE(directory.length / 2, 10);
  end.writeUInt32LE(entries.length, 12);
  end.writeUInt32LE(offset, 16);
  return Buffer.concat([...parts, entries, end]);
}

/**
 * Ampersands go first, or those of the entities made for the angle brackets would be escaped a
 * second time.
 */
const asText = (text: string) =>
  text.replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;");

const officeTypes = "http://schemas.openxmlformats.org";
const typeOf = "application/vnd.openxmlformats-";

/** A Word document with one paragraph for each line. */
export const wordFile = (lines: readonly string[]) =>
  zip({
    "[Content_Types].xml": `<?xml version="1.0"?><Types xmlns="${officeTypes}/package/2006/content-types"><Default Extension="rels" ContentType="${typeOf}package.relationships+xml"/><Default Extension="xml" ContentType="${typeOf}officedocument.wordprocessingml.document.main+xml"/></Types>`,
    "_rels/.rels": `<?xml version="1.0"?><Relationships xmlns="${officeTypes}/package/2006/relationships"><Relationship Id="r1" Type="${officeTypes}/officeDocument/2006/relationships/officeDocument" Target="word/document.xml"/></Relationships>`,
    "word/document.xml": `<?xml version="1.0"?><w:document xmlns:w="${officeTypes}/wordprocessingml/2006/main"><w:body>${lines
      .map((line) => `<w:p><w:r><w:t xml:space="preserve">${asText(line)}</w:t></w:r></w:p>`)
      .join("")}</w:body></w:document>`,
  });
