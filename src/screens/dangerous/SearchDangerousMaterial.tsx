import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import SearchFile from "@/screens/cloud/SearchFile";

/** Finds files and folders of the dangerous works by name, below one folder of their cabinet. */
export default function SearchDangerousMaterial({
  navigation,
  params,
}: ScreenProps<"SearchDangerousMaterial">) {
  const place = { isProject: true, isDangerous: true, projectId: appStore.projectId };
  return <SearchFile navigation={navigation} params={{ ...params, ...place }} />;
}
