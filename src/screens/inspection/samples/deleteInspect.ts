/*
 * Deletes a sheet and, on success only, tells the user and the screens that listen.
 */
import { singleRequest } from "@/components/record/singleRequest";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import inspectStore from "./InspectStore";

const request = singleRequest();

/** Resolves with true once the sheet is gone. */
export async function deleteInspect(id: string): Promise<boolean> {
  // Any answer that resolves counts as deleted; a falsy result leaves the lists untouched.
  const isDeleted = await request(
    () => inspectStore.projectInspectSheetDelete(id).then(() => true),
    "删除中",
  );
  if (!isDeleted) return false;
  showToast("检验单删除成功");
  emit("refreshList");
  emit("refreshDraftsNum");
  return true;
}
