/*
 * Deletes a sheet through one shared request, then tells the user, the lists and today's
 * acceptances, in that order.
 */
import { singleRequest } from "@/components/record/singleRequest";
import { tellLists } from "@/components/record/useWrite";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";

const request = singleRequest();

/** Resolves with true once the sheet is gone. */
export async function deleteSheet(send: () => Promise<object>, doneText = "删除成功") {
  // Without success nothing is announced, so lists stay as they are.
  if (!(await request(send, "删除中"))) return false;
  showToast(doneText);
  tellLists();
  emit("refreshTodayAcceptance");
  return true;
}
