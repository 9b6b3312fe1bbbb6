/*
 * Shows a stored acceptance of goods for reading. SheetDetail gets the callbacks for reading,
 * editing, deleting and sharing, most of which lead to siteAcceptStore, and passes the sheet that
 * was read to Details. Details lays out the arrival, the goods, their models, files and
 * inspections; a press on a model opens the screen with everything about it. Nothing is changed
 * here: editing moves on to the form.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { FontIcon } from "@/components/basic";
import { NoteText, PanelImageList, WideLabelRow } from "@/components/detail";
import { PanelCaption, PanelDivider, PanelSection, ProjectWeather } from "@/components/form";
import { EnterStatusMap, GoodsTypeMap } from "@/components/maps";
import { PanelFileList } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { arrivalOf, toModel, withModels } from "../goodsModel";
import { SheetDetail } from "../SheetDetail";
import { InspectSheetItem } from "../samples/InspectSheetItem";
import { InspectType } from "../samples/inspectEnums";
import siteAcceptStore, { mayChangeGoods, type SiteAcceptSheet } from "./SiteAcceptStore";

/** An acceptance of goods to be read. */
export default function MaterialsRecordDetail({
  navigation,
  params,
}: ScreenProps<"MaterialsRecordDetail">) {
  // A sheet opened with a board is read-only, whatever mayChangeGoods would allow.
  const { sheetId, board } = params;
  // Editing replaces this screen instead of being pushed on top, so going back from the form
  // doesn't lead to a detail that was read before the change. The title depends on the type of
  // goods, so there is none until a sheet has been read.
  return (
    <SheetDetail
      id={sheetId}
      read={() => siteAcceptStore.getProjectSiteAcceptSheet(sheetId)}
      isReadOnly={Boolean(board)}
      mayChange={mayChangeGoods}
      edit={() => navigation.replace("AcceptMaterialCreate", { sheetId })}
      remove={() => siteAcceptStore.deletSiteSheet(sheetId)}
      cardOf={({ goods, files }) => ({
        title: "材料进场",
        description: withModels(goods?.name, goods?.models, ["(", ",", ")"]),
        files,
      })}
      findAddress={() => siteAcceptStore.shareSiteAccept(sheetId)}
      goneText="该进场验收记录已被删除"
      titleOf={(sheet) => sheet && arrivalOf(sheet.goods?.goodsType)}
    >
      {(sheet) => <Details sheet={sheet} />}
    </SheetDetail>
  );
}

/**
 * Expects a sheet that has been read, though most of its fields may still be null. Optional
 * chaining passes a missing value on to its row, and itemsOf makes lists out of the nullable
 * collections.
 */
function Details({ sheet }: { sheet: SiteAcceptSheet }) {
  const { goods, enterStatus } = sheet;
  // Only the names are shown, joined with commas; the people named freely in otherAcceptPerson
  // have a row of their own.
  const people = itemsOf(sheet.acceptPersons).map(({ name }) => name);
  // A kind that isn't ticked leaves false or null, which the filter drops. With both ticked the
  // row reads "见证检验平行检验", as they are joined without a separator.
  const kinds = [sheet.isWitness && "见证检验", sheet.isParallel && "平行检验"].filter(Boolean);
  // Turned into lists up here because the section below asks for their length: it appears if there
  // are files or attachments, and each of the two is drawn only when it has something.
  const files = itemsOf(sheet.files);
  const attaches = itemsOf(sheet.attaches);
  // An empty list hides the whole section with its title, so goods without inspections show no
  // bare heading.
  const inspects = itemsOf(sheet.inspects);
  return (
    <>
      <ProjectWeather id={sheet.project?.id} date={sheet.enterTime} />
      <PanelDivider />
      <WideLabelRow label="施工单位" value={sheet.buildOrg?.companyName} />
      <WideLabelRow label="进场时间" value={sheet.enterTime} />
      <WideLabelRow label="验收人（监理）" value={people.join(",")} />
      <WideLabelRow label="验收人（其他）" value={sheet.otherAcceptPerson} />
      <WideLabelRow
        label="进场状态"
        value={getListLabel(enterStatus, EnterStatusMap)}
        stateColor={getListColor(enterStatus, EnterStatusMap)}
      />
      <WideLabelRow label="检验类型" value={kinds.join("")} />
      <PanelDivider />
      <PanelCaption title="物料信息" />
      <WideLabelRow label="类型" value={getListLabel(goods?.goodsType, GoodsTypeMap)} />
      <WideLabelRow label="名称" value={goods?.name} />
      <WideLabelRow label="使用部位" value={goods?.location} />
      <WideLabelRow label="品牌" value={goods?.brandName} />
      <WideLabelRow label="供应商" value={goods?.supplier} />
      <WideLabelRow label="送货单" value={goods?.deliveryNumber} />
      <WideLabelRow label="交易凭证" value={goods?.tradingNumber} />
      {itemsOf(goods?.models).map((model, index) => (
        <ModelBlock key={String(index)} model={toModel(model)} />
      ))}
      {(files.length > 0 || attaches.length > 0) && (
        <PanelSection title="图片及合格证明文件">
          {files.length > 0 && <PanelImageList files={files} />}
          {attaches.length > 0 && <PanelFileList hideLabel files={attaches} />}
        </PanelSection>
      )}
      {inspects.length > 0 && (
        <PanelSection title="检验">
          {inspects.map((inspect) => (
            // Here it is read, whatever became of the sheet that it came with.
            <InspectSheetItem
              key={inspect.id}
              item={{ ...inspect, isCommit: true }}
              tag={getListLabel(inspect.inspectType, InspectType)}
            />
          ))}
        </PanelSection>
      )}
      <NoteText title="备注" text={sheet.remark} />
    </>
  );
}

/**
 * Shows one model in brief, with the divider that sets it off from what is above. The model has
 * been through toModel, so its name and batch number can be compared with an empty string and
 * their rows left out when there is nothing to say. The amount is shown even if it is 0.
 */
function ModelBlock({ model }: { model: ReturnType<typeof toModel> }) {
  // Taken from the context, since Details doesn't pass the navigation of the screen down.
  const navigation = useNavigation();
  return (
    <>
      <PanelDivider height={1} color={colors.line} />
      <Pressable
        accessibilityRole="button"
        style={styles.model}
        onPress={() => navigation.navigate("MaterialsRecordDetailModels", { sheet: model })}
      >
        <View style={styles.rows}>
          <WideLabelRow label="数量" value={`${model.quantity} ${model.unit}`} />
          {model.name !== "" && <WideLabelRow label="型号" value={model.name} />}
          {model.batchNumber !== "" && <WideLabelRow label="出厂编号" value={model.batchNumber} />}
        </View>
        <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
      </Pressable>
    </>
  );
}

/**
 * The rows take the width that is left, which keeps the arrow at the right edge however short the
 * values are.
 */
const styles = StyleSheet.create({
  model: {
    flexDirection: "row",
    alignItems: "center",
    paddingRight: getPixel(20),
    backgroundColor: colors.white,
  },
  rows: { flex: 1 },
});
