/*
 * Loads one document by id and hands it to PaperDetail in the shape that it draws, with the name
 * as title and a note built from date and type. Data that is undefined or null is passed on as it
 * is, since PaperDetail shows its deleted notice for null but not for undefined.
 */
import { useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getListLabel } from "@/core/utils/lists";
import documentStore, { type SuperviseDocument } from "./DocumentStore";
import { PostType, ReceiveType } from "./documentTypes";
import { PaperDetail } from "./PaperDetail";

/**
 * The isReceive flag picks both the date and the label list, which matters for ContactList, a
 * value found in both lists. Missing parts turn into empty text, so the bar remains.
 */
const noteOf = ({ isReceive, ...document }: SuperviseDocument) =>
  isReceive
    ? `${document.receiveDate ?? ""} | ${getListLabel(document.receiveType, ReceiveType) ?? ""}`
    : `${document.postDate ?? ""} | ${getListLabel(document.postType, PostType) ?? ""}`;

/** A document that the project has issued or received. */
export default function ProjectDocDetail({
  navigation,
  params: { id },
}: ScreenProps<"ProjectDocDetail">) {
  const { data, frame } = useLoad(() => documentStore.getProjectDocument(id), id);
  return (
    <PaperDetail
      frame={frame}
      paper={data && { ...data, title: data.name, note: noteOf(data) }}
      edit={() =>
        data?.isReceive
          ? navigation.replace("AddProjectReceiveDoc", { id, title: "编辑收文" })
          : navigation.replace("AddProjectPostDoc", { id, title: "编辑发文" })
      }
      remove={() => documentStore.projectDocumentDelete(id)}
    />
  );
}
