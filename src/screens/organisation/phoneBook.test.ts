/*
 * Checks how a name gets its letter, and how contacts become rows, grouped under letters without a
 * search word and flat with one.
 */
import { letterOf, phoneBookRows } from "./phoneBook";

test.each([
  ["北京分公司", "B"],
  ["alice", "A"],
  ["𬭎工", "H"],
  ["12号门卫", "#"],
  ["（王工）", "#"],
])("%s is filed under %s", (name, letter) => expect(letterOf(name)).toBe(letter));

const contacts = [
  { name: "张工", phoneNumbers: [{ number: "1" }, { number: "2" }] },
  { name: "Alice (PM)", phoneNumbers: [{ number: "3" }] },
  { name: "", phoneNumbers: [{ number: "4" }] },
  { name: "安全员" },
];

test("each number has a row, under its letter", () => {
  const shown = phoneBookRows(contacts).map((row) =>
    row.kind === "letter" ? row.letter : row.number,
  );
  // Number 4 is dropped because its contact has an empty name, and 安全员 adds no row because it has
  // no numbers.
  expect(shown).toEqual(["A", "3", "Z", "1", "2"]);
});

test("a search takes signs as they are, and no notice of capitals", () => {
  expect(phoneBookRows(contacts, "(pm)")).toMatchObject([{ number: "3" }]);
  expect(phoneBookRows(contacts, ".")).toEqual([]);
});
