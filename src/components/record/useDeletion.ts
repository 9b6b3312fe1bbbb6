import { useNavigation } from "@/core/navigation/context";
import { showToast } from "@/platform/toast";
import { askFirst } from "./askFirst";
import { useWrite } from "./useWrite";

interface Options {
  question?: string;
  /** What the button says that agrees to it. */
  yes?: string;
  /** What the user is told once it is gone. */
  toast?: string;
  /** Closes what showed it, where that is more than this page. */
  leave?: () => void;
}

/**
 * How a page deletes what it shows: what comes back asks, sends, has the lists read again, says so
 * and goes back.
 */
export function useDeletion(
  send: () => Promise<unknown>,
  { question = "是否删除？", yes, toast, leave }: Options = {},
) {
  const navigation = useNavigation();
  const write = useWrite({ text: "删除中" });
  return () =>
    askFirst(
      question,
      async () => {
        if (!(await write(send))) return;
        if (leave) leave();
        else navigation.goBack();
        if (toast) showToast(toast);
      },
      yes,
    );
}
