import { PanelPicModal, type PictureAction } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import type { GalleryEntry } from "./GalleryStore";

interface Props {
  entries: readonly GalleryEntry[];
  /** The entry that it opens at; null while it is closed. */
  index: number | null;
  actionsOf: (entry: GalleryEntry) => readonly PictureAction[];
  onClose: () => void;
  onPress: (entry: GalleryEntry, action: PictureAction) => void;
}

const toPicture = (entry: GalleryEntry) => ({
  ...entry.file,
  kind: entry.workType?.name,
  label: itemsOf(entry.labels).map(({ name }) => name),
  info: [entry.commitTime, entry.unitEngineer?.name].filter(Boolean).join("  "),
  remark: entry.content,
  entry,
});

/** The entries over the whole screen, with what was noted on them. */
export const EntryViewer = ({ entries, index, actionsOf, onClose, onPress }: Props) => (
  <PanelPicModal
    visible={index !== null}
    data={entries.map(toPicture)}
    curIdx={index ?? 0}
    actionsOf={({ entry }) => actionsOf(entry)}
    onClose={onClose}
    onPress={({ entry }, _, action) => onPress(entry, action)}
  />
);
