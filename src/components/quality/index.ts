export { CategoryWalk, type ChosenCategory, memoryKeyOf } from "./CategoryWalk";
export { QualityBreadcrumb } from "./QualityBreadcrumb";
export { QualityCategoryPicker } from "./QualityCategoryPicker";
