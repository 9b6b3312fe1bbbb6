import { useEffect } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { FontIcon } from "@/components/basic";
import { NoteText, PanelImageList, WideLabelRow } from "@/components/detail";
import { PanelCaption, PanelDivider, ProjectWeather } from "@/components/form";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { EnterStatusMap, GoodsTypeMap } from "@/components/maps";
import { PanelFileList, thumbnailOf } from "@/components/media";
import { askToDelete } from "@/components/record";
import { shareRecord } from "@/components/record/shareRecord";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import type { ProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import { toModel, withModels } from "../goodsModel";
import { InspectSheetItem } from "../samples/InspectSheetItem";
import { useDetailMenu, withScope } from "../useDetailMenu";
import siteAcceptStore, { mayChangeGoods, type SiteAcceptSheet } from "./SiteAcceptStore";

function share(sheet: SiteAcceptSheet) {
  const picture = itemsOf(sheet.files).find(({ fileType }) => fileType === "Pic");
  return shareRecord(
    {
      title: "材料进场",
      description: withModels(sheet.goods?.name, sheet.goods?.models, ["(", ",", ")"]),
      thumbnail: picture ? thumbnailOf(picture, 100) : "",
    },
    () => siteAcceptStore.shareSiteAccept(sheet.id ?? ""),
  );
}

function actionsOf(sheet: SiteAcceptSheet, scope: ProjectScope, navigation: Navigation) {
  if (!mayChangeGoods(sheet, scope)) return [];
  const sheetId = sheet.id ?? "";
  const remove = async () => {
    if (await siteAcceptStore.remove(sheetId)) navigation.goBack();
  };
  return [
    { text: "编辑", press: () => navigation.replace("AcceptMaterialCreate", { sheetId }) },
    { text: "分享给微信好友", press: () => void share(sheet) },
    { text: "删除", press: () => askToDelete(remove) },
  ];
}

/** An acceptance of goods to be read. */
export default function MaterialsRecordDetail({
  navigation,
  params,
}: ScreenProps<"MaterialsRecordDetail">) {
  const { sheetId, board } = params;
  const { data, reload, frame } = useLoad(
    () => withScope(siteAcceptStore.getProjectSiteAcceptSheet(sheetId)),
    sheetId,
  );
  useEvent("refreshDetail", reload);
  useDetailMenu(data && !board ? actionsOf(data.sheet, data.scope, navigation) : []);
  const kind = getListLabel(data?.sheet.goods?.goodsType, GoodsTypeMap);
  useEffect(() => {
    if (kind) navigation.setParams({ title: `${kind}进场` });
  }, [navigation, kind]);
  return (
    <View style={styles.page}>
      <TimeLoadingForPage {...frame}>
        {data ? (
          <ScrollView>
            <Details sheet={data.sheet} />
          </ScrollView>
        ) : (
          <EmptyView text="该进场验收记录已被删除" />
        )}
      </TimeLoadingForPage>
    </View>
  );
}

function Details({ sheet }: { sheet: SiteAcceptSheet }) {
  const { goods, enterStatus } = sheet;
  const people = itemsOf(sheet.acceptPersons).map(({ name }) => name);
  const kinds = [sheet.isWitness && "见证检验", sheet.isParallel && "平行检验"].filter(Boolean);
  const files = itemsOf(sheet.files);
  const attaches = itemsOf(sheet.attaches);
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
        <>
          <PanelDivider />
          <PanelCaption title="图片及合格证明文件" />
          {files.length > 0 && <PanelImageList files={files} />}
          {attaches.length > 0 && <PanelFileList hideLabel files={attaches} />}
        </>
      )}
      {inspects.length > 0 && (
        <>
          <PanelDivider />
          <PanelCaption title="检验" />
          {inspects.map((inspect) => (
            // Here it is read, whatever became of the sheet that it came with.
            <InspectSheetItem key={inspect.id} item={{ ...inspect, isCommit: true }} />
          ))}
        </>
      )}
      <NoteText title="备注" text={sheet.remark} />
    </>
  );
}

function ModelBlock({ model }: { model: ReturnType<typeof toModel> }) {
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

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  model: {
    flexDirection: "row",
    alignItems: "center",
    paddingRight: getPixel(20),
    backgroundColor: colors.white,
  },
  rows: { flex: 1 },
});
