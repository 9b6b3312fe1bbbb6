/** A department or a person as a form holds them; nobody has an empty id. */
export interface Named {
  id: string;
  name: string;
}

export const named = (record?: { id?: string | null; name?: string | null } | null): Named => ({
  id: record?.id ?? "",
  name: record?.name ?? "",
});
