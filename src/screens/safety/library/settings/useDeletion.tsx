import { useHeaderMenu } from "@/components/chrome";
import { askToDelete, useRequest } from "@/components/record";
import type { Navigation } from "@/core/navigation/navigation";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";

interface Deletion {
  send: () => Promise<unknown>;
  /** How many pages show what is deleted, this one included. */
  pages?: number;
}

/** Offers under "更多" to delete what the page edits; null for something new. */
export function useDeletion(navigation: Navigation, deletion: Deletion | null) {
  const request = useRequest();
  const remove = async ({ send, pages }: Deletion) => {
    if (!(await request(send, "删除中"))) return;
    navigation.pop(pages);
    emit("refreshList");
    showToast("删除成功");
  };
  useHeaderMenu(navigation, deletion && { 删除: () => askToDelete(() => remove(deletion)) });
}
