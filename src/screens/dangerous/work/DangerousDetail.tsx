/*
 * Shows what is recorded against one dangerous work under four tabs, one view at a time. The
 * project's scope is loaded first, and the views are not drawn until it is there, so each can
 * count on having one. After that the tab bar sets an index, which picks the view to draw.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { BottomTab, useHeaderAction } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { WorkFiles } from "./WorkFiles";
import { WorkPatrols } from "./WorkPatrols";
import { WorkProblems } from "./WorkProblems";
import { WorkStages } from "./WorkStages";

const tabs = [
  { label: "危大问题", icon: "weida_wenti" },
  { label: "现场检查", icon: "weida_jiancha" },
  { label: "流程检查", icon: "weida_liucheng" },
  { label: "资料检查", icon: "weida_ziliao" },
] as const;

/**
 * Paired with `tabs` by position: index 2 is 流程检查 there and WorkStages here, so the two lists must
 * change order together.
 */
const views = [WorkProblems, WorkPatrols, WorkStages, WorkFiles] as const;

/** All that is recorded against one dangerous work. */
export default function DangerousDetail({ navigation, params }: ScreenProps<"DangerousDetail">) {
  const { id, title, board, projectId } = params;
  const { data: scope, frame } = useLoad(() => readProjectScope(projectId), projectId);
  const first = board?.curIdx ?? 0;
  const [shown, setShown] = useState(first);
  useHeaderAction(navigation, "危大工程详情", () => navigation.push("DangerousSchema", { id }), {
    icon: "weidaxiangqing",
  });
  if (!scope) return <LocalLoading {...frame} />;
  // The first index may come from the route's board; one that is outside the list falls back to
  // the problems.
  const Shown = views[shown] ?? WorkProblems;
  return (
    <>
      <View style={styles.content}>
        <Shown id={id} scope={scope} name={title} board={board} />
      </View>
      <BottomTab
        value={first}
        tabs={tabs.map((tab, index) => ({ ...tab, value: index, press: () => setShown(index) }))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
});
