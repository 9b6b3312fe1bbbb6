/*
 * Draws sections of options as chips that wrap over several lines, and marks those that are
 * chosen. It holds no choice itself: a press reports the section and the option, and the parent
 * works out the new choice and passes it back as chosen.
 */
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import type { EnumEntry } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import type { FilterSection, SectionChoice } from "./filterTabs";

interface Props {
  sections: readonly FilterSection[];
  /**
   * The choices of all sections in one flat list, each carrying the key of its section.
   */
  chosen: readonly SectionChoice[];
  /** Without an option: the section lets all through. */
  onPress: (section: FilterSection, option?: EnumEntry) => void;
}

/** Several things to filter by, each with its options side by side. */
export const SectionsPanel = ({ sections, chosen, onPress }: Props) => (
  <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
    {sections.map((section) => {
      // Narrowed to the section before values are compared, because two sections may use the same
      // value: a chosen 1 in one of them must not mark the 1 in the other.
      const own = chosen.filter((choice) => choice.section === section.key);
      // The role tells a screen reader whether one or several chips can be chosen. Only a single
      // section gets a 全部 chip, which is marked while nothing in the section is chosen.
      const role = section.isSingle ? "radio" : "checkbox";
      return (
        <View key={section.key} style={styles.section}>
          <CustomText style={styles.name}>{section.name}</CustomText>
          <View style={styles.options}>
            {section.isSingle && (
              <Chip
                role={role}
                text="全部"
                isChosen={own.length === 0}
                onPress={() => onPress(section)}
              />
            )}
            {section.data.map((option) => (
              <Chip
                key={String(option.value)}
                role={role}
                text={option.label}
                isChosen={own.some(({ value }) => value === option.value)}
                onPress={() => onPress(section, option)}
              />
            ))}
          </View>
        </View>
      );
    })}
  </ScrollView>
);

interface ChipProps {
  role: "radio" | "checkbox";
  text: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The chosen state is given both as colour and as aria-checked, so it doesn't depend on sight; the
 * two must come from the same flag.
 */
const Chip = ({ role, text, isChosen, onPress }: ChipProps) => (
  <Pressable
    accessibilityRole={role}
    aria-checked={isChosen}
    style={[styles.chip, isChosen && styles.chosen]}
    onPress={onPress}
  >
    <CustomText
      numberOfLines={1}
      selectable={false}
      style={[styles.text, isChosen && styles.chosenText]}
    >
      {text}
    </CustomText>
  </Pressable>
);

/**
 * The panel may shrink but not grow: a few sections take just their own height, and many scroll
 * within the height the parent allows, leaving room for the buttons below. A chip is at most as
 * wide as its row, so a long label is cut to one line.
 */
const styles = StyleSheet.create({
  panel: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: getPixel(20), paddingBottom: getPixel(16) },
  section: { paddingTop: getPixel(16), gap: getPixel(10) },
  name: { fontSize: getPixel(14), color: colors.textSecond },
  options: { flexDirection: "row", flexWrap: "wrap", gap: getPixel(10) },
  chip: {
    maxWidth: "100%",
    minWidth: getPixel(72),
    height: getPixel(36),
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: getPixel(12),
    borderRadius: getPixel(4),
    backgroundColor: colors.field,
  },
  chosen: { backgroundColor: colors.accent },
  text: { fontSize: getPixel(14), color: colors.title },
  chosenText: { color: colors.white },
});
