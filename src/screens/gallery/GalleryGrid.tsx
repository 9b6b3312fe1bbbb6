/*
 * Shows the current project's gallery as a grid that can be filtered, ticked and opened entry by
 * entry. The filter bar puts its tabs into a ref and refreshes the list, whose page loader turns
 * them into conditions at each request. Once `ticked` is set, the screen is in selection: the
 * filter bar is closed, covered and disabled, and the select bar takes the place of the add
 * button. Actions of the select bar work on ids, those of the viewer on one entry.
 */
import { observer } from "mobx-react";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn } from "@/components/basic";
import { type FilterTab, FiltrateModal, type FiltrateRef } from "@/components/filter";
import { useLoad } from "@/components/loading";
import type { PictureAction } from "@/components/media";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { getPixel } from "@/core/utils/metrics";
import { EntryGrid } from "./EntryGrid";
import { EntryViewer } from "./EntryViewer";
import filterStore from "./FilterStore";
import galleryStore, { type GalleryEntry } from "./GalleryStore";
import { conditionsOf, galleryTabs } from "./galleryFilter";
import { SelectBar } from "./SelectBar";
import { saveEntries, shareEntry } from "./saveEntries";
import { useEntries } from "./useEntries";
import { useSelectHeader } from "./useSelectHeader";

/**
 * Editing is for the entry's own committer and for managers, sharing for everything but videos.
 * Somebody else's video, seen by a member who is no manager, is thus left with download and
 * delete.
 */
function actionsOf(entry: GalleryEntry): PictureAction[] {
  const isOwn = entry.committor?.id === appStore.project.projectMemberId;
  return [
    ...(isOwn || galleryStore.isManager ? (["edit"] as const) : []),
    ...(entry.file?.fileType === "Video" ? [] : (["share"] as const)),
    "download",
    "delete",
  ];
}

/** The photos and videos of a project's site, the newest first. */
const GalleryGrid = observer(({ navigation }: ScreenProps<"Gallery">) => {
  // The photos are there without what they can be narrowed by.
  const { frame } = useLoad(() => filterStore.getOptions());
  const { isManager } = galleryStore;
  // A ref rather than state, because the refresh follows in the same call and has to read the new
  // tabs at once; state would still hold the old ones until the next render.
  const tabs = useRef<readonly FilterTab[]>([]);
  const entries = useEntries((page) =>
    galleryStore.getProjectGallery(page, conditionsOf(tabs.current)),
  );
  // An index into `shown.rows`, with null for a closed viewer, as 0 is the first entry.
  const [opened, setOpened] = useState<number | null>(null);
  const write = useWrite({ isShown: true });
  const { list, shown, ticked, select } = entries;
  const bar = useRef<FiltrateRef>(null);
  // An empty list is truthy, so selecting goes on even when nothing is ticked yet.
  const isSelecting = Boolean(ticked);
  // Depends on the boolean and not on `ticked`, so ticking further entries doesn't run it again.
  useEffect(() => {
    if (isSelecting) bar.current?.close();
  }, [isSelecting]);
  const openBin = () => navigation.navigate("GalleryRecycle");
  useSelectHeader(navigation, "工程图库", entries, isManager ? { 回收站: openBin } : {});

  const recycle = async (ids: string[]) => {
    // The selection ends only when the write went through; after a failure the ticks stay for
    // another try.
    if (await write(() => galleryStore.recycleGallery(ids), "回收中")) select.end();
  };
  const remove = (id: string) => write(() => galleryStore.deleteProjectGallery(id), "删除中");
  const download = (ids: string[]) => {
    // Ids are looked up among the rows shown, since saving needs whole entries. The selection ends
    // without waiting for the files.
    saveEntries(shown.rows.filter(({ id }) => ids.includes(id ?? "")));
    select.end();
  };
  const act = (entry: GalleryEntry, action: PictureAction) => {
    const id = entry.id ?? "";
    if (action === "edit") navigation.navigate("AddPhotos", { id });
    if (action === "share") shareEntry(entry);
    if (action === "download") saveEntries([entry]);
    if (action === "delete") remove(id);
  };
  const actions = [
    { text: "下载", icon: "tuku_download", press: download } as const,
    ...(isManager ? [{ text: "回收", icon: "tuku_delete", press: recycle } as const] : []),
  ];

  return (
    <>
      <FiltrateModal
        ref={bar}
        dataSource={galleryTabs(filterStore.isLoaded(appStore.projectId) ? filterStore : null)}
        isFailed={frame.failed}
        onRetry={frame.reload}
        disabled={isSelecting}
        submit={(chosen) => {
          // Must come before the refresh, which reads the ref.
          tabs.current = chosen;
          list.refresh();
        }}
      />
      {ticked && <View style={styles.cover} />}
      <EntryGrid entries={entries} onOpen={setOpened} />
      {ticked ? (
        <SelectBar ticked={ticked} actions={actions} />
      ) : (
        <AddBtn onPress={() => navigation.navigate("AddPhotos")} />
      )}
      <EntryViewer
        entries={shown.rows}
        index={opened}
        actionsOf={actionsOf}
        onClose={() => setOpened(null)}
        onPress={act}
      />
    </>
  );
});

export default GalleryGrid;

const styles = StyleSheet.create({
  // Other conditions would take ticked entries out of sight.
  cover: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    height: getPixel(46),
    zIndex: 1,
    backgroundColor: "rgba(255, 255, 255, 0.6)",
  },
});
