import { observableRef } from "mobx";
import type { UploadItem } from "@/components/media/uploadItem";
import { toPhotoRecords } from "@/components/record/photos";
import { sendOnce } from "@/components/record/sendOnce";
import { BaseStore } from "@/core/data/BaseStore";
import appStore from "@/core/session/AppStore";
import type { Photo } from "@/platform/CameraView";
import patrolStore from "../PatrolStore";
import { newPatrol } from "../patrolFields";
import type { PatrolSheetForm } from "../patrolGql";

/** A draft whose answer was lost holds the same photos. */
const newSender = () =>
  sendOnce<PatrolSheetForm>(async ({ sent }) => {
    const { projectId, patrolManId, startDate, photos } = sent;
    const query = { projectId, patrolManId, isCommit: false };
    const ids = await patrolStore.findPatrolsAt(startDate ?? "", query);
    const drafts = await Promise.all(ids.map((id) => patrolStore.findProjectPatrol(id)));
    return drafts.filter((draft) => draft?.photos?.[0]?.uri === photos?.[0]?.uri);
  });

/** Photos that were taken on the way and don't belong to a patrol yet. */
export class QuickAddStore extends BaseStore {
  pics: readonly UploadItem[] = [];

  private sendDraft = newSender();

  constructor() {
    super({ loading: false });
    this.track({ pics: observableRef });
  }

  addPic({ uri, size, fileName = uri.split("/").at(-1) }: Photo) {
    const photo = { uri, fileName, size, fileType: "Pic", status: "ready" as const };
    this.setState({ pics: [...this.pics, photo] });
  }

  /** Other photos are another draft. */
  resetPics() {
    this.setState({ pics: [] });
    this.sendDraft = newSender();
  }

  /** Keeps the photos as a draft of which the rest is filled in later. */
  async saveDraft() {
    const { projectId } = appStore;
    const { patrolManId, startDate, endDate } = newPatrol({});
    const form = {
      projectId,
      patrolManId,
      startDate,
      endDate,
      range: "",
      photos: toPhotoRecords(this.pics),
      problems: [],
    };
    return this.sendDraft(form, (id) =>
      patrolStore.projectPatrolCreate(id ? { ...form, id } : form),
    );
  }
}

export default new QuickAddStore();
