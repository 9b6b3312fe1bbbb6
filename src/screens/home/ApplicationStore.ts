/*
 * Reads the applications for the current company and project and writes the user's common ones.
 * The answer is split into company and project groups, and for the configured projects the
 * retrofit application is added on the client.
 */
import { AppConfig } from "@/core/config/AppConfig";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { groupsOf } from "./applications";
import { type AppGroup, GetAllApplicationGql, UserEditCommonApps } from "./homeGql";

/**
 * Empty parts are dropped, so "12,,30" gives 12 and 30. Splitting an empty setting would otherwise
 * leave one empty id, which an empty projectId would match.
 */
const retrofitProjects = AppConfig.getValue("retrofitProjectIds").split(",").filter(Boolean);

/** Retrofit records belong to a few projects only, so the back end doesn't list them. */
const retrofit = {
  application: {
    appType: "Remodel",
    code: "P_9999",
    desc: "管理项目相关信息",
    id: "5e9020c9797ea10f08ffbdg3",
    name: "双代改造",
  },
  isManager: false,
  isVisible: true,
};

/**
 * Touches just the 现场管理 group, and not when it already has a Remodel application, so the tile
 * isn't doubled. The group is copied, leaving the answer's own object unchanged.
 */
function withRetrofit(group: AppGroup): AppGroup {
  const applications = itemsOf(group.applications);
  const hasIt = applications.some(({ application }) => application?.appType === "Remodel");
  if (group.name !== "现场管理" || hasIt) return group;
  return { ...group, applications: [...applications, retrofit] };
}

/** The applications that the user may see, and those kept at hand. */
export class ApplicationStore extends BaseStore {
  /** `flag` leaves out what can't be a common application. */
  async getAllApplications(flag = false) {
    const { projectId, companyId } = appStore;
    // A missing id is sent as "-" instead of an empty value.
    const variables = { projectId: projectId || "-", companyId: companyId || "-" };
    const data = await this.graphClient.ask(GetAllApplicationGql, variables);
    const { companyApps, projectApps } = groupsOf(data);
    const offersRetrofit = !flag && retrofitProjects.includes(projectId);
    return {
      commonApps: itemsOf(data?.commonApps),
      companyApps,
      projectApps: offersRetrofit ? projectApps.map(withRetrofit) : projectApps,
    };
  }

  async userEditCommonApps(appCodes: string[]) {
    const variables = { appCodes };
    const data = await this.graphClient.tell(UserEditCommonApps, variables);
    return itemsOf(data?.commonApps);
  }
}

export default new ApplicationStore();
