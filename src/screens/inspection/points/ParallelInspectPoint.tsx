/*
 * Shows the breakdown of works as a tree that opens one level at a time, and hands a picked leaf
 * back through the caller's callback. The kind of works of the project is loaded first, because
 * every level needs it to read its nodes. Levels and nodes then nest in each other: a level draws
 * its nodes, and an open node draws the level below it. They share the parameters, the reader and
 * the pressed id through a context, and the same wrapped callback goes on to the search and check
 * point screens.
 */
import { createContext, useContext, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, IconButton, rowActions } from "@/components/basic";
import { Search } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import qualityInspectionStore from "@/components/quality/QualityInspectionStore";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { PointParams } from "./pointParams";
import { readStandardLevel, type StandardNode } from "./standardLevel";

/** What every node of the tree needs: the picker's parameters, and which node was pressed last. */
const TreeContext = createContext<{
  params: PointParams;
  readLevel: (parentId: string) => Promise<readonly StandardNode[]>;
  /**
   * One id for the whole tree, so pressing a node takes the mark off the one that was pressed
   * before.
   */
  pressed: string | null;
  press: (id: string | null) => void;
}>({ params: { cb: () => {} }, readLevel: async () => [], pressed: null, press: () => {} });

/** The standard breakdown of works, opened level by level; a leaf can itself be picked. */
export default function ParallelInspectPoint(props: ScreenProps<"ParallelInspectPoint">) {
  const { navigation } = props;
  // The default serves only this screen. The parameters passed on keep projectId as it came, and
  // the search screen falls back to the current project by itself.
  const { projectId = appStore.projectId, cb } = props.params;
  const handOver = useHandOver(navigation);
  // The spread must come first, so that the wrapped callback replaces the caller's own for the
  // nodes here and for the screens pushed from here.
  const params: PointParams = { ...props.params, cb: (picked) => handOver(() => cb(picked)) };
  const [pressed, press] = useState<string | null>(null);
  const { data: funType = "", frame } = useLoad(async () => {
    const { getProject } = await qualityInspectionStore.getFunType(projectId);
    // A project without a kind gives "", the same as before loading, and the frame below counts
    // both as empty.
    return getProject?.funType ?? "";
  });
  // Binds the project and its kind, so that a level needs only a parent id to read itself.
  const readLevel = (parentId: string) => readStandardLevel(projectId, funType, parentId);
  return (
    <View style={styles.page}>
      <Search onPress={() => navigation.push("ParallelSearchPoint", params)} />
      <LocalLoading {...frame} empty={funType === ""}>
        <TreeContext value={{ params, readLevel, pressed, press }}>
          <ScrollView>
            <Level parentId="0" depth={0} />
          </ScrollView>
        </TreeContext>
      </LocalLoading>
    </View>
  );
}

/**
 * Reads the children of one parent and draws a row for each, starting from parent "0" at depth 0.
 */
function Level({ parentId, depth }: { parentId: string; depth: number }) {
  const { readLevel } = useContext(TreeContext);
  const { data = [], frame } = useLoad(() => readLevel(parentId));
  return (
    <LocalLoading {...frame} empty={data.length === 0}>
      {data.map((node) => (
        <Node key={node.id} node={node} depth={depth} />
      ))}
    </LocalLoading>
  );
}

function Node({ node, depth }: { node: StandardNode; depth: number }) {
  const navigation = useNavigation();
  const { params, pressed, press } = useContext(TreeContext);
  // Kept in the row itself. Closing a node unmounts the level below, so the deeper nodes start
  // closed when it is opened again.
  const [isOpen, setOpen] = useState(false);
  const isPressed = pressed === node.id;
  const choose = () => {
    press(node.id);
    // A node with children only opens or closes when pressed; one without them is the choice
    // itself and goes to the callback.
    if (node.isHaveChild) setOpen(!isOpen);
    else params.cb(node);
  };
  const points = `${node.name}的检查点`;
  // Offered on nodes at any level, not just on leaves. The wrapped callback travels along in the
  // parameters, so a point picked there reaches the same caller.
  const openPoints = () =>
    navigation.push("ParallelEngineerNode", { ...params, node, title: node.name ?? "" });
  // Each level is indented by 20 more than its parent: depth 0 gives 20 and depth 2 gives 60,
  // before getPixel is applied. The child level stands after the row and not inside it, so a press
  // on a child is not a press on its parent.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        style={[
          styles.row,
          isPressed && styles.pressed,
          { paddingLeft: getPixel(20 * (depth + 1)) },
        ]}
        onPress={choose}
        {...rowActions({ [points]: openPoints })}
      >
        <View style={styles.arrow}>
          {node.isHaveChild && (
            <FontIcon
              name={isOpen ? "arrow-down-filling" : "arrow-right-filling"}
              size={getPixel(14)}
              color={colors.textHint}
            />
          )}
        </View>
        <CustomText
          numberOfLines={1}
          selectable={false}
          style={[styles.name, isPressed && styles.pressedName]}
        >
          {node.name}
        </CustomText>
        <IconButton
          name="s_fawen"
          label={points}
          size={getPixel(18)}
          color={colors.accent}
          onPress={openPoints}
        />
      </Pressable>
      {isOpen && <Level parentId={node.id ?? ""} depth={depth + 1} />}
    </>
  );
}

/**
 * The arrow's column keeps its width for a leaf without an arrow, so that the names of one level
 * line up.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  row: {
    height: getPixel(40),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(6),
    paddingRight: getPixel(20),
  },
  arrow: { width: getPixel(14) },
  pressed: { backgroundColor: "rgba(53, 178, 255, 0.1)" },
  name: { flex: 1, minWidth: 0, fontSize: getPixel(15), color: colors.title },
  pressedName: { color: colors.link },
});
