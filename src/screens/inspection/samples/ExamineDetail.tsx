/*
 * Shows one inspection for reading and connects it to the actions that a sheet offers. The outer
 * component gives SheetDetail the functions to read, edit, delete and share the sheet, and
 * SheetDetail passes the loaded sheet to Details. There the kind of inspection selects the
 * wording, the type of sample selects the rows about it, and the status decides whether a result
 * can still be entered.
 */
import { StyleSheet } from "react-native";
import { NoteText, PanelDetailRow, PanelImageList } from "@/components/detail";
import {
  PanelButtonCell,
  PanelCaption,
  PanelDivider,
  PanelSection,
  ProjectWeather,
} from "@/components/form";
import { ExamineStatusMap } from "@/components/maps";
import { PanelFileList } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { withModels } from "../goodsModel";
import { SheetDetail } from "../SheetDetail";
import inspectStore, { type InspectSheet, mayChangeInspect } from "./InspectStore";
import { formRouteOf, InspectTargetType, InspectType, kindOf } from "./inspectEnums";

/**
 * Callers must reckon with a kind that has no label: the title is then left without its suffix.
 */
const kindLabel = (inspectType?: string | null) => getListLabel(inspectType, InspectType);

/**
 * Makes the card's text in two lines, the first with the type of sample and the kind of
 * inspection, the second with the goods and their models.
 */
function cardOf(sheet: InspectSheet) {
  const { targetType, inspectType, inspectObject: object, fileList } = sheet;
  // Without a label the type is left blank, since the template below would otherwise print the
  // word undefined.
  const target = getListLabel(targetType, InspectTargetType) ?? "";
  const goods = withModels(object?.name, object?.models, ["(", ",", ")"]);
  return {
    title: "检验",
    description: `类型：${target} ${kindLabel(kindOf(inspectType))}\n 物料：${goods}`,
    files: fileList,
  };
}

/** An inspection to be read; its result may still be to come. */
export default function ExamineDetail({ navigation, params }: ScreenProps<"ExamineDetail">) {
  const { id, board, type } = params;
  // Until the sheet is loaded, the kind from the route parameters stands in for its own. With no
  // label there is no title either, rather than the bare suffix.
  const titleOf = (sheet?: InspectSheet) => {
    const label = kindLabel(sheet?.inspectType ?? type);
    return label && `${label}详情`;
  };
  // Any filter object in board, even an empty one, makes the page read only, while false or
  // nothing does not. The edit form gets an onDeleted that closes this page too, because the sheet
  // it shows is gone once it is deleted there.
  return (
    <SheetDetail
      id={id}
      read={() => inspectStore.getProjectInspectSheet(id)}
      isReadOnly={Boolean(board)}
      mayChange={mayChangeInspect}
      edit={({ inspectType }) =>
        navigation.navigate(formRouteOf(inspectType), { id, onDeleted: () => navigation.goBack() })
      }
      remove={() => inspectStore.projectInspectSheetDelete(id)}
      deletedText="检验单删除成功"
      cardOf={cardOf}
      findAddress={() => inspectStore.shareInspectSheet(id)}
      goneText="该条记录已被删除"
      titleOf={titleOf}
    >
      {(sheet, { memberId }) => <Details sheet={sheet} isMember={memberId !== ""} />}
    </SheetDetail>
  );
}

/**
 * Draws the rows of a loaded sheet. isMember is true when SheetDetail reports a member id that is
 * not empty, and it is needed for changing the result.
 */
function Details({ sheet, isMember }: { sheet: InspectSheet; isMember: boolean }) {
  const navigation = useNavigation();
  const { inspectObject: object, status, inspectType } = sheet;
  // Whatever is not "Witness" gets the other wording, such as 检验人 in place of 见证人.
  const isWitness = inspectType === "Witness";
  const isPiece = sheet.targetType === "Piece";
  // Shown as the kind and also passed on as the title of the result screen, whose route entry has
  // none of its own.
  const kind = kindLabel(kindOf(inspectType));
  const id = sheet.id ?? "";
  // Made into plain lists first, so that the length tests below can leave out a section without
  // files.
  const testFiles = itemsOf(sheet.testFiles);
  const fileList = itemsOf(sheet.fileList);
  // One text for each model. A quantity of 20 with the unit 根 and the name A1 gives "20根（A1）";
  // without a unit of its own the model takes that of the object. Without a quantity only "（A1）"
  // is left, and a model with neither gives "", which is filtered out before the lines are joined.
  const quantities = itemsOf(object?.models).map(
    ({ name, quantity, unit }) =>
      `${quantity ? `${quantity}${unit || object?.unit || ""}` : ""}${name ? `（${name}）` : ""}`,
  );
  // Only a sheet with a source gets a handler, which opens the record of the goods. The row reads
  // 无 without a source, and 进场验收 when the source has no name.
  const openSource = sheet.hasSource
    ? () => navigation.navigate("MaterialsRecordDetail", { sheetId: sheet.sourceId ?? "" })
    : undefined;
  // The weather goes by the finishing time of a witnessed inspection, if it has one, and otherwise
  // by the sampling time. Times are cut to 16 characters, which in the form YYYY-MM-DD HH:mm:ss
  // ends after the minutes. While the status is "Ongoing", a member gets the button to change it
  // and the report number stays hidden; with any other status it is the reverse.
  return (
    <>
      <ProjectWeather
        id={sheet.project?.id}
        date={(isWitness && sheet.finishTime) || sheet.sampleTime}
      />
      <PanelDivider />
      <PanelCaption title="基本信息" />
      <PanelDetailRow label="检验类型" value={kind} />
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
      <PanelDetailRow label="数量" value={quantities.filter(Boolean).join("\n")} />
      <PanelDivider />
      <PanelCaption title={isWitness ? "检验结果" : "检查结果"} />
      <PanelDetailRow
        label="结论"
        value={getListLabel(status, ExamineStatusMap)}
        stateColor={getListColor(status, ExamineStatusMap)}
        after={
          isMember &&
          status === "Ongoing" && (
            <PanelButtonCell
              isSolid
              text="变更 >"
              height={24}
              color={colors.accent}
              onPress={() => navigation.navigate("ExamineChangeStatus", { id, title: kind })}
            />
          )
        }
      />
      <PanelDetailRow label="取样信息" value={sheet.sampleInfo} />
      <PanelDetailRow label="检测项目" value={sheet.witnessItem} />
      {status !== "Ongoing" && <PanelDetailRow label="报告编号" value={sheet.testNo} />}
      {testFiles.length > 0 && <PanelFileList label="试验报告及附件" files={testFiles} />}
      {fileList.length > 0 && (
        <PanelSection title="现场图片">
          <PanelImageList files={fileList} />
        </PanelSection>
      )}
      <NoteText title="备注" text={sheet.remark} />
    </>
  );
}

const styles = StyleSheet.create({ link: { color: colors.accent } });
