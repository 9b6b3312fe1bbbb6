import type { TeamOptions } from "@/platform/messaging/types";

export interface ChosenUser {
  name?: string | null;
  imAccount?: string | null;
  isActive?: boolean | null;
}

/** A new group of the people chosen; null when none of them can take part yet. */
export function groupOptions(users: readonly ChosenUser[], ownerName: string): TeamOptions | null {
  const accounts = users.flatMap(({ imAccount, isActive }) =>
    isActive && imAccount ? imAccount : [],
  );
  if (accounts.length === 0) return null;
  const names = [...users.map(({ name }) => name ?? ""), ownerName];
  return {
    type: "advanced",
    name: `${names.join("、")}的群聊`,
    joinMode: "noVerify",
    beInviteMode: "noVerify",
    avatar: "",
    accounts,
    level: 200,
    custom: JSON.stringify({ groupType: "other", ownerName }),
  };
}
