/*
 * Shows a folder opened from a company's, a project's or a managed project's box; the params alone
 * tell which. The same levels feed the breadcrumb and `BoxPage`, which passes them on to the next
 * folder.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { BoxPage } from "./BoxPage";
import { FolderBreadcrumb, levelsOf } from "./FolderBreadcrumb";

type Props = ScreenProps<
  "CloudStorageCompanyFile" | "CloudStorageProjectFile" | "CloudStorageManageFile"
>;

/** One folder of any box. */
export default function FolderPage({ navigation, params }: Props) {
  const { boxId, isProject, isPublic, projectId, isManageFile } = params;
  const levels = levelsOf(navigation, params);
  return (
    <BoxPage
      navigation={navigation}
      place={{ isProject, isPublic, projectId, isManageFile }}
      folderId={boxId}
      levels={levels}
    >
      <FolderBreadcrumb navigation={navigation} levels={levels} />
    </BoxPage>
  );
}
