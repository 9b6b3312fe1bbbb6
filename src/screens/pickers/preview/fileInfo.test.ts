/*
 * Checks which kind of viewer fileInfoOf picks for a file and whether it may be edited, one table
 * row per case.
 */
import { fileInfoOf } from "./fileInfo";

/**
 * The query after the name makes sure that an extension is found in front of it.
 */
const at = (name: string) => `https://files.example.com/2026/${name}?Expires=1`;
const preview = (file: object) => fileInfoOf({ type: "preview", ...file });

test.each([
  [{ uri: at("方案.docx"), onlineEdit: true }, "made", true],
  [{ uri: at("方案.docx"), transform: false }, "page", false],
  [{ uri: at("a.pdf"), onlineEdit: true }, "made", false],
  [{ uri: at("a.txt") }, "page", false],
  [{ uri: at("a.MP4") }, "player", false],
  [{ uri: at("a.jpg") }, "pictures", false],
  [{ uri: [at("a.bin"), ""] }, "pictures", false],
  [{ uri: at("a.zip") }, "archive", false],
  [{ uri: at("a.rar") }, "none", false],
])("%j is shown as %s; edited: %s", (file, kind, mayEdit) => {
  // Compares these two fields only; key, ext and name may be anything.
  expect(preview(file)).toMatchObject({ kind, mayEdit });
});
