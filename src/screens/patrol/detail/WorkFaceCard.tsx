import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelDetailRow } from "@/components/detail";
import { PanelCard } from "@/components/form";
import { BuildChiefPositionTypeMap, qualityTypeMap } from "@/components/maps";
import { type ItemOf, itemsOf } from "@/core/data/graphql";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { verdictOf } from "../certificateVerdict";
import type { PatrolRecord } from "../PatrolStore";
import { levelLabel } from "../safetyCheck";
import { DangerPointLines, PointLine, ResultLine } from "./PointLine";
import { SitePhotos } from "./SitePhotos";

type Face = ItemOf<PatrolRecord["workFace"]>;
type Counts = Face["workPerson"];

const BLANK = "\u00a0";

const Heading = ({ text }: { text: string }) => (
  <View style={styles.heading}>
    <View style={styles.mark} />
    <CustomText style={styles.headingText}>{text}</CustomText>
  </View>
);

/** A number, and under it what it is made up of. */
const CountRow = ({ label, count, parts }: { label: string; count: string; parts: string[] }) => (
  <PanelDetailRow label={label} value={[count, ...parts].join("\n")} />
);

const partsOf = (counts: Counts, unit: string) =>
  itemsOf(counts).map(({ name, count }) => `${name ?? ""}:${BLANK}${count ?? 0}${unit}`);

const Progress = ({ face }: { face: Face }) => {
  const managers = itemsOf(face.conManager).map(({ name, position, positionStr }) => {
    const post = getListLabel(position, BuildChiefPositionTypeMap) || positionStr || "";
    return `${name ?? ""}${BLANK}(${post})`;
  });
  const machines = itemsOf(face.conMaterial);
  const machineCount = machines.reduce((sum, { count }) => sum + (count ?? 0), 0);
  return (
    <>
      <Heading text="现场进展" />
      <SitePhotos photos={face.progressPhotos} />
      <PanelDetailRow label="进展情况" value={face.completion} />
      <CountRow label="管理人员" count={`${face.manageMan ?? 0}人`} parts={managers} />
      <CountRow
        label="作业人员"
        count={`${face.builderMan ?? 0}人`}
        parts={partsOf(face.workPerson, "人")}
      />
      {machines.length > 0 && (
        <CountRow
          label="施工机械"
          count={`${machineCount}台`}
          parts={partsOf(face.conMaterial, "台")}
        />
      )}
    </>
  );
};

const Safety = ({ check }: { check: ItemOf<Face["safetyCheckPoint"]> }) => {
  const level = check.hiddenDangerLevelName;
  const name =
    level === "General" ? check.hiddenTypeName : check.dangerousEngineer?.hiddenDangerName;
  return (
    <>
      <Heading text={`安全检查-${name ?? ""}`} />
      <SitePhotos photos={check.photos} />
      <PanelDetailRow label="隐患级别" value={levelLabel(level)} />
      <DangerPointLines points={check.point} />
    </>
  );
};

/** A place of a patrol with what was found there. */
export function WorkFaceCard({ face }: { face: Face }) {
  const { unitEngineer, location, operation } = face;
  return (
    <PanelCard
      titleNumberOfLines={100}
      title={`【${unitEngineer?.name ?? ""}】 ${location ?? ""} ${operation ?? ""}`}
    >
      <PanelDetailRow label="施工单位" value={face.buildOrg?.companyName} />
      {face.isProgressCheck && <Progress face={face} />}
      {face.isSafetyCheck &&
        itemsOf(face.safetyCheckPoint).map((check, index) => (
          <Safety key={String(index)} check={check} />
        ))}
      {face.isQualityCheck && (
        <>
          <Heading text="质量检查" />
          <SitePhotos photos={face.qualityPhotos} />
          {itemsOf(face.qualityCheckPoint).map((point, index) => (
            <PointLine
              key={String(index)}
              point={point}
              number={index + 1}
              group={getListLabel(point.type, qualityTypeMap)}
            />
          ))}
        </>
      )}
      {face.isCertificateCheck && (
        <>
          <Heading text="证书检查" />
          <SitePhotos photos={face.certificatePhotos} />
          {itemsOf(face.cerResult).map((result, index) => {
            const { text, color } = verdictOf(result);
            return (
              <ResultLine
                key={String(index)}
                text={`${result.name ?? ""}${BLANK.repeat(4)}(${result.certificateName ?? ""})`}
                result={text}
                color={color}
              />
            );
          })}
        </>
      )}
    </PanelCard>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingTop: getPixel(14),
    paddingBottom: getPixel(6),
  },
  mark: { width: getPixel(6), height: getPixel(6), backgroundColor: colors.accent },
  headingText: { flex: 1, fontSize: getPixel(15), fontWeight: "bold", color: colors.title },
});
