/*
 * Sends the requests that read, create, edit, delete and fill the nodes of a project's breakdown.
 * Reading one node goes through graphClient.ask, changes go through mutateWrap, and child lists
 * come from the shared decomposition store. The class keeps no nodes of its own, so each method
 * simply returns what its request gives and callers hold the result.
 */
import decomposition from "@/components/record/ProjectDecompositionStore";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type VariablesOf } from "@/core/data/graphql";

/**
 * Only the fields named here reach the callers, whose result type follows from this text; a form
 * that needs another field has to have it added here.
 */
const GetBreakdownEngineerGql = graphql(`
  query getBreakdownEngineer($id: String!) {
    getProjectBreakdownEngineer(id: $id) {
      id
      name
      parentId
      code
      orgId
      isHaveChild
      breakType
      funType
      status
      childType
      unitEngineerType {
        name
        funType
      }
      conContractSections {
        id
        contractName
      }
    }
  }
`);

/**
 * Answers with the new id alone; the other fields of the node take a separate read by that id.
 */
const CreateEngineerGql = graphql(`
  mutation createEngineer($engineer: BreakEngieerForm!) {
    projectEngineerCreate(engineer: $engineer) {
      id
    }
  }
`);

const EditEngineerGql = graphql(`
  mutation projectEngineerEdit($engineer: BreakEngieerEditForm!) {
    projectEngineerEdit(engineer: $engineer) {
      id
    }
  }
`);

/**
 * Needs the project's id beside the node's, and its answer has no fields to select.
 */
const DeleteEngineerGql = graphql(`
  mutation projectEngineerDelete($projectId: String!, $id: String!) {
    projectEngineerDelete(projectId: $projectId, id: $id)
  }
`);

/**
 * Works on the node's id alone, unlike deleting, citing and copying, which also name the project.
 */
const ModifyChildTypeGql = graphql(`
  mutation modifyType($id: String!, $childType: String!) {
    projectEngineerModifyChildType(id: $id, childType: $childType) {
      id
    }
  }
`);

/**
 * Takes a list of sources, while copying takes a single one.
 */
const CiteEngineerGql = graphql(`
  mutation reference(
    $projectId: String!
    $fromIds: [String]!
    $toId: String!
    $isSystem: Boolean
  ) {
    projectEngineerReference(
      projectId: $projectId
      fromIds: $fromIds
      toId: $toId
      isSystem: $isSystem
    )
  }
`);

const CopyEngineerGql = graphql(`
  mutation copy($projectId: String!, $fromId: String!, $toId: String!) {
    projectEngineerCopy(projectId: $projectId, fromId: $fromId, toId: $toId)
  }
`);

/** Reads and changes the nodes of a project's breakdown. */
export class BreakdownTreeStore extends BaseStore {
  getProjectBreakdownEngineer(id: string) {
    return this.graphClient.ask(GetBreakdownEngineerGql, { id });
  }

  /**
   * The parent comes first and the project second. Both are strings, so the compiler does not
   * notice when they are swapped.
   */
  getBreakdownEngineersList(parentId: string, projectId: string) {
    return decomposition.getBreakdownEngineersList({ projectId, parentId, orgId: "" });
  }

  /**
   * The fields go inside `engineer`, as in the mutation. The type is derived from the document, so
   * a change there shows up at the callers when compiling.
   */
  createBreakdownEngineer(variables: VariablesOf<typeof CreateEngineerGql>) {
    return this.graphClient.mutateWrap({ mutation: CreateEngineerGql, variables });
  }

  editBreakdownEngineer(variables: VariablesOf<typeof EditEngineerGql>) {
    return this.graphClient.mutateWrap({ mutation: EditEngineerGql, variables });
  }

  deleteEngineer(variables: VariablesOf<typeof DeleteEngineerGql>) {
    return this.graphClient.mutateWrap({ mutation: DeleteEngineerGql, variables });
  }

  modifyChildType(variables: VariablesOf<typeof ModifyChildTypeGql>) {
    return this.graphClient.mutateWrap({ mutation: ModifyChildTypeGql, variables });
  }

  /** Fills a node with what an entry of the company's standard has below it. */
  citeEngineer(projectId: string, fromId: string, toId: string) {
    // The single source is wrapped to fit the list: fromId "a" is sent as fromIds ["a"].
    const variables = { projectId, fromIds: [fromId], toId, isSystem: false };
    return this.graphClient.mutateWrap({ mutation: CiteEngineerGql, variables });
  }

  /** Fills a node with what another one of the project has below it. */
  copyEngineer(projectId: string, fromId: string, toId: string) {
    // Source before target, as in citeEngineer; swapped ids would compile and fill the wrong node.
    const variables = { projectId, fromId, toId };
    return this.graphClient.mutateWrap({ mutation: CopyEngineerGql, variables });
  }
}

/**
 * Screens that import the default share this one instance.
 */
export default new BreakdownTreeStore();
