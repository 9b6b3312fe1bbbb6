import { observableRef } from "mobx";
import type { UploadItem } from "@/components/media/uploadItem";
import { type KeptForm, keptForm } from "@/components/record/keptForms";
import { toPhotoRecords } from "@/components/record/photos";
import { type Attempt, type FindAlike, sendOnce } from "@/components/record/sendOnce";
import { BaseStore } from "@/core/data/BaseStore";
import appStore from "@/core/session/AppStore";
import type { Photo } from "@/platform/CameraView";
import patrolStore from "../PatrolStore";
import { newPatrol } from "../patrolFields";
import type { PatrolSheetForm } from "../patrolGql";

interface Batch {
  pics: readonly UploadItem[];
  attempt?: Attempt<PatrolSheetForm>;
}

/** Photos that were taken on the way and don't belong to a patrol yet. */
export class QuickAddStore extends BaseStore {
  pics: readonly UploadItem[] = [];
  /** Where they outlive the app: the camera's own files are in no album. */
  place: KeptForm<Batch> | null = null;

  private attempt: Batch["attempt"];
  private sendDraft = this.newSender();

  constructor() {
    super({ loading: false });
    this.track({ pics: observableRef, place: observableRef });
  }

  /** A draft whose answer was lost holds the same photos. */
  private newSender(begun?: Batch["attempt"]) {
    const find: FindAlike<PatrolSheetForm> = async ({ sent }) => {
      const { projectId, patrolManId, startDate, photos } = sent;
      const query = { projectId, patrolManId, isCommit: false };
      const ids = await patrolStore.findPatrolsAt(startDate ?? "", query);
      const drafts = await Promise.all(ids.map((id) => patrolStore.findProjectPatrol(id)));
      return drafts.filter((draft) => draft?.photos?.[0]?.uri === photos?.[0]?.uri);
    };
    this.attempt = begun;
    const onTry = (attempt: Batch["attempt"]) => {
      this.attempt = attempt;
      this.keep();
    };
    return sendOnce(find, { begun, onTry });
  }

  private keep() {
    this.place?.write({ pics: this.pics, attempt: this.attempt });
  }

  /** Brings the photos of this user in this project. */
  async open() {
    const place = keptForm<Batch>("QuickAdd");
    if (place.name === this.place?.name) return;
    const { pics = [], attempt } = (await place.read())?.value ?? {};
    this.sendDraft = this.newSender(attempt);
    this.setState({ place, pics });
  }

  setPics(pics: readonly UploadItem[]) {
    this.setState({ pics });
    this.keep();
  }

  addPic({ uri, size, fileName = uri.split("/").at(-1) }: Photo) {
    this.setPics([...this.pics, { uri, fileName, size, fileType: "Pic", status: "ready" }]);
  }

  /** Other photos are another draft. */
  resetPics() {
    this.setState({ pics: [] });
    this.place?.remove();
    this.sendDraft = this.newSender();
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
