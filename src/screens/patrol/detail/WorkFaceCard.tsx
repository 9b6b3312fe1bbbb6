/*
 * Renders one stored work face as a card: its place in the title, then a section for each kind of
 * check. A section depends on the face's own flag for that check, so stored photos or points stay
 * hidden while the flag is off. Safety gets a section per check, the others one each. The lines
 * come from the shared point and result components, so numbering and colours match those of a
 * dangerous work's sheet.
 */
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelDetailRow } from "@/components/detail";
import { PanelCard } from "@/components/form";
import { qualityTypeMap } from "@/components/maps";
import { CrewDetail } from "@/components/record/CrewDetail";
import { type ItemOf, itemsOf } from "@/core/data/graphql";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { verdictOf } from "../certificateVerdict";
import type { PatrolRecord } from "../patrolGql";
import { levelLabel } from "../safetyCheck";
import { DangerPointLines, PointLine, ResultLine } from "./PointLine";
import { SitePhotos } from "./SitePhotos";

/**
 * One entry of the sheet's list, derived from the query's type so that it follows when the query
 * changes.
 */
type Face = ItemOf<PatrolRecord["workFace"]>;

const BLANK = "\u00a0";

const Heading = ({ text }: { text: string }) => (
  <View style={styles.heading}>
    <View style={styles.mark} />
    <CustomText style={styles.headingText}>{text}</CustomText>
  </View>
);

/**
 * The crew is read from the face itself, which is why the whole face is passed on and not a part
 * of it.
 */
const Progress = ({ face }: { face: Face }) => (
  <>
    <Heading text="现场进展" />
    <SitePhotos photos={face.progressPhotos} />
    <PanelDetailRow label="进展情况" value={face.completion} />
    <CrewDetail crew={face} />
  </>
);

const Safety = ({ check }: { check: ItemOf<Face["safetyCheckPoint"]> }) => {
  const level = check.hiddenDangerLevelName;
  // A General check is named after its hidden danger type, the other levels after the dangerous
  // work they checked. A General check with the type 脚手架 is headed "安全检查-脚手架"; if the name is
  // missing, the heading ends at the dash.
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
  // Missing parts become empty text in the title, so a face without a unit still shows the
  // brackets: "【】". Quality points are numbered from 1 through the list and carry the label of
  // their type as the group, whereas safety points start again at 1 in every check.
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
            // Takes text and colour from one lookup so that they cannot disagree; a result without
            // a value reads 过期.
            const { text, color } = verdictOf(result);
            // Name A with certificate B reads "A", four non-breaking spaces and "(B)"; no line
            // break can fall inside that gap.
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
