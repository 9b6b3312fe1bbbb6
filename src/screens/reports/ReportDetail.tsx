/*
 * Shows one work report with its author, period and answers, and offers its author a menu of
 * actions. The report is loaded by id; if there is none, a notice says that it was deleted. Each
 * stored answer goes through readEntry and is drawn by EntryRow according to its input type. The
 * menu depends on whose report it is, whether it was submitted and what mayChangeReport allows.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { answerText } from "@/components/customForm/answers";
import { PanelDetailRow, PanelImageList } from "@/components/detail";
import { PanelButtonCell, PanelDivider, PanelSelect } from "@/components/form";
import { DefaultAvatar } from "@/components/list";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { PanelFileList } from "@/components/media";
import { useRequest } from "@/components/record";
import { DeletedView } from "@/components/record/DeletedView";
import { shareRecord } from "@/components/record/shareRecord";
import { useDeletion } from "@/components/record/useDeletion";
import { useWrite } from "@/components/record/useWrite";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { type ReportEntry, readEntry } from "./entries";
import { mayChangeReport } from "./mayChangeReport";
import { periodTitle } from "./period";
import reportStore, { type WorkReport } from "./ReportStore";

/**
 * Joins the period and the template's name. A missing time reaches periodTitle as "", and a
 * missing name leaves only the space at the end.
 */
const titleOf = ({ submitTime, workReportApp: template }: WorkReport) =>
  `${periodTitle(template?.cycleSetting, submitTime ?? "")} ${template?.name ?? ""}`;

function share(report: WorkReport) {
  const description = `提交人：${report.staffName ?? ""}\n提交时间：${report.submitTime ?? ""}`;
  const card = { title: titleOf(report), description, thumbnail: "" };
  // The call to the server is passed as a function, so shareRecord decides when it runs.
  shareRecord(card, () => reportStore.shareReport(report.id ?? ""));
}

/** A work report to be read. */
export default function ReportDetail({ navigation, params: { id } }: ScreenProps<"ReportDetail">) {
  const { data, frame } = useFreshLoad(() => reportStore.getWorkReport(id), id);
  const write = useWrite({ isShown: true });
  // A write that gives nothing back ends here, so the user stays on the page and sees no toast.
  // The page is left only after a commit that went through.
  const commit = async () => {
    if (!(await write(() => reportStore.workReportCommit(id)))) return;
    showToast("已提交");
    navigation.goBack();
  };
  const remove = useDeletion(() => reportStore.workReportDelete(id), { toast: "已删除" });
  // While the report loads, staffId is undefined; actions is then undefined as well, so no menu
  // appears early.
  const isOwn = data?.staffId === appStore.staffId;
  // The keys are the menu's captions, in the order in which they are added. A draft that may still
  // be changed gets share, submit, edit and delete; a submitted one that may not gets share alone.
  // Spreading false adds nothing.
  const actions = data && {
    分享到微信: () => share(data),
    ...(!data.isCommit && { 提交: commit }),
    ...(mayChangeReport(data.workReportApp?.otherSetting, data.createTime) && {
      // Passing only the id makes CreateReport go on with this report and not begin a new one.
      编辑: () => navigation.navigate("CreateReport", { id }),
      删除: remove,
    }),
  };
  // Anyone but the author gets null, and with it no way to share either.
  useHeaderMenu(navigation, isOwn && actions ? actions : null);

  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <ScrollView>
          <Head report={data} />
          <PanelDivider />
          {itemsOf(data.sheetData).map((entry) => (
            <EntryRow key={entry.title} entry={readEntry(entry)} />
          ))}
          <PanelDivider height={20} />
        </ScrollView>
      ) : (
        <DeletedView text="该汇报已删除" />
      )}
    </TimeLoadingForPage>
  );
}

const Head = ({ report }: { report: WorkReport }) => {
  const { staffName, isCommit } = report;
  // A submitted report shows when it was committed and a draft when it was saved. The first 16
  // characters are kept, so 2030-05-06 07:08:09 would be shown as 2030-05-06 07:08.
  const time = isCommit
    ? `提交时间: ${report.commitTime?.slice(0, 16) ?? ""}`
    : `保存时间: ${report.saveTime?.slice(0, 16) ?? ""}`;
  return (
    <View style={styles.head}>
      <DefaultAvatar label={staffName} size={44} />
      <View style={styles.texts}>
        <CustomText numberOfLines={1} style={styles.title}>
          {staffName} {titleOf(report)}
        </CustomText>
        <CustomText style={styles.time}>{time}</CustomText>
      </View>
      <PanelButtonCell
        text={isCommit ? "已提交" : "草稿"}
        color={isCommit ? colors.green : colors.orange}
      />
    </View>
  );
};

/**
 * Draws one answer. Pictures, files and online documents without content leave no row, not even
 * their title, while the other types show the title with an empty value.
 */
const EntryRow = ({ entry }: { entry: ReportEntry }) => {
  const navigation = useNavigation();
  const request = useRequest();
  const { inputType, answer } = entry;
  const { text, files } = answer;
  const title = entry.title ?? "";
  // The answer's text holds the document's own address, and the store is asked for one to preview
  // it with at each press. Without an answer the page is not opened.
  const openDocument = async () => {
    const uri = await request.ask(() => reportStore.getPreviewUrl(text));
    if (!uri) return;
    navigation.push("CommonPage", {
      title: "文件预览",
      type: "preview",
      uri,
      fileType: "Other",
      fileName: title,
      transform: false,
    });
  };
  // Hidden inputs are part of the report's data but are not shown to the reader.
  switch (inputType) {
    case "Hidden":
      return null;
    case "Picture":
      // The title gets a row of its own above the pictures, since the image list has no label.
      return files.length > 0 ? (
        <>
          <PanelDetailRow label={title} layout="col" />
          <PanelImageList files={files} />
        </>
      ) : null;
    case "File":
      return files.length > 0 ? <PanelFileList label={title} files={files} /> : null;
    case "DocumentOnline":
      return text ? <PanelSelect title={title} value="打开文档" onPress={openDocument} /> : null;
    // Types without a case of their own are shown as text, so a new one still appears. Only
    // MultiText puts its value below the title.
    default:
      return (
        <PanelDetailRow
          label={title}
          layout={inputType === "MultiText" ? "col" : "row"}
          value={answerText(answer, ", ")}
        />
      );
  }
};

const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: getPixel(6) },
  title: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  time: { fontSize: getPixel(13), color: colors.textSecond },
});
