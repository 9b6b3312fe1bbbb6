/*
 * Reads and writes the posts of a project together with the role each has for an application.
 * Reads start from the project or from the applications and are reduced to plain lists, with
 * missing roles turned into "". A stored post and a new one thus give rights of the same shape,
 * and the editing screen can treat them alike.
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

const GetPositions = graphql(`
  query getProjecPositions($projectId: String!) {
    getProject(id: $projectId) {
      id
      name
      positions {
        id
        name
        isSystem
      }
    }
  }
`);

/**
 * Even for one id `positions` is a list, and the rights are fetched here and not in the list query
 * above.
 */
const GetPosition = graphql(`
  query getProjecPositionInfo($projectId: String!, $id: String) {
    getProject(id: $projectId) {
      id
      name
      positions(id: $id) {
        id
        name
        isSystem
        appConfigs {
          application {
            id
            name
            code
            desc
            appType
          }
          roleType
        }
      }
    }
  }
`);

const CreatePost = graphql(`
  mutation createProjectPost($projectPosition: ProjectPositionForm!) {
    projectPositionCreate(projectPosition: $projectPosition) {
      id
      name
    }
  }
`);

const EditPost = graphql(`
  mutation editProjectPost($projectPosition: ProjectPositionEditForm!) {
    projectPositionEdit(projectPosition: $projectPosition) {
      id
      name
    }
  }
`);

const DeletePost = graphql(`
  mutation projectPositionDelete($projectId: String!, $id: String!) {
    projectPositionDelete(projectId: $projectId, id: $id)
  }
`);

const GetApplications = graphql(`
  query getMicroApplications($appType: String) {
    getMicroApplications(appType: $appType) {
      id
      name
      code
      desc
    }
  }
`);

/** What a post may do with an application; "" while nobody has said so. */
export interface PostRight {
  /**
   * Just the fields that both sources share and the screen uses, so that rights from either query
   * fit.
   */
  application: Pick<
    ItemOf<ResultOf<typeof GetApplications>["getMicroApplications"]>,
    "name" | "code" | "desc"
  >;
  /**
   * A string in every case, so that callers can test for "" and needn't handle null.
   */
  roleType: string;
}

/** The posts of a project, and their rights. */
class ProjectPostStore extends BaseStore {
  /**
   * Gives id, name and system flag only; the rights need `getPosition`.
   */
  async getPositions(projectId: string) {
    const variables = { projectId };
    const answer = await this.graphClient.ask(GetPositions, variables);
    return itemsOf(answer?.positions);
  }

  async getPosition(projectId: string, id: string) {
    const variables = { projectId, id };
    const answer = await this.graphClient.ask(GetPosition, variables);
    // An empty list leaves `post` undefined. Throwing then keeps the caller from opening a blank
    // form for a post that is gone.
    const [post] = itemsOf(answer?.positions);
    if (!post) throw new AppError("岗位不存在或已删除");
    // `flatMap` maps and filters in one pass: an entry without an application becomes an empty
    // list and vanishes, since there would be nothing to show or to send a code for. A null role
    // becomes "".
    const rights = itemsOf(post.appConfigs).flatMap(({ application, roleType }): PostRight[] =>
      application ? [{ application, roleType: roleType ?? "" }] : [],
    );
    return { name: post.name ?? "", isSystem: post.isSystem ?? false, rights };
  }

  /** The rights of a post that doesn't exist yet. */
  async getNewRights(): Promise<PostRight[]> {
    // Only applications of this type are asked for, and each starts without a role. Saving right
    // away would therefore send no rights at all.
    const variables = { appType: "Supervisor" };
    return itemsOf(await this.graphClient.ask(GetApplications, variables)).map((application) => ({
      application,
      roleType: "",
    }));
  }

  /**
   * Takes no post id, as the server's answer is what brings it.
   */
  createPost(projectPosition: VariablesOf<typeof CreatePost>["projectPosition"]) {
    return this.graphClient.mutateWrap({ mutation: CreatePost, variables: { projectPosition } });
  }

  /**
   * Its input type is separate from that for creating, and the caller adds the id of the post to
   * change.
   */
  editPost(projectPosition: VariablesOf<typeof EditPost>["projectPosition"]) {
    return this.graphClient.mutateWrap({ mutation: EditPost, variables: { projectPosition } });
  }

  /**
   * Needs the project's id next to the post's own, as the mutation requires both.
   */
  deletePost(projectId: string, id: string) {
    return this.graphClient.mutateWrap({ mutation: DeletePost, variables: { projectId, id } });
  }
}

export default new ProjectPostStore({ loading: false });
