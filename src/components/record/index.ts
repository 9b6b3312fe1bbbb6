export { AddLine } from "./AddLine";
export { askFirst, askToDelete } from "./askFirst";
export { EditorPage } from "./EditorPage";
export { FormScroll } from "./FormScroll";
export { isProblemPhoto, toPhotoRecords } from "./photos";
export { type Check, passes, RecordForm } from "./RecordForm";
export { RecordPage } from "./RecordPage";
export { Suggested } from "./Suggested";
export { singleRequest } from "./singleRequest";
