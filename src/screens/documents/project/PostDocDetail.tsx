/*
 * Shows one outgoing document: its fields, files, status stamp and auditor, then links to related
 * documents and replies. The document and the user's scope in its project are loaded together, and
 * from both the header menu is put together. Status decides on download, edit and resubmit, a
 * permission on delete. Opened from a board, the screen offers no menu, and it passes the board on
 * to the documents opened from here.
 */
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from "react-native";
import { useHeaderMenu } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { PanelDivider, PanelProjectTitle, PanelSelect, PanelTitle } from "@/components/form";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { useRequest } from "@/components/record";
import { DeletedView } from "@/components/record/DeletedView";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { FileBlocks } from "../FileBlocks";
import type { DocBoard } from "./docBoard";
import { docTitle } from "./docStatus";
import postDocStore, { type PostDoc } from "./PostDocStore";

/**
 * Keyed by document status. WaitCommit has no entry, so a document in that state shows no stamp.
 */
const stamps: Record<string, ImageSourcePropType> = {
  WaitAudit: require("@/assets/brl/images/documents/wait_audit.png"),
  Passed: require("@/assets/brl/images/documents/passed.png"),
  Rejected: require("@/assets/brl/images/documents/reject.png"),
};

/** An outgoing document, with what came in reply. */
export default function PostDocDetail({ navigation, params }: ScreenProps<"PostDocDetail">) {
  const { id, board } = params;
  const { data, frame } = useFreshLoad(async () => {
    // The document has to come first, as it names the project whose scope is read. Both are
    // returned as one result, so the menu's rights and the shown document change together. For a
    // deleted document the project id is undefined.
    const doc = await postDocStore.getProjectPostDocument(id);
    return { doc, project: await readProjectScope(doc?.project?.id) };
  }, id);
  const doc = data?.doc;
  const status = doc?.status;

  const request = useRequest();
  const print = async () => {
    // The toast depends on the outcome of the request, so a failed one doesn't claim that the file
    // was sent.
    const isSent = await request(() => postDocStore.projectPostDocumentPrint(id));
    if (isSent) showToast("文件已通过工作通知发送给您");
  };
  const edit = (type?: "reCommit") => navigation.push("CreatePostDoc", { id, type });
  const remove = useDeletion(() => postDocStore.projectPostDocumentDelete(id), { toast: "已删除" });
  // Spreading false adds nothing, so each entry appears only when its condition holds. A Passed
  // document with the P_1900 permission gets download, edit and delete; a Rejected one without it
  // gets resubmit alone.
  const actions = {
    ...(status === "Passed" && { 下载文档: print, 修改: () => edit() }),
    ...(status === "Rejected" && { 重新提交: () => edit("reCommit") }),
    ...(data?.project.getAuth("P_1900") && {
      删除: remove,
    }),
  };
  /** Whoever isn't in the project only reads. */
  const mayAct = !board && Boolean(data?.project.memberId);
  // Null while nothing is loaded, for a deleted document, on a board and for non-members. The
  // condition sits in the argument because a hook has to run on every render.
  useHeaderMenu(navigation, doc && mayAct ? actions : null);
  return (
    <TimeLoadingForPage {...frame}>
      {doc ? (
        <ScrollView>
          <Details doc={doc} />
          <References doc={doc} board={board} navigation={navigation} />
        </ScrollView>
      ) : (
        <DeletedView text="该发文已删除" />
      )}
    </TimeLoadingForPage>
  );
}

function Details({ doc }: { doc: PostDoc }) {
  const { status, auditor, auditLog } = doc;
  // The document type defines the extra fields and the document holds their values. Each
  // definition is matched to its value by extId, and a field that has no value still gets its row.
  const texts = itemsOf(doc.extPropValues);
  const stamp = stamps[status ?? ""];
  return (
    <>
      <PanelProjectTitle name={doc.project?.name ?? undefined} />
      <PanelDivider />
      <View>
        <PanelDetailRow label="发文编号" value={doc.code} />
        <PanelDetailRow label="发文类型" value={doc.postDocType?.name} />
        <PanelDetailRow label="发文对象" value={itemsOf(doc.toOrgs).join("、")} />
        <PanelDetailRow label="发文时间" value={doc.postTime?.slice(0, 16)} />
        {itemsOf(doc.postDocType?.extPropList).map(({ id, name }) => (
          <PanelDetailRow
            key={id}
            label={name ?? ""}
            value={texts.find(({ extId }) => extId === id)?.value}
          />
        ))}
        <FileBlocks files={itemsOf(doc.files)} />
        {stamp && <Image source={stamp} style={styles.stamp} />}
      </View>
      <PanelDivider />
      <PanelDetailRow label="提交人" value={doc.submitter?.name} />
      <PanelDetailRow label="创建时间" value={doc.submitTime?.slice(0, 16)} />
      {auditor && <PanelDetailRow label="审核人" value={auditor.name} />}
      {auditLog && <PanelDetailRow label="审核时间" value={auditLog.auditTime?.slice(0, 16)} />}
    </>
  );
}

interface ReferencesProps {
  doc: PostDoc;
  board?: DocBoard;
  navigation: Navigation;
}

function References({ doc, board, navigation }: ReferencesProps) {
  // This list mixes sent and received documents, told apart by isPost. The replies below are
  // received ones, which is why they are opened with a fixed false.
  const related = itemsOf(doc.relateList);
  const replies = itemsOf(doc.rcvDocs);
  // A null isPost counts as received. Only that branch passes `from`, by which the received
  // document's screen can go back here instead of stacking this document a second time.
  const open = (isPost: boolean | null, known: string | null) => {
    const id = known ?? "";
    if (isPost) navigation.push("PostDocDetail", { id, board });
    else navigation.push("ReceiveDocDetail", { id, board, from: doc.id });
  };
  return (
    <>
      {related.length > 0 && <PanelTitle text="相关收发文" />}
      {related.map(({ relateId, relateTitle, isPost }) => (
        <PanelSelect
          key={`${isPost} ${relateId}`}
          title={relateTitle ?? ""}
          value=" "
          onPress={() => open(isPost, relateId)}
        />
      ))}
      {replies.length > 0 && <PanelTitle text="回复" />}
      {replies.map((reply) => (
        <PanelSelect
          key={reply.id}
          title="编号"
          value={docTitle(reply)}
          onPress={() => open(false, reply.id)}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  stamp: {
    position: "absolute",
    right: getPixel(16),
    top: getPixel(8),
    width: getPixel(70),
    height: getPixel(70),
  },
});
