import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, SmallPressable, StateText } from "@/components/basic";
import { LogStatusMap } from "@/components/maps";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { journalKinds, type ProjectJournal } from "../kinds";
import { LetterBadge } from "../LetterBadge";
import { isEditedByMany, type ListedJournal, peopleOf, scopeOf, titleOf } from "./journalRow";

interface Props {
  kind: ProjectJournal;
  journal: ListedJournal;
  open: () => void;
  /** Offered on the state of a journal that nobody has claimed. */
  claim?: () => void;
}

/** One journal in the lists. */
export function JournalRow({ kind, journal, open, claim }: Props) {
  const { status } = journal;
  const scope = scopeOf(journal);
  const state = (
    <StateText color={getListColor(status, LogStatusMap)}>
      {getListLabel(status, LogStatusMap)}
    </StateText>
  );
  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={open}
    >
      <LetterBadge
        letter={journalKinds[kind].letter}
        color={kind === "security" ? colors.red : undefined}
      />
      <View style={styles.texts}>
        <CustomText numberOfLines={1} selectable={false} style={styles.title}>
          {titleOf(kind, journal)}
        </CustomText>
        {scope ? (
          <CustomText numberOfLines={2} selectable={false} style={styles.note}>
            {scope}
          </CustomText>
        ) : null}
        <View style={styles.people}>
          {peopleOf(kind, journal).map((person) => (
            <CustomText key={person} numberOfLines={1} selectable={false} style={styles.note}>
              {person}
            </CustomText>
          ))}
        </View>
        {isEditedByMany(journal) && (
          <View style={styles.tag}>
            <FontIcon name="s_kaoqin_fanwei1" size={getPixel(12)} color={colors.accent} />
            <CustomText selectable={false} style={styles.tagText}>
              {kind === "day" ? "多人编辑" : "允许多人编辑"}
            </CustomText>
          </View>
        )}
      </View>
      {claim && status === "WaitAccept" ? (
        <SmallPressable onPress={claim}>{state}</SmallPressable>
      ) : (
        state
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.page },
  texts: { flex: 1, minWidth: 0, gap: getPixel(5) },
  title: { fontSize: getPixel(16), color: colors.title },
  people: { flexDirection: "row", flexWrap: "wrap", columnGap: getPixel(12) },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  tag: { flexDirection: "row", alignItems: "center", gap: getPixel(4) },
  tagText: { fontSize: getPixel(12), color: colors.accent },
});
