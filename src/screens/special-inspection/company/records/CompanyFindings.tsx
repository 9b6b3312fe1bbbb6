import type { ComponentProps } from "react";
import { PanelDetailRow } from "@/components/detail";
import { useNavigation } from "@/core/navigation/context";
import { RecordFindings } from "../../shared/RecordFindings";
import { ResultRow } from "../../shared/ScoreLine";
import { finalState, isFinal } from "./recordState";
import type { CompanyRecord, RecordProblem } from "./SpecialInspectRecordStore";

interface Props extends Pick<ComponentProps<typeof RecordFindings>, "counts" | "brackets"> {
  record: CompanyRecord;
  /** Of all checkers together: it has a score once nothing is added any more. */
  isSummary: boolean;
  /** Problems show what has become of them in the project. */
  isFollowed: boolean;
}

/** What a record of a company's inspection has come to. */
export function CompanyFindings({ record, isSummary, isFollowed, ...props }: Props) {
  const navigation = useNavigation();
  return (
    <>
      {isSummary && isFinal(record) && (
        <>
          <PanelDetailRow label="提交时间" value={record.submitterTime?.slice(0, 16)} />
          <ResultRow score={record.countInfo?.percentageScore} level={record.level} />
        </>
      )}
      <RecordFindings<RecordProblem>
        {...props}
        record={record}
        tree="SIManageCheckInfo"
        stateOf={isFollowed ? finalState : undefined}
        onOpenProblem={(detail) =>
          navigation.navigate("SIDetailProblem", { detail, isSumRecord: isFollowed })
        }
      />
    </>
  );
}
