/*
 * Holds the GraphQL documents of the home screen and the types derived from them. `ResultOf` takes
 * a document's answer type from its selection, and `ItemOf` the type of a list's entries, so a
 * field removed from a query also disappears from the types and fails to compile wherever it is
 * read. A document that uses a fragment lists it in the array after its text. The types at the end
 * are what `applications` and the cards work with.
 */
import { graphql, type ItemOf, type ResultOf } from "@/core/data/graphql";

/**
 * Shared by the query for applications and the mutation that edits the common ones, so both answer
 * with records of the same shape.
 */
const ApplicationFields = graphql(`
  fragment ApplicationFields on Application {
    id
    name
    code
    desc
    appType
  }
`);

/**
 * Takes no variables: unlike the query in `ToggleStore`, which names the user by id, it leaves to
 * the server whose data comes back.
 */
export const ValidTokenGql = graphql(`
  query validToken {
    getUser {
      id
      name
    }
  }
`);

/**
 * Asks for the first page only: at most five documents, those with the highest ids first.
 */
export const GetLaterDocumentGql = graphql(`
  query getDocument($companyId: String!) {
    getMyCompanyReceiveDocs(
      companyId: $companyId
      pageable: { page: 0, size: 5, order: "id|desc" }
    ) {
      items {
        id
        title
        myReadFlag
      }
    }
  }
`);

/**
 * `groupsOf` reads just the first project and the first company of the answer, so the two ids have
 * to narrow each list to the one that is meant. Both may be null as far as the query is concerned.
 * `isHighManager` is selected for the company's applications only.
 */
export const GetAllApplicationGql = graphql(
  `
    query getUser($companyId: String, $projectId: String) {
      getUser {
        id
        commonApps {
          ...ApplicationFields
        }
        memberProjects(projectId: $projectId) {
          id
          myMember {
            id
            myProjectAppGroups(platType: "APP") {
              name
              isEmpty
              applications {
                application {
                  ...ApplicationFields
                }
                isVisible
                isManager
              }
            }
          }
        }
        myCompanies(companyId: $companyId) {
          id
          name
          isAuth
          myStaff {
            id
            myCompanyAppGroups(platType: "APP") {
              name
              isEmpty
              applications {
                application {
                  ...ApplicationFields
                }
                isVisible
                isManager
                isHighManager
              }
            }
          }
        }
      }
    }
  `,
  [ApplicationFields],
);

/**
 * The answer is one of several types, and GraphQL selects fields by type, so the same to-do counts
 * are written out for each. A type without a branch of its own would bring back nothing but its
 * `__typename`.
 */
export const GetAppHomePageData = graphql(`
  query getAppHomePageData($projectId: String, $userId: String, $companyId: String) {
    getAppHomePageData(projectId: $projectId, userId: $userId, companyId: $companyId) {
      __typename
      ... on HomeProjectMember {
        type
        myTodoList {
          companyTodo
          projectTodo
        }
      }
      ... on HomeCompanyLeader {
        type
        myTodoList {
          companyTodo
          projectTodo
        }
      }
      ... on HomeProjectManager {
        type
        myTodoList {
          companyTodo
          projectTodo
        }
      }
    }
  }
`);

/**
 * The list itself is required, but it may be empty. The answer holds the resulting common
 * applications, so a caller can show them without another read.
 */
export const UserEditCommonApps = graphql(
  `
    mutation userEditCommonApps($appCodes: [String]!) {
      userEditCommonApps(appCodes: $appCodes) {
        commonApps {
          ...ApplicationFields
        }
      }
    }
  `,
  [ApplicationFields],
);

/**
 * Both ids are required here, unlike in the queries above where the project may be left out, so
 * this can only be sent once a project is chosen.
 */
export const GetProjectTodoList = graphql(`
  query getProjectTodoList($projectId: String!, $userId: String!) {
    getProjectTodoList(projectId: $projectId, userId: $userId) {
      approveNum
      dayLogNum
      docLogNum
      weekLogNum
      monthLogNum
      patrolLogNum
      securityLogNum
      workLogNum
      logNum
      unFinishWork
      unFinishPatrol
      unFinishSite
      unFinishAccept
      unFinishInspect
      unFinishTask
      unTraceProblem
      unFinishPersonLog
      unFinishSiteAccept
      unFinishLotAccept
      unApprovePhaseWork
    }
  }
`);

/**
 * `HomeCard` compares `__typename` before it passes data on; without that field in the selection
 * every card would get an empty object. `items` is selected under two types with different fields,
 * amounts by month for contracts and counts by type for project work, so it can be read only once
 * the type is known.
 */
