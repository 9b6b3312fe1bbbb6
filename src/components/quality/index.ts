export type { ChosenCategory } from "./CategoryWalk";
export { QualityCategoryPicker } from "./QualityCategoryPicker";
