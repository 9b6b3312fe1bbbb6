/*
 * Reads the user's companies and projects with one query and switches the session to one of those
 * projects. `init` hands the query to the base store's `load` together with the names of the two
 * lists to fill. `setProject` waits for that read, looks the id up in the new list and passes the
 * project on to the app store.
 */
import { observable } from "mobx";
import { AppError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { OwnProject, projectOf } from "@/core/session/selection";

/**
 * `myMember`, which the filter in `init` needs, isn't selected here by name: it comes with the
 * `OwnProject` fragment.
 */
const GetMyCompaniesProjectsGql = graphql(
  `
    query getUser($id: String!, $orgType: String) {
      getUser(id: $id) {
        id
        name
        myCompanies {
          id
          name
          logoUrl
          myPose
          owner {
            id
            name
            mobile
          }
          isAuth
        }
        memberProjects {
          ...OwnProject
          shortName
          funType
          organizations(orgType: $orgType) {
            id
            companyName
          }
        }
      }
    }
  `,
  [OwnProject],
);

type Answer = NonNullable<ResultOf<typeof GetMyCompaniesProjectsGql>["getUser"]>;
type UserCompany = ItemOf<Answer["myCompanies"]>;
type UserProject = ItemOf<Answer["memberProjects"]>;

/** The companies and projects that the user can work in. */
export class ToggleStore extends BaseStore {
  userCompanyList: UserCompany[] = [];
  userProjectList: UserProject[] = [];

  constructor() {
    super();
    this.track({ userCompanyList: observable, userProjectList: observable });
  }

  init() {
    const variables = { id: appStore.userId, orgType: "INV" };
    return this.load({
      subject: appStore.userId,
      fields: ["userCompanyList", "userProjectList"],
      read: () => this.graphClient.queryWrap({ query: GetMyCompaniesProjectsGql, variables }),
      // A project without a `myMember` is dropped here, so `setProject` refuses it like one that
      // isn't listed.
      show: ({ getUser: user }) => ({
        userCompanyList: itemsOf(user?.myCompanies),
        userProjectList: itemsOf(user?.memberProjects).filter(({ myMember }) => myMember),
      }),
    });
  }

  /** The user may have left it since the list was read. */
  async setProject(projectId: string) {
    await this.init();
    const project = this.userProjectList.find(({ id }) => id === projectId);
    // Thrown before the app store is touched, so the project chosen earlier stays.
    if (!project) throw new AppError("您已不在该项目中");
    appStore.setProject(projectOf(project));
  }
}
