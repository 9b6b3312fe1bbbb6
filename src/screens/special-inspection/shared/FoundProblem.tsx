/*
 * Draws a card for a problem found by an inspection: its type in brackets, its description, its
 * severity and its state. The codes in the problem are turned into labels and colours through the
 * shared maps. The state is looked up in `foundStateMap`, a copy of the status map in which
 * "Processing" reads "未解决", unless the caller passes a state of its own.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, IconButton, StateText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { ProblemSeverityMap, ProblemStatusMap, ProblemTypeMap } from "@/components/maps";
import { colors } from "@/core/utils/colors";
import { type EnumEntry, getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";

/**
 * GraphQL-style nullable text: a field may be absent or null, and the card has to draw in both
 * cases.
 */
type Text = string | null | undefined;

/**
 * Each field is optional, so a problem that is still being filled in fits as well as a stored one.
 */
export interface FoundProblemFields {
  type?: Text;
  desc?: Text;
  severity?: Text;
  status?: Text;
}

/** The states of a problem while its record is what one looks at. */
export const foundStateMap: readonly EnumEntry[] = ProblemStatusMap.map((entry) =>
  entry.value === "Processing" ? { ...entry, label: "未解决" } : entry,
);

interface Props {
  problem: FoundProblemFields;
  /** In place of the problem's own state. */
  state?: { label?: string; color: string };
  /** What stands around its type. */
  brackets?: string;
  onPress: () => void;
  /**
   * Without this the card has no delete button at all. With it, the button stands before the type,
   * inside the card that is itself pressable.
   */
  onDelete?: () => void;
}

/** A problem that an inspection has found. */
export function FoundProblem({ problem, brackets = "[]", onPress, onDelete, ...props }: Props) {
  const { type, desc, severity, status } = problem;
  // A given state replaces both label and colour; the two are not mixed. Without one, a status of
  // "Processing" shows "未解决" in the colour the status map gives it.
  const state = props.state ?? {
    label: getListLabel(status, foundStateMap),
    color: getListColor(status, foundStateMap),
  };
  // `brackets` must hold two characters, as the first is put before the type and the second after
  // it: "[]" around a label X gives "[X]". A type without a label leaves the brackets empty. The
  // severity cell is left out when there is no severity, and the state keeps to the right because
  // its style fills the line.
  return (
    <Pressable accessibilityRole="button" style={styles.card} onPress={onPress}>
      <View style={styles.line}>
        {onDelete && (
          <IconButton
            name="s_renwuguangchang_yichuguanlian"
            label="删除问题"
            size={getPixel(18)}
            color={colors.red}
            onPress={onDelete}
          />
        )}
        <CustomText numberOfLines={1} selectable={false} style={styles.type}>
          {`${brackets[0]}${getListLabel(type, ProblemTypeMap) ?? ""}${brackets[1]}`}
        </CustomText>
        <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
      </View>
      <CustomText numberOfLines={1} selectable={false} style={styles.desc}>
        {desc?.trim()}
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

const styles = StyleSheet.create({
  card: {
    gap: getPixel(8),
    padding: getPixel(12),
    borderRadius: getPixel(4),
    backgroundColor: "#F7F9FA",
  },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(6) },
  type: { flex: 1, fontSize: getPixel(15), fontWeight: "bold", color: colors.title },
  desc: { fontSize: getPixel(14), lineHeight: getPixel(20), color: colors.textSecond },
  state: { flex: 1, textAlign: "right" },
});
