/*
 * Fetches one exam with what its review needs: the questions with their right answers and
 * explanations, and the result with the answers given and their scores.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ResultOf } from "@/core/data/graphql";

/**
 * Questions and results arrive as two lists; both carry the number, which ties an answer to its
 * question.
 */
const GetResultGql = graphql(`
  query getCollegeRequiredExamTask($id: String!) {
    getCollegeRequiredExamTask(id: $id) {
      id
      questions {
        number
        score
        question {
          type
          name
          choices {
            key
            content
          }
          judgeAnswer
          choiceAnswers
          blankAnswers
          shortAnswer
          answerAnalysis
        }
      }
      result {
        score
        status
        results {
          number
          result
          score
        }
      }
    }
  }
`);

/**
 * The reply with its null ruled out.
 */
export type ExamResult = NonNullable<ResultOf<typeof GetResultGql>["getCollegeRequiredExamTask"]>;

/** How a staff member's exam went. */
class ExamResultStore extends BaseStore {
  getCollegeRequiredExamTask(id: string) {
    return this.graphClient.ask(GetResultGql, { id });
  }
}

export default new ExamResultStore({ loading: false });
