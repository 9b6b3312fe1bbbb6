/** A member of a project, as forms hold them. */
export interface Person {
  id: string;
  name: string;
}

export const toPerson = (member: { memberId: string | null; name: string | null }): Person => ({
  id: member.memberId ?? "",
  name: member.name ?? "",
});
