import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { NoteText, PanelDetailRow, PanelImageList } from "@/components/detail";
import { PanelButtonCell, PanelCaption, PanelDivider, ProjectWeather } from "@/components/form";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { ExamineStatusMap } from "@/components/maps";
import { PanelFileList, thumbnailOf } from "@/components/media";
import { askToDelete } from "@/components/record";
import { shareRecord } from "@/components/record/shareRecord";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import type { ProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { useEvent } from "@/core/utils/useEvent";
import { withModels } from "../goodsModel";
import { useDetailMenu, withScope } from "../useDetailMenu";
import inspectStore, { type InspectSheet, mayChangeInspect } from "./InspectStore";
import { formRouteOf, InspectTargetType, InspectType, kindOf } from "./inspectEnums";

function share(sheet: InspectSheet) {
  const { inspectObject: object, fileList } = sheet;
  const target = getListLabel(sheet.targetType, InspectTargetType) ?? "";
  const kind = getListLabel(kindOf(sheet.inspectType), InspectType);
  const picture = itemsOf(fileList).find(({ fileType }) => fileType === "Pic");
  return shareRecord(
    {
      title: "检验",
      description: `类型：${target} ${kind}\n 物料：${withModels(object?.name, object?.models, ["(", ",", ")"])}`,
      thumbnail: picture ? thumbnailOf(picture, 100) : "",
    },
    () => inspectStore.shareInspectSheet(sheet.id ?? ""),
  );
}

function actionsOf(sheet: InspectSheet, scope: ProjectScope, navigation: Navigation) {
  if (!mayChangeInspect(sheet, scope)) return [];
  const id = sheet.id ?? "";
  const remove = async () => {
    if (await inspectStore.remove(id)) navigation.goBack();
  };
  return [
    { text: "编辑", press: () => navigation.navigate(formRouteOf(sheet.inspectType), { id }) },
    { text: "分享给微信好友", press: () => void share(sheet) },
    { text: "删除", press: () => askToDelete(remove) },
  ];
}

/** An inspection to be read; its result may still be to come. */
export default function ExamineDetail({ navigation, params }: ScreenProps<"ExamineDetail">) {
  const { id, board, type } = params;
  const { data, reload, frame } = useLoad(
    () => withScope(inspectStore.getProjectInspectSheet(id)),
    id,
  );
  useEvent("refreshDetail", reload);
  useDetailMenu(data && !board ? actionsOf(data.sheet, data.scope, navigation) : []);
  const kind = data?.sheet.inspectType ?? type;
  useEffect(() => {
    const label = getListLabel(kind, InspectType);
    navigation.setParams({ title: label ? `${label}详情` : "" });
  }, [navigation, kind]);
  return (
    <View style={styles.page}>
      <TimeLoadingForPage {...frame}>
        {data ? (
          <ScrollView>
            <Details sheet={data.sheet} />
          </ScrollView>
        ) : (
          <EmptyView text="该条记录已被删除" />
        )}
      </TimeLoadingForPage>
    </View>
  );
}

function Details({ sheet }: { sheet: InspectSheet }) {
  const navigation = useNavigation();
  const { inspectObject: object, status, inspectType } = sheet;
  const isWitness = inspectType === "Witness";
  const isPiece = sheet.targetType === "Piece";
  const kindLabel = getListLabel(kindOf(inspectType), InspectType);
  const id = sheet.id ?? "";
  const testFiles = itemsOf(sheet.testFiles);
  const fileList = itemsOf(sheet.fileList);
  const quantities = itemsOf(object?.models).map(
    ({ name, quantity, unit }) =>
      `${quantity ?? ""}${unit || object?.unit || ""}${name ? `（${name}）` : ""}`,
  );
  const openSource = sheet.hasSource
    ? () => navigation.navigate("MaterialsRecordDetail", { sheetId: sheet.sourceId ?? "" })
    : undefined;
  return (
    <>
      <ProjectWeather
        id={sheet.project?.id}
        date={(isWitness && sheet.finishTime) || sheet.sampleTime}
      />
      <PanelDivider />
      <PanelCaption title="基本信息" />
      <PanelDetailRow label="检验类型" value={kindLabel} />
      <PanelDetailRow label="施工单位" value={sheet.buildOrg?.companyName} />
      <PanelDetailRow label={isWitness ? "见证人" : "检验人"} value={sheet.witnessUser?.name} />
      {isWitness && <PanelDetailRow label="施工方" value={sheet.otherWitness} />}
      <PanelDetailRow label="取样时间" value={sheet.sampleTime?.slice(0, 16)} />
      <PanelDetailRow label="送检时间" value={sheet.submissionTime?.slice(0, 16)} />
      <PanelDetailRow label="试验机构" value={sheet.testAgency} />
      <PanelDetailRow
        label="来源"
        value={sheet.hasSource ? sheet.sourceName || "进场验收" : "无"}
        valueStyle={sheet.hasSource && styles.link}
        onPress={openSource}
      />
      <PanelDivider />
      <PanelCaption title="物料信息" />
      <PanelDetailRow label="试件类型" value={getListLabel(sheet.targetType, InspectTargetType)} />
      <PanelDetailRow label="试件名称" value={object?.name} />
      {isPiece ? (
        <>
          <PanelDetailRow label="单位工程" value={object?.unitEngineer?.name} />
          <PanelDetailRow label="工程部位" value={object?.location} />
        </>
      ) : (
        <PanelDetailRow label="品牌" value={object?.brandName} />
      )}
      <PanelDetailRow label="数量" value={quantities.join("\n")} />
      <PanelDivider />
      <PanelCaption title={isWitness ? "检验结果" : "检查结果"} />
      <PanelDetailRow
        label="结论"
        value={getListLabel(status, ExamineStatusMap)}
        stateColor={getListColor(status, ExamineStatusMap)}
        after={
          status === "Ongoing" && (
            <PanelButtonCell
              isSolid
              text="变更 >"
              height={24}
              color={colors.accent}
              onPress={() => navigation.navigate("ExamineChangeStatus", { id, title: kindLabel })}
            />
          )
        }
      />
      <PanelDetailRow label="取样信息" value={sheet.sampleInfo} />
      <PanelDetailRow label="检测项目" value={sheet.witnessItem} />
      {status !== "Ongoing" && <PanelDetailRow label="报告编号" value={sheet.testNo} />}
      {testFiles.length > 0 && <PanelFileList label="试验报告及附件" files={testFiles} />}
      {fileList.length > 0 && (
        <>
          <PanelDivider />
          <PanelCaption title="现场图片" />
          <PanelImageList files={fileList} />
        </>
      )}
      <NoteText title="备注" text={sheet.remark} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  link: { color: colors.accent },
});
