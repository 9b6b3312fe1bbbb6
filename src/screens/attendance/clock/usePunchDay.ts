import { useCallback, useEffect, useState } from "react";
import { AppState } from "react-native";
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { dealSysError } from "@/core/screen/session";
import { formatDate, getDayTime } from "@/core/utils/dates";
import { useEvent } from "@/core/utils/useEvent";
import { getDeviceIdentity } from "@/platform/deviceIdentity";
import { isAskingForLocation } from "@/platform/location";
import { showToast } from "@/platform/toast";
import clockInStore from "./ClockInStore";
import { uploadCardLog } from "./cardLog";
import type { PunchFlow } from "./PunchFlow";
import { PunchPlace } from "./PunchPlace";

const SECOND = 1000;

/** Opens a day, at the present time of day. */
async function openDay(day: string) {
  clockInStore.setState({ currentTime: `${day} ${formatDate(Date.now(), "hh:mm:ss")}` });
  try {
    if (!clockInStore.myStaff.id) await clockInStore.getMyStaff();
    await clockInStore.getStaffAttendanceCardsByDate();
  } catch (failure) {
    dealSysError(failure);
  }
}

/** Today's cards, however often this has been opened before. */
export const initAttendanceCard = () => openDay(getDayTime(0));

export function updateSelectTime(day: string) {
  if (day > getDayTime(0)) showToast("打卡日期不能大于当前时间");
  else openDay(day);
}

/** The day can be shown without whose it is. */
const readUser = () => attendanceAppStore.pullUser(clockInStore.scope.companyId).catch(() => {});

/**
 * Keeps the punch tab's day, clock and position up to date while it is open. Without a company, the
 * current one. The day isn't changed under a punch.
 */
export function usePunchDay(companyId = "", punch?: Pick<PunchFlow, "isUnderWay">) {
  const [place] = useState(() => new PunchPlace());

  const init = useCallback(async () => {
    readUser();
    getDeviceIdentity()
      .then(({ id, name }) => clockInStore.setState({ deviceId: id, deviceName: name }))
      .catch(() => {});
    await clockInStore.getMyStaff().catch(() => {});
    await initAttendanceCard();
    await place.getUserLocation();
  }, [place]);

  useEvent("refreshAditApply", reloadDay);
  useEffect(() => {
    clockInStore.setState({ otherCompanyId: companyId });
    clockInStore.countDown();
    let today = getDayTime(0);
    const clock = setInterval(() => {
      clockInStore.countDown();
      if (today === getDayTime(0) || punch?.isUnderWay) return;
      if (clockInStore.currentTime.startsWith(today)) initAttendanceCard();
      today = getDayTime(0);
    }, SECOND);
    let wasAway = false;
    const app = AppState.addEventListener("change", (state) => {
      if (state !== "active") {
        // Whoever answers the system's question for the position hasn't been away.
        wasAway = !isAskingForLocation();
        return;
      }
      if (!wasAway) return;
      if (place.isBack()) {
        init();
        return;
      }
      if (!clockInStore.loading) initAttendanceCard();
      place.getUserLocation();
    });
    init();
    uploadCardLog();
    return () => {
      clearInterval(clock);
      app.remove();
    };
  }, [companyId, init, place, punch]);

  /** What failed with the day, and what depends on it. */
  const retry = async () => {
    readUser();
    await reloadDay();
    await place.getUserLocation();
  };
  return { place, retry };
}

/** The day on screen again. */
const reloadDay = () => openDay(clockInStore.currentTime.slice(0, 10));
