import { useRequest } from "@/components/record";
import type { Navigation } from "@/core/navigation/navigation";
import { emit } from "@/core/utils/events";
import appAuth, { type AppSetting } from "./AppAuthStore";

/** Saves how an application is used, and closes the page. */
export function useSaveSetting(navigation: Navigation) {
  const request = useRequest();
  return async (setting: AppSetting, then?: () => void) => {
    if (!(await request(() => appAuth.modifyApplication(setting)))) return;
    emit("refreshApplication");
    then?.();
    navigation.goBack();
  };
}
