/*
 * Lets the user walk down through folders and choose the one that is open. Each level is a page of
 * its own, pushed with the levels above it and everything the choice needs, so any page can finish
 * the task. The choice either moves `moveId` there or, with `isSettingLog`, hands the path to
 * `settingCallback`. Afterwards all these pages close together.
 */
import { useState } from "react";
import { Tabs, useHeaderAction, useTitle } from "@/components/chrome";
import { PanelButton } from "@/components/form";
import type { ScreenProps } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import { BoxList } from "./BoxList";
import { boxOf, change } from "./boxes";
import { FolderBreadcrumb, levelsOf } from "./FolderBreadcrumb";

/** Chooses a folder, a page for each level: to move something there, or for a setting. */
export default function MoveToFolder({ navigation, params }: ScreenProps<"MoveToFolder">) {
  const {
    boxId,
    boxName,
    moveId = "",
    isProject,
    projectId,
    isSettingLog,
    settingCallback,
  } = params;
  const [isPublic, setPublic] = useState(params.isPublic ?? false);
  // Where the thing to be moved lies now. It is passed from page to page because `isPublic`
  // follows the tabs and no longer tells.
  const isFromPublic = params.isFromPublic ?? params.isPublic ?? false;
  const box = boxOf({ isProject, projectId, isPublic });
  const levels = levelsOf(navigation, params);
  // The key of the first page of the walk: going back from it closes that page and the ones above
  // it.
  const firstKey = levels[0]?.key;

  useTitle(boxName || "选择文件夹");
  const close = () => navigation.goBack(firstKey);
  useHeaderAction(navigation, "取消", close);

  const choose = async () => {
    if (isSettingLog) {
      // The first level is the box's top and isn't part of the path. Levels 全部文件, A and B give two
      // entries, with the `boxName` A and B.
      const folders = levels.slice(1);
      settingCallback?.(
        folders.map(({ name }) => ({ name: "MoveToFolder", params: { boxName: name } })),
      );
    } else {
      // The top level has no id of its own: a move there leaves everything in its space.
      if (!boxId && isPublic !== isFromPublic) return showToast("请先打开一个文件夹");
      // After a failure the page stays open, so another folder can be tried.
      if (!(await change(() => box.move(moveId, boxId ?? "0"), "移动中"))) return;
    }
    navigation.goBack(firstKey);
  };
  return (
    <>
      {isProject && !boxId && (
        <Tabs
          needDivider
          tab={["项目空间", "公共空间"]}
          value={isPublic ? 1 : 0}
          onPress={(index) => setPublic(index === 1)}
        />
      )}
      <FolderBreadcrumb navigation={navigation} levels={levels} />
      <BoxList
        key={String(isPublic)}
        isChoice
        navigation={navigation}
        box={box}
        query={{ parentId: boxId ?? "0" }}
        moveId={moveId}
        onOpen={({ id, name }) =>
          navigation.push("MoveToFolder", {
            isProject,
            projectId,
            isPublic,
            isFromPublic,
            boxId: id ?? "",
            boxName: name ?? "",
            moveId,
            isSettingLog,
            settingCallback,
            above: levels,
          })
        }
      />
      <PanelButton btnText={isSettingLog ? "设置当前目录" : "移动到当前目录"} onSubmit={choose} />
    </>
  );
}
