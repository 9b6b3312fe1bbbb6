/*
 * Turns actions that take ids into the plain buttons of an icon bar, bound to the ids ticked at
 * the time of rendering.
 */
import type { ComponentProps } from "react";
import { IconBar } from "@/components/chrome";
import { showToast } from "@/platform/toast";

type Look = Omit<ComponentProps<typeof IconBar>["actions"][number], "press">;

interface Props {
  ticked: readonly string[];
  actions: readonly (Look & { press: (ids: string[]) => void })[];
}

/** What can be done with the ticked entries. */
export const SelectBar = ({ ticked, actions }: Props) => (
  <IconBar
    actions={actions.map(({ press, ...look }) => ({
      ...look,
      // With nothing ticked a toast appears and the action isn't called, so actions may count on
      // at least one id. They get a copy, as `ticked` is read-only.
      press: () => (ticked.length > 0 ? press([...ticked]) : showToast("当前未选择")),
    }))}
  />
);
