/*
 * Shows groups of works as a sectioned list whose headers open and close their group. The caller
 * provides the titles and the rows, while this component remembers which headers were pressed.
 * Which groups are open follows from those presses and startsOpen together, and a closed group
 * simply gets no rows.
 */
import { type ReactElement, useState } from "react";
import { Pressable, SectionList, StyleSheet } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { WorkGroup } from "./workGroups";

interface Props<W> {
  groups: readonly WorkGroup<W>[];
  /** Whether a group shows its works before it is pressed. */
  startsOpen?: boolean;
  titleOf: (group: WorkGroup<W>) => string;
  /**
   * The row also receives its group, so that a press on it can pass the group on.
   */
  renderWork: (work: W, group: WorkGroup<W>) => ReactElement;
}

/** Dangerous works under their kinds; a press on a kind opens or closes it. */
export function WorkSections<W extends { id: string | null }>(props: Props<W>) {
  const { groups, startsOpen = false, titleOf, renderWork } = props;
  // Holds the keys that differ from the starting state, not the open ones. Groups that arrive
  // later therefore start like the rest.
  const [toggled, setToggled] = useState<readonly string[]>([]);
  const toggle = (key: string) =>
    setToggled((now) => (now.includes(key) ? now.filter((other) => other !== key) : [...now, key]));
  // With startsOpen true, an unpressed key gives false !== true, so the group is open; once
  // pressed, true !== true closes it. With startsOpen false it is the other way round.
  const isOpen = ({ key }: WorkGroup<W>) => toggled.includes(key) !== startsOpen;
  // A closed group keeps its section with empty data, so its header stays to be pressed. The group
  // itself travels beside the data because a title may count its works even while they are hidden.
  return (
    <SectionList
      sections={groups.map((group) => ({ group, data: isOpen(group) ? group.engineers : [] }))}
      keyExtractor={({ id }) => id ?? ""}
      stickySectionHeadersEnabled={false}
      renderSectionHeader={({ section: { group } }) => (
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen(group)}
          style={styles.header}
          onPress={() => toggle(group.key)}
        >
          <FontIcon
            name={isOpen(group) ? "arrow-down-filling" : "arrow-up-filling"}
            size={getPixel(14)}
            color={colors.textHint}
          />
          <CustomText numberOfLines={1} selectable={false} style={styles.title}>
            {titleOf(group)}
          </CustomText>
        </Pressable>
      )}
      renderItem={({ item, section: { group } }) => renderWork(item, group)}
    />
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: getPixel(48),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
    paddingHorizontal: getPixel(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  title: { flex: 1, fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
});
