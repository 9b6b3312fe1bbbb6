import { useEffect, useRef } from "react";
import { HeaderRightMore } from "@/components/chrome";
import { askToDelete, singleRequest } from "@/components/record";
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
  const latest = useRef(deletion);
  latest.current = deletion;
  const isStored = deletion !== null;
  useEffect(() => {
    if (!isStored) return;
    const request = singleRequest();
    const remove = async () => {
      const send = async () => {
        await latest.current?.send();
        return true;
      };
      if (!(await request(send, "删除中"))) return;
      navigation.pop(latest.current?.pages);
      emit("refreshList");
      showToast("删除成功");
    };
    navigation.setParams({
      headerRight: (
        <HeaderRightMore actionOptions={["删除"]} actionEvents={[() => askToDelete(remove)]} />
      ),
    });
  }, [navigation, isStored]);
}
