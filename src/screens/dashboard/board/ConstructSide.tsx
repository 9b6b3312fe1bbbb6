import { ActivityBlock } from "./ActivityBlock";
import { DangerBlock } from "./DangerBlock";
import { ProblemBlock } from "./ProblemBlock";

interface Props {
  projectId: string;
  /** Since when the project's problems are counted. */
  start: string;
}

/** What goes on at a project's site. */
export const ConstructSide = ({ projectId, start }: Props) => (
  <>
    <ActivityBlock projectId={projectId} />
    <ProblemBlock title="质量问题" type="Quality" projectId={projectId} start={start} />
    <ProblemBlock title="安全问题" type="Security" projectId={projectId} start={start} />
    <DangerBlock projectId={projectId} />
  </>
);
