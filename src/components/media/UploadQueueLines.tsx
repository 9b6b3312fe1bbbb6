import { observer } from "mobx-react";
import { AttachmentLines } from "./AttachmentLines";
import type { UploadQueue, UploadQueueItem } from "./UploadQueue";
import type { UploadItem } from "./uploadItem";

interface Props {
  queue: UploadQueue<string>;
  /** What the files go into. */
  placeId: string;
  onAdd: () => void;
}

/** A file on its way, as a list of attachments shows it. */
const lineOf = ({ name, fileType, uri, status }: UploadQueueItem<string>): UploadItem => ({
  fileName: name,
  fileType,
  uri,
  status: status === "error" ? "error" : "ready",
});

/** The files on their way into a record, above those that it has; nothing once all are there. */
export const UploadQueueLines = observer(({ queue, placeId, onAdd }: Props) => {
  const waiting = queue.fileList.filter(
    (item) => item.placeId === placeId && item.status !== "done",
  );
  if (waiting.length === 0) return null;
  const lines = waiting.map(lineOf);
  const itemOf = (line: UploadItem) => waiting[lines.indexOf(line)] as UploadQueueItem<string>;
  return (
    <AttachmentLines
      title="上传文件"
      files={lines}
      onAdd={onAdd}
      onRetry={(line) => queue.sendAgain(itemOf(line))}
      onDelete={(line) => queue.deleUploadFile(itemOf(line))}
    />
  );
});
