import { observable } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";

/** A code that stays in view is read again and again; this long without it, and it counts anew. */
const OUT_OF_VIEW = 2000;

/** What the scanner knows from one opening to the next. */
export class SweepStore extends BaseStore {
  /** Null until the user has answered. */
  hasCameraPermission: boolean | null = null;
  /** A code is being dealt with: no other is taken up. */
  scanned = false;
  private foreign = { text: "", seen: 0 };

  constructor() {
    super();
    this.track({ hasCameraPermission: observable, scanned: observable });
  }

  setHasCameraPermission(hasCameraPermission: boolean) {
    this.setState({ hasCameraPermission });
  }

  setScanned(scanned: boolean) {
    this.setState({ scanned });
  }

  /** Whether a code that means nothing to the app has just come into view. */
  isNews(text: string) {
    const now = Date.now();
    const { foreign } = this;
    this.foreign = { text, seen: now };
    return foreign.text !== text || now - foreign.seen > OUT_OF_VIEW;
  }
}

export default new SweepStore();
