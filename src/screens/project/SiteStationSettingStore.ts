/*
 * Reads and writes the two rules for side-station records within a project's configuration.
 * Reading turns whatever is absent into a plain false, so the screen deals with booleans alone.
 * Writing accepts a part of the rules and passes on just that part.
 */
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

/**
 * Both are required here, as a read fills them in; a write takes a Partial of this type.
 */
export interface SiteRules {
  siteAuditFlag: boolean;
  siteSendMessageFlag: boolean;
}

/** A project's rules for side-station records. */
export class SiteStationSettingStore extends BaseStore {
  async getSiteStationSetting(id: string): Promise<SiteRules> {
    // ask gives back the content of the query's one field, so projectConfig is read from it
    // directly.
    const getProject = await this.graphClient.ask(GetSiteSettingGql, { id });
    return {
      siteAuditFlag: getProject?.projectConfig?.siteAuditFlag ?? false,
      siteSendMessageFlag: getProject?.projectConfig?.siteSendMessageFlag ?? false,
    };
  }

  /** What is left out stays as it is. */
  submitSiteStationSetting(projectId: string, changed: Partial<SiteRules>) {
    // Changing approval alone gives projectId and siteAuditFlag, with no key for the other flag.
    // Filling the gap with false here would switch that one off on the server.
    const config = { projectId, ...changed };
    return this.graphClient.mutateWrap({ mutation: SubmitSiteSettingGql, variables: { config } });
  }
}

export default new SiteStationSettingStore({ loading: false });
