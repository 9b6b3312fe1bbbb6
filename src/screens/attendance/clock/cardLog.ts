import appStore from "@/core/session/AppStore";
import { serverDate } from "@/core/utils/dates";
import clockInStore from "./ClockInStore";

/** Writes down a step of a punch: with these the back end's people find out what went wrong. */
export function updateCardLog(step: string) {
  const { currentTime } = clockInStore;
  const day = serverDate(currentTime.slice(0, 10));
  const { logs = [], uploaded = false } = appStore.cardLog[day] ?? {};
  const entry = { logs: [...logs, `${step}${currentTime}`], uploaded };
  appStore.setCardLog({ ...appStore.cardLog, [day]: entry });
}

/** Sends the whole log. */
export const uploadCardLog = () =>
  clockInStore
    .attendanceCardCreateCallBack(
      "uploadCardLogs----",
      appStore.staffId,
      JSON.stringify(appStore.cardLog),
    )
    .catch(() => {});
