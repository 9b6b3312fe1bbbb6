import { useRef } from "react";
import { askFirst } from "./askFirst";
import { isUnclear } from "./sendOnce";
import { useRequest } from "./singleRequest";

/**
 * Sends something new that no list shows to its sender, as a request to the makers of the app. When
 * the answer was lost, nobody can look whether it arrived: the user says whether it goes out again.
 */
export function useSendUnlisted() {
  const request = useRequest();
  const mayBeThere = useRef(false);
  return (send: () => Promise<unknown>, then: () => void) => {
    const go = async () => {
      const isSent = await request(async () => {
        try {
          await send();
        } catch (failure) {
          mayBeThere.current = isUnclear(failure);
          throw failure;
        }
      }, "提交中");
      if (isSent) then();
    };
    if (mayBeThere.current) askFirst("上次提交可能已成功，确定再次提交？", go, "确定");
    else go();
  };
}