export const GetCardListGql = graphql(`
  query getCardList($companyId: String!, $projectId: String, $userId: String) {
    getCardList(companyId: $companyId, projectId: $projectId, userId: $userId) {
      code
      name
      card {
        __typename
        ... on PaymentAnalysis {
          totalNum
          totalAmt
          paymentAmt
          unpaidAmt
        }
        ... on ContractAnalysis {
          items {
            month
            amount
            lastAmount
            totalAmount
            totalLastAmount
          }
        }
        ... on TodayConstructWork {
          totalNum
          normalNum
          problemNum
          unitStats {
            unitEngineer {
              id
              name
            }
            total
          }
        }
        ... on ProblemAnalysis {
          totalNum
          resolvedNum
          unResolveNum
          type
          unitStats {
            unitEngineer {
              id
              name
            }
            total
            resolved
          }
        }
        ... on MyProjectRank {
          rank
          integral
        }
        ... on ProjectWork {
          isPersonal
          items {
            typeCode
            typeName
            quantity
          }
        }
      }
    }
  }
`);

/**
 * Brings the cards' settings without their content, which comes from `GetCardListGql`.
 */
export const GetMineCardGql = graphql(`
  query getMineCard {
    getUser {
      myCards {
        code
        name
        orderSeq
        isMyCard
      }
    }
  }
`);

/**
 * Only names come back, so the answer doesn't tell the order of the cards or which are switched
 * on.
 */
export const ModifyCardGql = graphql(`
  mutation modifyCard($myCards: [MyCardForm]) {
    userMyCardsModify(myCards: $myCards) {
      name
    }
  }
`);

/**
 * A list entry lacks `outLine` and the file's name and type; `GetCoverDetailGql` selects those for
 * a single cover.
 */
export const GetCoversGql = graphql(`
  query getCover($companyId: String!) {
    getCoverRotationTypes(companyId: $companyId) {
      id
      coverType
      docId
      coverTitle
      showTitle
      showOutLine
      file {
        uri
      }
      customLinkUrl
    }
  }
`);

export const CreateCoverGql = graphql(`
  mutation createCover($form: CoverForm!) {
    coverEntityCreate(form: $form) {
      id
    }
  }
`);

/**
 * Takes another input type than `CreateCoverGql`, so a form built for one isn't interchangeable
 * with the other.
 */
export const EditCoverGql = graphql(`
  mutation editCover($form: CoverEditForm!) {
    coverRotationEdit(form: $form) {
      id
    }
  }
`);

export const GetCoverDetailGql = graphql(`
  query getCover($id: String!) {
    getCoverRotationType(id: $id) {
      id
      coverType
      docId
      coverTitle
      showTitle
      showOutLine
      outLine
      file {
        uri
        fileName
        fileType
      }
      customLinkUrl
    }
  }
`);

export const DeleteCoverGql = graphql(`
  mutation deleteCover($coverId: String!) {
    coverDelete(coverId: $coverId) {
      id
    }
  }
`);

/**
 * `$sortType` is a plain string that may be null, so the variable's type doesn't catch a misspelt
 * or forgotten value.
 */
export const CoverEditSortGql = graphql(`
  mutation editSort($id: String!, $sortType: String) {
    coverEditSort(id: $id, sortType: $sortType) {
      id
    }
  }
`);

/**
 * `NonNullable` removes the null that `getUser` may answer; code that takes the raw answer has to
 * allow for it again, as `groupsOf` does.
 */
export type ApplicationsUser = NonNullable<ResultOf<typeof GetAllApplicationGql>["getUser"]>;
export type Application = ItemOf<ApplicationsUser["commonApps"]>;
type StaffOfUser = NonNullable<ItemOf<ApplicationsUser["myCompanies"]>["myStaff"]>;
type MemberOfUser = NonNullable<ItemOf<ApplicationsUser["memberProjects"]>["myMember"]>;
/**
 * Company groups and project groups come from different selections. Code that handles both can
 * read the fields they share, but not `isHighManager`, which only the company's have.
 */
export type AppGroup =
  ItemOf<StaffOfUser["myCompanyAppGroups"]> | ItemOf<MemberOfUser["myProjectAppGroups"]>;

export type Cover = ItemOf<ResultOf<typeof GetCoversGql>["getCoverRotationTypes"]>;
export type CardRecord = ItemOf<ResultOf<typeof GetCardListGql>["getCardList"]>;
type AnyCard = NonNullable<CardRecord["card"]>;
/**
 * The union of the type names selected in `GetCardListGql`. A new branch in that query extends it,
 * and `CardData` can then be asked for the new type.
 */
export type CardType = AnyCard["__typename"];
/** What a card shows; the back end may have nothing to show on it. */
export type CardData<T extends CardType> = Partial<Extract<AnyCard, { __typename: T }>>;
/**
 * One entry of the settings, not to be mixed up with `CardRecord`, which carries the content.
 */
export type CardSetting = ItemOf<
  NonNullable<ResultOf<typeof GetMineCardGql>["getUser"]>["myCards"]
>;
