import { BreakTypeMap } from "@/components/maps";
import { getListLabel } from "@/core/utils/lists";
import type { BreakdownNode, FoundNode } from "./BreakdownPickStore";

/** The node above the unit projects is none of the project's own: it only says what they are. */
export const top = { childType: "单位工程" };

export type ParentNode = Partial<BreakdownNode> & { childType: string | null };

/** What a form gets: the node chosen, the one above it, and the unit project that it lies under. */
export interface PickedEngineer {
  engineer: Pick<BreakdownNode, "id" | "name"> & Partial<BreakdownNode>;
  parent: ParentNode;
  unit: ParentNode | BreakdownNode;
}

export interface Hit {
  key: string;
  text: string;
  picked: PickedEngineer;
}

/** What a search has found: the nodes whose own name matches, and all that stands below any of them. */
export function hitsOf(nodes: readonly FoundNode[], keyword: string): Hit[] {
  return nodes.flatMap((node) => {
    const { children, ...found } = node;
    const itself = { ...found, childType: top.childType };
    const own = {
      key: String(node.id),
      text: node.name ?? "",
      picked: { engineer: found, parent: itself, unit: itself },
    };
    const below = (children ?? []).flatMap((child) => {
      if (!child) return [];
      // What is found may lie levels below; only the node right above it says what it is called.
      const above = [node, ...(children ?? [])].find((one) => one?.id === child.parentId);
      const childType = above?.childType || getListLabel(child.breakType, BreakTypeMap) || "";
      return {
        key: `${node.id}-${child.id}`,
        text: `${node.name}: ${child.name}`,
        picked: { engineer: child, parent: { ...found, childType }, unit: found },
      };
    });
    return node.name?.includes(keyword) ? [own, ...below] : below;
  });
}
