import { withEntry } from "@/core/utils/lists";

/** A contract section that a builder has, and how. */
export interface Scope {
  sectionId: string;
  sectionName: string;
  conType: string;
}

/** Puts a scope in the place of another one, or adds it; no section stands there twice. */
export function putScope(scopes: readonly Scope[], next: Scope, replaced = next): Scope[] {
  const at = scopes.findIndex(({ sectionId }) => sectionId === replaced.sectionId);
  const put = withEntry(scopes, next, at);
  return put.filter((scope) => scope === next || scope.sectionId !== next.sectionId);
}
