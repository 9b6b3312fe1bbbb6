export { FilterRoom, FiltrateModal, type FiltrateRef } from "./FiltrateModal";
export { type FilterTab, sectionChoices } from "./filterTabs";
