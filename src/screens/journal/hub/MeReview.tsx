/*
 * Lists what waits for the user's approval in a project and opens each row on the screen that fits
 * its type. The rows come from the shared review store, which this screen loads on opening and
 * then observes. With `type` "journal" the list narrows to the types that `journalKindOf` knows,
 * in step with the hub's count.
 */
import { observer } from "mobx-react";
import { useCallback, useEffect } from "react";
import { FlatList } from "react-native";
import { PictureRow } from "@/components/list";
import { LocalLoading } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { LetterBadge } from "../LetterBadge";
import reviewStore, { type WaitAuditLog } from "./ProjectWaitAuditLogsStore";
import { journalKindOf, reviewLetter } from "./reviewTypes";

/**
 * A type without an entry gives undefined, which leaves the colour to `LetterBadge`.
 */
const badgeColors: Record<string, string> = { PostDoc: colors.orange, Security: colors.red };

/** What of a project waits for the user's word. */
const MeReview = observer(({ navigation, params }: ScreenProps<"MeReview">) => {
  const { projectId, type } = params;
  const load = useCallback(() => {
    reviewStore.getProjectWaitAuditLogsList(projectId).catch(dealSysError);
  }, [projectId]);
  useEffect(load, [load]);

  const open = (row: WaitAuditLog) => {
    const id = row.logId ?? "";
    const kind = journalKindOf(row);
    // A row that is neither a known journal nor a `PostDoc` ignores the press.
    if (kind) {
      const title = row.title ?? "";
      navigation.navigate("SupervisorJournalDetail", { id, logType: kind, title });
    } else if (row.type === "PostDoc") navigation.navigate("CreatePostDoc", { id, type: "audit" });
  };
  // For "journal", a `Security` row stays and a `PostDoc` row goes, as it has no journal kind.
  const rows = reviewStore.waitAuditLogList.filter(
    (row) => type !== "journal" || journalKindOf(row),
  );
  // Emptiness is judged after the filter, so a lone `PostDoc` still gives the empty text in the
  // journal view.
  return (
    <LocalLoading
      {...reviewStore.frame(projectId)}
      reload={load}
      empty={rows.length === 0}
      text="暂无待审核内容"
    >
      <FlatList
        data={rows}
        keyExtractor={({ type: kind, logId }) => `${kind} ${logId}`}
        renderItem={({ item }) => <ReviewRow row={item} onPress={() => open(item)} />}
      />
    </LocalLoading>
  );
});

function ReviewRow({ row, onPress }: { row: WaitAuditLog; onPress: () => void }) {
  // Null for an unknown type; the row then has a title but no picture.
  const letter = reviewLetter(row);
  return (
    <PictureRow
      picture={letter && <LetterBadge letter={letter} color={badgeColors[row.type ?? ""]} />}
      title={row.title}
      notes={[`接收人:${row.commitMember?.name ?? ""}`]}
      onPress={onPress}
    />
  );
}

export default MeReview;
