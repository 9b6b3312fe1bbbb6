/*
 * Holds the gallery's requests, with the current project's id added where the server wants it.
 * Lists are asked page by page in one fixed order and pass through `pagedAnswer`, while changes go
 * through `mutateWrap`. Nothing is cached in the class itself: each call reads the project from
 * the app store anew, so a change of project takes effect with the next request.
 */
import { pagedAnswer } from "@/components/list";
import { toSystemError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import {
  DeleteGalleryPhotoGql,
  DeleteProjectGalleryGql,
  EditProjectGalleryGql,
  EmptyGalleryGql,
  GetDownloadUriGql,
  GetGalleryListGql,
  GetGalleryRecycleListGql,
  GetPhotoDetailGql,
  ProjectGalleryCreateGql,
  ProjectGalleryRecycleByBatchGql,
  RestoreGalleryGql,
  RestorePhotoGql,
} from "./galleryGql";

/**
 * Derived from the list query, so a field added to or dropped from the fragment shows up here by
 * itself.
 */
export type GalleryEntry = ItemOf<
  NonNullable<ResultOf<typeof GetGalleryListGql>["getProjectGalleries"]>["items"]
>;
/** One entry as its form reads it. */
export type GalleryDetail = NonNullable<ResultOf<typeof GetPhotoDetailGql>["getProjectGallery"]>;
/**
 * Leaves out what `getProjectGallery` fills in itself.
 */
export type GalleryConditions = Omit<
  VariablesOf<typeof GetGalleryListGql>["query"],
  "projectId" | "pageable"
>;
export type CreateForm = Omit<VariablesOf<typeof ProjectGalleryCreateGql>["form"], "projectId">;
type EditForm = VariablesOf<typeof EditProjectGalleryGql>["form"];

/** Where a file lies, however its address is signed. */
export const placeOf = (uri?: string | null) => uri?.split("?")[0];

/**
 * Pages count from 0, and `desc` puts the latest commit time first. `pageOf(0)` asks for the first
 * 15 entries, `pageOf(0, 100)` for the first 100.
 */
const pageOf = (page: number, size = 15) => ({ page, size, order: "commitTime|desc" });

/** The photos and videos of the current project's site. */
export class GalleryStore extends BaseStore {
  get isManager() {
    return appStore.getAuth("P_2200");
  }

  async getProjectGallery(page: number, conditions: GalleryConditions, size?: number) {
    // The project id stands after the spread, so conditions can't replace it. An undefined `size`
    // falls back to the default of `pageOf`.
    const query = { ...conditions, projectId: appStore.projectId, pageable: pageOf(page, size) };
    return pagedAnswer(await this.graphClient.ask(GetGalleryListGql, { query }));
  }

  async getRecycleGallery(page: number) {
    const variables = { projectId: appStore.projectId, pageable: pageOf(page) };
    return pagedAnswer(await this.graphClient.ask(GetGalleryRecycleListGql, variables));
  }

  async getPhotoDetail(id: string): Promise<GalleryDetail> {
    const answer = await this.graphClient.ask(GetPhotoDetailGql, { id });
    // An empty answer becomes an error, so callers get either a detail or a rejection, never null.
    if (!answer) throw toSystemError(null);
    return answer;
  }

  /** The entries that files have become; each file is in one. */
  async findSent({ files, commitTime, workTypeId, unitEngineerId }: CreateForm) {
    // The first ten characters are the day: "2026-12-25 08:30:00" gives "2026-12-25". Used as both
    // start and end, it narrows the search to that one day.
    const day = commitTime?.slice(0, 10);
    const conditions = { startDate: day, endDate: day, workTypeId, unitEngineerId };
    // Only the first 100 entries of that day, work type and unit are looked through; one beyond
    // them is not found.
    const { list } = await this.getProjectGallery(0, conditions, 100);
    // Addresses are compared without their query, as the signature in it may differ from one
    // answer to the next: "a.jpg?s=1" and "a.jpg?s=2" both count as "a.jpg".
    const places = itemsOf(files).map(({ uri }) => placeOf(uri));
    return list.filter(({ file }) => places.includes(placeOf(file?.uri)));
  }

  /**
   * Callers leave out the project, which `CreateForm` doesn't have; it is added here.
   */
  createProjectGallery(form: CreateForm) {
    return this.graphClient.mutateWrap({
      mutation: ProjectGalleryCreateGql,
      variables: { form: { ...form, projectId: appStore.projectId } },
    });
  }

  editProjectGallery(form: EditForm) {
    return this.graphClient.mutateWrap({ mutation: EditProjectGalleryGql, variables: { form } });
  }

  /** Into the recycle bin, as everybody may. */
  deleteProjectGallery(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteProjectGalleryGql, variables: { id } });
  }

  /** Several at once, as only managers may. */
  recycleGallery(ids: string[]) {
    return this.graphClient.mutateWrap({
      mutation: ProjectGalleryRecycleByBatchGql,
      variables: { ids },
    });
  }

  /**
   * Takes only the entries named; `restoreGallery` brings back all of the project's.
   */
  restorePhoto(ids: string[]) {
    return this.graphClient.mutateWrap({ mutation: RestorePhotoGql, variables: { ids } });
  }

  /** For good. */
  deleteGalleryPhoto(ids: string[]) {
    return this.graphClient.mutateWrap({ mutation: DeleteGalleryPhotoGql, variables: { ids } });
  }

  /** The whole recycle bin. */
  restoreGallery() {
    const variables = { projectId: appStore.projectId };
    return this.graphClient.mutateWrap({ mutation: RestoreGalleryGql, variables });
  }

  emptyGallery() {
    const variables = { projectId: appStore.projectId };
    return this.graphClient.mutateWrap({ mutation: EmptyGalleryGql, variables });
  }

  /**
   * A query and not a mutation, hence `ask`.
   */
  getDownloadUri(id: string, watermark: boolean) {
    return this.graphClient.ask(GetDownloadUriGql, { id, watermark });
  }
}

/**
 * One instance for all screens that import it.
 */
export default new GalleryStore({ loading: false });
