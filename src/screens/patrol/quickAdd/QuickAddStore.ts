import { observableRef } from "mobx";
import type { UploadItem } from "@/components/media/uploadItem";
import pStore from "@/components/record/PStore";
import { toPhotoRecords } from "@/components/record/photos";
import { BaseStore } from "@/core/data/BaseStore";
import appStore from "@/core/session/AppStore";
import patrolStore from "../PatrolStore";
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
    await pStore.needProjectInfo(projectId);
    const { patrolManId, startDate, endDate } = newPatrol({});
    return patrolStore.projectPatrolCreate({
      projectId,
      patrolManId,
      startDate,
      endDate,
      weather: pStore.weather,
      range: "",
      photos: toPhotoRecords(this.pics),
      problems: [],
    });
  }
}

export default new QuickAddStore();
