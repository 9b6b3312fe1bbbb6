/*
 * Holds the queries that the field forms' store sends, typed through `graphql`. Danger sources and
 * dangerous works share one fragment for their check items, so both give the same shape to the
 * code that reads them. The remaining queries fetch a project's basic lists and the suggestions
 * for a field.
 */
import { graphql } from "@/core/data/graphql";

/** What is checked of a danger source or a kind of dangerous work. */
const CheckItemsOfDanger = graphql(`
  fragment CheckItemsOfDanger on HiddenDangerCheckItem {
    id
    name
    isEnsureProject
    pointNum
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
      referRegulations {
        content
        textContent
      }
    }
  }
`);

/**
 * The project is read either way, the dangerous kinds only with `$isDangerous` true; otherwise
 * that field is missing from the answer. They come as a single page of up to 300.
 */
export const GetProjectInfo = graphql(`
  query getProject($id: String!, $isDangerous: Boolean!) {
    getProject(id: $id) {
      id
      breakdownEngineers(type: "Unit") {
        id
        name
      }
      members {
        id
        name
      }
      organizations(orgType: "CON") {
        id
        companyName
        type
        parentId
      }
    }
    getDangerousEngineerTypes(projectId: $id, pageable: { page: 0, size: 300 })
      @include(if: $isDangerous) {
      items {
        id
        name
      }
    }
  }
`);

/**
 * The query names the fragment only in its text, so the fragment must also stand in the list after
 * it.
 */
export const GetHiddenDangersGql = graphql(
  `
    query getHiddenDangers($projectId: String!) {
      getHiddenDangers(projectId: $projectId) {
        id
        name
        checkItemNum
        checkPointNum
        checkItems {
          ...CheckItemsOfDanger
        }
      }
    }
  `,
  [CheckItemsOfDanger],
);

/**
 * The check items hang on the kind, one level below the work. Work and kind have an id and a name
 * each, and `PStore` keeps both pairs when it flattens them.
 */
export const GetDangerousEngineersGql = graphql(
  `
    query getDangerousEngineers($projectId: String!) {
      getDangerousEngineers(projectId: $projectId) {
        id
        name
        dangerousEngineerType {
          id
          name
          checkItemNum
          checkPointNum
          checkItems {
            ...CheckItemsOfDanger
          }
        }
      }
    }
  `,
  [CheckItemsOfDanger],
);

/**
 * The answer is a plain list of texts, hence no fields are selected.
 */
export const SearchRecentPatrolByKeyGql = graphql(`
  query searchRecentPatrolByKey(
    $projectId: String!
    $memberId: String!
    $type: String!
    $key: String!
  ) {
    searchRecentPatrolByKey(projectId: $projectId, memberId: $memberId, key: $key, type: $type)
  }
`);

export const SearchRecentByKeyGql = graphql(`
  query searchRecentByKey(
    $projectId: String!
    $memberId: String!
    $type: String!
    $key: String!
  ) {
    searchRecentByKey(projectId: $projectId, memberId: $memberId, key: $key, type: $type)
  }
`);

/**
 * `$name` may be left out, the project may not.
 */
export const GetProjectBuildMachineTypesGql = graphql(`
  query GetProjectBuildMachineTypes($projectId: String!, $name: String) {
    getProjectBuildMachineTypes(projectId: $projectId, name: $name) {
      id
      name
    }
  }
`);
