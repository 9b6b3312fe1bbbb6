import { observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import type { Position } from "@/core/device/ExpoApi";

/** What the attendance screens share with the rest of the app. */
export class AttendanceStore extends BaseStore {
  /** The last position they took; nothing after a failed one. */
  locationInfo: Partial<Position> | null = {};

  constructor() {
    super();
    this.track({ locationInfo: observableRef });
  }
}

export default new AttendanceStore();
