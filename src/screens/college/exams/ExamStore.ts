import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf, type VariablesOf } from "@/core/data/graphql";
import {
  CommitExamGql,
  GetExamTaskGql,
  GetExamTasksGql,
  GetPaperGql,
  GetProgressGql,
  SaveAnswersGql,
  StartExamGql,
} from "./examGql";

type SavedAnswers = NonNullable<VariablesOf<typeof SaveAnswersGql>["results"]>;

/** A staff member's exams: their list, one's cover, and writing it. */
class ExamStore extends BaseStore {
  async getCollegeRequiredExamTasks(page: number, staffId: string, name: string) {
    return pagedAnswer(
      await this.graphClient.ask(GetExamTasksGql, {
        staffId,
        name,
        pageable: { page, size: 10, order: "id|desc" },
      }),
    );
  }

  getCollegeExamTask(id: string) {
    return this.graphClient.ask(GetExamTaskGql, { id });
  }

  /** Begins an exam, or takes it up again. */
  collegeRequiredExamTaskStart(id: string) {
    return this.graphClient.mutateWrap({ mutation: StartExamGql, variables: { id } });
  }

  /** The questions, with the answers saved so far. */
  getCollegeRequiredExamTask(id: string) {
    return this.graphClient.ask(GetPaperGql, { id });
  }

  /** How far an exam has come, be it here or on another device. */
  async getProgress(id: string) {
    const exam = await this.graphClient.ask(GetProgressGql, { id });
    const status = exam?.result?.status;
    return {
      isHandedIn: Boolean(status) && status !== "NotFinish",
      duration: exam?.duration,
      questions: itemsOf(exam?.questions),
      answers: itemsOf(exam?.result?.results),
    };
  }

  /** Every answer of the paper, and the whole minutes left. */
  collegeRequiredExamTaskResultSave(id: string, duration: number, results: SavedAnswers) {
    return this.graphClient.mutateWrap({
      mutation: SaveAnswersGql,
      variables: { id, duration, results },
    });
  }

  collegeRequiredExamTaskCommit(id: string) {
    return this.graphClient.mutateWrap({ mutation: CommitExamGql, variables: { id } });
  }
}

export default new ExamStore({ loading: false });
