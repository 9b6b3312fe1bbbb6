/*
 * Checks that values survive readEntry followed by toSheetEntry. `toContain` compares only a part,
 * so the "File" case proves the `fileName` key, not the whole text.
 */
import { readEntry, toSheetEntry } from "./entries";

const address = "https://files.example.com/a.jpg";

test.each([
  ["Picture", address, address],
  ["ReportStaff", '[{"name":"周建国"}]', '[{"name":"周建国"}]'],
  ["MultiSelect", "质量", '["质量"]'],
  ["File", `[{"name":"a.pdf","uri":"${address}","fileType":"Other"}]`, "fileName"],
])("%s with %s goes back as it was written, or as it came", (inputType, value, expected) => {
  const entry = toSheetEntry(readEntry({ title: "附件", inputType, value }));
  expect(entry.value).toContain(expected);
});
