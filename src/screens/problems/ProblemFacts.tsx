/*
 * Turns a problem into labelled rows, replacing codes with the labels of the maps and taking the
 * colours of severity and status from the same maps. It reads its props and changes nothing.
 * `isDangerous` swaps the rows about type and place: a dangerous work shows its own type, units
 * and location, any other problem its type, unit and part.
 */
import { WideLabelRow } from "@/components/detail";
import {
  DealTypeNewMap,
  ProblemSeverityMap,
  ProblemSourceTypeMap,
  ProblemStatusListMap,
  ProblemTypeMap,
  qualityTypeMap,
} from "@/components/maps";
import { itemsOf } from "@/core/data/graphql";
import { getListColor, getListLabel } from "@/core/utils/lists";
import type { ProblemSheet } from "./ProblemStore";

/**
 * The problem must be loaded already, since nothing is fetched here.
 */
interface Props {
  problem: ProblemSheet;
  /** Shown as the problem of a dangerous work. */
  isDangerous: boolean;
}

/** What is known of a problem, line by line. */
export function ProblemFacts({ problem, isDangerous }: Props) {
  // The work may be missing, hence the optional chaining wherever it is used.
  const { type, severity, status, dangerousEngineer: work } = problem;
  const workType = work?.dangerousEngineerType?.name;
  // A work can span several units. Units A and B with the location roof read "A,B roof" in the row
  // below.
  const units = itemsOf(work?.unitEngineers).map(({ name }) => name);
  // Any level but General, a missing one included, counts as a dangerous work: the level then
  // reads 危大工程, and the hazard type comes from the work instead of `hiddenTypeName`.
  const isGeneral = problem.hiddenDangerLevelName === "General";
  // Only the measure's description has a text of its own for a missing value, and `||` gives it to
  // an empty string as well.
  return (
    <>
      <WideLabelRow
        label="问题来源"
        value={getListLabel(problem.sourceType, ProblemSourceTypeMap)}
      />
      {!isDangerous && <WideLabelRow label="问题类型" value={getListLabel(type, ProblemTypeMap)} />}
      {!isDangerous && type === "Security" && (
        <>
          <WideLabelRow label="隐患级别" value={isGeneral ? "一般危险源" : "危大工程"} />
          <WideLabelRow label="隐患类型" value={isGeneral ? problem.hiddenTypeName : workType} />
        </>
      )}
      {type === "Quality" && (
        <WideLabelRow label="质量分类" value={getListLabel(problem.qualityType, qualityTypeMap)} />
      )}
      <WideLabelRow
        label="严重程度"
        value={getListLabel(severity, ProblemSeverityMap)}
        stateColor={getListColor(severity, ProblemSeverityMap)}
      />
      {isDangerous ? (
        <>
          <WideLabelRow label="危大类型" value={workType} />
          <WideLabelRow label="位置" value={`${units.join(",")} ${work?.location ?? ""}`} />
        </>
      ) : (
        <>
          <WideLabelRow label="单位工程" value={problem.unitEngineer?.name} />
          <WideLabelRow label="问题部位" value={problem.location} />
        </>
      )}
      <WideLabelRow
        label="问题状态"
        value={getListLabel(status, ProblemStatusListMap)}
        stateColor={getListColor(status, ProblemStatusListMap)}
      />
      <WideLabelRow label="措施类型" value={getListLabel(problem.dealType, DealTypeNewMap)} />
      <WideLabelRow label="措施描述" value={problem.dealDesc || "未填写"} />
      <WideLabelRow label="限期整改" value={problem.limitTime} />
      <WideLabelRow label="施工单位" value={problem.buildOrg?.companyName} />
      <WideLabelRow label="施工方负责人" value={problem.conUser} />
      <WideLabelRow label="发现人" value={problem.discoverPerson?.name} />
      <WideLabelRow label="发现时间" value={problem.discoveryTime} />
    </>
  );
}
