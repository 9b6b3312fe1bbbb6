import { CustomBreadCrumb } from "@/components/chrome";
import type { Navigation } from "@/core/navigation/navigation";

/** An open page of a folder, and the key that closes it. */
export interface OpenFolder {
  name: string;
  key: string;
}

/** The pages from the top of a box down to the one that is shown. */
export const levelsOf = (
  { key }: Navigation,
  { above, boxName }: { above?: readonly OpenFolder[]; boxName?: string | null },
): readonly OpenFolder[] => [...(above ?? []), { name: boxName || "全部文件", key }];

interface Props {
  levels: readonly OpenFolder[];
  navigation: Navigation;
}

/** Leads back up by closing the pages above the one that is pressed. */
export const FolderBreadcrumb = ({ levels, navigation }: Props) => (
  <CustomBreadCrumb
    breadData={levels}
    onPress={(_, index) => navigation.goBack(levels[index + 1]?.key)}
  />
);
