/*
 * Loads one level of a project's breakdown into observable fields, and runs the keyword search
 * over the whole of it. A picker sets `currentStatus`, calls the level query and then reads
 * `breakdownEngineers`; the search hands its answer straight back and leaves the fields alone. The
 * class is exported for screens that need a store of their own, the default instance for callers
 * that keep nothing in it.
 */
import { observable, observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";

const NodeFields = graphql(`
  fragment NodeFields on BreakdownEngineer {
    id
    name
    orgId
    parentId
    isHaveChild
    code
    childType
  }
`);

const LevelGql = graphql(
  `
    query getProject($projectId: String!, $parentId: String, $type: String, $status: String) {
      getProject(id: $projectId) {
        id
        name
        breakdownEngineers(type: $type, parentId: $parentId, status: $status) {
          ...NodeFields
        }
      }
    }
  `,
  [NodeFields],
);

/**
 * Children carry `breakType` on top of the shared fields, because `hitsOf` falls back on it when
 * the node right above a child isn't in the answer.
 */
const KeywordsGql = graphql(
  `
    query getProjectBreakdownEngineerByKeywords($projectId: String!, $keywords: String) {
      getProjectBreakdownEngineerByKeywords(projectId: $projectId, keywords: $keywords) {
        id
        name
        childType
        status
        parentId
        children {
          ...NodeFields
          breakType
        }
      }
    }
  `,
  [NodeFields],
);

type Level = NonNullable<ResultOf<typeof LevelGql>["getProject"]>;
export type BreakdownNode = ItemOf<Level["breakdownEngineers"]>;
export type FoundNode = ItemOf<
  ResultOf<typeof KeywordsGql>["getProjectBreakdownEngineerByKeywords"]
>;

/** The levels of a breakdown, as a picker is told which one to ask for. */
export type BreakType = "Unit" | "ChildUnit" | "Branch" | "ChildBranch" | "SubItem" | "Lot";

/** What the pickers of a breakdown narrow a level to. */
export const statuses = [
  { label: "全部", status: "" },
  { label: "未开始", status: "NoStart" },
  { label: "施工中", status: "Build" },
  { label: "已验收", status: "Accepted" },
] as const;

interface LevelQuery {
  projectId: string;
  type?: BreakType;
  parentId?: string;
}

/** One level of a project's breakdown. */
export class BreakdownPickStore extends BaseStore {
  breakdownEngineers: BreakdownNode[] = [];
  selectedEngineer: BreakdownNode | null = null;
  /** The label of the status that is shown. */
  currentStatus: string = statuses[0].label;

  constructor() {
    super();
    this.track({
      breakdownEngineers: observableRef,
      selectedEngineer: observableRef,
      currentStatus: observable,
    });
  }

  /**
   * The status isn't an argument: it is looked up from the label in `currentStatus`, so that has
   * to be set before the call. "施工中" sends "Build" and "全部" sends ""; a label outside the list
   * leaves `status` undefined.
   */
  getProjectBreakdownEngineers(level: LevelQuery) {
    const status = statuses.find(({ label }) => label === this.currentStatus)?.status;
    const variables = { ...level, status };
    return this.load({
      subject: variables,
      fields: ["breakdownEngineers"],
      read: () => this.graphClient.queryWrap({ query: LevelGql, variables }),
      show: (answer) => ({ breakdownEngineers: itemsOf(answer.getProject?.breakdownEngineers) }),
    });
  }

  /**
   * Returns the raw answer without touching the store's state, so a caller that can search twice
   * must itself drop the answer that comes late.
   */
  getProjectBreakdownEngineerByKeywords(projectId: string, keywords: string) {
    const variables = { projectId, keywords };
    return this.graphClient.queryWrap({ query: KeywordsGql, variables });
  }
}

export default new BreakdownPickStore();
