import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { PanelDetailRow } from "@/components/detail";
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
import { getPixel } from "@/core/utils/metrics";
import type { ProblemSheet } from "./ProblemStore";

const Fact = (props: ComponentProps<typeof PanelDetailRow>) => (
  <PanelDetailRow labelContainerStyle={styles.label} {...props} />
);

interface Props {
  problem: ProblemSheet;
  /** Shown as the problem of a dangerous work. */
  isDangerous: boolean;
}

/** What is known of a problem, line by line. */
export function ProblemFacts({ problem, isDangerous }: Props) {
  const { type, severity, status, dangerousEngineer: work } = problem;
  const workType = work?.dangerousEngineerType?.name;
  const units = itemsOf(work?.unitEngineers).map(({ name }) => name);
  const isGeneral = problem.hiddenDangerLevelName === "General";
  return (
    <>
      <Fact label="问题来源" value={getListLabel(problem.sourceType, ProblemSourceTypeMap)} />
      {!isDangerous && <Fact label="问题类型" value={getListLabel(type, ProblemTypeMap)} />}
      {!isDangerous && type === "Security" && (
        <>
          <Fact label="隐患级别" value={isGeneral ? "一般危险源" : "危大工程"} />
          <Fact label="隐患类型" value={isGeneral ? problem.hiddenTypeName : workType} />
        </>
      )}
      {type === "Quality" && (
        <Fact label="质量分类" value={getListLabel(problem.qualityType, qualityTypeMap)} />
      )}
      <Fact
        label="严重程度"
        value={getListLabel(severity, ProblemSeverityMap)}
        stateColor={getListColor(severity, ProblemSeverityMap)}
      />
      {isDangerous ? (
        <>
          <Fact label="危大类型" value={workType} />
          <Fact label="位置" value={`${units.join(",")} ${work?.location ?? ""}`} />
        </>
      ) : (
        <>
          <Fact label="单位工程" value={problem.unitEngineer?.name} />
          <Fact label="问题部位" value={problem.location} />
        </>
      )}
      <Fact
        label="问题状态"
        value={getListLabel(status, ProblemStatusListMap)}
        stateColor={getListColor(status, ProblemStatusListMap)}
      />
      <Fact label="措施类型" value={getListLabel(problem.dealType, DealTypeNewMap)} />
      <Fact label="措施描述" value={problem.dealDesc || "未填写"} />
      <Fact label="限期整改" value={problem.limitTime} />
      <Fact label="施工单位" value={problem.buildOrg?.companyName} />
      <Fact label="施工方负责人" value={problem.conUser} />
      <Fact label="发现人" value={problem.discoverPerson?.name} />
      <Fact label="发现时间" value={problem.discoveryTime} />
    </>
  );
}

// The longest label stays on one line.
const styles = StyleSheet.create({ label: { width: getPixel(100) } });
