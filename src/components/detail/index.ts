export { FoundProblems } from "./FoundProblems";
export { NoteText } from "./NoteText";
export { PanelImageList } from "./PanelImageList";
export { PanelProblems } from "./PanelProblems";
export { ProblemArea, ProblemCard, type ProblemState } from "./ProblemCard";
export * from "./problemForms";
export {
  PanelDetailProblems,
  PanelDetailRow,
  PanelDetailTiTle,
  PanelFormRow,
  type StoredProblem,
  WideLabelRow,
} from "./rows";
