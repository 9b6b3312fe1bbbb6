import { useWrite } from "@/components/record/useWrite";
import type { Navigation } from "@/core/navigation/navigation";
import appAuth, { type AppSetting } from "./AppAuthStore";

/** Saves how an application is used, and closes the page. */
export function useSaveSetting(navigation: Navigation) {
  const write = useWrite();
  return async (setting: AppSetting, then?: () => void) => {
    if (!(await write(() => appAuth.modifyApplication(setting)))) return;
    then?.();
    navigation.goBack();
  };
}
