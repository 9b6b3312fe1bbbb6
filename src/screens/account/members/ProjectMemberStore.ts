/*
 * Reads and changes the members of a project through GraphQL. The reads turn the answers into
 * plain shapes: lists without their wrapping, filter options, or a number. Creating and deleting a
 * member wait for the mutation and then refresh the shared selection through `CommonFetch`, so a
 * rejected mutation skips the refresh. The store keeps no members itself, so screens have to load
 * again to see a change.
 */
import { AppError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import {
  graphql,
  type ItemOf,
  itemsOf,
  type ResultOf,
  type VariablesOf,
} from "@/core/data/graphql";
import CommonFetch from "@/core/screen/CommonFetch";

/**
 * Serves the list and leaves out `inOutRecords`; those come with `GetProjectMember`.
 */
const GetProjectMembers = graphql(`
  query getProjectMembers($projectId: String!, $positionId: String) {
    getProject(id: $projectId) {
      id
      name
      company {
        id
        name
      }
      members(positionId: $positionId) {
        id
        name
        mobile
        dutyFlag
        transferFlag
        user {
          id
          name
          avatar
        }
        position {
          id
          name
        }
      }
    }
  }
`);

const GetPositionGroup = graphql(`
  query getPositionGroup($projectId: String!) {
    getPositionGroup(projectId: $projectId) {
      title
      id
      staffNum
    }
  }
`);

/**
 * Uses the same `members` field as the list but narrows it by the member's id, so even one person
 * arrives as a list.
 */
const GetProjectMember = graphql(`
  query getProjecMemberInfo($projectId: String!, $id: String) {
    getProject(id: $projectId) {
      id
      name
      members(id: $id) {
        id
        name
        mobile
        dutyFlag
        inOutRecords {
          inDate
          outDate
        }
        position {
          id
          name
        }
      }
    }
  }
`);

const CreateMember = graphql(`
  mutation createProjectMember($projectMember: ProjectMemberForm!) {
    projectMemberCreate(projectMember: $projectMember) {
      id
      name
      user {
        id
      }
      project {
        id
        name
      }
    }
  }
`);

const EditMember = graphql(`
  mutation editProjectMember($projectMember: ProjectMemberEditForm!) {
    projectMemberEdit(projectMember: $projectMember) {
      id
      name
    }
  }
`);

const DeleteMember = graphql(`
  mutation projectMemberDelete($id: String!) {
    projectMemberDelete(id: $id)
  }
`);

/**
 * Asks for the total alone, without the applications themselves.
 */
const CountApplies = graphql(`
  query getProjectJoinApplies($projectId: String!, $status: String) {
    getProjectJoinApplies(projectId: $projectId, status: $status) {
      page {
        totalElements
      }
    }
  }
`);

type Project = NonNullable<ResultOf<typeof GetProjectMembers>["getProject"]>;
/**
 * Type of one row in the list, taken from the query so that the two can't drift apart.
 */
export type ListedMember = ItemOf<Project["members"]>;

/** Who works on a project. */
class ProjectMemberStore extends BaseStore {
  /**
   * Without a post the whole project is meant. The company's id is returned along with the members
   * because adding people starts from that company's staff.
   */
  async getMembers(projectId: string, positionId = "") {
    const project = await this.graphClient.ask(GetProjectMembers, { projectId, positionId });
    // Turns a null id into undefined, which fits an optional route param.
    return { companyId: project?.company?.id ?? undefined, members: itemsOf(project?.members) };
  }

  /** The project's posts as options of a filter. */
  async getPositionGroup(projectId: string) {
    const variables = { projectId };
    // The head count becomes part of the label: title "A" with 3 people reads "A (3)", and a
    // missing count reads "A (0)".
    return itemsOf(await this.graphClient.ask(GetPositionGroup, variables)).map(
      ({ id, title, staffNum }) => ({
        value: id ?? "",
        label: `${title} (${staffNum ?? 0})`,
      }),
    );
  }

  async getMember(projectId: string, id: string) {
    const variables = { projectId, id };
    const answer = await this.graphClient.ask(GetProjectMember, variables);
    const [member] = itemsOf(answer?.members);
    // Turns an empty list into an error, so callers get either a member or a rejection. This also
    // covers somebody who was removed after the list was loaded.
    if (!member) throw new AppError("成员不存在或已退出项目");
    return member;
  }

  async createMember(projectMember: VariablesOf<typeof CreateMember>["projectMember"]) {
    await this.graphClient.mutateWrap({ mutation: CreateMember, variables: { projectMember } });
    await CommonFetch.refreshSelection();
  }

  /**
   * Returns the mutation's own promise and, unlike creating and deleting, doesn't refresh the
   * selection.
   */
  editMember(projectMember: VariablesOf<typeof EditMember>["projectMember"]) {
    return this.graphClient.mutateWrap({ mutation: EditMember, variables: { projectMember } });
  }

  /**
   * The member's id is enough here; no project id is sent.
   */
  async deleteMember(id: string) {
    await this.graphClient.mutateWrap({ mutation: DeleteMember, variables: { id } });
    await CommonFetch.refreshSelection();
  }

  /** How many people wait to be let into the project. */
  async countApplies(projectId: string) {
    const variables = { projectId, status: "Unprocessed" };
    const answer = await this.graphClient.ask(CountApplies, variables);
    // An answer without a page counts as nobody waiting.
    return answer?.page?.totalElements ?? 0;
  }
}

/**
 * One shared instance, used by both the list and the form.
 */
export default new ProjectMemberStore({ loading: false });
