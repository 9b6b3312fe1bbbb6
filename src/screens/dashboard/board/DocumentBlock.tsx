/*
 * Draws a chart of the project's filed documents for a chosen period, which usePeriod keeps and
 * the link in the caption changes.
 */
import { useLoad } from "@/components/loading";
import { BoardBlock, BoardChart, PeriodLink } from "./BoardBlock";
import { documentChart } from "./boardCharts";
import kanbanStore from "./ProjectKanbanStore";
import { periodText } from "./periods";
import { usePeriod } from "./usePeriod";

/** How many documents the project has filed. */
export function DocumentBlock({ projectId }: { projectId: string }) {
  const { period, choose, subject } = usePeriod(["All"]);
  const { data, frame } = useLoad(
    (): ReturnType<typeof kanbanStore.getDocumentCount> =>
      kanbanStore.getDocumentCount(projectId, period),
    subject,
  );
  // Block and chart share the height of 230, so what follows doesn't move when the chart takes the
  // place of the loading mark.
  return (
    <BoardBlock
      title="项目资料"
      height={230}
      right={<PeriodLink text={periodText(period)} onPress={choose} />}
      {...frame}
    >
      {() => <BoardChart option={documentChart(data ?? [])} height={230} emptyText="暂无数据" />}
    </BoardBlock>
  );
}
