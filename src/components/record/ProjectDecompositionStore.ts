/*
 * Reads a project's organisations, its breakdown tree and its contract sections, and hands the
 * answers back to the caller. Organisations and the top level of the tree also go into observable
 * state through `load`, for screens that watch the store. Deeper levels are returned without being
 * stored, so whoever opens a branch keeps its nodes. One instance is shared, so what one screen
 * loads replaces what another had loaded.
 */
import { observable } from "mobx";
import { AppError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";

export const GetOrganizationsGql = graphql(`
  query getOrganizationsList($id: String!, $companyName: String, $orgType: String) {
    getProject(id: $id) {
      id
      name
      organizations(companyName: $companyName, orgType: $orgType) {
        id
        companyName
      }
    }
  }
`);

/**
 * `isHaveChild` comes with each node, while the children themselves take another query with the
 * node's id as `parentId`.
 */
export const GetBreakdownEngineersGql = graphql(`
  query getBreakdownEngineersList(
    $id: String!
    $orgId: String
    $type: String
    $parentId: String
    $status: String
    $sectionId: String
  ) {
    getProject(id: $id) {
      id
      name
      company {
        id
      }
      breakdownEngineers(
        orgId: $orgId
        type: $type
        parentId: $parentId
        status: $status
        sectionId: $sectionId
      ) {
        id
        name
        code
        orgId
        status
        isHaveChild
        parentId
        breakType
        funType
        unitEngineerType {
          id
          name
        }
        conContractSections {
          contractName
          sectionName
        }
      }
    }
  }
`);

export const GetConContractSectionListGql = graphql(`
  query getConContractSectionList($ConContractSectionQuery: ConContractSectionQuery) {
    getConContractSectionList(ConContractSectionQuery: $ConContractSectionQuery) {
      id
      sectionName
      sectionCode
      unitEngineerNum
    }
  }
`);

/**
 * Strips the null of a project that wasn't found, so that its lists can be indexed for their item
 * types below.
 */
type ProjectWithNodes = NonNullable<ResultOf<typeof GetBreakdownEngineersGql>["getProject"]>;
type ProjectWithOrgs = NonNullable<ResultOf<typeof GetOrganizationsGql>["getProject"]>;

export type BreakdownNode = ItemOf<ProjectWithNodes["breakdownEngineers"]>;
export type ProjectOrganization = ItemOf<ProjectWithOrgs["organizations"]>;

interface BreakdownQuery {
  projectId: string;
  orgId?: string;
  /** "0", the top level, when left out. */
  parentId?: string;
  /** Every level when left out. */
  breakType?: string;
  status?: string;
  sectionId?: string;
}

const TOP = "0";

/** What a project is broken down into, as the field forms and the project's own screens share it. */
export class ProjectDecompositionStore extends BaseStore {
  /** The project whose unit projects are on screen; only that screen sets it. */
  projectId = "";
  /** The top level as last loaded. */
  engineersList: BreakdownNode[] = [];
  organizationsList: ProjectOrganization[] = [];
  /**
   * Set by every successful read of nodes, whatever the level; empty when the project has no
   * company.
   */
  projectCompanyId = "";

  constructor() {
    super({ loading: false });
    this.track({
      projectId: observable,
      engineersList: observable,
      organizationsList: observable,
      projectCompanyId: observable,
    });
  }

  /** The construction organisations of a project. */
  async getOrganizationsList(projectId: string) {
    // Filled by `show` below, so the caller gets the same list that goes into the store, and an
    // empty one if nothing was shown.
    let organizationsList: ProjectOrganization[] = [];
    await this.load({
      name: "organizations",
      subject: projectId,
      fields: ["organizationsList"],
      read: () =>
        this.graphClient.queryWrap({
          query: GetOrganizationsGql,
          variables: { id: projectId, orgType: "CON" },
        }),
      show: ({ getProject }) => {
        organizationsList = itemsOf(getProject?.organizations);
        return { organizationsList };
      },
    });
    return organizationsList;
  }

  /** The nodes directly below a parent; those of the top level stay in `engineersList`. */
  async getBreakdownEngineersList(query: BreakdownQuery): Promise<BreakdownNode[]> {
    // Status and section fall back to an empty text and the organisation to null, whereas a
    // missing `breakType` stays undefined.
    const { projectId, breakType, status = "", sectionId = "" } = query;
    // `||` rather than `??`, so an empty parent id means the top level, too.
    const parentId = query.parentId || TOP;
    const variables = {
      id: projectId,
      orgId: query.orgId ?? null,
      type: breakType,
      parentId,
      status,
      sectionId,
    };
    // Shared by both paths below. The keys of its result are names of store fields, which lets the
    // top level pass it on to the state unchanged.
    const read = async () => {
      const answer = await this.graphClient.ask(GetBreakdownEngineersGql, variables);
      // No project is an error here, unlike a project without nodes, which gives an empty list.
      if (!answer) throw new AppError("项目不存在或已删除");
      const { company, breakdownEngineers } = answer;
      return {
        projectCompanyId: company?.id ?? "",
        engineersList: itemsOf(breakdownEngineers),
      };
    };

    // A branch bypasses `load`: with `parentId` "7" the caller gets the children of 7 while
    // `engineersList` still holds the top level.
    if (parentId !== TOP) {
      const { projectCompanyId, engineersList } = await read();
      this.setState({ projectCompanyId });
      return engineersList;
    }
    // Taken from this call's own answer instead of the shared field, which another call with other
    // filters may have replaced meanwhile.
    let nodes: BreakdownNode[] = [];
    await this.load({
      name: "engineers",
      subject: variables,
      fields: ["engineersList"],
      // Wraps the read just to catch the nodes for the return value.
      read: async () => {
        const answer = await read();
        nodes = answer.engineersList;
        return answer;
      },
      show: (answer) => answer,
    });
    return nodes;
  }

  /**
   * Leaves the store's state alone: the caller gets the whole answer, with the list under
   * `getConContractSectionList`, and has to handle a failure itself.
   */
  getConContractSectionList({ projectId }: { projectId: string }) {
    return this.graphClient.queryWrap({
      query: GetConContractSectionListGql,
      variables: { ConContractSectionQuery: { projectId } },
    });
  }
}

export default new ProjectDecompositionStore();
