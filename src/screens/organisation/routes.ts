/*
 * Declares the organisation screens twice over: as types, which say what params each route takes,
 * and as entries, which say how to load its screen and what its header shows. The types are merged
 * into the app-wide RouteParams, so navigating to one of these names is checked against them. Both
 * halves share the same keys, and a new route has to be added to each.
 */
import { type RouteEntries, screenIn } from "@/core/navigation/routeEntry";
import { type ManagementRoutes, managementRoutes } from "./managementRoutes";
import type { PersonCardParams } from "./personCard";
import type {
  CompanyLevelParams,
  ContactPlaceParams,
  SearchContactParams,
} from "./pickers/levelParams";
import type {
  CompanyContactParams,
  ContactParams,
  ContactSelectedParams,
  MixCompanyContactParams,
  ProjectContactParams,
  ProjectStaffsParams,
} from "./pickers/pickerParams";

interface OrganisationRoutes extends ManagementRoutes {
  /**
   * The same route serves the first screen and its deeper levels: an outside caller passes the
   * limits and values, a deeper level also gets "level" with the picking in use.
   */
  RadioCompanyContact: CompanyContactParams & CompanyLevelParams;
  MulCompanyContact: CompanyContactParams & CompanyLevelParams;
  MixCompanyContact: MixCompanyContactParams & CompanyLevelParams;
  RadioProjectContact: ProjectContactParams;
  MulProjectContact: ProjectContactParams;
  RadioProjectStaffs: ProjectStaffsParams;
  MulProjectStaffs: ProjectStaffsParams;
  /**
   * Works like the company pickers, with "place" instead of "level" for going deeper.
   */
  RadioContact: ContactParams & ContactPlaceParams;
  MulContact: ContactParams & ContactPlaceParams;
  ContactSelected: ContactSelectedParams;
  SearchContact: SearchContactParams;
  Contact: undefined;
  /**
   * For looking only: no values and no confirm. All fields are optional, so it can be opened
   * without any limit.
   */
  CompanyContact: {
    companyId?: string;
    deptId?: string;
    manageDeptIds?: string[];
    crumbs?: readonly string[];
  };
  ProjectContact: { projectId?: string; appCode?: string };
  TeamContact: undefined;
  ContactDetail: PersonCardParams;
}

/**
 * Declaration merging: RouteParams gains these routes without the navigation module having to
 * import this feature.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends OrganisationRoutes {}
}

/**
 * Several routes share one module, so each import is written once. Being functions, they load
 * nothing until a screen is asked for.
 */
const company = () => import("./pickers/CompanyPickers");
const project = () => import("./pickers/ProjectPickers");
const contacts = () => import("./pickers/ContactPickers");

/**
 * Typed by the keys of OrganisationRoutes, so a route declared above without an entry here fails
 * to compile. ProjectContact has no title because its screen sets the project's name once that is
 * known.
 */
export const routes: RouteEntries<keyof OrganisationRoutes> = {
  RadioCompanyContact: { screen: screenIn(company, (file) => file.RadioCompanyContact) },
  MulCompanyContact: { screen: screenIn(company, (file) => file.MulCompanyContact) },
  MixCompanyContact: {
    screen: screenIn(company, (file) => file.MixCompanyContact),
    title: "选择",
  },
  RadioProjectContact: {
    screen: screenIn(project, (file) => file.RadioProjectContact),
    title: "选择成员",
  },
  MulProjectContact: {
    screen: screenIn(project, (file) => file.MulProjectContact),
    title: "选择成员",
  },
  RadioProjectStaffs: {
    screen: screenIn(project, (file) => file.RadioProjectStaffs),
    title: "选择成员",
  },
  MulProjectStaffs: {
    screen: screenIn(project, (file) => file.MulProjectStaffs),
    title: "选择成员",
  },
  RadioContact: {
    screen: screenIn(contacts, (file) => file.RadioContact),
    title: "请选择",
  },
  MulContact: { screen: screenIn(contacts, (file) => file.MulContact), title: "请选择" },
  ContactSelected: { screen: () => import("./pickers/ContactSelected"), title: "已选列表" },
  SearchContact: { screen: () => import("./pickers/SearchContact"), header: false },
  Contact: { screen: () => import("./Contact"), title: "通讯录" },
  CompanyContact: { screen: () => import("./CompanyContact") },
  ProjectContact: { screen: screenIn(project, (file) => file.ProjectContact) },
  TeamContact: { screen: () => import("./TeamContact"), title: "群聊" },
  ContactDetail: { screen: () => import("./ContactDetail"), header: false },
  ...managementRoutes,
};
