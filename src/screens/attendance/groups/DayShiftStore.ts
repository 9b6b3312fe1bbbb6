/*
 * Lists the company's named shifts and saves one, translating between the times a form edits and
 * those the back end takes. Answers go through toDayShift in both cases, so a listed shift and a
 * saved one have the same fields.
 */
import { BaseStore } from "@/core/data/BaseStore";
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
export class DayShiftStore extends BaseStore {
  async getCompanyDayShifts() {
    return itemsOf(
      await this.graphClient.ask(GetCompanyDayShifts, { companyId: appStore.companyId }),
    ).map(toDayShift);
  }

  /** Creates or changes a shift, and resolves with it as it is stored. */
  async save({ id, name, flexMinutes, shiftTimes }: DayShift): Promise<DayShift> {
    // Whether the punch windows are switched on isn't a field of its own: it is worked out from
    // the times at each save.
    const shift = {
      shiftTimes: toWireTimes(shiftTimes),
      isOpenSet: hasWindows(shiftTimes),
      name,
      flexMinutes,
    };
    // An id means a change; without one the shift is created and needs the company. Both branches
    // unwrap their mutation's field, so one check below serves the two.
    const stored = id
      ? await this.graphClient
          .mutateWrap({ mutation: DayShiftEdit, variables: { shift: { ...shift, id } } })
          .then(({ dayShiftEdit }) => dayShiftEdit)
      : await this.graphClient
          .mutateWrap({
            mutation: DayShiftCreate,
            variables: { shift: { ...shift, companyId: appStore.companyId } },
          })
          .then(({ dayShiftCreate }) => dayShiftCreate);
    // If the answer holds no shift, the values that were sent stand in for it, with the id the
    // caller gave.
    return stored ? toDayShift(stored) : { ...shift, id };
  }
}

export default new DayShiftStore();
