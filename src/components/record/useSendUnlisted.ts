import { useNavigation } from "@/core/navigation/context";
import { askFirst } from "./askFirst";
import { isUnclear } from "./sendOnce";
import { useRequest } from "./singleRequest";
import { keptPage } from "./useKeptPage";

/**
 * Sends something new that no list shows to its sender, as a request to the makers of the app. When
 * the answer was lost, nobody can look whether it arrived: the user says whether it goes out again.
 */
export function useSendUnlisted() {
  const navigation = useNavigation();
  const request = useRequest();
  return (send: () => Promise<unknown>, then: () => void) => {
    const page = keptPage(navigation);
    const go = async () => {
      const isSent = await request(async () => {
        page?.onTry({ sent: null, before: [] });
        try {
          await send();
        } catch (failure) {
          if (page && !isUnclear(failure)) page.begun = null;
          throw failure;
        }
      }, "提交中");
      if (isSent) then();
    };
    if (page?.begun) askFirst("上次提交可能已成功，确定再次提交？", go, "确定");
    else go();
  };
}
