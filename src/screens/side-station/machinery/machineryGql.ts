/*
 * Holds the GraphQL documents that the machinery store sends. The `graphql` tag types their
 * variables and results, and the store derives its exported types from them. A field dropped from
 * a selection therefore disappears from the types of the screens that read it.
 */
import { graphql } from "@/core/data/graphql";

/**
 * The three counts are computed by the server for each category.
 */
export const GetSummariesGql = graphql(`
  query getProjectBuildMachineTypeSummarys($projectId: String!, $name: String) {
    getProjectBuildMachineTypeSummarys(projectId: $projectId, name: $name) {
      machineType {
        id
        name
      }
      totalNum
      onSpotNum
      exitNum
    }
  }
`);

/**
 * Beyond what a row shows, the store's findSent relies on `recorder.memberId`, `brand`, `model`,
 * `quantity` and `enterTime` to recognise an entry that was already sent.
 */
export const GetProjectBuildMachinesGql = graphql(`
  query getProjectBuildMachinesGql($query: BuildMachineQuery) {
    getProjectBuildMachines(query: $query) {
      id
      name
      brand
      model
      machineType {
        name
      }
      recorder {
        memberId
        name
      }
      quantity
      unOutQuantity
      enterTime
      status
    }
  }
`);

/**
 * The name is needed twice: for the category list and for matching a new category against the
 * stored ones.
 */
export const GetMachineTypesGql = graphql(`
  query GetProjectBuildMachineTypes($projectId: String!, $name: String) {
    getProjectBuildMachineTypes(projectId: $projectId, name: $name) {
      id
      name
    }
  }
`);

/**
 * The new id must be selected, as saveType resolves with it.
 */
export const CreateMachineTypeGql = graphql(`
  mutation ProjectBuildMacheTypeCreate($projectId: String!, $name: String!) {
    projectBuildMacheTypeCreate(projectId: $projectId, name: $name) {
      id
    }
  }
`);

/**
 * Finds the category by its id alone, so no project is passed.
 */
export const EditMachineTypeGql = graphql(`
  mutation ProjectBuildMacheTypeEdit($id: String!, $name: String) {
    projectBuildMacheTypeEdit(id: $id, name: $name) {
      id
    }
  }
`);

/**
 * The field has no selection set, because its answer is a plain value and not an object.
 */
export const DeleteMachineTypeGql = graphql(`
  mutation projectBuildMacheTypeDelete($id: String!) {
    projectBuildMacheTypeDelete(id: $id)
  }
`);

/**
 * saveMachine reads the id from this answer to hand it to its caller.
 */
export const CreateMachineGql = graphql(`
  mutation projectBuildMachineCreateGql($form: BuildMachineInput!) {
    projectBuildMachineCreate(form: $form) {
      id
    }
  }
`);

/**
 * Takes another input type than creation: the form itself carries the entry's id.
 */
export const ModifyMachineGql = graphql(`
  mutation projectBuildMachineModifyGql($form: BuildMachineEditInput!) {
    projectBuildMachineModify(form: $form) {
      id
    }
  }
`);

/**
 * `deleted` must stay in the selection: the store turns a deleted entry into null by it.
 * `project.id` is what the detail screen reads the user's scope with. The rows of outList have no
 * id here, so screens tell them apart by position or content.
 */
export const GetMachineGql = graphql(`
  query getProjectBuildMachineGql($id: String!) {
    getProjectBuildMachine(id: $id) {
      id
      deleted
      project {
        id
        name
      }
      machineType {
        id
        name
      }
      name
      brand
      model
      quantity
      buildOrg {
        id
        companyName
      }
      recorder {
        memberId
        name
      }
      useFor
      remark
      enterTime
      status
      outList {
        outTime
        quantity
        recorder {
          memberId
          name
        }
      }
      fileList {
        fileType
        fileName
        uri
        processUri(process: "video/snapshot,t_1000,m_fast")
        size
      }
    }
  }
`);

/**
 * `$id` is the machinery entry, not the exit; the exit's own data is all in `$out`.
 */
export const MachineOutGql = graphql(`
  mutation projectBuildMachineOutGql($id: String!, $out: BuildMachineOutInput!) {
    projectBuildMachineOut(id: $id, out: $out) {
      id
    }
  }
`);

export const DeleteMachineGql = graphql(`
  mutation projectBuildMachineDeleteGql($id: String!) {
    projectBuildMachineDelete(id: $id)
  }
`);
