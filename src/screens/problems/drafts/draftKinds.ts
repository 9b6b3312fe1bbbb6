import type { Navigation } from "@/core/navigation/navigation";
import siteAcceptStore from "@/screens/inspection/goods/SiteAcceptStore";
import inspectStore from "@/screens/inspection/samples/InspectStore";
import { openInspectDraft } from "@/screens/inspection/samples/openInspectDraft";
import lotAcceptStore from "@/screens/inspection/works/LotAcceptStore";
import draftBox from "./DraftBoxStore";

interface DraftKind {
  value: string;
  label: string;
  /** Goes on with the record in its own form. */
  open: (navigation: Navigation, id: string) => void;
  remove: (id: string) => Promise<unknown>;
}

/** A patrol goes on as what it is, wherever the draft box was opened: the other form would lose it. */
const openPatrol =
  (isDangerous: boolean): DraftKind["open"] =>
  (navigation, sheetId) =>
    navigation.navigate("PatrolSheet", { sheetId, isDangerous });
const deletePatrol = (id: string) => draftBox.deletePatrolSheet(id);

/** The kinds of records that can be saved unfinished, in the order of the filter. */
export const draftKinds: readonly DraftKind[] = [
  { value: "Patrol", label: "巡视", open: openPatrol(false), remove: deletePatrol },
  {
    value: "LotAccept",
    label: "工程验收",
    open: (navigation, id) => navigation.navigate("CreateAccept", { id }),
    remove: (id) => lotAcceptStore.deleteLotSheet(id),
  },
  {
    value: "SiteAccept",
    label: "进场验收",
    open: (navigation, sheetId) => navigation.navigate("AcceptMaterialCreate", { sheetId }),
    remove: (id) => siteAcceptStore.deletSiteSheet(id),
  },
  {
    value: "Inspect",
    label: "检验",
    open: openInspectDraft,
    remove: (id) => inspectStore.projectInspectSheetDelete(id),
  },
  {
    value: "Problem",
    label: "问题",
    open: (navigation, draftsId) => navigation.navigate("IssueCreateAndEdit", { draftsId }),
    remove: (id) => draftBox.deleteProblem(id),
  },
  {
    value: "DangerAccept",
    label: "危大验收",
    open: (navigation, id) => navigation.navigate("CreateDangerousAccept", { id }),
    remove: (id) => draftBox.deleteAcceptance(id),
  },
  { value: "DangerPatrol", label: "危大巡视", open: openPatrol(true), remove: deletePatrol },
];
