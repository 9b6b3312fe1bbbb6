/*
 * Turns the actions a viewer is permitted into buttons. While "collect" is among them there is a
 * single claim button, otherwise an icon bar with the text and icon that `looks` holds for each
 * action. A press goes back through `onPress`.
 */
import type { GlyphName } from "@/components/basic";
import { IconBar } from "@/components/chrome";
import { PanelButton } from "@/components/form";
import type { TaskAction } from "./taskActions";

const looks: Record<Exclude<TaskAction, "collect">, [text: string, icon: GlyphName]> = {
  reply: ["回复", "s_renwu_huifu"],
  finish: ["完成", "s_renwu_wancheng"],
  transmit: ["转发", "s_renwu_zhuanfa"],
  active: ["激活", "s_renwu_jihuo"],
  edit: ["修改", "s_renwu_xiugai"],
  cancel: ["取消", "s_renwu_quxiao"],
  delete: ["删除", "s_renwu_shanchu"],
};

interface Props {
  actions: readonly TaskAction[];
  onPress: (action: TaskAction) => void;
}

/** What the viewer may do with a task. One that can be claimed has to be claimed first. */
export function ActionBar({ actions, onPress }: Props) {
  const offered = actions.filter((action) => action !== "collect");
  // A shorter list means that "collect" was filtered out: ["collect", "edit"] gives 1 < 2, so
  // editing stays hidden until the task is claimed.
  if (offered.length < actions.length)
    return <PanelButton btnText="领取" onSubmit={() => onPress("collect")} />;
  if (offered.length === 0) return null;
  return (
    <IconBar
      actions={offered.map((action) => {
        const [text, icon] = looks[action];
        return { text, icon, press: () => onPress(action) };
      })}
    />
  );
}
