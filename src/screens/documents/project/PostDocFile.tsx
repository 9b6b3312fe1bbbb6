import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomButton, CustomButtonBorder, FootButtons } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { PanelSelect } from "@/components/form";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { openPreview } from "@/components/media";
import { singleRequest } from "@/components/record";
import { askFirst } from "@/components/record/askFirst";
import { OfficePage, type OfficePageRef, WebPage } from "@/components/web";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import postDocStore, { type PostDoc } from "./PostDocStore";

/** The office file of an outgoing document, on which it is committed and approved. */
export default function PostDocFile({ navigation, params }: ScreenProps<"PostDocFile">) {
  const { id = "" } = params;
  const { data, reload, ...state } = useLoad(() => postDocStore.getProjectPostDocument(id), id);
  const [request] = useState(singleRequest);
  const [made, setMade] = useState(0);

  const makeAgain = async () => {
    const send = () => postDocStore.projectPostDocumentReCreateFile(id);
    if (!(await request(send, "重新生成中"))) return;
    await reload();
    setMade((count) => count + 1);
    showToast("重新生成成功");
  };
  useHeaderAction(navigation, data ? "重新生成" : null, () =>
    askFirst("将覆盖当前已有内容，确认重新生成？", makeAgain),
  );
  return (
    <View style={styles.page}>
      <TimeLoadingForPage timeFirstLoad {...state} reload={reload}>
        {data ? (
          <OfficeFile
            key={`${data.status} ${made}`}
            navigation={navigation}
            doc={data}
            reload={reload}
          />
        ) : (
          <EmptyView text="该发文已删除" />
        )}
      </TimeLoadingForPage>
    </View>
  );
}

interface Props {
  navigation: Navigation;
  doc: PostDoc;
  reload: () => Promise<void>;
}

function OfficeFile({ navigation, doc, reload }: Props) {
  const [auditor, setAuditor] = useState(doc.auditor);
  const [request] = useState(singleRequest);
  const page = useRef<OfficePageRef>(null);
  const id = doc.id ?? "";
  const me = doc.project?.myMember?.id;
  const commits = Boolean(me) && doc.status === "WaitCommit" && doc.submitter?.id === me;
  const audits = Boolean(me) && doc.status === "WaitAudit" && doc.auditor?.id === me;
  const files = itemsOf(doc.files);

  const chooseAuditor = () =>
    navigation.push("RadioProjectContact", {
      projectId: doc.project?.id ?? undefined,
      appCode: "P_1900",
      memberValue: auditor ? [{ id: auditor.id ?? "" }] : [],
      confirm: ([member]) => {
        if (!member) return showToast("必须选择一位成员");
        setAuditor({ id: member.id, name: member.name });
        navigation.navigate("PostDocFile", { id }, navigation.key);
      },
    });

  /** What was changed on the page has to be there before anybody passes it on. */
  const sendSaved = (send: () => Promise<unknown>) =>
    request(async () => {
      await page.current?.save();
      return send();
    });
  const commit = async () => {
    const auditorId = auditor?.id;
    if (!auditorId) return showToast("请选择审核人");
    if (!(await sendSaved(() => postDocStore.projectPostDocumentCommit(id, auditorId)))) return;
    showToast("提交成功");
    emit("refreshList");
    reload();
  };
  const audit = async (isPass: boolean) => {
    const send = () => postDocStore.projectPostDocumentAudit(id, me ?? "", isPass);
    if (!(await sendSaved(send))) return;
    showToast("操作成功");
    navigation.goBack();
    emit("refreshMineAudit");
    emit("refreshList");
  };
  const openFiles = () => {
    if (files.length === 1) openPreview(navigation, files);
    else navigation.navigate("PostDocFileList", { id });
  };

  return (
    <>
      {commits || audits ? (
        <OfficePage ref={page} uri={doc.file?.uri ?? ""} />
      ) : (
        <WebPage uri={doc.file?.previewUri ?? ""} />
      )}
      {commits && (
        <>
          <PanelSelect title="审核人" value={auditor?.name} onPress={chooseAuditor} />
          <FootButtons>
            <CustomButton text="提交" onPress={commit} />
          </FootButtons>
        </>
      )}
      {audits && (
        <>
          {files.length > 0 && (
            <PanelSelect title="附件" value={`${files.length}个`} onPress={openFiles} />
          )}
          <FootButtons>
            <CustomButtonBorder text="不通过" onPress={() => audit(false)} />
            <CustomButton text="通过" onPress={() => audit(true)} />
          </FootButtons>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
