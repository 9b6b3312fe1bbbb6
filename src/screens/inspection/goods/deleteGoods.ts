/*
 * Deletes a sheet and, once that has worked, shows a toast and tells the lists to refresh.
 */
import { singleRequest } from "@/components/record/singleRequest";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import siteAcceptStore from "./SiteAcceptStore";

const request = singleRequest();

/** Resolves with true once the sheet is gone. */
export async function deleteGoods(id: string): Promise<boolean> {
  const isDeleted = await request(
    () => siteAcceptStore.deletSiteSheet(id).then(() => true),
    "删除中",
  );
  // Without a true answer there is neither toast nor event, and the caller learns that the sheet
  // may still be there.
  if (!isDeleted) return false;
  showToast("删除成功");
  emit("refreshList");
  emit("refreshTodayAcceptance");
  return true;
}
