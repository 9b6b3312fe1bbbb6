import { useEffect, useState } from "react";
import { askFirst } from "@/components/record";
import type { Navigation } from "@/core/navigation/navigation";

/** The fields of a form; whoever leaves the page with changes is asked first. */
export function useGuardedForm<F>(navigation: Navigation, initial: F) {
  const [kept] = useState(initial);
  const [form, setForm] = useState(kept);
  const isChanged = form !== kept;
  useEffect(() => {
    const leave = () => navigation.goBack();
    const back = () => (isChanged ? askFirst("当前内容未提交，确定离开？", leave) : leave());
    navigation.setParams({ back });
  }, [navigation, isChanged]);
  return [form, setForm] as const;
}
