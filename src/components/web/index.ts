export { type Auditor, OfficeFoot } from "./OfficeFoot";
export { OfficePage, type OfficePageRef } from "./OfficePage";
export { WebPage } from "./WebPage";
export { isWebAddress } from "./webAddress";
