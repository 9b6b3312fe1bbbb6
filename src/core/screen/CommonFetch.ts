import { runInAction } from "mobx";
import graphClient from "@/core/data/GraphqlClient";
import { graphql, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import type { Company, Project, StaffRef } from "@/core/session/records";
import { projectOf, staffOf } from "@/core/session/selection";
import IMNimStore from "@/messaging/core/IMNimStore";
import SessionStore from "@/messaging/core/SessionStore";

export const InitGql = graphql(`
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
        id
        name
        myMember {
          id
          name
          manager
          myProjectApps {
            application {
              id
              name
            }
            isVisible
            isManager
          }
        }
      }
    }
  }
`);

export const GetMyStaffGql = graphql(`
  query getMyStaff($userId: String, $companyId: String) {
    getUser(id: $userId) {
      id
      myCompanies(companyId: $companyId) {
        id
        myStaff {
          id
          name
        }
      }
    }
  }
`);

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

type InitUser = NonNullable<ResultOf<typeof InitGql>["getUser"]>;

/** The current company stays when the user still belongs to it; otherwise the first one is taken. */
function chooseCompany(companies: InitUser["myCompanies"]): [Company, StaffRef] {
  const current = companies?.find((company) => company?.id === appStore.companyId);
  if (current) return [appStore.company, staffOf(current.myStaff)];
  const first = companies?.[0];
  if (!first) return [{}, {}];
  const { id, name, myPose, myStaff } = first;
  return [{ companyId: id ?? "", name: name ?? "", myPose: myPose ?? "" }, staffOf(myStaff)];
}

function chooseProject(projects: InitUser["memberProjects"]): Project {
  const first = projects?.[0];
  return first ? projectOf(first) : {};
}

/** Reads that several areas share. What they choose lives on in `AppStore`. */
export class CommonFetch {
  /** Loads the signed-in user and chooses the company and project to work in. */
  async initUserData() {
    const data = await graphClient.queryWrap({ query: InitGql });
    const user = data.getUser;
    if (!user) throw { code: "USERID_NOT_FOUND", message: "用户不存在" };
    runInAction(() => {
      if (appStore.userId && appStore.userId !== user.id) IMNimStore.reset();
      const [company, staff] = chooseCompany(user.myCompanies);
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
      SessionStore.checkUser(appStore.userId);
      appStore.setCompany(company);
      appStore.setMyStaff(staff);
      appStore.setProject(chooseProject(user.memberProjects));
      appStore.resetHistorySearch();
      appStore.resetStorageAudit();
      appStore.resetStorageBreakdown();
      appStore.resetStorageMeeting();
    });
    return data;
  }

  getUserInfo(userId: string) {
    return graphClient.queryWrap({ query: GetUserInfo, variables: { userId } });
  }

  /** Makes the user's staff record in a company the current one. */
  async getMyStaff(companyId?: string) {
    const variables = { userId: appStore.userId, companyId };
    const { getUser } = await graphClient.queryWrap({ query: GetMyStaffGql, variables });
    const company = getUser?.myCompanies?.[0];
    if (company) appStore.setMyStaff(staffOf(company.myStaff));
  }

  /** The departments that a staff member may act for in an application. */
  async getManagerDeptIds(code: string, staffId = appStore.staffId) {
    const variables = { code, staffId };
    const data = await graphClient.queryWrap({ query: ManageDeptIdsGql, variables });
    return { ids: data.getCompanyStaffManageDeptIds ?? [] };
  }

  getWeather(projectId?: string, date?: string) {
    const variables = { id: projectId || appStore.projectId || "-", date };
    return graphClient.queryWrap({ query: WeatherGql, variables });
  }
}

export default new CommonFetch();
