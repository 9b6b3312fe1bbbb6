/*
 * Shows one patrol sheet for reading, from place and weather through progress, safety and quality
 * to the problems found. The page loads the sheet by the id in its params and hands each part to a
 * component of its own. A check that wasn't needed leaves out its whole section, heading included,
 * while a missing answer inside a section that is shown mostly reads 未填写. Nothing here changes the
 * sheet.
 */
import { Image, ScrollView, StyleSheet, View } from "react-native";
import { PanelDetailRow, PanelFormRow, PanelImageList } from "@/components/detail";
import { PanelCaption, PanelDivider, PanelSelect } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { DealTypeMap, DealTypeNewMap, ProblemTypeMap } from "@/components/maps";
import { type ItemOf, itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import patrolDayStore, { type PatrolDaySheet } from "./PatrolDayDetailStore";

const UNKNOWN = "未填写";

/**
 * Tests the type and not the truth of the count, so that zero is shown as 0人 and just a missing
 * number becomes 未填写.
 */
const people = (count: number | null | undefined) =>
  typeof count === "number" ? `${count}人` : UNKNOWN;

/** Records keep the wind as a number, or as the whole text. */
const weatherText = (weather: PatrolDaySheet["weather"]) =>
  weather
    ? `${weather.desc ?? ""} ${weather.temperature ?? ""} 风力${weather.wind?.replace("风力", "") ?? ""}`
    : "";

/**
 * Each `flag` is a field of the quality check, and `as const` keeps the names literal so that they
 * can index it. True is the good answer throughout, even where the label asks about problems: a
 * true `isSpecialManPass` reads 无问题.
 */
const qualityRows = [
  { label: "设备材料构配件", flag: "isStuffPass", yes: "合格", no: "不合格" },
  {
    label: "关键部分、工序施工过程",
    flag: "isProcedurePass",
    yes: "符合规范要求",
    no: "不符合规范要求",
  },
  { label: "质检人员是否到位", flag: "isQualityManPass", yes: "到位", no: "不到位" },
  { label: "特种作业人员是否存在问题", flag: "isSpecialManPass", yes: "无问题", no: "存在问题" },
] as const;

/** Patrols of every age are shown here. */
const dealTypes = [...DealTypeMap, ...DealTypeNewMap];

/**
 * The headings are pictures. The bundler resolves `require` while building, so each path has to be
 * written out as a literal and can't be put together from a name.
 */
const sections = {
  site: require("@/assets/brl/images/calendar/patrol_site.png"),
  progress: require("@/assets/brl/images/calendar/patrol_progress.png"),
  safety: require("@/assets/brl/images/calendar/patrol_safe.png"),
  quality: require("@/assets/brl/images/calendar/patrol_quality.png"),
};

/**
 * In React Native a required image is a number, hence the type.
 */
const Section = ({ picture }: { picture: number }) => (
  <>
    <PanelDivider />
    <View style={styles.section}>
      <Image source={picture} style={styles.tag} />
    </View>
  </>
);

/** What a patrol found at one work face, to be read. */
export default function ProjectPatrolDay({ params }: ScreenProps<"ProjectPatrolDay">) {
  const { sheetId } = params;
  // `data` is empty until the sheet has arrived, so the parts below are drawn only with a sheet in
  // hand and needn't check for one.
  const { data, frame } = useLoad(() => patrolDayStore.getProjectPatrolDay(sheetId), sheetId);
  return (
    <TimeLoadingForPage {...frame}>
      {data && (
        <ScrollView>
          <Place sheet={data} />
          <Progress check={data.progressCheck} />
          <Safety check={data.securityCheck} />
          <Quality check={data.qualityCheck} />
          <Problems problems={itemsOf(data.problems)} />
          <PanelDivider />
        </ScrollView>
      )}
    </TimeLoadingForPage>
  );
}

/**
 * The one part that is drawn for every sheet, as it has no `isNeedCheck` to hide it. An empty
 * description reads 未填写, and without photos the image list is left out.
 */
const Place = ({ sheet }: { sheet: PatrolDaySheet }) => {
  const photos = itemsOf(sheet.photos);
  return (
    <>
      <PanelDetailRow label="项目" value={sheet.project?.name} />
      <PanelDetailRow label="天气情况" value={weatherText(sheet.weather)} />
      <PanelDetailRow label="单位工程" value={sheet.unitEngineer?.name} />
      <PanelDetailRow label="具体位置" value={sheet.location} />
      <PanelDetailRow label="施工作业" value={sheet.job} />
      <Section picture={sections.site} />
      <PanelDetailRow label="现场描述" value={sheet.desc || UNKNOWN} />
      {photos.length > 0 && <PanelImageList files={photos} />}
    </>
  );
};

const Progress = ({ check }: { check: PatrolDaySheet["progressCheck"] }) => {
  // Covers both a missing check and one marked as not needed, so neither shows a heading with
  // nothing under it.
  if (!check?.isNeedCheck) return null;
  // Each device becomes its name and number, so 水泵 with a quantity of 2 reads 水泵2台. With no
  // devices the joined text is empty and the row falls back to 未填写.
  const devices = itemsOf(check.devices).map(({ name, quantity }) => `${name}${quantity}台`);
  return (
    <>
      <Section picture={sections.progress} />
      <PanelFormRow label="管理人员数量" value={people(check.manageMan)} />
      <PanelFormRow label="施工人员数量" value={people(check.builderMan)} />
      <PanelFormRow label="设备信息" valueMultiple value={devices.join(",") || UNKNOWN} />
    </>
  );
};

const Safety = ({ check }: { check: PatrolDaySheet["securityCheck"] }) => {
  // Has to stay above the early return: hooks must run in the same order at each render, and a
  // check that appears later would change their number.
  const navigation = useNavigation();
  if (!check?.isNeedCheck) return null;
  // Rebuilt as plain objects holding just what the next screen is given. Missing names become
  // empty strings, while `isPass` is passed on unchanged.
  const dangers = itemsOf(check.dangers).map(({ dangerSource, items }) => ({
    dangerSource: { name: dangerSource?.name ?? "" },
    items: itemsOf(items).map(({ checkItem, isPass }) => ({
      checkItem: { name: checkItem?.name ?? "" },
      isPass,
    })),
  }));
  // Without dangers this is an empty string, which the row below turns into 未填写.
  const names = dangers.map(({ dangerSource }) => dangerSource.name).join(",");
  // The items travel in the navigation params, so the next screen gets what was loaded here. The
  // row that calls this is shown only if there is at least one danger.
  const openItems = () =>
    navigation.push("PatrolSheetDetail", {
      pageType: "viewCheckItem",
      title: "安全检查项",
      dangers,
    });
  return (
    <>
      <Section picture={sections.safety} />
      <PanelFormRow label="危险源名称" valueMultiple value={names || UNKNOWN} />
      {dangers.length > 0 ? (
        <PanelSelect
          title="安全检查项"
          value="查看详情"
          textColor={colors.accent}
          onPress={openItems}
        />
      ) : (
        <PanelFormRow label="安全检查项" value={UNKNOWN} />
      )}
    </>
  );
};

const Quality = ({ check }: { check: PatrolDaySheet["qualityCheck"] }) => {
  if (!check?.isNeedCheck) return null;
  return (
    <>
      <Section picture={sections.quality} />
      {qualityRows.map(({ label, flag, yes, no }) => {
        const isPass = check[flag];
        // A question without an answer gets no row. Without this line null would count as false
        // and be shown as a failure, such as 不合格.
        if (isPass === null) return null;
        return (
          <PanelFormRow
            key={flag}
            label={label}
            value={isPass ? yes : no}
            color={isPass ? colors.accent : undefined}
          />
        );
      })}
    </>
  );
};

/** What was found, and what was done about it. */
const Problems = ({ problems }: { problems: readonly ItemOf<PatrolDaySheet["problems"]>[] }) => {
  // No problems means no caption either, so the page doesn't suggest an empty list.
  if (problems.length === 0) return null;
  return (
    <>
      <PanelDivider />
      <PanelCaption title="存在的问题" />
      {problems.map(({ type, desc, dealType }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they have no id here
        <View key={index} style={styles.problem}>
          <PanelDetailRow label="问题类型" value={getListLabel(type, ProblemTypeMap) ?? "问题"} />
          <PanelDetailRow label="问题描述" value={desc} />
          <PanelDetailRow
            label="处理措施"
            value={getListLabel(dealType, dealTypes)}
            stateColor={colors.orange}
          />
        </View>
      ))}
    </>
  );
};

const styles = StyleSheet.create({
  section: { paddingVertical: getPixel(10), backgroundColor: colors.white },
  problem: { borderBottomWidth: 1, borderColor: colors.line },
  tag: { width: getPixel(96), height: getPixel(26) },
});
