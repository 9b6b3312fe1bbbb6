/*
 * Loads one important matter by its id and hands it to PaperDetail, with its date as the note and
 * its pictures as files. Editing replaces this page in the stack, so going back doesn't return to
 * it.
 */
import { useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import matterStore from "./MatterStore";
import { PaperDetail } from "./PaperDetail";

/** An important matter of the project. */
export default function ImportMettersDetail({
  navigation,
  params: { id },
}: ScreenProps<"ImportMettersDetail">) {
  const { data, frame } = useLoad(() => matterStore.getProjectImportMatter(id), id);
  return (
    <PaperDetail
      frame={frame}
      paper={data && { ...data, note: data.date, files: data.pics }}
      edit={() => navigation.replace("AddImportMeeters", { id, title: "编辑重要记事" })}
      remove={() => matterStore.projectImportMattersDelete(id)}
    />
  );
}
