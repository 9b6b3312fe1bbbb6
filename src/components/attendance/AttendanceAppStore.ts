/*
 * Reads the company, the user and the approval for missed punches, and keeps them in one
 * observable store that is created when the module loads. Each reading names its subject, the
 * fields it fills, the query and a `show` that turns the answer into those fields. The getters
 * derive the user's role and organisation from `companyInfo`, so they hold real values once
 * `pullCompany` has filled it.
 */
import { computed, observable, observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf } from "@/core/data/graphql";
import type { Position } from "@/core/device/ExpoApi";
import appStore from "@/core/session/AppStore";
import {
  CheckIsCanCardReplyGql,
  type CompanyInfo,
  GetCompanyInfoGql,
  GetMyInfoGql,
  getWorkFlowAppsGql,
  type WorkFlowApp,
} from "./attendanceAppGql";

/**
 * Joins two records: the user's own `id` and `name`, and the `staffId` and `staffName` under which
 * the company knows them.
 */
interface CurrentUser {
  id?: string | null;
  name?: string | null;
  avatar?: string | null;
  staffId?: string | null;
  staffName?: string | null;
}

/** What the attendance screens share with each other and with the rest of the app. */
export class AttendanceStore extends BaseStore {
  companyInfo: Partial<CompanyInfo> = {};
  /** `companyInfo` is being read. */
  fetching = true;
  currentUser: CurrentUser = {};
  /** The last position they took; nothing after a failed one. */
  locationInfo: Partial<Position> | null = {};
  /** The approval by which a missed punch is made up for. */
  workAppItem: Partial<WorkFlowApp> = {};

  constructor() {
    super({ loading: false });
    // With `observableRef` a change is noticed when the whole object is replaced, not when
    // something inside it is altered.
    this.track({
      companyInfo: observableRef,
      fetching: observable,
      currentUser: observableRef,
      locationInfo: observableRef,
      workAppItem: observableRef,
      orgId: computed,
      isManager: computed,
      isGroupManager: computed,
      staff: computed,
    });
  }

  /** The organisation that the user belongs to. */
  get orgId() {
    // The first affiliation counts, and null becomes undefined. Without a staff record or
    // affiliations there is no organisation.
    return this.companyInfo.myStaff?.affiliation?.[0]?.orgId ?? undefined;
  }
  get isManager() {
    return ["Manager", "Owner"].includes(this.companyInfo.myPose ?? "");
  }
  get isGroupManager() {
    // Null or a company not yet read gives false, not an unknown.
    return this.staff?.isGroupManager === true;
  }
  get staff() {
    return this.companyInfo.myStaff;
  }

  async pullCompany() {
    const { companyId } = appStore;
    this.setState({ fetching: true });
    try {
      // `await` matters here: without it `finally` would clear `fetching` before the reading is
      // over.
      return await this.load({
        name: "company",
        subject: companyId,
        fields: ["companyInfo"],
        read: () =>
          this.graphClient.queryWrap({ query: GetCompanyInfoGql, variables: { companyId } }),
        // An absent company becomes an empty object, so the getters can go on reading from it.
        show: ({ getCompanyById }) => ({ companyInfo: getCompanyById ?? {} }),
      });
    } finally {
      this.setState({ fetching: false });
    }
  }

  pullUser(companyId = appStore.companyId) {
    const { userId } = appStore;
    return this.load({
      name: "user",
      subject: [companyId, userId],
      fields: ["currentUser"],
      read: () =>
        this.graphClient.queryWrap({ query: GetMyInfoGql, variables: { userId, companyId } }),
      show: ({ getUser, getCompanyById }) => {
        // Someone without a staff record in the company keeps their user fields; both staff fields
        // are then undefined.
        const { id: staffId, name: staffName } = getCompanyById?.myStaff ?? {};
        return { currentUser: { ...getUser, staffId, staffName } };
      },
    });
  }

  getWorkFlowApps(companyId = appStore.companyId) {
    return this.load({
      name: "workFlowApps",
      subject: companyId,
      fields: ["workAppItem"],
      read: () =>
        this.graphClient.queryWrap({
          query: getWorkFlowAppsGql,
          variables: { companyId, isQueryAll: false },
        }),
      // Of several approvals of type `Card` the last one wins; with none, the field becomes an
      // empty object.
      show: (answer) => ({
        workAppItem:
          itemsOf(answer.getWorkFlowApps).findLast(({ appType }) => appType === "Card") ?? {},
      }),
    });
  }

  /**
   * The answer goes straight to the caller; nothing of it is kept in the store.
   */
  checkIsCanCardReply(cardId: string) {
    return this.graphClient.queryWrap({ query: CheckIsCanCardReplyGql, variables: { cardId } });
  }
}

export default new AttendanceStore();
