import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelDetailProblems, PanelDetailRow, PanelImageList } from "@/components/detail";
import { PanelCaption, PanelDivider, ProjectWeather } from "@/components/form";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { PanelFileRow, thumbnailOf } from "@/components/media";
import { askToDelete } from "@/components/record";
import { shareRecord } from "@/components/record/shareRecord";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { projectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { generateName } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { useDetailMenu, useRefreshDetail } from "../useDetailMenu";
import { deleteWorks } from "./deleteWorks";
import lotAcceptStore, { isOlder, type LotAcceptSheet, mayChangeWorks } from "./LotAcceptStore";
import { type CheckPoint, formOf } from "./worksFields";

function share(sheet: LotAcceptSheet) {
  const { unitEngineer, location, content, type, files } = sheet;
  const picture = itemsOf(files).find(({ fileType }) => fileType === "Pic");
  return shareRecord(
    {
      title: "工程验收",
      description: `部位: ${unitEngineer?.name ?? ""} ${location ?? ""}\n内容: ${content ?? ""}${type ?? ""}`,
      thumbnail: picture ? thumbnailOf(picture, 100) : "",
    },
    () => lotAcceptStore.shareEngineerAccept(sheet.id ?? ""),
  );
}

function actionsOf(sheet: LotAcceptSheet | null | undefined, navigation: Navigation) {
  if (!sheet?.id || sheet.deleted) return [];
  const { id } = sheet;
  if (!mayChangeWorks(sheet, projectScope(sheet.project))) return [];
  const remove = async () => {
    if (await deleteWorks(id)) navigation.goBack();
  };
  const edit = () => navigation.replace(formOf(sheet), { id });
  return [
    { text: "编辑", press: edit },
    { text: "分享给微信好友", press: () => void share(sheet) },
    { text: "删除", press: () => askToDelete(remove) },
  ];
}

/** An acceptance of works to be read. */
export default function LotAcceptDetail({
  navigation,
  params,
}: ScreenProps<"LotAcceptDetail" | "AcceptLotDetail">) {
  const id = params.sheetId ?? params.id ?? "";
  const { data, reload, ...state } = useLoad(() => lotAcceptStore.getProjectLotAcceptSheet(id), id);
  useRefreshDetail(reload);
  useDetailMenu(params.board ? [] : actionsOf(data, navigation));
  return (
    <View style={styles.page}>
      <TimeLoadingForPage timeFirstLoad {...state} reload={reload}>
        {data?.id && !data.deleted ? (
          <ScrollView>
            <Details sheet={data} />
          </ScrollView>
        ) : (
          <EmptyView text="验收已删除" />
        )}
      </TimeLoadingForPage>
    </View>
  );
}

function Details({ sheet }: { sheet: LotAcceptSheet }) {
  const people = itemsOf(sheet.supervisors).map(({ name }) => name ?? "");
  const points = itemsOf(sheet.checkItems);
  const sorted = [
    ...points.filter(({ isMaster }) => isMaster === true),
    ...points.filter(({ isMaster }) => isMaster !== true),
  ];
  const problems = itemsOf(sheet.problems);
  const files = itemsOf(sheet.files);
  const pictures = files.filter(({ fileType }) => fileType === "Pic");
  return (
    <>
      <ProjectWeather id={sheet.project?.id ?? undefined} />
      <PanelDivider />
      <PanelDetailRow label="单位工程" value={sheet.unitEngineer?.name} />
      <PanelDetailRow label="验收部位" value={sheet.location} />
      {isOlder(sheet) ? (
        <PanelDetailRow label="分部分项" value={sheet.divisionEngineer} />
      ) : (
        <>
          <PanelDetailRow label="验收类型" value={sheet.type} />
          <PanelDetailRow label="验收内容" value={sheet.content} />
        </>
      )}
      <PanelDetailRow label="施工单位" value={sheet.buildOrg?.companyName} />
      <PanelDetailRow label={"是否隐蔽\n工程"} value={sheet.isHidden ? "是" : "否"} />
      <PanelDetailRow label={"验收人\n（监理）"} value={generateName(people, 3)} />
      <PanelDetailRow label={"验收人\n（其他）"} value={sheet.otherAcceptPerson} />
      <PanelDetailRow label="验收时间" value={sheet.acceptTime?.slice(0, 16)} />
      {sorted.length > 0 && (
        <>
          <PanelDivider />
          <PanelCaption title="检查项" />
          <View style={styles.points}>
            {sorted.map((point, index) => (
              <PointText key={String(index)} point={{ ...point, name: point.name ?? "" }} />
            ))}
          </View>
        </>
      )}
      {problems.length > 0 && (
        <>
          <PanelDivider />
          <PanelDetailProblems title="发现问题" list={problems} />
        </>
      )}
      {files.length > 0 && (
        <>
          <PanelDivider />
          <PanelCaption title="图片及附件" />
          {pictures.length > 0 && <PanelImageList files={pictures} />}
          {files
            .filter((file) => !pictures.includes(file))
            .map((file) => (
              <PanelFileRow key={file.uri} file={file} />
            ))}
        </>
      )}
      <PanelDivider />
      <PanelCaption title="验收结果" />
      <PanelDetailRow
        label="结论"
        value={sheet.isPass ? "合格" : "不合格"}
        valueStyle={{ color: sheet.isPass ? colors.green : colors.red }}
      />
      <PanelDetailRow label="意见" value={sheet.remark} />
    </>
  );
}

function verdictOf({ isPass }: CheckPoint) {
  if (isPass === true) return { text: "通过", color: colors.green };
  return isPass === false
    ? { text: "不通过", color: colors.red }
    : { text: "未检查", color: colors.textHint };
}

function PointText({ point }: { point: CheckPoint }) {
  const { text, color } = verdictOf(point);
  return (
    <CustomText selectable style={styles.point}>
      【{point.isMaster ? "主控项" : "一般项"}】{point.name}
      <CustomText style={{ color }}>({text})</CustomText>
      {point.desc ? `, 备注: ${point.desc}` : ""}
    </CustomText>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  points: {
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    backgroundColor: colors.white,
  },
  point: { fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.title },
});
