/*
 * Shows a scoring tree as a flat list of lines that fold and unfold. The tree and the set of open
 * ids are kept here, and `linesOf` turns the two into the lines to draw. A press on a line with
 * children folds it; a press on any other line opens its contents, on the judging page or on the
 * reading page depending on `edit`. Judged contents come back through a callback, which updates
 * the local tree and passes it on to the caller. The project and company screens differ just in
 * the set of pages they navigate to.
 */
import { useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { RowArrow } from "@/components/form/FormRow";
import { EmptyView } from "@/components/loading";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { countContents, type ItemNode, linesOf, type TreeLine, toggled } from "./tree";
import { companyPages, projectPages, type TreePages, type TreeParams } from "./treePages";

interface Props {
  navigation: Navigation;
  params: TreeParams;
  pages: TreePages;
}

/** A scoring tree: to be judged item by item, or to see what was found. */
function CheckTree({ navigation, params, pages }: Props) {
  // Reading is the default: a caller that leaves out `edit` gets a tree that cannot be changed,
  // and then `cb` is not called.
  const { edit = false, cb } = params;
  // The parameter is just the starting value. From then on the tree in state is the current one,
  // and a later change of `params.item` would not show here.
  const [tree, setTree] = useState(params.item);
  // Holds the ids of the unfolded nodes and starts empty. It is typed as read-only because a
  // change has to be a new set: React skips the update when it gets the same object again.
  const [open, setOpen] = useState<ReadonlySet<ItemNode["id"]>>(new Set());

  // Opens the contents of one node. The reading page gets them with no callback, while the judging
  // page must be given one to hand its result back.
  const openContents = (node: ItemNode) => {
    const { id, name, contents: item } = node;
    const title = name ?? "";
    if (!edit) {
      navigation.navigate(pages.read, { item, title, board: { detail: true } });
      return;
    }
    navigation.navigate(pages.judge, {
      item,
      title,
      cb: (contents) => {
        // Swaps the contents of the node with this id and keeps the other nodes as the same
        // objects. With three nodes and the second one judged, the new array holds the old first
        // and third and a copy of the second.
        const next = tree.map((other) => (other.id === id ? { ...other, contents } : other));
        setTree(next);
        // The caller gets the same array that was just put in state, not `tree`, which in this
        // closure is still the one from before the change.
        cb?.(next);
      },
    });
  };
  // A node with children never opens its contents from here, even if it has some: the press is
  // used up by folding.
  const press = ({ node, hasChildren }: TreeLine) => {
    if (hasChildren) setOpen((now) => toggled(tree, now, node.id));
    else openContents(node);
  };
  return (
    <FlatList
      style={styles.page}
      data={linesOf(tree, open)}
      keyExtractor={({ node }) => node.id ?? ""}
      ListEmptyComponent={<EmptyView containerStyle={styles.empty} />}
      renderItem={({ item }) => (
        <TreeRow
          line={item}
          isOpen={open.has(item.node.id)}
          isEdited={edit}
          onPress={() => press(item)}
        />
      )}
    />
  );
}

type ProjectProps = ScreenProps<"ProjectSICheckInfo">;
type CompanyProps = ScreenProps<"SIManageCheckInfo">;
export const ProjectCheckTree = (props: ProjectProps) => (
  <CheckTree {...props} pages={projectPages} />
);
export const CompanyCheckTree = (props: CompanyProps) => (
  <CheckTree {...props} pages={companyPages} />
);

interface RowProps {
  line: TreeLine;
  isOpen: boolean;
  isEdited: boolean;
  onPress: () => void;
}

/**
 * One line of the tree. The indent is 16 plus 18 for each level, so depth 2 starts at 52 before
 * scaling. A line with neither children nor contents is disabled, because a press would open an
 * empty page.
 */
function TreeRow({ line, isOpen, isEdited, onPress }: RowProps) {
  const { node, depth, hasChildren } = line;
  const { all, judged, failed } = countContents(node.contents);
  // While editing, 3 judged out of 5 read "已检查 3项 / 共5项". While reading, 2 failures read "不合格(2)",
  // and with no failures the value is false, so no count is drawn.
  const count = isEdited ? `已检查 ${judged}项 / 共${all}项` : failed > 0 && `不合格(${failed})`;
  return (
    <Pressable
      accessibilityRole="button"
      aria-expanded={hasChildren ? isOpen : undefined}
      disabled={!hasChildren && all === 0}
      style={[styles.row, { paddingLeft: getPixel(16 + depth * 18) }]}
      onPress={onPress}
    >
      <View style={styles.fold}>
        {hasChildren && (
          <FontIcon
            name={isOpen ? "arrow-down-filling" : "arrow-right-filling"}
            size={getPixel(12)}
            color={colors.textHint}
          />
        )}
      </View>
      <CustomText selectable={false} style={[styles.name, depth === 0 && styles.top]}>
        {node.name}
      </CustomText>
      {all > 0 && (
        <>
          {count ? (
            <CustomText selectable={false} style={[styles.count, !isEdited && styles.failed]}>
              {count}
            </CustomText>
          ) : null}
          <RowArrow />
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  empty: { paddingTop: getPixel(120), backgroundColor: "transparent" },
  row: {
    minHeight: getPixel(50),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(6),
    paddingRight: getPixel(16),
    paddingVertical: getPixel(10),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  fold: { width: getPixel(16), alignItems: "center" },
  name: { flex: 1, fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.text },
  top: { fontWeight: "bold", color: colors.title },
  count: { fontSize: getPixel(13), color: colors.textSecond },
  failed: { color: colors.deepOrange },
});
