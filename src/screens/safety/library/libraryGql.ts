/*
 * Holds the GraphQL documents for a project's danger library, which is nested: groups hold
 * dangers, dangers hold check items, and check items hold check points. For each level there are
 * documents to read, create, edit and delete, and two more serve to import a company's dangers
 * into a project. Several queries ask the same field for different parts, so each reader loads
 * only what it needs.
 */
import { graphql } from "@/core/data/graphql";

export const GetHiddenDangerGroupsGql = graphql(`
  query getHiddenDangerGroups($projectId: String!) {
    getHiddenDangerGroups(projectId: $projectId) {
      id
      name
      dangers {
        id
        name
      }
    }
  }
`);

/**
 * The same field as above without the dangers, for where the groups' names are enough.
 */
export const GetHiddenDangerGroupsLightGql = graphql(`
  query getHiddenDangerGroups($projectId: String!) {
    getHiddenDangerGroups(projectId: $projectId) {
      id
      name
    }
  }
`);

export const CreateGroupGql = graphql(`
  mutation hiddenDangerGroupCreate($projectId: String!, $name: String!) {
    hiddenDangerGroupCreate(projectId: $projectId, name: $name) {
      id
    }
  }
`);

export const RenameGroupGql = graphql(`
  mutation hiddenDangerGroupRename($id: String!, $name: String!) {
    hiddenDangerGroupRename(id: $id, name: $name) {
      id
    }
  }
`);

/**
 * Like the other deletions here it selects no fields: the answer is a plain value, and nothing of
 * the deleted record can be read from it.
 */
export const DeleteGroupGql = graphql(`
  mutation hiddenDangerGroupDelete($id: String!) {
    hiddenDangerGroupDelete(id: $id)
  }
`);

/**
 * Brings the check items of a danger but none of its descriptive texts; the next query does the
 * reverse.
 */
export const GetHiddenDangerGql = graphql(`
  query getHiddenDanger($id: String!) {
    getHiddenDanger(id: $id) {
      name
      checkItems {
        id
        name
        isEnsureProject
      }
    }
  }
`);

export const GetHiddenDangerInfoGql = graphql(`
  query getHiddenDanger($id: String!) {
    getHiddenDanger(id: $id) {
      id
      name
      group {
        id
        name
      }
      desc
      accidents
      measures
    }
  }
`);

export const CreateDangerGql = graphql(`
  mutation hiddenDangerCreate($form: HiddenDangerForm!) {
    hiddenDangerCreate(form: $form) {
      id
      name
    }
  }
`);

/**
 * There is no separate id variable, so the form itself has to say which danger is meant.
 */
export const EditDangerGql = graphql(`
  mutation hiddenDangerEdit($form: HiddenDangerEditForm!) {
    hiddenDangerEdit(form: $form) {
      id
      name
    }
  }
`);

export const DeleteDangerGql = graphql(`
  mutation hiddenDangerDelete($id: String!) {
    hiddenDangerDelete(id: $id)
  }
`);

export const GetHiddenDangerCheckItemGql = graphql(`
  query getHiddenDangerCheckItem($itemId: String!) {
    getHiddenDangerCheckItem(itemId: $itemId) {
      id
      name
      isEnsureProject
      checkPoints {
        id
        name
      }
    }
  }
`);

/**
 * `isEnsureProject` is nullable and may be left out, while the danger and the name are required.
 */
export const CreateItemGql = graphql(`
  mutation hiddenDangerCheckItemCreate(
    $dangerId: String!
    $name: String!
    $isEnsureProject: Boolean
  ) {
    hiddenDangerCheckItemCreate(
      dangerId: $dangerId
      name: $name
      isEnsureProject: $isEnsureProject
    ) {
      id
      name
    }
  }
`);

/**
 * Only the id is required here, so a name or the flag can be sent without the other.
 */
export const EditItemGql = graphql(`
  mutation hiddenDangerCheckItemEdit($itemId: String!, $name: String, $isEnsureProject: Boolean) {
    hiddenDangerCheckItemEdit(itemId: $itemId, name: $name, isEnsureProject: $isEnsureProject) {
      id
      name
    }
  }
`);

export const DeleteItemGql = graphql(`
  mutation hiddenDangerCheckItemDelete($itemId: String!) {
    hiddenDangerCheckItemDelete(itemId: $itemId)
  }
`);

export const CreatePointGql = graphql(`
  mutation hiddenDangerCheckPointCreate($form: HiddenDangerCheckPointForm!) {
    hiddenDangerCheckPointCreate(form: $form) {
      id
      name
    }
  }
`);

/**
 * `itemId` is the check item that holds the point; the point itself has to be named within the
 * form.
 */
export const EditPointGql = graphql(`
  mutation hiddenDangerCheckPointEdit($itemId: String!, $form: HiddenDangerCheckPointEditForm!) {
    hiddenDangerCheckPointEdit(itemId: $itemId, form: $form) {
      id
      name
    }
  }
`);

/**
 * Takes both ids, that of the check item and that of the point in it.
 */
export const DeletePointGql = graphql(`
  mutation hiddenDangerCheckPointDelete($itemId: String!, $pointId: String!) {
    hiddenDangerCheckPointDelete(itemId: $itemId, pointId: $pointId)
  }
`);

export const GetProject = graphql(`
  query getProject($projectId: String!) {
    getProject(id: $projectId) {
      id
      name
      funType
      company {
        id
        name
      }
    }
  }
`);

/**
 * Paging is optional, and the answer carries no totals, so it does not tell the caller whether
 * more dangers follow.
 */
export const GetCompanyHiddenDangers = graphql(`
  query getCompanyHiddenDangers(
    $projectType: String!
    $companyId: String!
    $pageable: Pageable
  ) {
    getCompanyHiddenDangers(
      projectType: $projectType
      companyId: $companyId
      pageable: $pageable
    ) {
      items {
        id
        name
        projectType
      }
    }
  }
`);

/**
 * The list of ids must be given, though the type lets it be empty.
 */
export const ImportDangersGql = graphql(`
  mutation hiddenDangerImport($projectId: String!, $standardIds: [String]!) {
    hiddenDangerImport(projectId: $projectId, standardIds: $standardIds)
  }
`);

/**
 * For the item's own basis the full contents are read, but for the regulations of its points only
 * the title and the standard's name and code.
 */
export const GetHiddenDangerCheckBasisGql = graphql(`
  query getHiddenDangerCheckItem($itemId: String!) {
    getHiddenDangerCheckItem(itemId: $itemId) {
      checkBasis {
        id
        title
        allContents {
          title
          content
        }
      }
      checkPoints {
        id
        name
        pics {
          uri
        }
        referRegulations {
          id
          title
          standard {
            name
            code
          }
        }
      }
    }
  }
`);

/**
 * Fills in what the query above leaves out, the contents of each point's regulations. Points and
 * regulations carry their ids in both answers, by which the two can be matched.
 */
export const GetHiddenDangerCheckPointsGql = graphql(`
  query getHiddenDangerCheckItem($itemId: String!) {
    getHiddenDangerCheckItem(itemId: $itemId) {
      checkPoints {
        id
        referRegulations {
          id
          title
          allContents {
            title
            content
          }
        }
      }
    }
  }
`);
