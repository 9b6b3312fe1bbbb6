import type { FilterTab } from "@/components/filter";
import { pagedAnswer } from "@/components/list";
import { isSameMinute } from "@/components/record/sendOnce";
import { AppError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { siteChoices, siteQuery } from "../siteFilter";
import {
  AuditSiteGql,
  CheckSiteExistsGql,
  CommitSiteGql,
  CreateSiteGql,
  DeleteSiteGql,
  GetSiteGql,
  GetSiteListGql,
  GetSiteProjectGql,
  ModifySiteGql,
  RecreateLogGql,
  ShareSiteGql,
  SiteMembersGql,
} from "./siteGql";

export type Site = NonNullable<ResultOf<typeof GetSiteGql>["getProjectWorkSupervise"]>;
export type SiteInput = VariablesOf<typeof ModifySiteGql>["site"];
export type NewSiteInput = VariablesOf<typeof CreateSiteGql>["site"];
type SitePage = NonNullable<ResultOf<typeof GetSiteListGql>["getProjectWorkSuperviseList"]>;
export type SiteSummary = ItemOf<SitePage["items"]>;

/** The record sheet that the back end has written, and whether somebody has to approve it. */
export interface RecordSheet {
  id: string;
  uri: string;
  needsAuditor: boolean;
}

interface WithSheet {
  id: string | null;
  log: { file: { uri: string | null } | null } | null;
  project: { projectConfig: { siteAuditFlag: boolean | null } | null } | null;
}

/** What a record says of its sheet, also in the answer to a save. */
export const toSheet = (site: WithSheet | null): RecordSheet => ({
  id: site?.id ?? "",
  uri: site?.log?.file?.uri ?? "",
  needsAuditor: site?.project?.projectConfig?.siteAuditFlag === true,
});

/** Reads and sends the records of works that supervisors stay beside. */
export class SiteStationRecordStore extends BaseStore {
  /** What the list can be narrowed to, and which member the user is in this project; "" for none. */
  async getListContext(projectId: string) {
    const getProject = await this.graphClient.ask(GetSiteProjectGql, {
      id: projectId,
      parentId: "0",
    });
    return {
      choices: siteChoices(itemsOf(getProject?.members), itemsOf(getProject?.breakdownEngineers)),
      memberId: getProject?.myMember?.id ?? "",
    };
  }

  async getProjectSiteStationList(
    page: number,
    {
      projectId,
      tabs,
      isCommit,
    }: { projectId: string; tabs: readonly FilterTab[]; isCommit?: false },
  ) {
    const pageable = { page, size: 10, order: "id|desc" };
    const query = { ...siteQuery(tabs), type: "", projectId, isCommit, pageable };
    return pagedAnswer(await this.graphClient.ask(GetSiteListGql, { query }));
  }

  /** A record, or null once it has been deleted. */
  async getProjectWorkSupervise(id: string): Promise<Site | null> {
    return this.graphClient.ask(GetSiteGql, { id });
  }

  /** The records that say the same as a new one; a colleague may have submitted it meanwhile. */
  async findSent(sent: NewSiteInput) {
    const { projectId, supervisorList, startTime } = sent;
    const supervisorId = supervisorList?.[0];
    const day = startTime?.slice(0, 10);
    const days = { startDate: day, endDate: day };
    const pageable = { page: 0, size: 50, order: "id|desc" };
    const query = { ...days, projectId, supervisorId, type: "", pageable };
    const answer = await this.graphClient.ask(GetSiteListGql, { query });
    return itemsOf(answer?.items).filter(
      (site) =>
        isSameMinute(site.startTime, startTime) &&
        (site.workSuperviseType ?? "") === (sent.workSuperviseType ?? "") &&
        (site.location ?? "") === (sent.location ?? "") &&
        (site.unitEngineer?.id ?? "") === (sent.unitEngineerId ?? ""),
    );
  }

  async projectWorkSuperviseCreate(site: NewSiteInput) {
    const answer = await this.graphClient.tell(CreateSiteGql, { site });
    return answer?.id ?? "";
  }

  /** Stores a record, unless the same work is recorded already. */
  async projectWorkSuperviseModify(site: SiteInput): Promise<RecordSheet> {
    const checkSiteExists = await this.graphClient.ask(CheckSiteExistsGql, {
      id: site.id,
      projectId: site.projectId ?? "",
      unitEngineerId: site.unitEngineerId ?? "",
      workSuperviseType: site.workSuperviseType ?? "",
      location: site.location ?? "",
    });
    if (checkSiteExists) throw new AppError("已存在相同旁站，请勿重复提交");
    return toSheet(await this.graphClient.tell(ModifySiteGql, { site }));
  }

  async projectWorkSuperviseCommit(
    site: SiteInput,
    commitPersonId: string,
    auditMemberId?: string,
  ) {
    const answer = await this.graphClient.tell(CommitSiteGql, {
      commitPersonId,
      site,
      auditMemberId,
    });
    return answer?.id ?? "";
  }

  projectWorkSuperviseDelete(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteSiteGql, variables: { id } });
  }

  /** Has the record sheet written anew; resolves with its address. */
  async recreateLog(workSuperviseId: string) {
    const answer = await this.graphClient.tell(RecreateLogGql, { workSuperviseId });
    return answer?.file?.uri ?? "";
  }

  auditSupervisorSiteLog(audit: VariablesOf<typeof AuditSiteGql>) {
    return this.graphClient.mutateWrap({ mutation: AuditSiteGql, variables: audit });
  }

  shareSite(id: string) {
    return this.graphClient.ask(ShareSiteGql, { id });
  }

  /** Who may act in the side-station application. */
  async getMembers() {
    const answer = await this.graphClient.ask(SiteMembersGql, {
      id: appStore.projectId,
      appCode: "P_0600",
    });
    return itemsOf(answer?.members);
  }
}

export default new SiteStationRecordStore({ loading: false });
