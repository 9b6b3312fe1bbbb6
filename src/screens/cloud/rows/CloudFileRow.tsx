/*
 * Turns one stored file into an ItemRow: icon, note and a menu built from what the box and the
 * file allow. Tapping the row opens a preview; the menu's entries either navigate or call the box
 * through change. While a folder is being chosen the row is veiled and has no menu.
 */
import { returnFileImg } from "@/core/utils/fileIcons";
import { canOnlineEdit, getFileParams } from "@/core/utils/files";
import { change } from "../boxes";
import type { BoxFile } from "../CloudStore";
import { deleteAction, moveAction, type RowProps } from "./commonActions";
import { ItemRow, type RowAction } from "./ItemRow";

/** The kind is read from the address: what is stored of it may be older than the file. */
function iconOf({ url, ext, fileType }: BoxFile) {
  // Without an extension in the address the stored fileType and ext decide. Otherwise any type but
  // the three media ones is passed as "Other", so that the extension picks the icon.
  const known = getFileParams(url);
  if (!known.ext) return returnFileImg({ fileType, ext });
  const isMedia = ["Pic", "Video", "Audio"].includes(known.type);
  return returnFileImg({ fileType: isMedia ? known.type : "Other", ext: known.ext });
}

export function CloudFileRow({ isChoice = false, ...props }: RowProps & { isChoice?: boolean }) {
  const { item, box, navigation } = props;
  const { name, creator, createTime, size } = item;
  const id = item.id ?? "";
  const uri = item.url ?? "";
  const { ext, type: fileType } = getFileParams(uri);
  const isChecked = box.isChecked(item);
  // Called below without its box, so an implementation of check can't rely on this. A box without
  // it gets no such entry.
  const { check } = box;

  const editOnline: RowAction = {
    label: "在线编辑",
    run: () => navigation.navigate("CommonPage", { title: "在线编辑", type: "onlineEdit", uri }),
  };
  const mark = check && {
    label: isChecked ? "取消已检查" : "标记为已检查",
    // Sends the opposite of the state that was drawn.
    run: () => void change(() => check(id, !isChecked)),
  };
  const rename: RowAction = {
    label: "重命名",
    run: () =>
      navigation.navigate("CommonPage", {
        title: "重命名",
        type: "inputSingleType",
        value: name,
        placeholder: "请输入",
        onPress: (text) => void change(() => box.rename(id, text)),
      }),
  };
  const actions = [
    ...(canOnlineEdit(ext) ? [editOnline] : []),
    ...(mark ? [mark] : []),
    rename,
    ...(box.place.isDangerous ? [] : [moveAction(props, "移动到")]),
    deleteAction(props),
  ];
  // A box's manager may also edit from the preview.
  const preview = () =>
    navigation.navigate("CommonPage", {
      title: "文件预览",
      type: "preview",
      onlineEdit: box.isManager,
      uri,
      fileType,
      size,
      fileName: name,
    });
  return (
    <ItemRow
      icon={iconOf(item)}
      name={name ?? ""}
      note={`${creator ? `${creator} ` : ""}${createTime?.slice(0, 16) ?? ""}`}
      isChecked={isChecked}
      isVeiled={isChoice}
      actions={box.isManager && !isChoice ? actions : []}
      onPress={preview}
    />
  );
}
