/*
 * Lists the recycled entries of the current project and restores or deletes them, singly, ticked
 * or all at once. The select bar, the viewer and the header all end in `change`, which sends the
 * write and then clears the ticks; whatever deletes passes through a question first.
 */
import { useState } from "react";
import type { PictureAction } from "@/components/media";
import { askFirst } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { EntryGrid } from "./EntryGrid";
import { EntryViewer } from "./EntryViewer";
import galleryStore from "./GalleryStore";
import { SelectBar } from "./SelectBar";
import { useEntries } from "./useEntries";
import { useSelectHeader } from "./useSelectHeader";

/**
 * The same for each entry, whoever committed it, unlike in the gallery.
 */
const actions: readonly PictureAction[] = ["restore", "delete"];

/** What was taken out of the gallery, to be put back or deleted for good. */
export default function GalleryRecycle({ navigation }: ScreenProps<"GalleryRecycle">) {
  const entries = useEntries((page) => galleryStore.getRecycleGallery(page));
  const [opened, setOpened] = useState<number | null>(null);
  const { select } = entries;

  const write = useWrite({ isShown: true });

  /** The gallery below follows, too. */
  const change = async (send: () => Promise<unknown>, text: string) => {
    // A failed write leaves the ticks alone, so that the same entries can be sent again.
    if (await write(send, text)) select.none();
  };
  // Takes the request as a function, so nothing is sent before the question is confirmed.
  const deleteFirstAsked = (send: () => Promise<unknown>) =>
    askFirst("确认删除", () => change(send, "删除中"), "确定");
  const remove = (ids: string[]) => deleteFirstAsked(() => galleryStore.deleteGalleryPhoto(ids));
  const restore = (ids: string[]) => change(() => galleryStore.restorePhoto(ids), "恢复中");
  // These two concern the whole bin and ignore the ticks, which is why they pass no ids.
  useSelectHeader(navigation, "回收站", entries, {
    全部删除: () => deleteFirstAsked(() => galleryStore.emptyGallery()),
    全部恢复: () => change(() => galleryStore.restoreGallery(), "恢复中"),
  });

  return (
    <>
      <EntryGrid entries={entries} onOpen={setOpened} />
      {entries.ticked && (
        <SelectBar
          ticked={entries.ticked}
          actions={[
            { text: "删除", icon: "tuku_delete", press: remove },
            { text: "恢复", icon: "tuku_back", press: restore },
          ]}
        />
      )}
      <EntryViewer
        entries={entries.shown.rows}
        index={opened}
        actionsOf={() => actions}
        onClose={() => setOpened(null)}
        onPress={({ id }, action) => (action === "restore" ? restore : remove)([id ?? ""])}
      />
    </>
  );
}
