/*
 * Stacks the supervision blocks of the board in a fixed order and passes each the project id.
 * Nothing is loaded here: the name goes only to the ranking, for its member list, and the start
 * day only to the problem tracking.
 */
import { ArrivalBlock } from "./ArrivalBlock";
import { DocumentBlock } from "./DocumentBlock";
import { LedgerBlock } from "./LedgerBlock";
import { PhaseBlock } from "./PhaseBlock";
import { RankBlock } from "./RankBlock";
import { TrackingBlock } from "./TrackingBlock";

interface Props {
  projectId: string;
  projectName?: string | null;
  /** Since when the project's problems are counted. */
  start: string;
}

/** What supervisors have recorded on a project. */
export const SuperviseSide = ({ projectId, projectName, start }: Props) => (
  <>
    <LedgerBlock projectId={projectId} />
    <ArrivalBlock projectId={projectId} />
    <RankBlock projectId={projectId} projectName={projectName} />
    <PhaseBlock projectId={projectId} />
    <DocumentBlock projectId={projectId} />
    <TrackingBlock projectId={projectId} start={start} />
  </>
);
