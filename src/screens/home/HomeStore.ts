/*
 * Loads and keeps what the home page shows, and sends the changes made to cards and covers. The
 * loading methods share one pattern: load gets a name, the subject that the data is for and the
 * fields it fills, read fetches, and show turns the answer into the fields' new values. The
 * subject ties a piece to a company, a project or a month. The writing methods return the
 * mutation's promise and leave the fields alone, so the new state appears after the next load.
 */
import { observable } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { getCurrentMonthFirst, getCurrentMonthLast } from "@/core/utils/dates";
import messageStore from "@/messaging/core/MessageStore";
import examineStore, { type ProjectScoreReport } from "@/screens/dashboard/ExamineStore";
import { keepVisible, rightsOf } from "./applications";
import {
  type Application,
  type CardRecord,
  type CardSetting,
  type Cover,
  CoverEditSortGql,
  CreateCoverGql,
  DeleteCoverGql,
  EditCoverGql,
  GetAllApplicationGql,
  GetAppHomePageData,
  GetCardListGql,
  GetCoverDetailGql,
  GetCoversGql,
  GetLaterDocumentGql,
  GetMineCardGql,
  ModifyCardGql,
  ValidTokenGql,
} from "./homeGql";

interface Document {
  id: string | null;
  title: string | null;
  myReadFlag: boolean | null;
}

/**
 * Taken from the mutations themselves, so the forms can't drift from what the queries declare.
 */
type CoverForm = VariablesOf<typeof CreateCoverGql>["form"];
type CoverEditForm = VariablesOf<typeof EditCoverGql>["form"];

/** What the home page is about; the back end wants a "-" where there is nothing. */
const selection = () => ({
  companyId: appStore.companyId || "-",
  projectId: appStore.projectId || "-",
  userId: appStore.userId,
});

/** The home page's data, each piece loaded by itself for the current company and project. */
export class HomeStore extends BaseStore {
  commonApps: Application[] = [];
  /** The current company is certified. */
  companyAuth = false;
  coverList: Cover[] = [];
  /**
   * The first of the company's received documents, or null when there are none.
   */
  document: Document | null = null;
  todoNum = { companyTodo: 0, projectTodo: 0 };
  homeCards: CardRecord[] = [];
  /**
   * Null without a current project.
   */
  myProjectRank: ProjectScoreReport | null = null;

  constructor() {
    super();
    // Names all the fields that the loads below fill, so that observers redraw when they change; a
    // new field of that kind belongs here too.
    this.track({
      commonApps: observable,
      companyAuth: observable,
      coverList: observable,
      document: observable,
      todoNum: observable,
      homeCards: observable,
      myProjectRank: observable,
    });
  }

  /** Whether there is anything to show for the current selection. */
  get isReady() {
    // One of the three is enough to show the page. The question is asked with the whole selection,
    // so these pieces have to be loaded with that same subject, even the covers, whose query needs
    // the company alone.
    return ["applications", "covers", "todo"].some((name) => this.isLoaded(selection(), name));
  }
  get isOut() {
    return !this.isReady && this.isFailed("applications");
  }

  /**
   * Sets the rights of the whole app. Common applications that the user can't see here are left out;
   * they are still there in another company or project.
   */
  getAllApplications() {
    // Taken once, so that the answer is matched with the company it was asked for, even if the
    // user has switched since.
    const variables = selection();
    // After a switch the rights of the former selection are dropped before the new ones arrive.
    // For a selection that is already loaded they stay, so a refresh doesn't blank them in
    // between.
    if (!this.isLoaded(variables, "applications")) appStore.setAllApps([]);
    return this.load({
      name: "applications",
      subject: variables,
      fields: ["commonApps", "companyAuth"],
      read: () => this.graphClient.queryWrap({ query: GetAllApplicationGql, variables }),
      show: ({ getUser: user }) => {
        // The fresh rights serve twice: they go to the whole app and filter the common
        // applications.
        const rights = rightsOf(user);
        appStore.setAllApps(rights);
        const company = itemsOf(user?.myCompanies).find(({ id }) => id === variables.companyId);
        // A company that isn't in the user's list, or whose isAuth is null, counts as not
        // certified.
        return {
          commonApps: keepVisible(itemsOf(user?.commonApps), rights),
          companyAuth: company?.isAuth === true,
        };
      },
    });
  }

  getCoversList() {
    const { companyId } = selection();
    return this.load({
      name: "covers",
      subject: selection(),
      fields: ["coverList"],
      read: () => this.graphClient.queryWrap({ query: GetCoversGql, variables: { companyId } }),
      show: (data) => ({ coverList: itemsOf(data.getCoverRotationTypes) }),
    });
  }

