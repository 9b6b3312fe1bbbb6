import { observer } from "mobx-react";
import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { HeaderRightMore } from "@/components/chrome";
import { helpSite } from "@/core/config/sites";
import type { Navigation } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import { BoxList } from "./BoxList";
import { type Box, type BoxPlace, boxOf, change } from "./boxes";
import type { OpenFolder } from "./FolderBreadcrumb";
import { routesOf } from "./placeRoutes";
import { type Sorting, tickedSorting, turningSorting } from "./sorting";
import type { PickedFile } from "./uploads/pickFiles";
import { UploadBar } from "./uploads/UploadBar";
import type { NewFileForm } from "./uploads/UploadQueue";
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

/** Keeps the list's order, which the header's menu changes. */
function useSorting(
  navigation: Navigation,
  { isProject, isPublic, isManageFile }: BoxPlace,
  isTop: boolean,
  hasHelp: boolean,
) {
  const [sorting, setSorting] = useState<Sorting>(
    !isProject || (isManageFile && isTop) ? tickedSorting : turningSorting,
  );
  const isSortOnly = !isProject || isPublic;
  useEffect(() => {
    const title = "链接分享";
    const link = `${helpSite}/folder-sharing`;
    const help = {
      label: title,
      run: () => navigation.navigate("CommonPage", { type: "webview", title, link }),
    };
    const sorts = sorting.choices.map(({ label, next }) => ({
      label,
      run: () => setSorting(next()),
    }));
    const actions = hasHelp ? [help, ...sorts] : sorts;
    navigation.setParams({
      headerRight: (
        <HeaderRightMore
          {...(isSortOnly && { icon: "paixu", text: "排序" })}
          actionOptions={actions.map(({ label }) => label)}
          actionEvents={actions.map(({ run }) => run)}
        />
      ),
    });
  }, [navigation, sorting, isSortOnly, hasHelp]);
  return sorting;
}

/** One level of a box: its files and folders, and for managers the way to add some. */
export const BoxPage = observer(function BoxPage({ navigation, place, levels, ...props }: Props) {
  const { folderId: parentId = "0", children } = props;
  const box = boxOf(place);
  const { queue, uploads, folder } = routesOf(place);
  const isTop = parentId === "0";
  const { order } = useSorting(navigation, place, isTop, Boolean(explainsLinks(box, isTop)));

  const store = async (form: NewFileForm) => {
    try {
      await box.addFile(form);
    } catch (failure) {
      dealSysError(failure);
      throw failure;
    }
    showToast("上传成功");
    emit("refreshList");
  };
  const upload = (files: readonly PickedFile[]) => {
    const items = files.map((file) => queue.addUploadFile({ ...file, ...box.owner, parentId }));
    const [first, ...others] = items;
    if (others.length > 0) navigation.navigate(uploads, { upload: store });
    else if (first) queue.send(first, store);
  };
  const createFolder = () =>
    navigation.navigate("CreateFolder", {
      isProject: place.isProject,
      createFolder: (name, isPrivate) =>
        change(() => box.createFolder({ name, parentId, isPrivate })),
    });

  return (
    <View style={styles.page}>
      {children}
      <UploadBar
        queue={queue}
        owner={Object.values(box.owner).join()}
        onPress={() => navigation.navigate(uploads)}
      />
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
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
