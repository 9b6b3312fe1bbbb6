/*
 * Holds the GraphQL documents for the college's courses: queries for the library, its catalogue
 * tree, one course and a staff member's own list, and mutations that change that list or save what
 * was studied. The types at the end are read off the query results, so the selections decide their
 * shape. Dropping a field from a query also drops it from the type, and code that uses it stops
 * compiling.
 */
import { graphql, type ItemOf, type ResultOf } from "@/core/data/graphql";

export const GetCoursesGql = graphql(`
  query getCollegeCourses(
    $isPublish: Boolean
    $isRecommend: Boolean
    $companyId: String
    $catalogIds: [String]
    $pageable: Pageable
  ) {
    getCollegeCourses(
      isPublish: $isPublish
      isRecommend: $isRecommend
      companyId: $companyId
      catalogIds: $catalogIds
      pageable: $pageable
    ) {
      page {
        totalElements
        pageSize
      }
      items {
        id
        name
        catalog {
          name
        }
        isRecommend
        coverUrl
        selfCourseTaskId(companyId: $companyId)
      }
    }
  }
`);

/**
 * Asks the same field twice under two aliases, so both trees come with one request; without the
 * aliases the differing `isRecommend` arguments would clash. Leaving `$catalogId` out gives "0",
 * but an explicit null isn't replaced by the default.
 */
export const GetCatalogTreeGql = graphql(`
  query getCollegeCatalogTree($companyId: String, $catalogId: String = "0") {
    companySourceTree: getCollegeCatalogTree(
      companyId: $companyId
      catalogId: $catalogId
      isRecommend: false
    )
    recommendSourceTree: getCollegeCatalogTree(
      companyId: $companyId
      catalogId: $catalogId
      isRecommend: true
    )
  }
`);

/**
 * `$companyId` serves `selfCourseTaskId` alone; the course itself is found by `$id`.
 */
export const GetCourseGql = graphql(`
  query getCollegeCourse($id: String!, $companyId: String) {
    getCollegeCourse(id: $id) {
      id
      name
      remark
      coverUrl
      courseWares {
        fileType
        fileName
        uri
        previewUri
      }
      selfCourseTaskId(companyId: $companyId)
    }
  }
`);

/**
 * An item has an `id` of its own beside `course.id`, and the two must not be mixed up.
 */
export const GetSelfCoursesGql = graphql(`
  query getCollegeSelfCourses(
    $isHistory: Boolean!
    $staffId: String!
    $courseName: String
    $pageable: Pageable
  ) {
    getCollegeSelfCourses(
      isHistory: $isHistory
      staffId: $staffId
      courseName: $courseName
      pageable: $pageable
    ) {
      page {
        totalElements
        pageSize
      }
      items {
        id
        course {
          id
          name
          coverUrl
        }
      }
    }
  }
`);

export const GetSelfCourseGql = graphql(`
  query getCollegeSelfCourse($id: String!) {
    getCollegeSelfCourse(id: $id) {
      isHistory
    }
  }
`);

export const JoinCourseGql = graphql(`
  mutation collegeSelfCourseCreate($form: SelfCourseForm!) {
    collegeSelfCourseCreate(form: $form)
  }
`);

/**
 * Names the wanted half instead of switching over, so sending it twice asks for the same outcome.
 */
export const MoveSelfCourseGql = graphql(`
  mutation collegeSelfCourseMove($id: String!, $isHistory: Boolean!) {
    collegeSelfCourseMove(id: $id, isHistory: $isHistory) {
      id
    }
  }
`);

export const DeleteSelfCourseGql = graphql(`
  mutation collegeSelfCourseDelete($id: String!) {
    collegeSelfCourseDelete(id: $id)
  }
`);

export const SaveStudiedGql = graphql(`
  mutation collegeRequiredStudyTaskResultSave(
    $id: String!
    $courseId: String!
    $results: [CourseWareResultForm]
  ) {
    collegeRequiredStudyTaskResultSave(id: $id, courseId: $courseId, results: $results) {
      task {
        id
      }
    }
  }
`);

/**
 * Null has to be stripped from the answer before `items` can be looked up in its type.
 */
export type LibraryCourse = ItemOf<
  NonNullable<ResultOf<typeof GetCoursesGql>["getCollegeCourses"]>["items"]
>;
type Course = NonNullable<ResultOf<typeof GetCourseGql>["getCollegeCourse"]>;
export type CourseWare = ItemOf<Course["courseWares"]>;
export type SelfCourse = ItemOf<
  NonNullable<ResultOf<typeof GetSelfCoursesGql>["getCollegeSelfCourses"]>["items"]
>;
