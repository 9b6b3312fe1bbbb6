import { useRef } from "react";
import type { PagedAnswer } from "@/components/list";
import appStore from "@/core/session/AppStore";
import homeStore from "./CollegeHomeStore";

type Load<T> = (page: number, staffId: string, name: string) => Promise<PagedAnswer<T>>;

/**
 * The user's own tasks in a company, which needn't be the current one: a notice may lead here from
 * another.
 */
export function useStaffTasks<T>(companyId: string | undefined, load: Load<T>) {
  const staffId = useRef("");
  const company = companyId || appStore.companyId;

  return async (page: number, name: string): Promise<PagedAnswer<T>> => {
    staffId.current ||= await homeStore.getStaffId(company);
    return staffId.current ? load(page, staffId.current, name) : { list: [], total: 0, size: 10 };
  };
}
