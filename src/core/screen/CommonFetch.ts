import { runInAction } from "mobx";
import { AppError } from "@/core/config/ErrorCode";
import graphClient from "@/core/data/GraphqlClient";
import { graphql } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import type { Token } from "@/core/session/records";
import { OwnProject, type Selection, selectionOf } from "@/core/session/selection";
import IMNimStore from "@/messaging/core/IMNimStore";
import SessionStore from "@/messaging/core/SessionStore";

const Belongings = graphql(
  `
    fragment Belongings on User {
      myCompanies {
        id
        name
        myPose
        myStaff {
          id
          name
        }
      }
      memberProjects {
        ...OwnProject
      }
    }
  `,
  [OwnProject],
);

export const InitGql = graphql(
  `
    query getInitData($userId: String) {
      getUser(id: $userId) {
        id
        name
        avatar
        mobile
        imAccount
        imToken
        deviceId
        isActive
        savePics
        commonApps {
          code
        }
        ...Belongings
      }
    }
  `,
  [Belongings],
);

const BelongingsGql = graphql(
  `
    query getBelongings {
      getUser {
        id
        ...Belongings
      }
    }
  `,
  [Belongings],
);

export const GetUserInfo = graphql(`
  query getUserInfo($userId: String) {
    getUser(id: $userId) {
      id
      myCompanies {
        id
      }
    }
  }
`);

const ManageDeptIdsGql = graphql(`
  query getCompanyStaffManageDeptIds($code: String!, $staffId: String!) {
    getCompanyStaffManageDeptIds(code: $code, staffId: $staffId)
  }
`);

const WeatherGql = graphql(`
  query getProject($id: String!, $date: String) {
    getProject(id: $id) {
      name
      weather(date: $date) {
        weather
        temperatureRange
        windPower
      }
    }
  }
`);

function select({ company, staff, project }: Selection) {
  appStore.setCompany(company);
  appStore.setMyStaff(staff);
  appStore.setProject(project);
}

/** Reads that several areas share. What they choose lives on in `AppStore`. */
export class CommonFetch {
  private asked = 0;
  private newest = 0;

  /**
   * Loads the signed-in user and chooses the company and project to work in. A new token takes the
   * old one's place together with its user, so that nobody works in another's name.
   */
  async initUserData(token?: Token) {
    const data = await graphClient.queryWrap({
      query: InitGql,
      accessToken: token?.accessToken,
    });
    const user = data.getUser;
    if (!user) throw new AppError("用户不存在", "USERID_NOT_FOUND");
    runInAction(() => {
      if (appStore.userId && appStore.userId !== user.id) IMNimStore.reset();
      const selection = selectionOf(user, appStore);
      appStore.setUser({
        userId: user.id ?? "",
        mobile: user.mobile ?? "",
        avatar: user.avatar ?? "",
        name: user.name ?? "",
        imAccount: user.imAccount ?? "",
        imToken: user.imToken ?? "",
        deviceId: user.deviceId ?? "",
        isActive: user.isActive ?? false,
        savePics: user.savePics ?? false,
        applications: (user.commonApps ?? []).flatMap((app) =>
          app?.code ? { code: app.code } : [],
        ),
        myPose: "Owner",
      });
      if (token) appStore.setToken(token);
      SessionStore.checkUser(appStore.userId);
      select(selection);
      appStore.resetHistorySearch();
      appStore.resetStorageAudit();
      appStore.resetStorageBreakdown();
      appStore.resetStorageMeeting();
    });
    return data;
  }

  /**
   * Brings the current company and project up to date: they may have a new name, or the user may
   * belong there no more. Whatever changes that calls this. Without an answer they stay.
   */
  async refreshSelection() {
    this.asked += 1;
    const number = this.asked;
    const user = await this.getBelongings().catch(() => null);
    // A slow answer doesn't know what was joined or created since.
    if (!user || number < this.newest) return;
    this.newest = number;
    runInAction(() => select(selectionOf(user, appStore)));
  }

  /** Makes another of the user's companies the current one. */
  async chooseCompany(companyId: string) {
    const user = await this.getBelongings();
    if (!user) return;
    const selection = selectionOf(user, { companyId, projectId: appStore.projectId });
    if (selection.company.companyId !== companyId) throw new AppError("您已不在该企业中");
    runInAction(() => select(selection));
  }

  /** Nothing when somebody else has signed in meanwhile. */
  private async getBelongings() {
    const user = await graphClient.ask(BelongingsGql);
    return user?.id === appStore.userId ? user : null;
  }

  getUserInfo(userId: string) {
    return graphClient.queryWrap({ query: GetUserInfo, variables: { userId } });
  }

  /** The departments that a staff member may act for in an application. */
  async getManagerDeptIds(code: string, staffId = appStore.staffId) {
    const variables = { code, staffId };
    return { ids: (await graphClient.ask(ManageDeptIdsGql, variables)) ?? [] };
  }

  getWeather(projectId?: string, date?: string) {
    const variables = { id: projectId || appStore.projectId || "-", date };
    return graphClient.queryWrap({ query: WeatherGql, variables });
  }
}

export default new CommonFetch();
