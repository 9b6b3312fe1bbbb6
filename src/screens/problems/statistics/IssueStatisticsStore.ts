import { action, observable } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { getDayTime } from "@/core/utils/dates";

/** What the statistics show, kept for the next time that they are opened. */
class IssueStatisticsStore extends BaseStore {
  /** "" for all. */
  type = "";
  startDate = getDayTime(-30);
  endDate = getDayTime(0);

  constructor() {
    super({ loading: false });
    this.track({ type: observable, startDate: observable, endDate: observable, choose: action });
  }

  choose(key: "type" | "startDate" | "endDate", value: string) {
    this[key] = value;
  }

  get days() {
    return Math.round((Date.parse(this.endDate) - Date.parse(this.startDate)) / 86_400_000);
  }
}

export default new IssueStatisticsStore();
