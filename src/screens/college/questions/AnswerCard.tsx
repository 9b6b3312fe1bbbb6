/*
 * Draws numbered squares in groups, one for each question type, and reports the number of the
 * square that is pressed. The card knows nothing of right or wrong: the caller settles colour,
 * filling and spoken state for each square beforehand. Within a group the squares keep the order
 * in which they were passed in.
 */
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { CustomText } from "@/components/basic";
import { questionTypeMap } from "@/components/maps";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** One question on the card: its number, and how its square looks. */
export interface CardSquare {
  /**
   * Has to be unique among the squares, as it is the React key and all that a press tells the
   * caller.
   */
  number: number;
  type: string;
  /** What the look says, for those who can't see it. */
  state: string;
  color: string;
  /**
   * A filled square has a white number on its colour; otherwise the colour goes to the number and
   * the border.
   */
  isFilled: boolean;
}

interface Props {
  squares: readonly CardSquare[];
  onPress: (number: number) => void;
}

/** All questions at a glance, by type, in the order in which the types first come up. */
export function AnswerCard({ squares, onPress }: Props) {
  // A Set keeps the order of insertion, so Blank, Judgment, Blank gives two groups with Blank
  // first. A type that questionTypeMap doesn't list gets no group, and its squares aren't drawn.
  const groups = [...new Set(squares.map(({ type }) => type))].flatMap((type) => {
    const known = questionTypeMap.find(({ value }) => value === type);
    return known ? [{ type, label: known.label }] : [];
  });
  return (
    <ScrollView style={styles.page}>
      {groups.map(({ type, label }) => (
        <View key={type} style={styles.group}>
          <CustomText style={styles.label}>{label}</CustomText>
          <View style={styles.squares}>
            {squares
              .filter((square) => square.type === type)
              .map((square) => (
                <Square key={square.number} square={square} onPress={onPress} />
              ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

interface SquareProps {
  square: CardSquare;
  onPress: (number: number) => void;
}

function Square({ square: { number, state, color, isFilled }, onPress }: SquareProps) {
  // Spreading false adds nothing, so an unfilled square gets no background of its own.
  const look: StyleProp<ViewStyle> = {
    borderColor: color,
    ...(isFilled && { backgroundColor: color }),
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`第${number}题，${state}`}
      style={[styles.square, look]}
      onPress={() => onPress(number)}
    >
      <CustomText
        selectable={false}
        style={[styles.number, { color: isFilled ? colors.white : color }]}
      >
        {number}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  group: {
    marginHorizontal: getPixel(16),
    paddingVertical: getPixel(16),
    borderBottomWidth: 1,
    borderStyle: "dotted",
    borderColor: colors.placeholder,
  },
  label: { marginBottom: getPixel(12), fontSize: getPixel(15), color: colors.title },
  squares: { flexDirection: "row", flexWrap: "wrap", gap: getPixel(14) },
  square: {
    width: getPixel(44),
    height: getPixel(44),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: getPixel(4),
  },
  number: { fontSize: getPixel(16) },
});
