/*
 * Holds the GraphQL queries for the quality categories and their check points, and one shared
 * store that sends them. Its methods fill in defaults and return the answer to the caller without
 * keeping any of it, so state such as the open level belongs to the callers. The row types are
 * derived from the queries, so a change to the selected fields shows up wherever the rows are
 * used.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, type ResultOf } from "@/core/data/graphql";

const CategoryGql = graphql(`
  query getProjectQualityInspectionCategory(
    $projectId: String!
    $parentId: String
    $type: String
  ) {
    getProjectQualityInspectionCategory(projectId: $projectId, parentId: $parentId, type: $type) {
      id
      name
      parentId
      typeCount
      isHaveChild(type: "QualityInspection")
    }
  }
`);

/**
 * The ancestors and ancestorNames belong together by position: CategoryWalk pairs them by index to
 * build its path, as "2" with "名2" for the category "21". It puts the root in front itself.
 */
const BreakdownEngineerGql = graphql(`
  query getStandardProjectBreakdownEngineer($id: String!) {
    getStandardProjectBreakdownEngineer(id: $id) {
      id
      name
      parentId
      project {
        id
        name
      }
      childType
      funType
      breakType
      ancestors
      ancestorNames
      orderSeq
      isHaveChild
    }
  }
`);

const FunTypeGql = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      id
      funType
    }
  }
`);

/**
 * Both searches spread this fragment, so a point has the same fields whether it was found in one
 * category or in the whole project.
 */
export const PointFields = graphql(`
  fragment PointFields on QualityInspection {
    id
    name
    project {
      id
      name
    }
    pointId
    checkMethod
    type
    materialType
    isMaster
    referLaws {
      referLawId
      name
      isLink
      content
      standardName
      standardId
    }
  }
`);

const SearchInspectInPointGql = graphql(
  `
    query SearchInspectInPoint(
      $projectId: String!
      $name: String
      $type: String!
      $pointId: String!
    ) {
      getProjectQualityInspectionList(
        projectId: $projectId
        name: $name
        type: $type
        pointId: $pointId
      ) {
        ...PointFields
      }
    }
  `,
  [PointFields],
);

/**
 * One request looks for the name in two places: among the entries of the breakdown, which bring
 * their own points in brief, and among the points themselves.
 */
const SearchInspectInGlobalGql = graphql(
  `
    query SearchInspectInGlobal(
      $projectId: String!
      $funType: String!
      $name: String!
      $type: String
    ) {
      getStandardProjectBreakdownEngineers(funType: $funType, projectId: $projectId, name: $name) {
        id
        name
        parentId
        project {
          id
          name
        }
        isHaveChild
        ancestors
        qualityList {
          id
          name
          pointId
        }
      }
      getProjectQualityInspectionsByName(projectId: $projectId, name: $name, type: $type) {
        ...PointFields
      }
    }
  `,
  [PointFields],
);

export type QualityCategory = ItemOf<
  ResultOf<typeof CategoryGql>["getProjectQualityInspectionCategory"]
>;
export type QualityPoint = ItemOf<
  ResultOf<typeof SearchInspectInPointGql>["getProjectQualityInspectionList"]
>;
/** An entry of the breakdown whose name a search has found, with its check points. */
export type QualityNode = ItemOf<
  ResultOf<typeof SearchInspectInGlobalGql>["getStandardProjectBreakdownEngineers"]
>;

/**
 * Both reads of a category's points take this shape.
 */
interface PointQuery {
  projectId: string;
  /** The category. */
  pointId: string;
  /** "Material", "Crafts", "Model", or "" for all. */
  type?: string;
  name?: string;
}

/** Reads the library of what is to be checked of a project's quality. */
export class QualityInspectionStore extends BaseStore {
  /**
   * The default stands in only for a parentId that is left out; an empty string is sent as it is,
   * as CategoryWalk does when it looks for the first category.
   */
  getProjectQualityInspectionCategory({
    projectId,
    parentId = "0",
    type,
  }: {
    projectId: string;
    parentId?: string;
    /** Counts the points of one kind only. */
    type?: string;
  }) {
    return this.graphClient.queryWrap({
      query: CategoryGql,
      variables: { projectId, parentId, type },
    });
  }

  /**
   * Tells where a category stands, which a remembered id alone doesn't: CategoryWalk uses it to
   * open the level around that id.
   */
  getProjectBreakdownEngineerDetail(id: string) {
    return this.graphClient.queryWrap({ query: BreakdownEngineerGql, variables: { id } });
  }

  /**
   * CategoryWalk turns the funType into the label of the tree's root.
   */
  getFunType(id: string) {
    return this.graphClient.queryWrap({ query: FunTypeGql, variables: { id } });
  }

  /**
   * The query declares type as required, so it has to be sent even when the caller leaves it out:
   * { projectId: "7", pointId: "21" } goes out with type "" added. The name may be missing.
   */
  searchInspectInPoint({ type = "", ...query }: PointQuery) {
    return this.graphClient.queryWrap({
      query: SearchInspectInPointGql,
      variables: { type, ...query },
    });
  }

  /**
   * Another name for the same read, so a change to searchInspectInPoint changes this too.
   */
  getProjectQualityInspectionList(query: PointQuery) {
    return this.searchInspectInPoint(query);
  }

  /**
   * Here funType and name are required, and only type has a default.
   */
  searchInspectInGlobal({
    type = "",
    ...query
  }: {
    projectId: string;
    funType: string;
    name: string;
    type?: string;
  }) {
    return this.graphClient.queryWrap({
      query: SearchInspectInGlobalGql,
      variables: { type, ...query },
    });
  }
}

/**
 * The one instance that importers share; a spy set on it in a test therefore also reaches
 * CategoryWalk.
 */
export default new QualityInspectionStore({ loading: false });
