export { FoundProblems } from "./FoundProblems";
export { PanelImageList } from "./PanelImageList";
export { PanelProblems } from "./PanelProblems";
export { ProblemArea, ProblemCard } from "./ProblemCard";
export * from "./problemForms";
export {
  PanelDetailProblems,
  PanelDetailRow,
  PanelDetailTiTle,
  PanelFormRow,
  WideLabelRow,
} from "./rows";
