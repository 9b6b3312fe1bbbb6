import { AppConfig } from "@/core/config/AppConfig";
import { getDayTime } from "@/core/utils/dates";
import { emit } from "@/core/utils/events";

/** The day on which the app was last in front. */
let day = getDayTime(0);

/** Says once, as the app comes to the front, that another day has begun. */
export function tellNewDay(state: string) {
  const today = getDayTime(0);
  if (state !== AppConfig.appState.active || today === day) return;
  day = today;
  emit("newDay");
}
