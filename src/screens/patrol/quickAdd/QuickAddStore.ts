import { observableRef } from "mobx";
import type { UploadItem } from "@/components/media/uploadItem";
import pStore from "@/components/record/PStore";
import { toPhotoRecords } from "@/components/record/photos";
import { sendOnce } from "@/components/record/sendOnce";
import { BaseStore } from "@/core/data/BaseStore";
import appStore from "@/core/session/AppStore";
import patrolStore, { type PatrolSheetForm } from "../PatrolStore";
import { newPatrol } from "../patrolFields";

/** Photos that were taken on the way and don't belong to a patrol yet. */
export class QuickAddStore extends BaseStore {
  pics: readonly UploadItem[] = [];

  constructor() {
    super({ loading: false });
    this.track({ pics: observableRef });
  }

  addPic(photo: { uri: string; fileName?: string }) {
    const { uri } = photo;
    const fileName = photo.fileName ?? uri.split("/").at(-1);
    this.setState({ pics: [...this.pics, { uri, fileName, fileType: "Pic", status: "ready" }] });
  }

  resetPics() {
    this.setState({ pics: [] });
  }

  /** Keeps the photos as a draft of which the rest is filled in later. */
  async saveDraft() {
    const { projectId } = appStore;
    await pStore.needProjectInfo(projectId).catch(() => {});
    const { patrolManId, startDate, endDate } = newPatrol({});
    const form = {
      projectId,
      patrolManId,
      startDate,
      endDate,
      weather: pStore.weather,
      range: "",
      photos: toPhotoRecords(this.pics),
      problems: [],
    };
    return this.sendDraft(form, (id) =>
      patrolStore.projectPatrolCreate(id ? { ...form, id } : form),
    );
  }

  /** A draft whose answer was lost holds the same photos. */
  private readonly sendDraft = sendOnce<PatrolSheetForm>(async ({ sent }) => {
    const { projectId, patrolManId, startDate, photos } = sent;
    const query = { projectId, patrolManId, isCommit: false };
    for (const id of await patrolStore.findPatrolsAt(startDate ?? "", query)) {
      const draft = await patrolStore.findProjectPatrol(id);
      if (draft?.photos?.[0]?.uri === photos?.[0]?.uri) return id;
    }
    return null;
  });
}

export default new QuickAddStore();
