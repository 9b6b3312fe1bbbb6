/*
 * Lays out a single problem from a check record, read-only, with the project's traces below. The
 * whole problem arrives in the params and nothing is loaded here, so it is as fresh as the record
 * it was opened from. Its type decides the rows in between: "Security" adds the danger level and
 * kind, "Quality" adds the quality class, other types add neither. CompanyFindings sets
 * isSumRecord when the problem belongs to a summary, and that changes how the state is worded.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelImageList, WideLabelRow } from "@/components/detail";
import { PanelCaption, PanelDivider } from "@/components/form";
import {
  DealTypeNewMap,
  ProblemSeverityMap,
  ProblemStatusListMap,
  ProblemTypeMap,
  qualityTypeMap,
} from "@/components/maps";
import { DeletedView } from "@/components/record/DeletedView";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { TraceCard } from "@/screens/problems/TraceCard";
import { finalState } from "./recordState";

/** A problem that a check record keeps, and what the project has done about it. */
export default function SIDetailProblem({
  params: { detail, isSumRecord },
}: ScreenProps<"SIDetailProblem">) {
  // A problem without an id is taken as deleted, even when other fields of it are there.
  if (!detail?.id) return <DeletedView text="该问题已删除" />;
  const { type, severity, status } = detail;
  // Only "General" counts as general. Another level, or none, makes a security problem read as
  // "危大工程", with its kind taken from dangerousEngineer instead of hiddenTypeName.
  const isGeneral = detail.hiddenDangerLevel === "General";
  // In a summary the state is what finalState makes of the whole problem. In a single record it is
  // the problem's own status, looked up in the map, except that "Processing" reads "未解决"; its
  // color still comes from the map's entry for "Processing".
  const state = isSumRecord
    ? finalState(detail)
    : {
        label: status === "Processing" ? "未解决" : getListLabel(status, ProblemStatusListMap),
        color: getListColor(status, ProblemStatusListMap),
      };
  return (
    <ScrollView>
      <View style={styles.head}>
        <CustomText selectable style={styles.desc}>
          {detail.desc?.trim()}
        </CustomText>
      </View>
      {detail.pics?.length ? <PanelImageList files={itemsOf(detail.pics)} /> : null}
      <PanelDivider />
      <WideLabelRow label="问题类型" value={getListLabel(type, ProblemTypeMap)} />
      {type === "Security" && (
        <>
          <WideLabelRow label="隐患级别" value={isGeneral ? "一般危险源" : "危大工程"} />
          <WideLabelRow
            label="隐患类型"
            value={
              isGeneral
                ? detail.hiddenTypeName
                : detail.dangerousEngineer?.dangerousEngineerType?.name
            }
          />
        </>
      )}
      {type === "Quality" && (
        <WideLabelRow label="质量分类" value={getListLabel(detail.qualityType, qualityTypeMap)} />
      )}
      <WideLabelRow
        label="严重程度"
        value={getListLabel(severity, ProblemSeverityMap)}
        stateColor={getListColor(severity, ProblemSeverityMap)}
      />
      <WideLabelRow label="单位工程" value={detail.unitEngineer?.name} />
      <WideLabelRow label="问题部位" value={detail.location} />
      <WideLabelRow label="问题状态" value={state.label} stateColor={state.color} />
      <WideLabelRow label="措施类型" value={getListLabel(detail.dealType, DealTypeNewMap)} />
      <WideLabelRow label="措施描述" value={detail.dealDesc || "未填写"} />
      <WideLabelRow label="施工单位" value={detail.buildOrg?.name} />
      <WideLabelRow label="施工方负责人" value={detail.conUser} />
      <WideLabelRow label="发现时间" value={detail.discoveryTime} />
      <PanelDivider />
      <PanelCaption title="问题跟踪" />
      {itemsOf(detail.problem?.traces).map((trace, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are only ever added to
        <TraceCard key={index} trace={trace} />
      ))}
    </ScrollView>
  );
}

/**
 * The description gets a line height of 24 for a font size of 16, as it can run over several
 * lines.
 */
const styles = StyleSheet.create({
  head: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    backgroundColor: colors.white,
  },
  desc: { fontSize: getPixel(16), lineHeight: getPixel(24), color: colors.title },
});
