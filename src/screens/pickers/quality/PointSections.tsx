/*
 * Shows check points in one scrolling list of sections that fold by their titles. Folding hands
 * SectionList an empty data array for the section, so its header stays and can be pressed again.
 * Which sections are open isn't stored as such: the state holds the keys that differ from the
 * opened prop, so sections that arrive later start out as opened says.
 */
import { useState } from "react";
import { Pressable, SectionList, StyleSheet } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { PanelDivider } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { type Choice, type ChosenPoint, PointRow } from "./PointRow";

/**
 * The key identifies a section in the folding state, so it has to be unique in the list and stay
 * the same between renders.
 */
interface Section {
  key: string;
  /** Folds the section away when pressed; one without a title is always open. */
  title?: string;
  points: readonly ChosenPoint[];
}

interface Props {
  sections: readonly Section[];
  /** Whether sections are open at first. */
  opened?: boolean;
  choice?: Choice;
}

/** Check points in groups. */
export function PointSections({ sections, opened = false, choice }: Props) {
  /** The sections that are no longer as they were at first. */
  const [pressed, setPressed] = useState<readonly string[]>([]);
  // With opened false and "a" pressed, false !== true opens "a"; with opened true, true !== true
  // folds it. No title means no header to press, hence always open.
  const isOpen = ({ key, title }: Section) => !title || opened !== pressed.includes(key);
  // A second press takes the key out again and brings the section back to how it started.
  const press = (key: string) =>
    setPressed(
      pressed.includes(key) ? pressed.filter((other) => other !== key) : [...pressed, key],
    );

  // extraData makes the list redraw its marks when the selection changes. The headers count
  // section.points rather than data, which is empty while a section is folded.
  return (
    <SectionList
      sections={sections.map((section) => ({
        ...section,
        data: isOpen(section) ? section.points : [],
      }))}
      extraData={choice?.selected}
      stickySectionHeadersEnabled={false}
      keyExtractor={(point) => point.id ?? ""}
      renderSectionHeader={({ section }) =>
        section.title ? (
          <Pressable
            accessibilityRole="button"
            aria-expanded={isOpen(section)}
            style={[rowStyles.frame, rowStyles.line, styles.title]}
            onPress={() => press(section.key)}
          >
            <CustomText numberOfLines={1} selectable={false} style={styles.name}>
              {section.title}
            </CustomText>
            <CustomText selectable={false} style={styles.count}>
              {section.points.length}个检查点
            </CustomText>
            <FontIcon
              name={isOpen(section) ? "s_zhankai" : "s_shouqi"}
              size={getPixel(16)}
              color={colors.textHint}
            />
          </Pressable>
        ) : (
          <PanelDivider />
        )
      }
      renderItem={({ item }) => <PointRow point={item} choice={choice} lines={2} />}
    />
  );
}

const styles = StyleSheet.create({
  title: { gap: getPixel(10), backgroundColor: "#FAFAFA" },
  name: { flex: 1, minWidth: 0, fontSize: getPixel(15), fontWeight: "600", color: colors.title },
  count: { fontSize: getPixel(13), color: colors.textSecond },
});
