import { Pinyin } from "@/core/device/Pinyin";

interface PhoneContact {
  name?: string;
  phoneNumbers?: readonly { number?: string }[];
}

export type PhoneBookRow =
  | { kind: "letter"; letter: string }
  | { kind: "number"; letter: string; name: string; number: string };

export const letters = ["#", ..."ABCDEFGHIJKLMNOPQRSTUVWXYZ"];

/** The letter that a name is filed under; "#" for what begins with none. */
export function letterOf(name: string): string {
  const [first] = [...name.trim()];
  const letter = Pinyin(first).slice(0, 1).toUpperCase();
  return letters.includes(letter) ? letter : "#";
}

/**
 * An address book as rows: each number of each contact under the letter of the name. A search keeps
 * only the contacts whose name holds the word, without the letters.
 */
export function phoneBookRows(contacts: readonly PhoneContact[], word = ""): PhoneBookRow[] {
  const numbers = contacts.flatMap(({ name, phoneNumbers = [] }) =>
    name
      ? phoneNumbers.map(({ number = "" }) => ({
          kind: "number" as const,
          letter: letterOf(name),
          name,
          number,
        }))
      : [],
  );
  if (word) {
    const wanted = word.toLowerCase();
    return numbers.filter(({ name }) => name.toLowerCase().includes(wanted));
  }
  return letters.flatMap((letter) => {
    const rows = numbers.filter((row) => row.letter === letter);
    return rows.length > 0 ? [{ kind: "letter" as const, letter }, ...rows] : [];
  });
}
