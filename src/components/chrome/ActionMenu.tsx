/*
 * Turns named actions into sheet entries and adds the cancelling one last. With two actions its
 * index is 2, where no action is found, so nothing runs.
 */
import type { ComponentProps } from "react";
import { ActionSheet } from "./ActionSheet";

interface Props extends Pick<ComponentProps<typeof ActionSheet>, "title" | "ref"> {
  actions: readonly { text: string; press: () => void }[];
}

/** Offers actions by their names, and the way out. */
export const ActionMenu = ({ actions, ...sheet }: Props) => (
  <ActionSheet
    {...sheet}
    options={[...actions.map(({ text }) => text), "取消"]}
    cancelIndex={actions.length}
    onPress={(index) => actions[index]?.press()}
  />
);
