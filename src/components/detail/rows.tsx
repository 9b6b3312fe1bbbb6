/*
 * Provides the rows and sections in which a record is read: a label with a value to copy, the same
 * in the look of a form row, a section title, and the list of stored problems. The rows are plain
 * functions of their props, whose own styles come last and so override the defaults. The problem
 * list looks up the state of each problem and opens its detail page when pressed.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelDivider } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { ProblemStatusListMap } from "@/components/maps";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { ProblemArea, ProblemCard, type ProblemSummary } from "./ProblemCard";

/** A moment ends at its minute; the back end also knows seconds. */
const shown = (value: string | number) =>
  String(value).replace(/^(\d{4}-\d\d-\d\d \d\d:\d\d):\d\d$/, "$1");

/**
 * Text that is exactly a date with seconds is shortened, so "2026-12-22 10:00:30" shows as
 * "2026-12-22 10:00"; other text stays as it is. An empty value leaves out its box, while the
 * label and what comes after are still drawn.
 */
interface DetailRowProps {
  label?: string;
  /** A number 0 counts as empty. */
  value?: string | number | null;
  /** "col" puts the value under its label. */
  layout?: "row" | "col";
  /**
   * Zero means no limit, as does leaving it out.
   */
  numberOfLines?: number;
  /**
   * Sits on the value text, so a row without a value has nothing to press.
   */
  onPress?: () => void;
  after?: ReactNode;
  /** The value is a state, in this colour. */
  stateColor?: string;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  /**
   * WideLabelRow sets its width through this prop before spreading the caller's props, so a caller
   * that passes its own style there replaces the wide label.
   */
  labelContainerStyle?: StyleProp<ViewStyle>;
  valueContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A label and its value, which can be copied. */
export const PanelDetailRow = ({ label, value, layout = "row", ...props }: DetailRowProps) => (
  <View style={[styles.detail, layout === "row" && styles.inRow, props.containerStyle]}>
    <View style={[layout === "row" && styles.labelBox, props.labelContainerStyle]}>
      <CustomText style={[styles.label, props.labelStyle]}>{label}</CustomText>
    </View>
    {value ? (
      <View style={[layout === "row" && styles.valueBox, props.valueContainerStyle]}>
        <CustomText
          selectable
          numberOfLines={props.numberOfLines || undefined}
          style={[
            styles.value,
            props.stateColor !== undefined && [styles.state, { color: props.stateColor }],
            props.valueStyle,
          ]}
          onPress={props.onPress}
        >
          {shown(value)}
        </CustomText>
      </View>
    ) : null}
    {props.after}
  </View>
);

/** For details that have long labels, as "验收人（监理）": in all their rows, so that the values line up. */
export const WideLabelRow = (props: DetailRowProps) => (
  <PanelDetailRow labelContainerStyle={styles.wideLabel} {...props} />
);

/**
 * Unlike in a detail row the value is drawn unchanged: a 0 appears, and seconds are kept.
 */
interface FormRowProps {
  label: string;
  value?: string | number | null;
  /**
   * Lifts the limit of one line and adds vertical padding, so that a long value does not touch the
   * edges of the row.
   */
  valueMultiple?: boolean;
  /**
   * Also makes the value bolder, as a state is shown.
   */
  color?: string;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  afterEle?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A label and its value as a form row shows them. */
export const PanelFormRow = ({ label, value, valueMultiple, color, ...props }: FormRowProps) => (
  <View
    style={[
      rowStyles.frame,
      rowStyles.line,
      valueMultiple && styles.severalLines,
      props.containerStyle,
    ]}
  >
    <CustomText style={[rowStyles.title, props.labelStyle]}>{label}</CustomText>
    <CustomText
      selectable
      numberOfLines={valueMultiple ? undefined : 1}
      style={[rowStyles.value, color !== undefined && [styles.state, { color }], props.valueStyle]}
    >
      {value}
    </CustomText>
    {props.afterEle}
  </View>
);

interface TitleProps {
  title: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The title of a section of a record. */
export const PanelDetailTiTle = ({ title, containerStyle }: TitleProps) => (
  <View style={containerStyle}>
    <View style={styles.title}>
      <CustomText style={rowStyles.caption}>{title}</CustomText>
    </View>
    <PanelDivider height={1} color={colors.line} />
  </View>
);

/**
 * The id opens the detail page and also serves as the key, so it should differ between the
 * problems of one list.
 */
export type StoredProblem = ProblemSummary & { id?: string | null; status?: string | null };

/**
 * Gives undefined for a status that the map does not list, and the card then falls back on how the
 * problem is dealt with.
 */
const statusOf = ({ status }: StoredProblem) =>
  ProblemStatusListMap.find(({ value }) => value === status);

interface ProblemsProps {
  title?: string;
  list?: readonly (StoredProblem | null)[] | null;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The problems of a record with what has become of them; each opens. */
export function PanelDetailProblems({ title, list, ...props }: ProblemsProps) {
  const navigation = useNavigation();
  // The list and its entries may be null; from here on the entries are read without further
  // checks.
  const problems = itemsOf(list);
  // No onDelete or isComplete is passed, so these cards cannot be removed and show the arrow
  // instead of the mark for missing details.
  return (
    <View style={props.containerStyle}>
      {title ? <PanelDetailTiTle title={title} /> : null}
      <ProblemArea isEmpty={problems.length === 0}>
        {problems.map((problem) => (
          <ProblemCard
            key={problem.id}
            problem={problem}
            state={statusOf(problem)}
            onPress={() => navigation.push("IssueDetail", { id: problem.id })}
          />
        ))}
      </ProblemArea>
    </View>
  );
}

/**
 * In a row the label box is 80 wide. The wide label is applied after it and raises that to 114,
 * and the value takes the rest.
 */
const styles = StyleSheet.create({
  detail: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(8),
    backgroundColor: colors.white,
  },
  inRow: { flexDirection: "row", alignItems: "flex-start" },
  labelBox: { width: getPixel(80) },
  wideLabel: { width: getPixel(114) },
  label: { fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.textSecond },
  valueBox: { flex: 1, minWidth: 0, marginLeft: getPixel(10) },
  value: { fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.title },
  state: { fontWeight: "600" },
  severalLines: { paddingVertical: getPixel(12) },
  title: {
    height: getPixel(50),
    justifyContent: "center",
    paddingHorizontal: getPixel(20),
    backgroundColor: colors.white,
  },
});
