import type { Navigation } from "@/core/navigation/navigation";
import draftBox from "./DraftBoxStore";

interface DraftKind {
  value: string;
  label: string;
  /** Goes on with the record in its own form. */
  open: (navigation: Navigation, id: string, isDangerous?: boolean) => void;
  remove: (id: string) => Promise<unknown>;
}

const openPatrol: DraftKind["open"] = (navigation, sheetId, isDangerous) =>
  navigation.navigate("PatrolSheet", { sheetId, isDangerous });
const deletePatrol = (id: string) => draftBox.deletePatrolSheet(id);

/** The kinds of records that can be saved unfinished, in the order of the filter. */
export const draftKinds: readonly DraftKind[] = [
  { value: "Patrol", label: "巡视", open: openPatrol, remove: deletePatrol },
  {
    value: "Problem",
    label: "问题",
    open: (navigation, draftsId) => navigation.navigate("IssueCreateAndEdit", { draftsId }),
    remove: (id) => draftBox.deleteProblem(id),
  },
  { value: "DangerPatrol", label: "危大巡视", open: openPatrol, remove: deletePatrol },
  {
    value: "DangerAccept",
    label: "危大验收",
    open: (navigation, id) => navigation.navigate("CreateDangerousAccept", { id }),
    remove: (id) => draftBox.deleteAcceptance(id),
  },
];
