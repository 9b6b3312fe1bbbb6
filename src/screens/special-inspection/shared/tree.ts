import type { UploadItem } from "@/components/media/uploadItem";
import { toPhotoRecords } from "@/components/record/photos";
import { itemsOf } from "@/core/data/graphql";

type Text = string | null | undefined;
type List<T> = readonly (T | null)[] | null;

/** One thing to check, and what was found. */
export interface ItemContent {
  content?: Text;
  /** The most that a failure may cost. */
  originPoints?: number | null;
  /** What it costs. */
  points?: number | null;
  /** "Pass", "NotPass" or "NotCheck"; nothing before it is judged. */
  resultType?: Text;
  desc?: Text;
  pictures?: readonly UploadItem[];
}

/** An item of a scoring tree. The tree is a flat list; a top-level item's parent is "0". */
export interface ItemNode {
  id?: Text;
  name?: Text;
  score?: number | null;
  originScore?: number | null;
  parentId?: Text;
  isLeaf?: boolean | null;
  contents: readonly ItemContent[];
}

interface ReadNode extends Omit<ItemNode, "contents"> {
  contents: List<Omit<ItemContent, "pictures"> & { pictures?: List<UploadItem> }>;
}

/** A tree as the back end sends it, without the gaps that a list may have. */
export const toTree = (nodes: List<ReadNode>): ItemNode[] =>
  itemsOf(nodes).map((node) => ({
    ...node,
    contents: itemsOf(node.contents).map((content) => ({
      ...content,
      pictures: itemsOf(content.pictures),
    })),
  }));

/** A tree as a record is saved with it. */
export const toSentTree = (tree: readonly ItemNode[]) =>
  tree.map(({ id, name, score, originScore, parentId, isLeaf, contents }) => ({
    id,
    name,
    score,
    originScore,
    parentId,
    isLeaf: isLeaf === true,
    contents: contents.map(({ content, originPoints, points, resultType, desc, pictures }) => ({
      content,
      originPoints,
      points,
      resultType,
      desc,
      pictures: toPhotoRecords(pictures ?? []),
    })),
  }));

const childrenOf = (tree: readonly ItemNode[], parentId: Text) =>
  tree.filter((node) => node.parentId === parentId);

const isFailed = ({ resultType }: ItemContent) => resultType === "NotPass";
export const isJudged = (content: ItemContent) =>
  content.resultType === "Pass" || isFailed(content);

export const countContents = (contents: readonly ItemContent[]) => ({
  all: contents.length,
  judged: contents.filter(isJudged).length,
  failed: contents.filter(isFailed).length,
});

export const countTree = (tree: readonly ItemNode[]) =>
  countContents(tree.flatMap(({ contents }) => contents));

export interface TreeLine {
  node: ItemNode;
  depth: number;
  hasChildren: boolean;
}

/** The lines to show: under each open item those below it. */
export function linesOf(tree: readonly ItemNode[], open: ReadonlySet<Text>): TreeLine[] {
  const below = (parentId: Text, depth: number): TreeLine[] =>
    childrenOf(tree, parentId).flatMap((node) => {
      const hasChildren = childrenOf(tree, node.id).length > 0;
      const line = { node, depth, hasChildren };
      return hasChildren && open.has(node.id) ? [line, ...below(node.id, depth + 1)] : [line];
    });
  return below("0", 0);
}

/** Opens an item, or closes it with all that is open below it. */
export function toggled(
  tree: readonly ItemNode[],
  open: ReadonlySet<Text>,
  id: Text,
): ReadonlySet<Text> {
  if (!open.has(id)) return new Set([...open, id]);
  const next = new Set(open);
  const close = (closed: Text) => {
    if (!next.delete(closed)) return;
    for (const child of childrenOf(tree, closed)) close(child.id);
  };
  close(id);
  return next;
}

export interface FailedItem {
  name: Text;
  contents: readonly ItemContent[];
}

/** The top-level items in which something failed, with all that failed below them, their own last. */
export function failedItems(tree: readonly ItemNode[]): FailedItem[] {
  const ids = new Set(tree.map(({ id }) => id));
  const below = ({ id }: ItemNode): ItemContent[] =>
    childrenOf(tree, id).flatMap((child) => [...child.contents.filter(isFailed), ...below(child)]);
  return tree
    .filter(({ parentId }) => !ids.has(parentId))
    .map((top) => ({
      name: top.name,
      contents: [...below(top), ...top.contents.filter(isFailed)],
    }))
    .filter(({ contents }) => contents.length > 0);
}