  getLaterDocument() {
    const { companyId } = selection();
    // The subject is the company alone, as in the query, so a change of project doesn't make it a
    // different piece.
    return this.load({
      name: "document",
      subject: companyId,
      fields: ["document"],
      read: () =>
        this.graphClient.queryWrap({ query: GetLaterDocumentGql, variables: { companyId } }),
      show: (data) => ({ document: data.getMyCompanyReceiveDocs?.items?.[0] ?? null }),
    });
  }

  getTodoNumber() {
    const variables = selection();
    return this.load({
      name: "todo",
      subject: variables,
      fields: ["todoNum"],
      read: () => this.graphClient.queryWrap({ query: GetAppHomePageData, variables }),
      // Missing parts of the answer become 0, so the tiles have numbers to show.
      show: ({ getAppHomePageData: home }) => ({
        todoNum: {
          companyTodo: home?.myTodoList?.companyTodo ?? 0,
          projectTodo: home?.myTodoList?.projectTodo ?? 0,
        },
      }),
    });
  }

  getMineCardList() {
    const variables = selection();
    return this.load({
      name: "cards",
      subject: variables,
      fields: ["homeCards"],
      read: () => this.graphClient.queryWrap({ query: GetCardListGql, variables }),
      show: (data) => ({ homeCards: itemsOf(data.getCardList) }),
    });
  }

  /**
   * This month's ranking of the current project. It is remembered until the project or the month
   * changes, or somebody asks for it anew.
   */
  getCompanyScoresStat({ anew = false } = {}) {
    const { projectId } = appStore;
    const range = { monthStart: getCurrentMonthFirst(), monthEnd: getCurrentMonthLast() };
    // Project and month together form the key of the remembered ranking. It is compared as JSON
    // text, which works because the object is built in the same order each time.
    const subject = { projectId, ...range };
    return this.load({
      name: "rank",
      subject,
      fields: ["myProjectRank"],
      read: async () => {
        // Without a project there is no request and the result is null. A remembered ranking with
        // the same key is returned without asking, unless anew is set. When the month changes,
        // monthStart and monthEnd change the key, and the scores are fetched again.
        const remembered = appStore.projectScore as RememberedRank | null;
        const isSame = remembered?.subject === JSON.stringify(subject);
        if (!projectId) return null;
        if (isSame && !anew) return remembered.rank;
        return examineStore.getProjectScores(projectId, range);
      },
      show: (rank) => {
        // Stored back under its key for the next call; a null rank clears what was remembered.
        appStore.setProjectScore(rank && { subject: JSON.stringify(subject), rank });
        return { myProjectRank: rank };
      },
    });
  }

  validToken() {
    return this.graphClient.queryWrap({ query: ValidTokenGql });
  }

  /**
   * Returns the settings instead of keeping them here: the editor of cards holds its own copy and
   * changes it ahead of the answer.
   */
  async getMineCard(): Promise<CardSetting[]> {
    const data = await this.graphClient.ask(GetMineCardGql);
    return itemsOf(data?.myCards);
  }

  /**
   * Expects the complete list of added cards with their order. homeCards isn't touched; the home
   * page loads it again on its next focus.
   */
  modifyCard(myCards: VariablesOf<typeof ModifyCardGql>["myCards"]) {
    return this.graphClient.mutateWrap({ mutation: ModifyCardGql, variables: { myCards } });
  }

  getCoverDetail(id: string) {
    return this.graphClient.ask(GetCoverDetailGql, { id });
  }

  createCover(cover: CoverForm) {
    // The current company is spread in last and so wins over a companyId in the given form.
    const form = { ...cover, companyId: appStore.companyId };
    return this.graphClient.mutateWrap({ mutation: CreateCoverGql, variables: { form } });
  }

  /**
   * Unlike createCover, this passes the form on as it is and adds no company.
   */
  editCover(form: CoverEditForm) {
    return this.graphClient.mutateWrap({ mutation: EditCoverGql, variables: { form } });
  }

  deleteCover(coverId: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteCoverGql, variables: { coverId } });
  }

  sortCover(id: string, sortType: "Up" | "Down") {
    const variables = { id, sortType };
    return this.graphClient.mutateWrap({ mutation: CoverEditSortGql, variables });
  }

  getDownloadUrl = (uri: string) => messageStore.getDownloadUrl(uri);
}

interface RememberedRank extends Record<string, unknown> {
  /** The project and the month that it is of. */
  subject: string;
  rank: ProjectScoreReport;
}

/**
 * One shared instance: what the list of covers loads is what the carousel on the home page shows.
 */
export default new HomeStore();
