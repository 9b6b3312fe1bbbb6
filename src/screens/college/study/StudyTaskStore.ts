/*
 * Reads study tasks in two shapes: a page of short entries for the list, and a single task with
 * its courses, lessons and results. Both go through the same client, and nothing is kept between
 * calls.
 */
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ResultOf } from "@/core/data/graphql";

const GetStudyTasksGql = graphql(`
  query getCollegeRequiredStudyTasks(
    $staffId: String!
    $status: String
    $name: String
    $pageable: Pageable
  ) {
    getCollegeRequiredStudyTasks(
      staffId: $staffId
      status: $status
      name: $name
      pageable: $pageable
    ) {
      page {
        totalElements
        pageSize
      }
      items {
        id
        task {
          name
          startTime
          endTime
        }
        result {
          progress
        }
      }
    }
  }
`);

/**
 * Lessons and their progress lie in separate branches. StudyDetail matches courseWare in the
 * results with fileName in the courses, so it needs both fields.
 */
const GetStudyTaskGql = graphql(`
  query getCollegeRequiredStudyTask($id: String!) {
    getCollegeRequiredStudyTask(id: $id) {
      id
      result {
        results {
          wareResults {
            courseWare
            progress
          }
        }
      }
      task {
        courses {
          id
          name
          remark
          courseWares {
            fileType
            fileName
            uri
          }
        }
      }
    }
  }
`);

/**
 * Derived from the query, so that a field added there is known to the screens without a second
 * change here.
 */
export type StudyTaskDetail = NonNullable<
  ResultOf<typeof GetStudyTaskGql>["getCollegeRequiredStudyTask"]
>;

/** What a staff member has to study now. */
class StudyTaskStore extends BaseStore {
  async getCollegeRequiredStudyTasks(page: number, staffId: string, name: string) {
    // Asks for tasks under way only, ten at a time with the highest id first. The size agrees with
    // the empty page that useStaffTasks answers with.
    return pagedAnswer(
      await this.graphClient.ask(GetStudyTasksGql, {
        staffId,
        status: "OnGoing",
        name,
        pageable: { page, size: 10, order: "id|desc" },
      }),
    );
  }

  getCollegeRequiredStudyTask(id: string) {
    return this.graphClient.ask(GetStudyTaskGql, { id });
  }
}

export default new StudyTaskStore({ loading: false });
