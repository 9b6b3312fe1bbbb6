/*
 * Gives the browser's contact picker the shape of a phone's address book. The user's whole choice
 * comes as one page, with none before or after it.
 */
import type { ContactResponse } from "./contacts";

interface BrowserContacts {
  select(
    properties: string[],
    options: { multiple: boolean },
  ): Promise<{ name: string[]; tel: string[] }[]>;
}

const browserContacts = () => (navigator as { contacts?: BrowserContacts }).contacts;

/** Few browsers give access to an address book; in the others it is empty. */
export const askForContacts = async () => true;

export async function readContacts(): Promise<ContactResponse> {
  // Where the browser has no picker, the chain ends in undefined and the list is empty.
  const chosen = (await browserContacts()?.select(["name", "tel"], { multiple: true })) ?? [];
  const data = chosen.map(({ name, tel }, at) => ({
    id: String(at),
    name: name[0] ?? "",
    contactType: "person" as const,
    phoneNumbers: tel.map((number) => ({ number, label: "mobile" })),
  }));
  return { data, hasNextPage: false, hasPreviousPage: false };
}
