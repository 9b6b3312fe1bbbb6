/*
 * Shows one folder of a project's dangerous works, built from the parts of the cloud screens. The
 * folder's id is settled first, and the page is drawn only once it is there.
 */
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { BoxHeading } from "@/screens/cloud/BoxHeading";
import { BoxPage } from "@/screens/cloud/BoxPage";
import { FolderBreadcrumb, levelsOf } from "@/screens/cloud/FolderBreadcrumb";
import worksStore from "./works/DangerousWorksStore";

/** One folder of the cabinet in which a project keeps the files of its dangerous works. */
export default function DangerousMaterial({
  navigation,
  params,
}: ScreenProps<"DangerousMaterial">) {
  const { projectId } = appStore;
  // The root folder is asked for only when the route names none; `async` turns both cases into a
  // promise for the loader.
  const { data, frame } = useLoad(
    async () => params.boxId ?? worksStore.getDangerousEngineerBoxRootDir(projectId),
  );
  const place = { isProject: true, isDangerous: true, projectId };
  // The breadcrumb shows from the second level on; a single level offers no way up.
  const levels = levelsOf(navigation, params);
  return (
    <TimeLoadingForPage {...frame}>
      {data && (
        <BoxPage navigation={navigation} place={place} folderId={data} levels={levels}>
          <BoxHeading navigation={navigation} place={place} parentId={data} />
          {levels.length > 1 && <FolderBreadcrumb navigation={navigation} levels={levels} />}
        </BoxPage>
      )}
    </TimeLoadingForPage>
  );
}
