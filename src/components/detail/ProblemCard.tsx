/*
 * Draws one problem as a pressable card: its type in brackets, its description, its severity and
 * its state, with a remove button if the owner allows removal. ProblemArea stacks such cards or
 * shows the empty notice instead. The card only displays and reports presses, so the same one
 * serves problems still being written and stored ones; what differs comes in through isComplete,
 * state and onDelete.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, RemoveButton, rowActions, StateText } from "@/components/basic";
import { PanelButtonCell, PanelNothing } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { ProblemSeverityMap, ProblemTypeMap } from "@/components/maps";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";

export interface ProblemSummary {
  type?: string | null;
  desc?: string | null;
  severity?: string | null;
  dealType?: string | null;
}

/**
 * Without a label the state text stays empty, though it still takes its place in the line.
 */
export interface ProblemState {
  label?: string;
  color: string;
}

interface Props {
  problem: ProblemSummary;
  /** False shows that something is still missing. */
  isComplete?: boolean;
  /** Of a stored problem; one that is still being written only knows how it is dealt with. */
  state?: ProblemState;
  /** What stands around its type. */
  brackets?: string;
  /** Of its description. */
  numberOfLines?: number;
  onPress: () => void;
  /**
   * Leaving it out removes the button from the card, which is how a list is shown for reading
   * only.
   */
  onDelete?: () => void;
}

/**
 * Names both the visible button and the row action of the card, so the two are announced alike.
 */
const REMOVE = "删除问题";

/**
 * These two stand in when no state is passed, and are chosen by dealType alone.
 */
const corrected = { label: "已解决", color: colors.note };
const open = { label: "处理中", color: colors.deepOrange };

/** One problem of a record. Corrected on site counts as solved. */
export function ProblemCard({ problem, isComplete = true, brackets = "【】", ...props }: Props) {
  const { onPress, onDelete } = props;
  const { type, desc, severity, dealType } = problem;
  // Without a label for the type no brackets are drawn either, but the text element stays: it
  // fills the line and keeps the arrow at the right edge. Only the first two characters of
  // brackets are used, one for each side.
  const kind = getListLabel(type, ProblemTypeMap);
  // A state that is passed wins. Otherwise "Correction" gives 已解决, while "Report", null or another
  // value gives 处理中. A caller whose status lookup finds nothing passes undefined and so ends up
  // here as well.
  const state = props.state ?? (dealType === "Correction" ? corrected : open);
  return (
    <Pressable
      accessibilityRole="button"
      style={styles.card}
      onPress={onPress}
      {...rowActions({ [REMOVE]: onDelete })}
    >
      <View style={styles.line}>
        {onDelete && <RemoveButton label={REMOVE} onPress={onDelete} />}
        <CustomText numberOfLines={1} selectable={false} style={styles.type}>
          {kind && `${brackets[0]}${kind}${brackets[1]}`}
        </CustomText>
        {isComplete ? (
          <RowArrow />
        ) : (
          <View style={styles.missing}>
            <CustomText selectable={false} style={styles.missingText}>
              待完善
            </CustomText>
            <FontIcon name="jinru" size={getPixel(12)} color={colors.white} />
          </View>
        )}
      </View>
      <CustomText numberOfLines={props.numberOfLines} selectable={false} style={styles.desc}>
        {desc?.trim() || "问题描述暂未填写"}
      </CustomText>
      <View style={styles.line}>
        {severity ? (
          <PanelButtonCell
            text={getListLabel(severity, ProblemSeverityMap)}
            color={getListColor(severity, ProblemSeverityMap)}
          />
        ) : null}
        <StateText color={state.color} style={styles.state}>
          {state.label}
        </StateText>
      </View>
    </Pressable>
  );
}

/** The problems of a record under each other, or a word that there are none. */
export const ProblemArea = ({ children, isEmpty }: { children: ReactNode; isEmpty: boolean }) =>
  isEmpty ? <PanelNothing /> : <View style={styles.area}>{children}</View>;

/**
 * The type and the state both take flex 1, so they fill what their neighbours leave in the line.
 */
const styles = StyleSheet.create({
  area: { gap: getPixel(10), padding: getPixel(15), backgroundColor: colors.white },
  card: {
    gap: getPixel(8),
    padding: getPixel(12),
    borderRadius: getPixel(4),
    backgroundColor: "#F7F9FA",
  },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(6) },
  type: { flex: 1, fontSize: getPixel(15), fontWeight: "bold", color: colors.title },
  missing: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(6),
    paddingVertical: getPixel(2),
    borderRadius: getPixel(9),
    backgroundColor: colors.deepOrange,
  },
  missingText: { fontSize: getPixel(11), color: colors.white },
  desc: { fontSize: getPixel(14), lineHeight: getPixel(20), color: colors.textSecond },
  state: { flex: 1, textAlign: "right" },
});
