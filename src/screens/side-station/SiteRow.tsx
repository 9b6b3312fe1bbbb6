import { RecordRow } from "@/components/list";
import { SiteStatusMap } from "@/components/maps";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { getListColor, getListLabel } from "@/core/utils/lists";
import type { SiteSummary } from "./record/SiteStationRecordStore";

const BLANK = "\u00a0";
const unfinished = ["NotStart", "OnGoing", "WaitCommit", "Rejected"];

interface Props {
  site: SiteSummary;
  /** The member that the user is in the records' project; "" for none. */
  memberId?: string;
  /** A dashboard's filter: records are only read. */
  board?: object;
}

/** One record in the list. It opens where the user goes on with it: the form, the audit, or to read. */
export function SiteRow({ site, memberId, board }: Props) {
  const navigation = useNavigation();
  const { status, workSuperviseType: type, startTime, log } = site;
  const id = site.id ?? "";
  const supervisors = itemsOf(site.supervisorList);
  const me = memberId ?? appStore.project.projectMemberId;

  const open = () => {
    const isSupervisor = supervisors.some((person) => person.memberId === me);
    if (status === "WaitAudit" && log?.auditMember?.id === me) {
      const title = `${startTime?.slice(0, 10) ?? ""}旁站记录`;
      const uri = log?.file?.uri ?? "";
      navigation.navigate("EditSiteLog", { id, uri, title, type: "auditor", memberId: me });
    } else if (unfinished.includes(status ?? "") && isSupervisor) {
      navigation.navigate("SiteEdit", { id });
    } else navigation.navigate("SiteDetail", { id, board });
  };

  return (
    <RecordRow
      tag={type}
      title={`${[site.unitEngineer?.name, site.location, type].filter(Boolean).join(BLANK)}旁站`}
      time={startTime}
      people={`旁站人:${supervisors.map(({ name }) => name).join("、")}`}
      state={getListLabel(status, SiteStatusMap)}
      stateColor={getListColor(status, SiteStatusMap)}
      onPress={open}
    />
  );
}
