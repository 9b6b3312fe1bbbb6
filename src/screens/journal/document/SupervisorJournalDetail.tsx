/*
 * Loads one journal by kind and id, shows its document and offers what journalAccess allows: the
 * menu goes to the header and the bar to JournalFoot. Changes from either place run through the
 * same function, which sends, refreshes the lists and reloads, so that access is worked out afresh
 * from the new state. The document opens in an editor or a reader by that same access. A journal
 * that consists of texts is passed on to another screen.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useHeaderMenu } from "@/components/chrome";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { askFirst, useRequest } from "@/components/record";
import { DeletedView } from "@/components/record/DeletedView";
import { useDeletion } from "@/components/record/useDeletion";
import { OfficePage, type OfficePageRef, WebPage } from "@/components/web";
import type { ScreenProps } from "@/core/navigation/navigation";
import { emit } from "@/core/utils/events";
import { JournalFoot } from "./JournalFoot";
import journalStore, { type Journal, type Shareable } from "./JournalStore";
import { isTexts, type JournalAction, journalAccess } from "./journalAccess";

/** A journal's document, with what the user may do about it. */
export default function SupervisorJournalDetail({
  navigation,
  params,
}: ScreenProps<"SupervisorJournalDetail">) {
  const { id, logType: kind = "day", isFromManager } = params;
  const { data: journal, reload, frame } = useLoad(() => journalStore.read(kind, id), id);
  // Runs again after each load, and does nothing until a journal is there or when it has a
  // document.
  useEffect(() => {
    if (!journal || !isTexts(journal)) return;
    const { project, owner } = journal;
    const whose = { projectId: project?.id ?? "", memberId: owner?.id ?? "" };
    // True when the log belongs to somebody other than the user's own member.
    const isProject = owner?.id !== project?.myMember?.id;
    navigation.replace("PersonalDetail", { id, ...whose, isProject });
  }, [navigation, id, journal]);
  // Lives on this page only. While it is true a committed personal log stays open, so it has to be
  // set back once the log is committed again.
  const [isReopened, setReopened] = useState(false);
  /** Counts the documents written anew. */
  const [edition, setEdition] = useState(0);
  const request = useRequest();
  // Filled while the editor is shown; with the reader in its place there is nothing to save.
  const page = useRef<OfficePageRef>(null);

  /** Sends a change; the lists and this page follow it. */
  const change = async (send: () => Promise<unknown>, text?: string) => {
    const sent = await request(send, text);
    emit("refreshList");
    // Also after a failure: it may have got through, and then somebody else's turn has come.
    await reload();
    // Strictly true, so any other outcome of the request counts as failed.
    return sent === true;
  };
  const regenerate = () =>
    askFirst(
      "将覆盖当前已有内容，确认重新生成？",
      async () => {
        // Raised only after success. The count is part of the document's key: for id "7" it goes
        // from "7 0" to "7 1", and React mounts the view anew instead of keeping the old content.
        const isDone = await change(() => journalStore.regenerate(kind, id));
        if (isDone) setEdition((count) => count + 1);
      },
      "确定",
    );
  const remove = useDeletion(() => journalStore.remove(kind, id), {
    question: kind === "personal" ? "是否删除？" : "确认删除吗？",
  });
  const isShared = journal?.allowOtherEdit === true;
  // Typed as a full record, so a new JournalAction doesn't compile until it has a text and a
  // handler here.
  const actions: Record<JournalAction, { text: string; press: () => void }> = {
    shareEditing: {
      text: isShared ? "关闭多人编辑" : "开启多人编辑",
      press: () =>
        void change(async () => {
          // Whoever may write on it from now on begins with the owner's last words.
          if (page.current?.isWritten()) await page.current.save();
          // Not reached if saving rejects. The cast holds because journalAccess offers
          // shareEditing for day, week and month only.
          await journalStore.editLogAllowOther(id, !isShared, kind as Shareable);
        }),
    },
    regenerate: { text: "重新生成", press: regenerate },
    reopen: { text: "编辑", press: () => setReopened(true) },
    delete: { text: "删除", press: remove },
  };

  // Stays empty without a journal, which leaves the menu empty too.
  const access = journal && journalAccess(journal, kind, { isFromManager, isReopened });
  const menu = access?.menu ?? [];
  // The texts become the keys of the menu, so two actions shown together need different ones.
  const offered = menu.map((name) => [actions[name].text, actions[name].press]);
  useHeaderMenu(navigation, Object.fromEntries(offered));

  const document = ({ id, file }: Journal) => {
    if (!file?.uri) return <EmptyView text="日志不存在，请领取后重新生成" />;
    const key = `${id} ${edition}`;
    // The editor gets the file itself, the reader below its preview.
    if (access?.isEditable) return <OfficePage key={key} ref={page} uri={file.uri} />;
    return <WebPage key={key} uri={file.previewUri ?? ""} />;
  };
  return (
    <TimeLoadingForPage {...frame}>
      {journal ? (
        <>
          <View style={styles.document}>{document(journal)}</View>
          <JournalFoot
            kind={kind}
            journal={journal}
            offer={access?.bar}
            page={page}
            change={change}
            onCommitted={() => setReopened(false)}
          />
        </>
      ) : (
        <DeletedView text="该日志已删除" />
      )}
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  document: { flex: 1 },
});
