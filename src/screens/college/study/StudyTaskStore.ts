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

export type StudyTaskDetail = NonNullable<
  ResultOf<typeof GetStudyTaskGql>["getCollegeRequiredStudyTask"]
>;

/** What a staff member has to study now. */
class StudyTaskStore extends BaseStore {
  async getCollegeRequiredStudyTasks(page: number, staffId: string, name: string) {
    const { getCollegeRequiredStudyTasks } = await this.graphClient.queryWrap({
      query: GetStudyTasksGql,
      variables: {
        staffId,
        status: "OnGoing",
        name,
        pageable: { page, size: 10, order: "id|desc" },
      },
    });
    return pagedAnswer(getCollegeRequiredStudyTasks);
  }

  async getCollegeRequiredStudyTask(id: string) {
    const { getCollegeRequiredStudyTask } = await this.graphClient.queryWrap({
      query: GetStudyTaskGql,
      variables: { id },
    });
    return getCollegeRequiredStudyTask;
  }
}

export default new StudyTaskStore({ loading: false });
