/*
 * Puts the questions and changes about courses to the server, for all the course screens, through
 * one shared instance. Company and staff ids are read from appStore at each call, so callers pass
 * only what they have chosen. Two kinds of id occur: that of a course, and that of the user's own
 * entry for it, which moving, deleting and isPutAside take.
 */
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import appStore from "@/core/session/AppStore";
import { type CatalogNode, catalogRoots } from "./catalog";
import {
  DeleteSelfCourseGql,
  GetCatalogTreeGql,
  GetCourseGql,
  GetCoursesGql,
  GetSelfCourseGql,
  GetSelfCoursesGql,
  JoinCourseGql,
  MoveSelfCourseGql,
  SaveStudiedGql,
} from "./courseGql";

/**
 * Newest ids come first, ten to a page. The library pairs courses into rows and needs this size to
 * stay even.
 */
const pageable = (page: number) => ({ page, size: 10, order: "id|desc" });

/** The college's courses, and the user's own list of them: being studied, or put aside. */
class CourseStore extends BaseStore {
  /** The published courses of a source or of one of its catalogues. */
  async getCollegeCourses(page: number, { id, isRecommend }: CatalogNode) {
    // A source has the id "0" and is sent with no catalogue ids, so isRecommend alone tells the
    // two sources apart; a catalogue such as "12" is sent as ["12"].
    return pagedAnswer(
      await this.graphClient.ask(GetCoursesGql, {
        isPublish: true,
        isRecommend,
        companyId: isRecommend ? "" : appStore.companyId,
        catalogIds: id === "0" ? [] : [id],
        pageable: pageable(page),
      }),
    );
  }

  async getCollegeCatalogTree() {
    const trees = await this.graphClient.queryWrap({
      query: GetCatalogTreeGql,
      variables: { companyId: appStore.companyId, catalogId: "0" },
    });
    // Both trees come with one query as JSON texts; text that doesn't parse to an array leaves its
    // source without children.
    return catalogRoots(trees.companySourceTree, trees.recommendSourceTree);
  }

  getCourse(id: string) {
    return this.graphClient.ask(GetCourseGql, { id, companyId: appStore.companyId });
  }

  async getCollegeSelfCourses(page: number, isHistory: boolean, courseName?: string) {
    return pagedAnswer(
      await this.graphClient.ask(GetSelfCoursesGql, {
        isHistory,
        staffId: appStore.staffId,
        courseName,
        pageable: pageable(page),
      }),
    );
  }

  /** Whether a course of the user's own list has been put aside. */
  async isPutAside(id: string) {
    const getCollegeSelfCourse = await this.graphClient.ask(GetSelfCourseGql, { id });
    // An entry that isn't found counts as not put aside.
    return getCollegeSelfCourse?.isHistory ?? false;
  }

  collegeSelfCourseCreate(courseIds: string[]) {
    const form = { staffId: appStore.staffId, companyId: appStore.companyId, courseIds };
    return this.graphClient.mutateWrap({ mutation: JoinCourseGql, variables: { form } });
  }

  /**
   * Works in both directions: true puts the course aside, false returns it to the study list.
   */
  collegeSelfCourseMove(id: string, isHistory: boolean) {
    return this.graphClient.mutateWrap({
      mutation: MoveSelfCourseGql,
      variables: { id, isHistory },
    });
  }

  collegeSelfCourseDelete(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteSelfCourseGql, variables: { id } });
  }

  /** Opening a lesson is what counts as studying it for a task. */
  saveStudied(taskId: string, courseId: string, courseWare: string) {
    // Reports the one lesson as complete at once; courseWare is its file name.
    const results = [{ isTest: false, courseWare, progress: 100 }];
    return this.graphClient.mutateWrap({
      mutation: SaveStudiedGql,
      variables: { id: taskId, courseId, results },
    });
  }
}

export default new CourseStore({ loading: false });
