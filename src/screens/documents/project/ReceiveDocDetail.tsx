/*
 * Shows one received document with its files and, if it answers a sent one, a link to that source.
 * The document and the user's scope in its project are loaded together, as the right to edit and
 * delete depends on that project. The outer component handles loading, the menu and navigation;
 * the inner one lays out the fields and reports a tap on the source.
 */
import { ScrollView, StyleSheet } from "react-native";
import { PressableText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { PanelDivider, PanelProjectTitle } from "@/components/form";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { DeletedView } from "@/components/record/DeletedView";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { FileBlocks } from "../FileBlocks";
import { docTitle } from "./docStatus";
import rcvDocStore, { type RcvDoc } from "./RcvDocStore";

/** A document that a project has received. */
export default function ReceiveDocDetail({ navigation, params }: ScreenProps<"ReceiveDocDetail">) {
  const { id, board, from } = params;
  const { data, frame } = useFreshLoad(async () => {
    // Read first, because the project id comes from the document; for a deleted one the scope is
    // read with undefined.
    const doc = await rcvDocStore.getProjectRcvDocument(id);
    return { doc, project: await readProjectScope(doc?.project?.id) };
  }, id);
  // Needs a loaded document, no board and the permission in the document's own project, which may
  // differ from the one in the session.
  const mayChange = Boolean(data?.doc) && !board && data?.project.getAuth("P_1900");
  const remove = useDeletion(() => rcvDocStore.projectRcvDocumentDelete(id), { toast: "已删除" });
  const edit = () => navigation.push("CreateReceiveDoc", { id });
  useHeaderMenu(navigation, mayChange ? { 编辑: edit, 删除: remove } : null);
  const openSource = (source: string) => {
    // When the user came from the source document, going back returns to it. Pushing would stack
    // it again: sent, received, sent, and so on with each tap. From elsewhere it is pushed, with
    // the board handed on.
    if (source === from) navigation.goBack();
    else navigation.push("PostDocDetail", { id: source, board });
  };

  return (
    <TimeLoadingForPage {...frame}>
      {data?.doc ? (
        <Details doc={data.doc} onSource={openSource} />
      ) : (
        <DeletedView text="该收文已删除" />
      )}
    </TimeLoadingForPage>
  );
}

function Details({ doc, onSource }: { doc: RcvDoc; onSource: (id: string) => void }) {
  const { postDoc: source } = doc;
  // Built before it is known whether there is a source, hence the fallback id. The row that holds
  // it is rendered only when a source exists, so the fallback isn't reached for lack of one.
  const toSource = (
    <PressableText textStyle={styles.link} onPress={() => onSource(source?.id ?? "")}>
      详情
    </PressableText>
  );
  return (
    <ScrollView>
      <PanelProjectTitle name={doc.project?.name ?? undefined} />
      <PanelDivider />
      <PanelDetailRow label="收文编号" value={doc.code} />
      <PanelDetailRow label="收文类型" value={doc.receiveType?.name} />
      {source && <PanelDetailRow label="发文来源" value={docTitle(source)} after={toSource} />}
      <PanelDetailRow label="收文主题" value={doc.title} />
      <PanelDetailRow label="发文单位" value={doc.fromOrg} />
      <PanelDetailRow label="收文时间" value={doc.receiveTime?.slice(0, 16)} />
      <PanelDetailRow label="内容描述" value={doc.content} />
      <FileBlocks files={itemsOf(doc.files)} />
      <PanelDivider />
      <PanelDetailRow label="登记人" value={doc.receivePerson?.name} />
      <PanelDetailRow label="登记时间" value={doc.createTime?.slice(0, 16)} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  link: { fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.accent },
});
