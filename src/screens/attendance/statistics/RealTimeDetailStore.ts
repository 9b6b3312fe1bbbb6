/*
 * Asks who has punched and who hasn't on the real-time day, and brings both answers into one
 * shape, StatusList. Each request carries the company, the day and a category type, and listOf
 * then reads the answer with the table of categories that fits it. The day comes from
 * statisticsStore at each call, so a later request follows a day changed in between. No answer is
 * kept here; the caller holds the lists.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import statisticsStore from "./StatisticsStore";
import {
  GetAttendanceRealTimeCardedDetail,
  GetAttendanceRealTimeUnCardDetail,
} from "./statisticsGql";

type Carded = ResultOf<
  typeof GetAttendanceRealTimeCardedDetail
>["getAttendanceRealTimeCardedDetail"];
type UnCarded = ResultOf<
  typeof GetAttendanceRealTimeUnCardDetail
>["getAttendanceRealTimeUnCardDetail"];

/**
 * Taken from the punched answer but used for both lists: the constraint on listOf makes the
 * compiler check that the details of the other answer fit too.
 */
type StaffStatus = ItemOf<NonNullable<Carded>["details"]>;

interface Category<A> {
  type: string;
  label: string;
  /** The field of the answer that counts it. */
  count: keyof A;
}

/**
 * The entry for everybody must stay first, because listOf takes its count as the total. The same
 * holds for missCardTypes.
 */
const cardTypes = [
  { type: "All", label: "全部", count: "allCardNum" },
  { type: "Late", label: "迟到", count: "lateNum" },
  { type: "Early", label: "早退", count: "earlyNum" },
  { type: "OutWork", label: "外勤", count: "outWorkNum" },
  { type: "Normal", label: "正常", count: "normalNum" },
  { type: "DayOff", label: "休息", count: "dayOffNum" },
  { type: "MissCard", label: "缺卡", count: "missCardNum" },
  { type: "Leave", label: "请假", count: "leaveNum" },
  { type: "GoOut", label: "外出", count: "goOutNum" },
  { type: "Trip", label: "出差", count: "tripNum" },
] satisfies Category<NonNullable<Carded>>[];

const missCardTypes = [
  { type: "AllUnCard", label: "全部", count: "allUnCardNum" },
  { type: "Absent", label: "旷工", count: "absentNum" },
  { type: "Leave", label: "请假", count: "leaveNum" },
  { type: "GoOut", label: "外出", count: "goOutNum" },
  { type: "Trip", label: "出差", count: "tripNum" },
] satisfies Category<NonNullable<UnCarded>>[];

/** The staff of one category, and how many there are in each. */
export interface StatusList {
  /**
   * The category that was asked for, by which the screen marks the chosen tag.
   */
  type: string;
  total: number;
  /** Those that somebody is in. */
  tags: { type: string; label: string; count: number }[];
  staffs: StaffStatus[];
}

function listOf<A extends { details: readonly (StaffStatus | null)[] | null }>(
  type: string,
  categories: readonly Category<A>[],
  answer: A | null,
): StatusList {
  // Here count turns from a field's name into its number: "lateNum" becomes 3 when the answer has
  // lateNum 3. A null answer, a null field or a value that isn't a number gives 0.
  const tags = categories.map(({ count, ...tag }) => ({
    ...tag,
    count: Number(answer?.[count]) || 0,
  }));
  // total is read before the zero counts are filtered out. With allCardNum 0 the filter drops that
  // entry, and the first tag left, if there is one, would be another category.
  return {
    type,
    total: tags[0]?.count ?? 0,
    tags: tags.filter(({ count }) => count > 0),
    staffs: itemsOf(answer?.details),
  };
}

/** Who has punched on the day of the real-time statistics, and who hasn't. */
export class RealTimeDetail extends BaseStore {
  async getAttendanceRealTimeCardedDetail(type = "All") {
    return listOf(
      type,
      cardTypes,
      await this.graphClient.ask(GetAttendanceRealTimeCardedDetail, { ...this.day, type }),
    );
  }

  async getAttendanceRealTimeUnCardDetail(type = "AllUnCard") {
    return listOf(
      type,
      missCardTypes,
      await this.graphClient.ask(GetAttendanceRealTimeUnCardDetail, { ...this.day, type }),
    );
  }

  private get day() {
    return { companyId: appStore.companyId, date: statisticsStore.realTimeDate };
  }
}

export default new RealTimeDetail();
