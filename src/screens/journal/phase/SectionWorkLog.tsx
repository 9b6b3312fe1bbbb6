/*
 * Shows one phase-work document with its file, and lets its approver pass or refuse it. The load
 * joins the document with the user's member id in the document's project, and the bar compares
 * that id with the approver's to choose between decision buttons, a status line and nothing. A
 * picture goes to a zoom viewer that carries the bar inside it, while other files go to a web page
 * with the bar underneath. Writing a decision and reading an opinion both happen on
 * SectionWorkLogDetail; a decision travels there as a callback, so the write itself stays here.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { FontIcon, PressableText, StateOf } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { EmptyView, TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { SectionStatusMap } from "@/components/maps";
import { ZoomViewer } from "@/components/media";
import { useRequest } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import { WebPage } from "@/components/web";
import { ExpoApi } from "@/core/device/ExpoApi";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { ActionBar } from "../document/ActionBar";
import phaseWorkDocStore, { type PhaseWorkDoc } from "./PhaseWorkDocStore";

/**
 * A rejected save is turned into false, so an error and a falsy answer both end in the failure
 * toast and nothing is thrown at the viewer. The time in milliseconds names the picture, so saving
 * it twice gives two names.
 */
async function savePicture(url: string) {
  const saved = await ExpoApi.saveOnlineFile(url, `${Date.now()}.jpg`).catch(() => false);
  showToast(saved ? "保存成功" : "保存失败");
}

interface OpenedDoc extends PhaseWorkDoc {
  /** The member that the user is in its project. */
  me: string;
}

/** A document of the phase work, with its approver's word on it. */
export default function SectionWorkLog({ navigation, params }: ScreenProps<"SectionWorkLog">) {
  const { id } = params;
  // The two reads can't run side by side, because the member id is looked up by the project id
  // that the document brings. Without a document the scope isn't read at all, and the page falls
  // through to its empty view.
  const { data, frame } = useFreshLoad(async () => {
    const doc = await phaseWorkDocStore.getProjectPhaseWorkDocFile(id);
    return doc && { ...doc, me: (await readProjectScope(doc.project?.id)).memberId };
  }, id);
  const request = useRequest();
  const write = useWrite({ isShown: true });
  const isViewing = usePictureOnTop(navigation);

  const download = async () => {
    if (await request(() => phaseWorkDocStore.postPhaseWorkFile(id))) {
      showToast("文件已通过工作通知发送给您");
    }
  };
  // There is no menu until a document with a file has loaded, so the download can't be asked for a
  // document that has none.
  useHeaderMenu(navigation, data?.file ? { 下载文档: download } : null);

  // Nothing is written when a button is pressed: the input page calls `cb` with the remark later,
  // and the status chosen here is sent along with it. The result of `write` goes back through
  // `cb`, and that page closes or stays by it.
  const decide = (status: "Published" | "Rejected") =>
    navigation.navigate("SectionWorkLogDetail", {
      title: "审核意见",
      type: "content",
      cb: (remark) =>
        write(() => phaseWorkDocStore.approvePhaseWorkDocFile(id, { remark, status })),
    });
  const readOpinion = (detail: PhaseWorkDoc) =>
    navigation.navigate("SectionWorkLogDetail", { title: "审核意见", type: "view", detail });

  // The buttons depend on `status`, but the line below them depends on `statusNew`. An approver
  // whose document is at "WaitAudit" gets the buttons and never reaches the line.
  const bar = (doc: OpenedDoc) => {
    const isApprover = doc.approveMember?.id === doc.me;
    if (isApprover && doc.status === "WaitAudit") {
      const refusal = { text: "不通过", onPress: () => decide("Rejected") };
      return <ActionBar text="通过" onPress={() => decide("Published")} refusal={refusal} />;
    }
    // Other members get the link to the opinion only after a decision, while the approver has it
    // whenever this line is drawn. With a `statusNew` of "WaitAudit", for example, another member
    // sees the state alone.
    const isDecided = doc.statusNew === "Rejected" || doc.statusNew === "Published";
    if (!doc.statusNew && !doc.isArchive) return null;
    return (
      <View style={styles.bar}>
        <StateOf value={doc.statusNew} map={SectionStatusMap} />
        {(isApprover || isDecided) && (
          <View style={styles.link}>
            <PressableText textStyle={styles.linkText} onPress={() => readOpinion(doc)}>
              审批意见
            </PressableText>
            <FontIcon name="right" size={getPixel(12)} color={colors.accent} />
          </View>
        )}
      </View>
    );
  };
  const content = (doc: OpenedDoc) => {
    const { file } = doc;
    if (!file) return <EmptyView text="文档不存在" />;
    // Anything but "Pic" is previewed as a web page, a missing file type included.
    if (file.fileType !== "Pic") {
      return <WebPage uri={file.previewUri ?? ""} name={file.fileName} />;
    }
    // The viewer covers the page, so the bar has to be its child to be seen. Closing it leaves the
    // screen, since the page behind it has nothing else to show.
    return (
      <ZoomViewer
        visible={isViewing}
        urls={[file.uri ?? ""]}
        onClose={() => navigation.goBack()}
        onSave={savePicture}
      >
        {bar(doc)}
      </ZoomViewer>
    );
  };
  // The bar is left out here for pictures because the viewer already holds it. A document without
  // a file still gets its bar, under the empty view.
  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <>
          <View style={styles.content}>{content(data)}</View>
          {data.file?.fileType !== "Pic" && bar(data)}
        </>
      ) : (
        <EmptyView text="文档不存在" />
      )}
    </TimeLoadingForPage>
  );
}

/** The viewer lies over every page, so it makes way while another one is open. */
function usePictureOnTop(navigation: ScreenProps<"SectionWorkLog">["navigation"]) {
  const [isOnTop, setOnTop] = useState(true);
  // Pressing the opinion link navigates away, the blur hides the viewer so that the opinion page
  // can be seen, and the focus on return shows it again. Both listeners are removed on unmount, or
  // they would go on setting the state of a page that is gone.
  useEffect(() => {
    const stopFocus = navigation.addListener("focus", () => setOnTop(true));
    const stopBlur = navigation.addListener("blur", () => setOnTop(false));
    return () => {
      stopFocus();
      stopBlur();
    };
  }, [navigation]);
  return isOnTop;
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  bar: {
    height: getPixel(55),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(20),
    backgroundColor: colors.white,
  },
  link: { flexDirection: "row", alignItems: "center", gap: getPixel(4) },
  linkText: { paddingVertical: getPixel(12), fontSize: getPixel(15), color: colors.accent },
});
