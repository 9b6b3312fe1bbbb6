/*
 * Shows one level of a file box and wires up what can be done there. The place becomes a box
 * through `boxOf`, which brings the requests and the user's rights, and a set of routes and an
 * upload queue through `routesOf`. The order chosen in the header's menu goes into both the list's
 * query and its key, so another order mounts a fresh list. Opening a folder pushes a further page
 * that is handed the levels so far, while uploads, blank files and new folders go into the folder
 * shown.
 */
import { observer } from "mobx-react";
import { type ReactNode, useState } from "react";
import { useHeaderMenu } from "@/components/chrome";
import type { PickedFile } from "@/components/media/UploadQueue";
import { alike } from "@/components/record/alike";
import { helpSite } from "@/core/config/sites";
import type { Navigation } from "@/core/navigation/navigation";
import { BoxList } from "./BoxList";
import { type Box, type BoxPlace, boxOf, change } from "./boxes";
import type { OpenFolder } from "./FolderBreadcrumb";
import { routesOf } from "./placeRoutes";
import { oldestFirst, type Sorting, tickedSorting, turningSorting } from "./sorting";
import { UploadBar } from "./uploads/UploadBar";
import { UploadSheet } from "./uploads/UploadSheet";

interface Props {
  navigation: Navigation;
  place: BoxPlace;
  /** The folder shown; the top of the box when left out. */
  folderId?: string;
  levels: readonly OpenFolder[];
  /** Stands above the files. */
  children?: ReactNode;
}

/** The page of a folder that tells what sharing a link means, for those who may. */
const explainsLinks = ({ place, isManager }: Box, isTop: boolean) =>
  isManager &&
  place.isProject &&
  !place.isManageFile &&
  !place.isDangerous &&
  !(place.isPublic && isTop);

/**
 * Dangerous works come first, whatever else the place says. A project looked after by the company
 * has ticked sorting at its top ("0") and turning sorting in a folder such as "17"; a company's
 * own files have ticked sorting on every level.
 */
function firstSorting({ isProject, isManageFile, isDangerous }: BoxPlace, isTop: boolean) {
  if (isDangerous) return oldestFirst();
  return !isProject || (isManageFile && isTop) ? tickedSorting() : turningSorting();
}

/** Keeps the list's order, which the header's menu changes. */
function useSorting(navigation: Navigation, place: BoxPlace, isTop: boolean, hasHelp: boolean) {
  const { isProject, isPublic } = place;
  // Worked out at mount only. A caller that changes the place of a mounted page must give it
  // another key, as CloudStorageProject does, or the old order stays.
  const [sorting, setSorting] = useState<Sorting>(() => firstSorting(place, isTop));
  const isSortOnly = !isProject || isPublic;
  const help = () =>
    navigation.navigate("CommonPage", {
      type: "webview",
      title: "链接分享",
      link: `${helpSite}/folder-sharing`,
    });
  // `next` runs on the press and yields a whole new sorting, with choices of its own, so the menu
  // is built anew after each change.
  const sorts = sorting.choices.map(({ label, next }) => [label, () => setSorting(next())]);
  useHeaderMenu(
    navigation,
    { ...(hasHelp && { 链接分享: help }), ...Object.fromEntries(sorts) },
    isSortOnly ? { icon: "paixu", text: "排序" } : {},
  );
  return sorting;
}

/** One level of a box: its files and folders, and for managers the way to add some. */
export const BoxPage = observer(function BoxPage({ navigation, place, levels, ...props }: Props) {
  const { folderId: parentId = "0", children } = props;
  const box = boxOf(place);
  const { queue, uploads, folder } = routesOf(place);
  const isTop = parentId === "0";
  const { order } = useSorting(navigation, place, isTop, Boolean(explainsLinks(box, isTop)));

  const openUploads = () => navigation.navigate(uploads, place);
  const upload = (files: readonly PickedFile[]) => {
    // A company's `box.place` is empty, so the owner's id has to be added: the upload then keeps
    // its target even if another company becomes the current one.
    queue.send(files, { ...box.place, ...box.owner, parentId });
    if (files.length > 1) openUploads();
  };
  const createFolder = () =>
    navigation.navigate("CreateFolder", {
      isProject: place.isProject,
      parentId,
      // Looks in this folder only, so a folder of the same name elsewhere doesn't count.
      findFolders: async (name) => {
        const { list } = await box.list({ name, parentId });
        return alike(list ?? [], { name }, ["name"]);
      },
      // With the id of a folder that was already made, that one is renamed instead of a second one
      // being created.
      createFolder: (name, isPrivate, made) =>
        made ? box.rename(made, name, isPrivate) : box.createFolder({ name, parentId, isPrivate }),
    });

  return (
    <>
      {children}
      <UploadBar queue={queue} owner={Object.values(box.owner).join()} onPress={openUploads} />
      <BoxList
        key={order}
        navigation={navigation}
        box={box}
        query={{ parentId, order }}
        onOpen={({ id, name }) =>
          navigation.push(folder, {
            ...box.place,
            boxId: id ?? "",
            boxName: name ?? "",
            above: levels,
          })
        }
      />
      {box.isManager && (
        <UploadSheet
          newFile={(type) => void change(() => box.createBlank(parentId, type))}
          createFolder={createFolder}
          upload={upload}
        />
      )}
    </>
  );
});
