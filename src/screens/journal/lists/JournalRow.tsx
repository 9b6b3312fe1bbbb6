/*
 * Draws one journal in a list: a badge with the letter of its kind, then title, scope, people and
 * state, and a mark when several may edit it. The texts come from the helpers in `journalRow`;
 * this component decides on the layout and on when claiming is offered. A press on the row opens
 * the journal, one on the state claims it.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, FontIcon, SmallPressable, StateOf } from "@/components/basic";
import { PictureRow } from "@/components/list";
import { LogStatusMap } from "@/components/maps";
import { colors } from "@/core/utils/colors";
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
  // Holds the callback itself or a falsy value, so it serves as condition and as handler at once:
  // any status but `WaitAccept` gives false, and a list without claiming gives undefined.
  const claimable = journal.status === "WaitAccept" && claim;
  const state = <StateOf value={journal.status} map={LogStatusMap} />;
  // The people's texts are their own keys; the differing labels in front keep them distinct even
  // when both name the same person.
  return (
    <PictureRow
      picture={
        <LetterBadge
          letter={journalKinds[kind].letter}
          color={kind === "security" ? colors.red : undefined}
        />
      }
      title={titleOf(kind, journal)}
      notes={[scopeOf(journal)]}
      end={claimable ? <SmallPressable onPress={claimable}>{state}</SmallPressable> : state}
      onPress={open}
      presses={{ 领取: claimable }}
    >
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
    </PictureRow>
  );
}

const styles = StyleSheet.create({
  people: { flexDirection: "row", flexWrap: "wrap", columnGap: getPixel(12) },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  tag: { flexDirection: "row", alignItems: "center", gap: getPixel(4) },
  tagText: { fontSize: getPixel(12), color: colors.accent },
});
