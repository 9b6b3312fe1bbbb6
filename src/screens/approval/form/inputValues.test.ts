/*
 * Checks how filled inputs become the text that is sent, how drafts bring them back, and when they
 * count as blank. Each case is spread over the empty value, so it names only the field that
 * matters for its kind.
 */
import { type Filled, isBlank, nothing, plainValue, readValue, wireValue } from "./inputValues";

const person = { id: "1", name: "张伟" };
const file = { fileName: "合同.pdf", uri: "/a.pdf", fileType: "Other" };
const picture = { fileName: "a.jpg", uri: "/a.jpg", fileType: "Pic" };
/**
 * Still has a local address and a "ready" status, so isStored leaves it out: the Picture case
 * below sends one file of two.
 */
const waiting = { ...picture, uri: "blob:1", status: "ready" as const };

test.each<[string, Partial<Filled>, string]>([
  ["SingleText", { text: "007" }, "007"],
  ["MultiSelect", { choices: ["公章", "法人章"] }, '["公章","法人章"]'],
  ["StaffSelect", { refs: [person] }, '[{"id":"1","name":"张伟"}]'],
  ["DepartSelect", { refs: [person] }, '["1"]'],
  [
    "Picture",
    { files: [picture, waiting] },
    '[{"fileType":"Pic","fileName":"a.jpg","uri":"/a.jpg"}]',
  ],
  ["File", { files: [file] }, '[{"name":"合同.pdf","uri":"/a.pdf","fileType":"Other"}]'],
])("a %s is sent as a text", (inputType, filled, text) => {
  expect(wireValue(inputType, { ...nothing, ...filled })).toBe(text);
});

// "12.50" must keep its last zero, since numbers stay text. Departments are absent here because
// readValue starts them empty.
test.each<[string, Partial<Filled>]>([
  ["Digital", { text: "12.50" }],
  ["MultiSelect", { choices: ["公章"] }],
  ["ProjectSelect", { refs: [person] }],
  ["File", { files: [file] }],
])("a draft brings a %s back as it was", (inputType, filled) => {
  const value = { ...nothing, ...filled };
  expect(readValue(inputType, plainValue(inputType, value))).toEqual(value);
});

// A picture that is still waiting is filtered away and leaves "[]", which is blank. "0" is not, as
// the text is compared and not its truthiness.
test("what holds nothing is blank, whatever its kind", () => {
  expect(isBlank("SingleText")).toBe(true);
  expect(isBlank("Picture", { ...nothing, files: [waiting] })).toBe(true);
  expect(isBlank("MultiSelect", readValue("MultiSelect", "not a list"))).toBe(true);
  expect(isBlank("Digital", { ...nothing, text: "0" })).toBe(false);
});
