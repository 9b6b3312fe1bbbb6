import { action, computed, observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import type { ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { formatDate, getDayTime } from "@/core/utils/dates";
import { GetProjectCalendar } from "./calendarGql";

type Summary = NonNullable<ResultOf<typeof GetProjectCalendar>["getProjectCalendar"]>;

/** A day of a project. */
export interface ProjectDay {
  projectId: string;
  date: string;
}

/** The day picked in the project's calendar, and how much was recorded on it. */
export class EngineerCalendarStore extends BaseStore {
  query: ProjectDay = { projectId: "", date: "" };
  engineerCalendar: Summary | null = null;

  constructor() {
    super();
    this.track({
      query: observableRef,
      engineerCalendar: observableRef,
      weatherText: computed,
      weatherDayText: computed,
      resetQuery: action,
      setMarkDate: action,
    });
  }

  get weatherText() {
    const { weather, temperatureRange, windPower } = this.engineerCalendar?.weather ?? {};
    if (!weather || !temperatureRange || !windPower) return "暂无天气信息";
    return `天气${weather} ${temperatureRange} 风力 ${windPower.replace(/级$/, "")}级`;
  }

  /** The day that the weather was reported for. */
  get weatherDayText() {
    return formatDate(this.engineerCalendar?.weather?.date, "yyyy年MM月dd日");
  }

  /** Today, in the current project. */
  resetQuery() {
    this.query = { projectId: appStore.projectId, date: getDayTime(0) };
  }

  setMarkDate(date: string) {
    this.query = { ...this.query, date };
  }

  /** What is shown stays until the picked day's answer is in. */
  getProjectCalendar = () =>
    this.load({
      subject: this.query.projectId,
      fields: ["engineerCalendar"],
      read: () =>
        this.graphClient.queryWrap({ query: GetProjectCalendar, variables: { ...this.query } }),
      show: ({ getProjectCalendar }) => ({ engineerCalendar: getProjectCalendar }),
    });
}

export default new EngineerCalendarStore();
