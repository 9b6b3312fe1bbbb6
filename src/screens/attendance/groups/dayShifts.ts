import graphClient from "@/core/data/GraphqlClient";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { dayTimes } from "./groupFields";
import { type DayShiftAnswer, DayShiftCreate, DayShiftEdit, GetCompanyDayShifts } from "./groupGql";
import { type DayTimes, hasWindows, toWireTimes } from "./workDays";

export interface DayShift extends DayTimes {
  /** None for one that isn't stored yet. */
  id?: string;
  name: string;
}

const toDayShift = (answer: DayShiftAnswer): DayShift => ({
  ...dayTimes(answer),
  id: answer.id ?? "",
  name: answer.name ?? "",
});

/** The named shifts of the current company, whose times groups copy. */
export async function getCompanyDayShifts() {
  const { companyId } = appStore;
  return itemsOf(await graphClient.ask(GetCompanyDayShifts, { companyId })).map(toDayShift);
}

/** Creates or changes a shift, and resolves with it as it is stored. */
export async function saveDayShift(given: DayShift): Promise<DayShift> {
  const { id, name, flexMinutes, shiftTimes } = given;
  const shift = {
    shiftTimes: toWireTimes(shiftTimes),
    isOpenSet: hasWindows(shiftTimes),
    name,
    flexMinutes,
  };
  const stored = id
    ? await graphClient.tell(DayShiftEdit, { shift: { ...shift, id } })
    : await graphClient.tell(DayShiftCreate, {
        shift: { ...shift, companyId: appStore.companyId },
      });
  return stored ? toDayShift(stored) : { ...shift, id };
}
