/*
 * Shows the button that adds to a folder and the two menus behind it, one for what can be made or
 * uploaded and one for the sources of photos and videos. Pressing an entry closes the first menu,
 * waits for sheetClosed and then runs the entry's action. Files picked either way meet in take,
 * which hands them to the upload callback; making files and folders is left to the other two
 * callbacks.
 */
import { useRef } from "react";
import { Platform, Pressable, StyleSheet, View } from "react-native";
import { AddBtn, CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { PopMenu, type PopMenuRef } from "@/components/chrome";
import { SourceSheet } from "@/components/media/SourceSheet";
import { sourcesOf } from "@/components/media/sources";
import type { PickedFile } from "@/components/media/UploadQueue";
import { sheetClosed } from "@/core/device/sheetClosed";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import type { BlankType } from "../CloudStore";
import { pickAnyFile, pickMedia } from "./pickFiles";

interface Entry {
  label: string;
  icon: GlyphName;
  color: string;
  press: () => void;
}

interface Props {
  newFile: (type: BlankType) => void;
  createFolder: () => void;
  upload: (files: readonly PickedFile[]) => void;
}

/**
 * Only the label and the icon depend on the platform. The colour and the action are added where
 * this is spread into the entries, so both platforms pick in the same way.
 */
const documentEntry =
  Platform.OS === "ios"
    ? { label: "iCloud", icon: "s_ziliao_upload" as const }
    : { label: "上传文件", icon: "s_ziliao_shangchuan" as const };

/** The button that adds to a folder, and what it offers. */
export function UploadSheet({ newFile, createFolder, upload }: Props) {
  const menu = useRef<PopMenuRef>(null);
  const media = useRef<PopMenuRef>(null);

  // An empty list ends here with neither a toast nor an upload; pickAnyFile gives one when nothing
  // was chosen or picking failed. The toast is shown before the files are handed on, and only if
  // the caller asks for it.
  const take = (files: readonly PickedFile[], isTold = false) => {
    if (files.length === 0) return;
    if (isTold) showToast("正在上传");
    upload(files);
  };
  const entries: Entry[] = [
    { label: "文档", icon: "s_ziliao_word", color: colors.icon, press: () => newFile("doc") },
    { label: "表格", icon: "s_ziliao_excel", color: "#17C194", press: () => newFile("xls") },
    {
      label: "幻灯片",
      icon: "s_ziliao_ppt",
      color: colors.deepOrange,
      press: () => newFile("ppt"),
    },
    { label: "文件夹", icon: "s_ziliao_folder", color: colors.amber, press: createFolder },
    {
      label: "相册",
      icon: "s_ziliao_upload",
      color: colors.accent,
      press: () => media.current?.show(),
    },
    {
      ...documentEntry,
      color: colors.accent,
      press: async () => take(await pickAnyFile(), true),
    },
  ];
  // Each source keeps its own fields and gains a press. With from "camera" the second argument is
  // true and the toast appears; files from the library are handed on without it.
  const actions = sourcesOf().map((source) => ({
    ...source,
    press: async () => take(await pickMedia(source), source.from === "camera"),
  }));
  // The action has to wait until the first menu is closed, because it may open something itself:
  // the album entry shows the second menu, and the document entry starts the picker.
  const choose = async (press: () => void) => {
    menu.current?.hide();
    await sheetClosed();
    press();
  };

  return (
    <>
      <AddBtn offsetY={120} onPress={() => menu.current?.show()} />
      <PopMenu ref={menu} height={264}>
        <CustomText style={styles.title}>新建</CustomText>
        <View style={styles.entries}>
          {entries.map(({ label, icon, color, press }) => (
            <Pressable
              key={label}
              accessibilityRole="button"
              accessibilityLabel={label}
              style={styles.entry}
              onPress={() => choose(press)}
            >
              <FontIcon name={icon} size={getPixel(36)} color={color} />
              <CustomText selectable={false} style={styles.label}>
                {label}
              </CustomText>
            </Pressable>
          ))}
        </View>
      </PopMenu>
      <SourceSheet ref={media} actions={actions} />
    </>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingVertical: getPixel(16),
    fontSize: getPixel(17),
    fontWeight: "bold",
    color: colors.title,
    textAlign: "center",
  },
  entries: { flexDirection: "row", flexWrap: "wrap" },
  entry: { width: "33.33%", height: getPixel(96), alignItems: "center", justifyContent: "center" },
  label: { marginTop: getPixel(8), fontSize: getPixel(13), color: colors.textSecond },
});
