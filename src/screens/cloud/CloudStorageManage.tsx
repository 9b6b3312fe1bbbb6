/*
 * Shows the top level of a project's files with `isManageFile` set. That flag alone makes the user
 * a manager in `boxOf`, so no rights are read first, and checks go to the company's own mark.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { BoxHeading } from "./BoxHeading";
import { BoxPage } from "./BoxPage";
import { levelsOf } from "./FolderBreadcrumb";

/** A project's files as the company looks after them. */
export default function CloudStorageManage({
  navigation,
  params,
}: ScreenProps<"CloudStorageManage">) {
  const { projectId = appStore.projectId, projectName } = params;
  const place = { isProject: true, isManageFile: true, projectId };
  return (
    <BoxPage navigation={navigation} place={place} levels={levelsOf(navigation, {})}>
      <BoxHeading navigation={navigation} place={place} name={projectName} />
    </BoxPage>
  );
}
