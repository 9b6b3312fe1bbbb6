/*
 * Offers to archive or restore a project and to recycle it. Both actions take the same path: a
 * question, then the write once the user has agreed, then an optional step that leaves the screen.
 * Which way the archive entry works is decided by isArchived, which the parent derives from the
 * project's status.
 */
import { PanelDivider, PanelTitle } from "@/components/form";
import { SettingItem } from "@/components/list/SettingItem";
import { askFirst } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import projectSetting from "./ProjectSettingStore";

interface Props {
  navigation: Navigation;
  projectId: string;
  isArchived: boolean;
}

/** Ends the work on a project, for a while or for good. */
export function ProjectLifecycle({ navigation, projectId, isArchived }: Props) {
  const write = useWrite({ isShown: true });
  // The request is passed as a function, not as a promise; a promise would mean that it had been
  // sent before the question was answered.
  const change = (question: string, send: () => Promise<unknown>, leave?: () => void) =>
    askFirst(
      question,
      async () => {
        // A write that fails yields a false value, and the user stays on the screen. Archiving
        // passes no leave, so it stays here after success as well.
        if (await write(send)) leave?.();
      },
      "确定",
    );
  // Question and request are chosen together, so that what is confirmed is what gets sent.
  const archive = () =>
    isArchived
      ? change("确认恢复归档?", () => projectSetting.restoreProject(projectId))
      : change("确认要归档?", () => projectSetting.archiveProject(projectId));
  // A recycled project can no longer be worked on, so after success the user is taken from its
  // settings to the list of projects.
  const recycle = () =>
    change(
      "确认回收项目?",
      () => projectSetting.recycleProject(projectId),
      () => navigation.navigate("ProjectManagement"),
    );
  return (
    <>
      <PanelTitle text="其他" />
      <SettingItem
        icon="s_xiangmuguanli_guidang"
        color={colors.amber}
        title={isArchived ? "归档恢复" : "项目归档"}
        brief="归档后，项目人员不可再进行项目工作"
        onPress={archive}
      />
      <PanelDivider height={1} color={colors.line} />
      <SettingItem
        icon="s_xiangmuguanli_huishou"
        color={colors.red}
        title="项目回收"
        brief="回收后项目不可操作，可在回收站中恢复"
        onPress={recycle}
      />
    </>
  );
}
