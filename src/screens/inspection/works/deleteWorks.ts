/*
 * Deletes one acceptance sheet, then confirms it with a toast and tells two lists' events to
 * refresh.
 */
import { singleRequest } from "@/components/record/singleRequest";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import lotAcceptStore from "./LotAcceptStore";

const request = singleRequest();

/** Resolves with true once the sheet is gone. */
export async function deleteWorks(id: string): Promise<boolean> {
  // The delete's own answer is replaced by true, so success doesn't hang on its value.
  const isDeleted = await request(
    () => lotAcceptStore.deleteLotSheet(id).then(() => true),
    "删除中",
  );
  if (!isDeleted) return false;
  showToast("删除成功");
  emit("refreshList");
  emit("refreshTodayAcceptance");
  return true;
}
