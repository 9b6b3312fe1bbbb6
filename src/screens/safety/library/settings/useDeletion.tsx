import { useHeaderMenu } from "@/components/chrome";
import { askToDelete } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { Navigation } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";

interface Deletion {
  send: () => Promise<unknown>;
  /** How many pages show what is deleted, this one included. */
  pages?: number;
}

/** Offers under "更多" to delete what the page edits; null for something new. */
export function useDeletion(navigation: Navigation, deletion: Deletion | null) {
  const write = useWrite({ text: "删除中" });
  const remove = async ({ send, pages }: Deletion) => {
    if (!(await write(send))) return;
    navigation.pop(pages);
    showToast("删除成功");
  };
  useHeaderMenu(navigation, deletion && { 删除: () => askToDelete(() => remove(deletion)) });
}
