import { EmptyView } from "@/components/loading";
import { PanelFileRow } from "@/components/media";
import { askToDelete } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import type { ContractFile } from "./ContractDetailStore";
import type { FileChanges } from "./useFileChanges";

interface Props {
  files: readonly ContractFile[];
  changes: Pick<FileChanges, "rename" | "remove">;
}

/** The files of a contract, each to look at, to name anew or to take out. */
export function FileList({ files, changes }: Props) {
  const navigation = useNavigation();
  if (files.length === 0) return <EmptyView text="暂无附件" />;
  const askForName = ({ id, fileName }: ContractFile) =>
    navigation.navigate("CommonPage", {
      type: "inputSingleType",
      title: "重命名",
      value: fileName,
      placeholder: "请输入",
      onPress: (name) => changes.rename(id ?? "", name),
    });
  return files.map((file) => (
    <PanelFileRow
      key={file.id}
      file={{ ...file, date: file.createTime }}
      menu={[
        { menu: "重命名", press: () => askForName(file) },
        { menu: "删除", press: () => askToDelete(() => changes.remove(file.id ?? "")) },
      ]}
    />
  ));
}
