/*
 * Shows what a check record has found: the counts, the pictures, the problems and the remark. It
 * changes nothing in the record; opening a problem is left to the caller, and the tree is opened
 * for reading. The text of the counts, the state of each problem and the brackets around its type
 * have defaults that the caller can replace.
 */
import { StyleSheet } from "react-native";
import {
  NoteText,
  PanelImageList,
  ProblemArea,
  ProblemCard,
  type ProblemState,
  type StoredProblem,
} from "@/components/detail";
import { PanelCaption, PanelDivider } from "@/components/form";
import type { UploadItem } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { foundState } from "./results";
import { SectionTitle } from "./SectionTitle";
import { toTree } from "./tree";

interface Counts {
  passNum?: number | null;
  notPassNum?: number | null;
}

/**
 * Missing numbers count as 0: a `passNum` of 4 and a null `notPassNum` give "合格(4) 不合格(0)".
 */
const countsText = (counts?: Counts | null) =>
  `合格(${counts?.passNum ?? 0}) 不合格(${counts?.notPassNum ?? 0})`;

/**
 * `P` is the caller's own problem type, so `onOpenProblem` and `stateOf` get the problem with all
 * of its fields and need no cast.
 */
interface Props<P extends StoredProblem> {
  record: {
    countInfo?: Counts | null;
    pictures?: readonly (UploadItem | null)[] | null;
    problems?: readonly (P | null)[] | null;
    remark?: string | null;
    /**
     * Takes its type from the parameter of `toTree`, so the two cannot drift apart: a change there
     * shows up as a type error at the callers.
     */
    results: Parameters<typeof toTree>[0];
  };
  counts?: string;
  tree: "ProjectSICheckInfo" | "SIManageCheckInfo";
  onOpenProblem: (problem: P) => void;
  /** In place of the problems' own states. */
  stateOf?: (problem: P) => ProblemState;
  brackets?: string;
}

/** What a check record has found, only to be read. */
export function RecordFindings<P extends StoredProblem>({ record, ...props }: Props<P>) {
  // The defaults stand in for undefined just as for a prop left out. An empty string for `counts`
  // is kept and hides the default text.
  const { counts = countsText(record.countInfo), stateOf = foundState, brackets = "[]" } = props;
  const navigation = useNavigation();
  // Both lists may be null or hold null entries. `itemsOf` turns them into lists that the code
  // below can measure and map without further checks.
  const pictures = itemsOf(record.pictures);
  const problems = itemsOf(record.problems);
  // The tree is built from the flat results when the row is pressed, not at each render. No `edit`
  // and no `cb` are passed, so the tree page stays in its reading mode.
  const openTree = () =>
    navigation.navigate(props.tree, { item: toTree(record.results), detail: true });
  return (
    <>
      <PanelDivider />
      <SectionTitle label="检查内容" text={counts} textStyle={styles.counts} onPress={openTree} />
      {pictures.length > 0 && (
        <>
          <PanelDivider />
          <PanelCaption title="现场图片" />
          <PanelImageList files={pictures} />
        </>
      )}
      <PanelDivider />
      <SectionTitle label="发现问题" />
      {problems.length > 0 && (
        <ProblemArea isEmpty={false}>
          {problems.map((problem, index) => (
            <ProblemCard
              // biome-ignore lint/suspicious/noArrayIndexKey: not every problem has an id
              key={index}
              problem={problem}
              state={stateOf(problem)}
              brackets={brackets}
              numberOfLines={1}
              onPress={() => props.onOpenProblem(problem)}
            />
          ))}
        </ProblemArea>
      )}
      <NoteText title="备注" text={record.remark} />
      <PanelDivider />
    </>
  );
}

const styles = StyleSheet.create({ counts: { color: colors.deepOrange } });
