import { itemsOf } from "@/core/data/graphql";
import type { NodeDef } from "./auditFormGql";

export interface Approver {
  id: string | null;
  name: string | null;
  avatar?: string | null;
  isRole?: boolean;
}

type NodePeople = Pick<NodeDef, "auditRoles" | "auditPersons">;

/** Who approves in a step: the posts that it names, or else the people. */
export function approversOf({ auditRoles, auditPersons }: NodePeople): Approver[] {
  const roles = itemsOf(auditRoles);
  if (roles.length > 0) return roles.map(({ id, name }) => ({ id, name, isRole: true }));
  return itemsOf(auditPersons).map(({ id, name, user }) => ({ id, name, avatar: user?.avatar }));
}

export const ruleOf = ({ auditType }: Pick<NodeDef, "auditType">) =>
  auditType === "And" ? "会签" : "或签";

/** Between people who must all agree, and people of whom one suffices. */
export const joinGlyph = ({ auditType }: Pick<NodeDef, "auditType">) =>
  auditType === "And" ? "chaosong" : "s_shenpi_huoqian";

/** How many approve, and whether all of them must. */
export function describe(node: NodePeople & Pick<NodeDef, "auditType">) {
  const people = approversOf(node);
  return `${people.length}${people[0]?.isRole ? "个角色" : "人"}${ruleOf(node)}`;
}
