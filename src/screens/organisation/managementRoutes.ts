import type { RouteEntries } from "@/core/navigation/routeEntry";

interface Named {
  id: string;
  name?: string;
}

/** A post in another department than one's own. */
interface PartTimePost {
  deptId: string;
  position: string;
  deptName?: string;
}

export interface ManagementRoutes {
  /** Without a department the level that the user manages. */
  OrganizationManagement: { department?: Named; crumbs?: readonly string[] } | undefined;
  CreateCompanyStaff: {
    /** An existing person, to edit. */
    staff?: { companyId: string; id: string };
    /** Where a new one starts. */
    department?: Named;
    manageDeptIds?: string[];
  };
  CreateCompanyDepartment: {
    /** An existing department, to edit. */
    deptId?: string;
    /** What a new one belongs to. */
    parent?: Named;
    manageDeptIds?: string[];
  };
  PartTimeDeptPage: {
    companyId?: string;
    PTDept?: PartTimePost;
    /** The departments in which they hold a post already. */
    PtDeptIds?: string[];
    /** Their own department. */
    deptId?: string;
    save?: (post: PartTimePost) => void;
    del?: () => void;
  };
  ExamExpireStaffs: { companyId: string };
  InsuranceExpireStaffs: { companyId: string };
  AuditApplyList: { board?: { type?: string } } | undefined;
  AuditApplyDetail: { id: string };
  ContactForSystem: { selected: (number: string, name: string) => void };
}

/** Managing a company's departments and people. */
export const managementRoutes: RouteEntries<keyof ManagementRoutes> = {
  OrganizationManagement: { screen: () => import("./OrganizationManagement"), title: "组织管理" },
  CreateCompanyStaff: { screen: () => import("./CreateCompanyStaff") },
  CreateCompanyDepartment: { screen: () => import("./CreateCompanyDepartment") },
  PartTimeDeptPage: { screen: () => import("./PartTimeDeptPage"), title: "兼职部门及员工" },
  ExamExpireStaffs: { screen: () => import("./ExamExpireStaffs"), title: "体检到期人员" },
  InsuranceExpireStaffs: { screen: () => import("./InsuranceExpireStaffs"), title: "保险过期人员" },
  AuditApplyList: { screen: () => import("./AuditApplyList"), title: "申请列表" },
  AuditApplyDetail: { screen: () => import("./AuditApplyDetail"), title: "详细信息" },
  ContactForSystem: { screen: () => import("./ContactForSystem"), title: "通讯录" },
};
