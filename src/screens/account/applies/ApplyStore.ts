/*
 * Reads applications to join companies and projects and sends the decisions on them. The server
 * keeps the two kinds apart, with their own queries, mutations and id spaces, so each answer is
 * flattened into one `Apply` that remembers its kind and the place it is for. Screens then work
 * with that single shape, and a decision takes the whole `Apply` to address the right place. The
 * one instance exported at the end is shared by the list and the decision hook.
 */
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";

const CompanyApply = graphql(`
  fragment CompanyApply on JoinApply {
    id
    company {
      id
      name
    }
    name
    mobile
    reason
    applyTime
    status
  }
`);

const ProjectApply = graphql(`
  fragment ProjectApply on ProjectJoinApply {
    id
    project {
      id
      name
    }
    name
    mobile
    reason
    applyTime
    status
  }
`);

/**
 * Both filters are nullable here, since the store sets either the company or the number; the
 * project query below requires its id.
 */
const GetCompanyApplies = graphql(
  `
    query getCompanyJoinApplies($companyId: String, $mobile: String, $pageable: Pageable) {
      getCompanyJoinApplies(companyId: $companyId, mobile: $mobile, pageable: $pageable) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...CompanyApply
        }
      }
    }
  `,
  [CompanyApply],
);

const GetProjectApplies = graphql(
  `
    query getProjectJoinApplies($projectId: String!, $pageable: Pageable) {
      getProjectJoinApplies(projectId: $projectId, pageable: $pageable) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...ProjectApply
        }
      }
    }
  `,
  [ProjectApply],
);

/**
 * The single-record queries add `avatar` to the fragment. List items come without it, which is why
 * it is optional in `Answer`.
 */
const GetCompanyApply = graphql(
  `
    query getCompanyJoinApply($id: String!) {
      getCompanyJoinApply(id: $id) {
        ...CompanyApply
        avatar
      }
    }
  `,
  [CompanyApply],
);

const GetProjectApply = graphql(
  `
    query getProjectJoinApply($id: String!) {
      getProjectJoinApply(id: $id) {
        ...ProjectApply
        avatar
      }
    }
  `,
  [ProjectApply],
);

const ApproveForCompany = graphql(`
  mutation companyJoinApplyApprove($companyId: String!, $applyId: String!) {
    companyJoinApplyApprove(companyId: $companyId, applyId: $applyId) {
      id
      department {
        id
        name
      }
    }
  }
`);

const ApproveForProject = graphql(`
  mutation projectJoinApplyApprove($projectId: String!, $applyId: String!) {
    projectJoinApplyApprove(projectId: $projectId, applyId: $applyId) {
      id
      project {
        id
      }
    }
  }
`);

const RejectForCompany = graphql(`
  mutation companyJoinApplyReject($companyId: String!, $applyId: String!, $reason: String!) {
    companyJoinApplyReject(companyId: $companyId, applyId: $applyId, reason: $reason) {
      id
    }
  }
`);

const RejectForProject = graphql(`
  mutation projectJoinApplyReject($projectId: String!, $applyId: String!, $reason: String!) {
    projectJoinApplyReject(projectId: $projectId, applyId: $applyId, reason: $reason) {
      id
    }
  }
`);

interface Place {
  id: string | null;
  name: string | null;
}

/**
 * Covers both fragments: a company application carries `company`, a project application carries
 * `project`. The rest is the same for both.
 */
interface Answer {
  id: string | null;
  company?: Place | null;
  project?: Place | null;
  name: string | null;
  avatar?: string | null;
  mobile: string | null;
  reason: string | null;
  applyTime: string | null;
  status: string | null;
}

/** Somebody who wants to join a company or a project. */
export interface Apply extends Omit<Answer, "id" | "company" | "project"> {
  id: string;
  isProject: boolean;
  /** Of the company or project. */
  placeId: string;
  placeName: string;
}

/**
 * The kind is read from the data, not from the query asked: a `project` of { id: "7", name: "A" }
 * gives `isProject` true and `placeId` "7", and without a project the company is used. Null ids
 * and names become empty strings, so that callers can pass them on without checks. The answer
 * itself must not be null, as it is destructured at once.
 */
function applyOf({ id, company, project, ...rest }: Answer): Apply {
  const place = project ?? company;
  return {
    ...rest,
    id: id ?? "",
    isProject: Boolean(project),
    placeId: place?.id ?? "",
    placeName: place?.name ?? "",
  };
}

/** A page of applications, as a list takes it. */
const pageFrom = (answer: Parameters<typeof pagedAnswer<Answer>>[0]) =>
  pagedAnswer(answer && { ...answer, items: itemsOf(answer.items).map(applyOf) });

/**
 * Descending ids put the latest first. A page holds 15, and the page number is handed on as the
 * list counts it.
 */
const pageable = (page: number) => ({ page, size: 15, order: "id|desc" });

/** Who wants to join, and the decisions on them. */
class ApplyStore extends BaseStore {
  /** Of the current company; with a number, only that person's own to whichever company. */
  async getCompanyApplies(page: number, mobile = "") {
    // A number replaces the company filter instead of narrowing it, because a person's own
    // applications may be for companies other than the current one.
    const companyId = mobile ? "" : appStore.companyId;
    const variables = { companyId, mobile, pageable: pageable(page) };
    return pageFrom(await this.graphClient.ask(GetCompanyApplies, variables));
  }

  /**
   * The caller names the project; unlike the company above, it isn't read from the session here.
   */
  async getProjectApplies(page: number, projectId: string) {
    const variables = { projectId, pageable: pageable(page) };
    return pageFrom(await this.graphClient.ask(GetProjectApplies, variables));
  }

  /**
   * `isProject` must fit the id, because the two kinds are looked up by different queries.
   */
  async getApply(id: string, isProject: boolean) {
    return applyOf(
      isProject
        ? await this.graphClient.find("申请", GetProjectApply, { id })
        : await this.graphClient.find("申请", GetCompanyApply, { id }),
    );
  }

  /** Resolves with the staff record that the company has made. */
  approveForCompany({ id: applyId, placeId: companyId }: Apply) {
    // The company comes from the application itself, so the decision still hits the right one if
    // the session's current company has changed.
    return this.graphClient.tell(ApproveForCompany, { applyId, companyId });
  }

  /** Resolves with the member that the project has got. */
  approveForProject({ id: applyId, placeId: projectId }: Apply) {
    return this.graphClient.tell(ApproveForProject, { applyId, projectId });
  }

  /**
   * The two mutations answer with different shapes, hence `unknown`: callers can rely on it
   * settling, not on a value.
   */
  reject({ id: applyId, placeId, isProject }: Apply, reason: string): Promise<unknown> {
    return isProject
      ? this.graphClient.tell(RejectForProject, { applyId, projectId: placeId, reason })
      : this.graphClient.tell(RejectForCompany, { applyId, companyId: placeId, reason });
  }
}

export default new ApplyStore({ loading: false });
