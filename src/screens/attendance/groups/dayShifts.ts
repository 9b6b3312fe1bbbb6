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

/** Creates a shift, or changes the one with this id. */
export function saveDayShift({ id, name, flexMinutes, shiftTimes }: DayShift): Promise<object> {
  const { companyId } = appStore;
  const shift = {
    shiftTimes: toWireTimes(shiftTimes),
    isOpenSet: hasWindows(shiftTimes),
    name,
    flexMinutes,
  };
  if (id) {
    const variables = { shift: { ...shift, id } };
    return graphClient.mutateWrap({ mutation: DayShiftEdit, variables });
  }
  const variables = { shift: { ...shift, companyId } };
  return graphClient.mutateWrap({ mutation: DayShiftCreate, variables });
}
