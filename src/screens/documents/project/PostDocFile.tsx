/*
 * Opens a document's office file in one of two ways. The submitter of a document waiting to be
 * committed, or the auditor of one waiting for approval, gets the office page with a foot for that
 * step; others get a plain preview. The outer component loads the document and can have its file
 * made again, while the inner one decides the role and sends the commit or verdict. Its key ties
 * the two together: a new status or a new file mounts it afresh.
 */
import { useRef, useState } from "react";
import { useHeaderAction } from "@/components/chrome";
import { PanelSelect } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { openPreview } from "@/components/media";
import { useRequest } from "@/components/record";
import { askFirst } from "@/components/record/askFirst";
import { DeletedView } from "@/components/record/DeletedView";
import { useWrite } from "@/components/record/useWrite";
import {
  type Auditor,
  OfficeFoot,
  OfficePage,
  type OfficePageRef,
  WebPage,
} from "@/components/web";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import postDocStore, { type PostDoc } from "./PostDocStore";

/** The office file of an outgoing document, on which it is committed and approved. */
export default function PostDocFile({ navigation, params }: ScreenProps<"PostDocFile">) {
  const { id = "" } = params;
  const { data, reload, frame } = useLoad(() => postDocStore.getProjectPostDocument(id), id);
  const request = useRequest();
  // Counts the regenerated files. As part of the key below it turns "WaitCommit 0" into
  // "WaitCommit 1", so the view is mounted anew even though the status is the same.
  const [made, setMade] = useState(0);

  const makeAgain = async () => {
    const send = () => postDocStore.projectPostDocumentReCreateFile(id);
    // A failed request stops here and leaves the view alone. The reload must come before the
    // count, or the new view would mount with the old document.
    if (!(await request(send, "重新生成中"))) return;
    await reload();
    setMade((count) => count + 1);
    showToast("重新生成成功");
  };
  useHeaderAction(navigation, data ? "重新生成" : null, () =>
    askFirst("将覆盖当前已有内容，确认重新生成？", makeAgain),
  );
  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <OfficeFile
          key={`${data.status} ${made}`}
          navigation={navigation}
          doc={data}
          reload={reload}
        />
      ) : (
        <DeletedView text="该发文已删除" />
      )}
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  doc: PostDoc;
  reload: () => Promise<void>;
}

function OfficeFile({ navigation, doc, reload }: Props) {
  const write = useWrite();
  const page = useRef<OfficePageRef>(null);
  const id = doc.id ?? "";
  const me = doc.project?.myMember?.id;
  // Without the Boolean check a missing member id would match a missing submitter id. The two
  // lines ask for different statuses, so at most one of them is true.
  const commits = Boolean(me) && doc.status === "WaitCommit" && doc.submitter?.id === me;
  const audits = Boolean(me) && doc.status === "WaitAudit" && doc.auditor?.id === me;
  const files = itemsOf(doc.files);

  const chooseAuditor = (chosen: Auditor | undefined, take: (auditor: Auditor) => void) =>
    navigation.push("RadioProjectContact", {
      projectId: doc.project?.id ?? undefined,
      appCode: "P_1900",
      memberValue: chosen ? [{ id: chosen.id }] : [],
      // Only the first chosen member counts. With none chosen, `take` isn't called and the earlier
      // auditor stays.
      confirm: ([member]) => {
        if (member) take({ id: member.id ?? "", name: member.name ?? "" });
        else showToast("必须选择一位成员");
      },
    });
  const commit = async (auditorId = "") => {
    const isSent = await write(() => postDocStore.projectPostDocumentCommit(id, auditorId));
    if (isSent) showToast("提交成功");
    // Also after a failure: it may have got through.
    reload();
  };
  const audit = async (isPass: boolean) => {
    const send = () => postDocStore.projectPostDocumentAudit(id, me ?? "", isPass);
    // After a failure the screen stays open and reads the document again, so it shows the present
    // status; after a success it closes.
    if (!(await write(send))) return reload();
    showToast("操作成功");
    navigation.goBack();
  };
  const openFiles = () => {
    if (files.length === 1) openPreview(navigation, files);
    else navigation.navigate("PostDocFileList", { id });
  };

  if (!commits && !audits) return <WebPage uri={doc.file?.previewUri ?? ""} />;
  return (
    <>
      <OfficePage ref={page} uri={doc.file?.uri ?? ""} />
      {audits && files.length > 0 && (
        <PanelSelect title="附件" value={`${files.length}个`} onPress={openFiles} />
      )}
      {audits ? (
        <OfficeFoot page={page} audit={audit} />
      ) : (
        <OfficeFoot
          page={page}
          commit={commit}
          chooseAuditor={chooseAuditor}
          auditor={
            doc.auditor?.id ? { id: doc.auditor.id, name: doc.auditor.name ?? "" } : undefined
          }
          missing="请选择审核人"
        />
      )}
    </>
  );
}
