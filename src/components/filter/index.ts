export { FiltrateModal, type FiltrateRef } from "./FiltrateModal";
export type { FilterTab } from "./filterTabs";
