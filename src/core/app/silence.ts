import { AppConfig } from "@/core/config/AppConfig";

/** The app writes no log; a developer's build keeps it. */
export function silenceConsole() {
  if (AppConfig.isDebug) return;
  for (const method of ["log", "info", "debug", "warn", "error"] as const) {
    console[method] = () => {};
  }
}
