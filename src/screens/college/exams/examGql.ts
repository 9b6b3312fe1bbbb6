/*
 * Holds the GraphQL documents that list, describe, start, read, save and hand in exams, and
 * derives the types of a list row and of a paper from their selections. Starting, saving and
 * handing in return little more than an id, so whoever needs the state afterwards has to query for
 * it.
 */
import { graphql, type ItemOf, type ResultOf } from "@/core/data/graphql";

export const GetExamTasksGql = graphql(`
  query getCollegeRequiredExamTasks($staffId: String!, $name: String, $pageable: Pageable) {
    getCollegeRequiredExamTasks(staffId: $staffId, name: $name, pageable: $pageable) {
      page {
        totalElements
        pageSize
      }
      items {
        id
        task {
          id
          name
          startTime
          endTime
        }
        result {
          status
        }
      }
    }
  }
`);

export const GetExamTaskGql = graphql(`
  query getCollegeExamTask($id: String!) {
    getCollegeExamTask(id: $id) {
      id
      name
      remark
      startTime
      endTime
      totalScore
      passScore
      duration
    }
  }
`);

/**
 * The reply has no questions in it; they take a query of their own.
 */
export const StartExamGql = graphql(`
  mutation collegeRequiredExamTaskStart($id: String!) {
    collegeRequiredExamTaskStart(id: $id) {
      task {
        id
      }
    }
  }
`);

/** The right answers aren't asked for: nobody should find them on the phone during the exam. */
export const GetPaperGql = graphql(`
  query getCollegeRequiredExamTask($id: String!) {
    getCollegeRequiredExamTask(id: $id) {
      duration
      task {
        duration
      }
      questions {
        number
        question {
          type
          name
          choices {
            key
            content
          }
        }
      }
      result {
        results {
          number
          result
        }
      }
    }
  }
`);

/** What the back end holds of an exam by now. */
export const GetProgressGql = graphql(`
  query getCollegeRequiredExamTask($id: String!) {
    getCollegeRequiredExamTask(id: $id) {
      duration
      questions {
        number
        question {
          type
        }
      }
      result {
        status
        results {
          number
          result
        }
      }
    }
  }
`);

/**
 * The only document here that carries answers. The commit below takes just the id, so answers have
 * to get through this mutation before it.
 */
export const SaveAnswersGql = graphql(`
  mutation collegeRequiredExamTaskResultSave(
    $id: String!
    $duration: Int
    $results: [QuestionResultForm]
  ) {
    collegeRequiredExamTaskResultSave(id: $id, duration: $duration, results: $results) {
      task {
        id
      }
    }
  }
`);

export const CommitExamGql = graphql(`
  mutation collegeRequiredExamTaskCommit($id: String!) {
    collegeRequiredExamTaskCommit(id: $id) {
      id
    }
  }
`);

/**
 * Follows the selection of the list query: a field has to be selected there before a row can read
 * it.
 */
export type ExamTask = ItemOf<
  NonNullable<ResultOf<typeof GetExamTasksGql>["getCollegeRequiredExamTasks"]>["items"]
>;

/**
 * Leaves out the null of an empty reply, so code that takes a Paper relies on its caller to have
 * ruled that out.
 */
export type Paper = NonNullable<ResultOf<typeof GetPaperGql>["getCollegeRequiredExamTask"]>;
export type PaperQuestion = ItemOf<Paper["questions"]>;
