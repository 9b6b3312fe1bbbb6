/*
 * Draws a caption with an add button and, below it, one of three things: a card for each problem,
 * the offer to generate problems, or the empty notice of ProblemArea. It holds no list itself;
 * adding, editing and deleting are reported to the owner, which passes the changed list back in.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { PanelCaption } from "@/components/form";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { ProblemArea, ProblemCard, type ProblemSummary } from "./ProblemCard";

interface Props<Problem> {
  title?: string;
  problems: readonly Problem[];
  /** What failed checks amount to, offered in place of an empty list. */
  offer?: { text: string; onPress: () => void } | null;
  onAdd: () => void;
  /**
   * The index is the position in problems at the time of drawing. It identifies a problem that has
   * no id yet, so the owner must keep its own list in the same order.
   */
  onEdit: (problem: Problem, index: number) => void;
  onDelete: (index: number) => void;
}

/** The problems of a record form, under their caption; a card says whether one lacks something. */
export function FoundProblems<Problem extends ProblemSummary & { isComplete?: boolean | null }>({
  title = "发现问题",
  problems,
  offer,
  ...props
}: Props<Problem>) {
  // The offer needs both an empty list and an offer that is set. As soon as one problem exists the
  // cards take over, even if the offer is still passed.
  return (
    <>
      <PanelCaption title={title} add onPress={props.onAdd} />
      {problems.length === 0 && offer ? (
        <View style={styles.offer}>
          <CustomText style={styles.text}>{offer.text}</CustomText>
          <PressableText textStyle={styles.link} onPress={offer.onPress}>
            点击自动生成
          </PressableText>
        </View>
      ) : (
        <ProblemArea isEmpty={problems.length === 0}>
          {problems.map((problem, index) => (
            <ProblemCard
              // biome-ignore lint/suspicious/noArrayIndexKey: new problems have no id yet
              key={index}
              problem={problem}
              isComplete={problem.isComplete === true}
              onPress={() => props.onEdit(problem, index)}
              onDelete={() => props.onDelete(index)}
            />
          ))}
        </ProblemArea>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  offer: {
    minHeight: getPixel(73),
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(8),
    backgroundColor: colors.white,
  },
  text: { fontSize: getPixel(14), color: colors.textSecond },
  link: { fontSize: getPixel(14), color: colors.accent },
});
