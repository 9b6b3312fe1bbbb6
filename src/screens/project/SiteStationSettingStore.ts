import { observable } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql } from "@/core/data/graphql";

const GetSiteSettingGql = graphql(`
  query getProjectDetail($id: String!) {
    getProject(id: $id) {
      id
      name
      projectConfig {
        siteAuditFlag
        siteSendMessageFlag
      }
    }
  }
`);

const SubmitSiteSettingGql = graphql(`
  mutation submitSetting($config: ProjectConfigForm!) {
    projectConfigEdit(config: $config) {
      id
      name
    }
  }
`);

/** A project's rules for side-station records. */
export class SiteStationSettingStore extends BaseStore {
  siteAuditFlag = false;
  siteSendMessageFlag = false;

  constructor() {
    super();
    this.track({ siteAuditFlag: observable, siteSendMessageFlag: observable });
  }

  getSiteStationSetting(projectId: string) {
    return this.load({
      subject: projectId,
      fields: ["siteAuditFlag", "siteSendMessageFlag"],
      read: () =>
        this.graphClient.queryWrap({ query: GetSiteSettingGql, variables: { id: projectId } }),
      show: ({ getProject }) => ({
        siteAuditFlag: getProject?.projectConfig?.siteAuditFlag ?? false,
        siteSendMessageFlag: getProject?.projectConfig?.siteSendMessageFlag ?? false,
      }),
    });
  }

  submitSiteStationSetting(projectId: string) {
    const { siteAuditFlag, siteSendMessageFlag } = this;
    const config = { projectId, siteAuditFlag, siteSendMessageFlag };
    return this.graphClient.mutateWrap({ mutation: SubmitSiteSettingGql, variables: { config } });
  }
}

export default new SiteStationSettingStore();
