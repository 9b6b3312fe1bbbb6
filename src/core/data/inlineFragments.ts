import type {
  DocumentNode,
  FragmentDefinitionNode,
  SelectionNode,
  SelectionSetNode,
} from "graphql";

const isFragment = (part: { kind: string }): part is FragmentDefinitionNode =>
  part.kind === "FragmentDefinition";

/**
 * The document with the fields of its fragments in their places. A named fragment says on which
 * type it stands, and the back end may call its types otherwise than we do. So name a type only
 * where an answer may be one of several ("... on"): what stands there is kept as written.
 */
export function inlineFragments(document: DocumentNode): DocumentNode {
  const fragments = new Map(
    document.definitions.filter(isFragment).map((part) => [part.name.value, part.selectionSet]),
  );
  if (fragments.size === 0) return document;

  const inline = (set: SelectionSetNode): SelectionSetNode => ({
    ...set,
    selections: set.selections.flatMap((selection): readonly SelectionNode[] => {
      if (selection.kind === "FragmentSpread") {
        const fields = fragments.get(selection.name.value);
        if (!fields) throw new Error(`No fragment ${selection.name.value}`);
        return inline(fields).selections;
      }
      const { selectionSet } = selection;
      return [selectionSet ? { ...selection, selectionSet: inline(selectionSet) } : selection];
    }),
  });

  const definitions = document.definitions.flatMap((part) =>
    part.kind === "OperationDefinition"
      ? [{ ...part, selectionSet: inline(part.selectionSet) }]
      : [],
  );
  return { kind: document.kind, definitions } as DocumentNode;
}
