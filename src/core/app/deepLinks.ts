import { Linking } from "react-native";
import { askToLeave } from "@/components/record/askFirst";
import type { ParamsOf, RouteName } from "@/core/navigation/navigation";
import { navigationRef, rootNavigation } from "@/core/navigation/rootNavigation";
import { hasUnsaved } from "@/core/navigation/unsaved";

const PREFIX = "brl://";

type Links = { [N in RouteName]?: readonly (string & keyof NonNullable<ParamsOf<N>>)[] };

/**
 * What a link may open, and the ids that it must bring. Anybody can write a link: none leads to a
 * page that grants, joins or signs something, nor to one that shows an address or a title given.
 */
const links: Links = {
  AuditSheet: ["audit_id"],
  BuildCertificate: ["projectId"],
  ExamineDetail: ["id"],
  IssueDetail: ["id"],
  LotAcceptDetail: ["sheetId"],
  MachineryDetail: ["id"],
  MaterialsRecordDetail: ["sheetId"],
  MeetingRecordDetail: ["sheetId"],
  MonthlyMagazine: ["projectId"],
  PatolJournal: ["projectId"],
  PatrolSheetDetail: ["sheetId"],
  PersonalJournal: ["projectId"],
  PostDocDetail: ["id"],
  ReportDetail: ["id"],
  SafeJournal: ["projectId"],
  SectionWorkLog: ["id"],
  SIManageDetail: ["id"],
  SiteDetail: ["id"],
  SupervisorJournal: ["projectId"],
  TaskDetaill: ["id"],
  ViewAnnouncement: ["id"],
  WeeklyNewspaper: ["projectId"],
};

const isId = (text: string | null) => text !== null && /^[\w-]{1,64}$/.test(text);

/** `brl://PatrolSheetDetail?sheetId=7` is that patrol; undefined for what no link may open. */
function targetOf(url: string) {
  const [path = "", query] = url.slice(PREFIX.length).split("?");
  const name = path.split("/").filter(Boolean).at(-1) ?? "";
  const ids = Object.hasOwn(links, name) ? links[name as RouteName] : undefined;
  const given = new URLSearchParams(query);
  if (!ids?.every((id) => isId(given.get(id)))) return undefined;
  return {
    name: name as RouteName,
    params: Object.fromEntries(ids.map((id) => [id, given.get(id)])),
  };
}

let waiting: string | null = null;

function openWaiting() {
  const isSignedIn = navigationRef.getRootState()?.routes[0]?.name === "Main";
  if (!waiting || !isSignedIn) return;
  const target = targetOf(waiting);
  waiting = null;
  if (!target) return;
  const open = () => rootNavigation.push(target.name, target.params as never);
  if (hasUnsaved()) askToLeave(open);
  else open();
}

function take(url: string | null) {
  if (!url?.startsWith(PREFIX)) return;
  waiting = url;
  openWaiting();
}

/** Links into the app open once the user is signed in and at the tabs. */
export function followDeepLinks() {
  Linking.getInitialURL().then(take, () => {});
  const opened = Linking.addEventListener("url", ({ url }) => take(url));
  const stop = navigationRef.addListener("state", openWaiting);
  return () => {
    opened.remove();
    stop();
  };
}
