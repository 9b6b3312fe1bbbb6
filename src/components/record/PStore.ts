import { computed, observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import type { ItemOf, ResultOf } from "@/core/data/graphql";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { type ProjectScope, projectScope } from "@/core/session/scope";
import { loadChoices } from "./loadChoices";
import {
  GetDangerousEngineersGql,
  GetHiddenDangersGql,
  GetProjectBuildMachineTypesGql,
  GetProjectInfo,
  SearchRecentByKeyGql,
  SearchRecentPatrolByKeyGql,
} from "./PStoreGql";

export interface OrgOption {
  value: string;
  label: string;
}

export type HiddenDanger = ItemOf<ResultOf<typeof GetHiddenDangersGql>["getHiddenDangers"]>;
type DangerousWork = ItemOf<ResultOf<typeof GetDangerousEngineersGql>["getDangerousEngineers"]>;

/** A kind of dangerous work with its check items, as one work of the project has it. */
type DangerousChoice = NonNullable<DangerousWork["dangerousEngineerType"]> & {
  hiddenDangerId: string;
  hiddenDangerName: string;
};

/** Where a field's earlier entries are looked for, and whose they are. */
type Owner = Pick<ProjectScope, "projectId" | "memberId">;

const texts = (list: readonly (string | null)[] | null) => itemsOf(list);

/**
 * What a field form needs to know of its project while it is being filled in. It holds one project
 * at a time. Forms call `need…` when they open, since somebody may have added a builder or a danger
 * a minute ago; what is there already serves meanwhile, and without a network. The pages that a form
 * opens call `have…`: what it has read itself is new enough, and a library may weigh megabytes.
 */
export class PStore extends BaseStore {
  /** The project's construction organisations. */
  orgOptions: OrgOption[] = [];
  /** The general danger sources. */
  hiddenDangers: HiddenDanger[] = [];
  /** The dangerous works, two of one kind being two entries. */
  dangerousEngineers: DangerousChoice[] = [];
  /** A form and its rows ask for the same at the same moment. */
  private readonly reading = new Map<string, Promise<unknown>>();

  constructor() {
    super({ loading: false });
    this.track({
      orgOptions: observableRef,
      hiddenDangers: observableRef,
      dangerousEngineers: observableRef,
      isManager: computed,
    });
  }

  /** Whether the user manages the safety application. */
  get isManager() {
    return appStore.getAuth("P_2000");
  }

  private async need(name: string, projectId: string, read: () => Promise<unknown>) {
    const isThere = this.isLoaded(projectId, name);
    const key = `${name} ${projectId}`;
    const answer = this.reading.get(key) ?? read().finally(() => this.reading.delete(key));
    this.reading.set(key, answer);
    if (isThere) answer.catch(() => {});
    else await answer;
  }

  getProjectInfo(id = appStore.projectId) {
    return this.load({
      name: "info",
      subject: id,
      fields: ["orgOptions"],
      read: () =>
        this.graphClient.queryWrap({
          query: GetProjectInfo,
          variables: { id, isDangerous: false },
        }),
      show: ({ getProject }) => ({
        orgOptions: (getProject?.organizations ?? []).map((org) => ({
          value: org?.id ?? "",
          label: org?.companyName ?? "",
        })),
      }),
    });
  }

  /** Whether the builders of a project are there to choose from, after a wait under the overlay. */
  async hasBuilders(projectId: string) {
    const isThere = this.isLoaded(projectId, "info") && this.orgOptions.length > 0;
    return isThere || (await loadChoices(() => this.getProjectInfo(projectId)));
  }

  needProjectInfo(projectId: string) {
    return this.need("info", projectId, () => this.getProjectInfo(projectId));
  }

  getHiddenDangers(projectId: string) {
    return this.load({
      name: "hiddenDangers",
      subject: projectId,
      fields: ["hiddenDangers"],
      read: () =>
        this.graphClient.queryWrap({ query: GetHiddenDangersGql, variables: { projectId } }),
      show: ({ getHiddenDangers }) => ({
        hiddenDangers: itemsOf(getHiddenDangers),
      }),
    });
  }

  needHiddenDangers(projectId: string) {
    return this.need("hiddenDangers", projectId, () => this.getHiddenDangers(projectId));
  }

  async haveHiddenDangers(projectId: string) {
    if (!this.isUpToDate(projectId, "hiddenDangers")) await this.needHiddenDangers(projectId);
  }

  needDangerousEngineers(projectId: string) {
    return this.need("dangerousEngineers", projectId, () =>
      this.getDangerousEngineersHiddenDanger(projectId),
    );
  }

  getDangerousEngineersHiddenDanger(projectId: string) {
    return this.load({
      name: "dangerousEngineers",
      subject: projectId,
      fields: ["dangerousEngineers"],
      read: () =>
        this.graphClient.queryWrap({ query: GetDangerousEngineersGql, variables: { projectId } }),
      show: ({ getDangerousEngineers }) => ({
        dangerousEngineers: (getDangerousEngineers ?? []).flatMap((work) =>
          work?.dangerousEngineerType
            ? {
                ...work.dangerousEngineerType,
                hiddenDangerId: work.id ?? "",
                hiddenDangerName: work.name ?? "",
              }
            : [],
        ),
      }),
    });
  }

  /** Texts that the member entered in patrols before, by the kind of field. */
  async searchRecentPatrolByKey(
    key: string,
    type: string,
    { projectId, memberId }: Owner = projectScope(),
  ) {
    const variables = { projectId, memberId, type, key };
    return texts(await this.graphClient.ask(SearchRecentPatrolByKeyGql, variables));
  }

  /** What was written of late in a field of problems. */
  async searchRecentByKey(
    key: string,
    type: string,
    { projectId, memberId }: Owner = projectScope(),
  ) {
    const variables = { projectId, memberId, type, key };
    return texts(await this.graphClient.ask(SearchRecentByKeyGql, variables));
  }

  async getProjectBuildMachineTypes(name: string, projectId = appStore.projectId) {
    return texts(
      ((await this.graphClient.ask(GetProjectBuildMachineTypesGql, { projectId, name })) ?? []).map(
        (type) => type?.name ?? null,
      ),
    );
  }
}

export default new PStore();
