import type { AreaRoutes } from "@/core/navigation/routeEntry";
import { managementRoutes } from "./managementRoutes";
import type { PersonCardParams } from "./personCard";
import type {
  CompanyContactParams,
  ContactParams,
  ContactSelectedParams,
  MixCompanyContactParams,
  ProjectContactParams,
  ProjectStaffsParams,
  SearchContactParams,
} from "./pickers/pickerParams";

declare module "@/core/navigation/navigation" {
  interface RouteParams {
    RadioCompanyContact: CompanyContactParams;
    MulCompanyContact: CompanyContactParams;
    MixCompanyContact: MixCompanyContactParams;
    RadioProjectContact: ProjectContactParams;
    MulProjectContact: ProjectContactParams;
    RadioProjectStaffs: ProjectStaffsParams;
    MulProjectStaffs: ProjectStaffsParams;
    RadioContact: ContactParams;
    MulContact: ContactParams;
    ContactSelected: ContactSelectedParams;
    SearchContact: SearchContactParams;
    Contact: undefined;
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
}

const company = () => import("./pickers/CompanyPickers");
const project = () => import("./pickers/ProjectPickers");
const contacts = () => import("./pickers/ContactPickers");

export const routes: AreaRoutes<"organisation"> = {
  RadioCompanyContact: { screen: async () => ({ default: (await company()).RadioCompanyContact }) },
  MulCompanyContact: { screen: async () => ({ default: (await company()).MulCompanyContact }) },
  MixCompanyContact: {
    screen: async () => ({ default: (await company()).MixCompanyContact }),
    title: "选择",
  },
  RadioProjectContact: {
    screen: async () => ({ default: (await project()).RadioProjectContact }),
    title: "选择成员",
  },
  MulProjectContact: {
    screen: async () => ({ default: (await project()).MulProjectContact }),
    title: "选择成员",
  },
  RadioProjectStaffs: {
    screen: async () => ({ default: (await project()).RadioProjectStaffs }),
    title: "选择成员",
  },
  MulProjectStaffs: {
    screen: async () => ({ default: (await project()).MulProjectStaffs }),
    title: "选择成员",
  },
  RadioContact: {
    screen: async () => ({ default: (await contacts()).RadioContact }),
    title: "请选择",
  },
  MulContact: { screen: async () => ({ default: (await contacts()).MulContact }), title: "请选择" },
  ContactSelected: { screen: () => import("./pickers/ContactSelected"), title: "已选列表" },
  SearchContact: { screen: () => import("./pickers/SearchContact"), header: false },
  Contact: { screen: () => import("./Contact"), title: "通讯录" },
  CompanyContact: { screen: () => import("./CompanyContact") },
  ProjectContact: { screen: async () => ({ default: (await project()).ProjectContact }) },
  TeamContact: { screen: () => import("./TeamContact"), title: "群聊" },
  ContactDetail: { screen: () => import("./ContactDetail"), header: false },
  ...managementRoutes,
};
