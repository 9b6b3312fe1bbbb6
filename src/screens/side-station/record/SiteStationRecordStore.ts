import type { FilterTab } from "@/components/filter";
import { pagedAnswer } from "@/components/list";
import { isSameMinute } from "@/components/record/sendOnce";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { listQuery, siteChoices } from "../siteFilter";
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

const likeRecord = { code: "SITE_EXISTS", message: "已存在相同旁站，请勿重复提交" };

/** Reads and sends the records of works that supervisors stay beside. */
export class SiteStationRecordStore extends BaseStore {
  /** What the list can be narrowed to, and whether auditors sign the record sheet. */
  async getListContext(projectId: string) {
    const { getProject } = await this.graphClient.queryWrap({
      query: GetSiteProjectGql,
      variables: { id: projectId, parentId: "0" },
    });
    return {
      choices: siteChoices(itemsOf(getProject?.members), itemsOf(getProject?.breakdownEngineers)),
      signature: getProject?.projectConfig?.siteLogSignature === true,
      /** The member that the user is in this project. */
      memberId: getProject?.myMember?.id,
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
    const query = { ...listQuery(tabs), type: "", projectId, isCommit, pageable };
    const answer = await this.graphClient.queryWrap({
      query: GetSiteListGql,
      variables: { query },
    });
    return pagedAnswer(answer.getProjectWorkSuperviseList);
  }

  /** A record, or null once it has been deleted. */
  async getProjectWorkSupervise(id: string): Promise<Site | null> {
    const answer = await this.graphClient.queryWrap({ query: GetSiteGql, variables: { id } });
    return answer.getProjectWorkSupervise;
  }

  /** The unfinished records that say the same as a new one. */
  async findSent(sent: NewSiteInput) {
    const { projectId, supervisorList, startTime } = sent;
    const supervisorId = supervisorList?.[0];
    const day = startTime?.slice(0, 10);
    const days = { startDate: day, endDate: day };
    const pageable = { page: 0, size: 50, order: "id|desc" };
    const query = { ...days, projectId, supervisorId, type: "", isCommit: false, pageable };
    const answer = await this.graphClient.queryWrap({
      query: GetSiteListGql,
      variables: { query },
    });
    return itemsOf(answer.getProjectWorkSuperviseList?.items).filter(
      (site) =>
        isSameMinute(site.startTime, startTime) &&
        (site.workSuperviseType ?? "") === (sent.workSuperviseType ?? "") &&
        (site.location ?? "") === (sent.location ?? "") &&
        (site.unitEngineer?.id ?? "") === (sent.unitEngineerId ?? ""),
    );
  }

  async projectWorkSuperviseCreate(site: NewSiteInput) {
    const answer = await this.graphClient.mutateWrap({
      mutation: CreateSiteGql,
      variables: { site },
    });
    return answer.projectWorkSuperviseCreate?.id ?? "";
  }

  /** Stores a record, unless the same work is recorded already. */
  async projectWorkSuperviseModify(site: SiteInput): Promise<RecordSheet> {
    const { checkSiteExists } = await this.graphClient.queryWrap({
      query: CheckSiteExistsGql,
      variables: {
        id: site.id,
        projectId: site.projectId ?? "",
        unitEngineerId: site.unitEngineerId ?? "",
        workSuperviseType: site.workSuperviseType ?? "",
        location: site.location ?? "",
      },
    });
    if (checkSiteExists) throw likeRecord;
    const answer = await this.graphClient.mutateWrap({
      mutation: ModifySiteGql,
      variables: { site },
    });
    const stored = answer.projectWorkSuperviseModify;
    return {
      id: stored?.id ?? "",
      uri: stored?.log?.file?.uri ?? "",
      needsAuditor: stored?.project?.projectConfig?.siteAuditFlag === true,
    };
  }

  async projectWorkSuperviseCommit(
    site: SiteInput,
    commitPersonId: string,
    auditMemberId?: string,
  ) {
    const answer = await this.graphClient.mutateWrap({
      mutation: CommitSiteGql,
      variables: { commitPersonId, site, auditMemberId },
    });
    return answer.projectWorkSuperviseCommit?.id ?? "";
  }

  projectWorkSuperviseDelete(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteSiteGql, variables: { id } });
  }

  /** Has the record sheet written anew; resolves with its address. */
  async recreateLog(workSuperviseId: string) {
    const answer = await this.graphClient.mutateWrap({
      mutation: RecreateLogGql,
      variables: { workSuperviseId },
    });
    return answer.recreateWorkSuperviseLog?.file?.uri ?? "";
  }

  auditSupervisorSiteLog(audit: VariablesOf<typeof AuditSiteGql>) {
    return this.graphClient.mutateWrap({ mutation: AuditSiteGql, variables: audit });
  }

  async shareSite(id: string) {
    const answer = await this.graphClient.queryWrap({ query: ShareSiteGql, variables: { id } });
    return answer.shareSite;
  }

  /** Who may act in the side-station application. */
  async getMembers() {
    const answer = await this.graphClient.queryWrap({
      query: SiteMembersGql,
      variables: { id: appStore.projectId, appCode: "P_0600" },
    });
    return itemsOf(answer.getProject?.members);
  }
}

export default new SiteStationRecordStore({ loading: false });
