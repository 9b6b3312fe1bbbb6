/*
 * Turns one stored folder into an ItemRow with the menu that its place allows, and mounts the
 * share sheet beside it. Tapping the row hands over to onOpen; renaming and hiding go through the
 * CreateFolder page, which calls back into the box.
 */
import { useRef } from "react";
import type { PopMenuRef } from "@/components/chrome";
import { change } from "../boxes";
import { deleteAction, moveAction, type RowProps } from "./commonActions";
import { FolderShareSheet } from "./FolderShareSheet";
import { ItemRow, type RowAction } from "./ItemRow";

interface Props extends RowProps {
  /** Where folders are only chosen there is no menu. */
  isChoice?: boolean;
  isVeiled?: boolean;
  onOpen: () => void;
}

const open = require("@/assets/brl/images/storage/file.png");
const locked = require("@/assets/brl/images/storage/file_lock.png");

export function CloudFolderRow({ isChoice = false, isVeiled, onOpen, ...props }: Props) {
  const { item, box, navigation } = props;
  const { id, name, creator, createTime } = item;
  const { isProject, isManageFile, isDangerous } = box.place;
  const share = useRef<PopMenuRef>(null);
  // Null becomes undefined, the only empty value that the route's parameter takes.
  const isPrivate = item.isPrivate ?? undefined;
  // Guards both the menu entry and the sheet, so the entry can't appear without a sheet to show.
  const canShare = box.isManager && isProject && !isManageFile && !isDangerous && !isChoice;

  const edit = (label: string, type?: "rename" | "public"): RowAction => ({
    label,
    run: () =>
      navigation.navigate("CreateFolder", {
        initValue: name ?? "",
        isPrivate,
        isProject,
        type,
        // The promise of change is returned, not dropped: the page waits for it to learn whether
        // to stay.
        renameFolder: (text, hidden) => change(() => box.rename(id ?? "", text, hidden)),
      }),
  });
  // A company's folder gets separate entries for its name and its visibility, a project's folder a
  // single one.
  const actions = [
    edit("重命名", isProject ? undefined : "rename"),
    ...(isProject ? [] : [edit("是否公开", "public")]),
    ...(isDangerous ? [] : [moveAction(props, "移动")]),
    ...(canShare ? [{ label: "分享", run: () => share.current?.show() }] : []),
    deleteAction(props),
  ];
  // With || a zero falls through too: allChildFileNum 0 and fileNum 3 show 3.
  const count = item.allChildFileNum || item.fileNum || 0;
  return (
    <ItemRow
      icon={isPrivate ? locked : open}
      name={name ?? ""}
      note={`${creator ? `${creator} ` : ""}${createTime?.slice(0, 16) ?? ""}  文件数：${count}`}
      isVeiled={isVeiled}
      actions={box.isManager && !isChoice ? actions : []}
      onPress={onOpen}
    >
      {canShare && (
        <FolderShareSheet ref={share} projectId={box.place.projectId ?? ""} folderId={id ?? ""} />
      )}
    </ItemRow>
  );
}
