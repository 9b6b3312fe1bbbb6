import { useEffect } from "react";
import type { Navigation } from "@/core/navigation/navigation";
import { askFirst } from "./askFirst";

/** Whoever leaves the page while something on it is unsaved is asked first. */
export function useLeaveCheck(navigation: Navigation, isChanged: boolean) {
  useEffect(() => {
    const leave = () => navigation.goBack();
    const back = () => (isChanged ? askFirst("当前内容未提交，确定离开？", leave) : leave());
    navigation.setParams({ back });
  }, [navigation, isChanged]);
}
