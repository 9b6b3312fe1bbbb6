/*
 * Ties each account route's name to its parameters and to the screen that serves it.
 * `AccountRoutes` states the parameters, the module augmentation merges them into the app-wide
 * `RouteParams`, and `routes` maps the names to dynamic imports, so a screen's module is requested
 * when its `screen` function is called. Adding a route takes an entry in both places under one
 * name.
 */
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { CodeType } from "@/core/session/AppStore";
import type { Stay } from "./members/stays";
import type { AppSetting } from "./rights/AppAuthStore";

/**
 * Shared by the company pages so that they agree on a required `companyId`; `DissolveCompany` adds
 * a field to it.
 */
interface OneCompany {
  companyId: string;
}

/**
 * Carries the permission along with the id, so whoever opens the page states it; left out,
 * `isManager` is undefined and counts as falsy.
 */
interface SeenProject {
  projectId: string;
  /** The user may change it, too. */
  isManager?: boolean;
}

/**
 * `undefined` marks a route without parameters, and a union with it makes the parameters optional
 * as a whole. A screen in that second group has to cope with `params` being undefined as well as
 * with missing fields.
 */
interface AccountRoutes {
  /** `from` "init": a new user completes the profile and can't leave before. */
  UserInfo: { from?: string; pageType?: string } | undefined;
  Settings: undefined;
  AccountSecurity: undefined;
  Mobile: undefined;
  MobileModify: undefined;
  Password: { isHavePassword?: boolean } | undefined;
  ValidateCode: {
    /** What the code is for. */
    type?: CodeType;
    /** The user's own number when left out. */
    mobile?: string;
    /** Sends the code on itself. */
    getCode?: (code: string) => void;
    /** Runs once the code has been confirmed. */
    cb?: () => void;
  };
  Logout: undefined;
  About: undefined;
  Version: undefined;
  AdviseScreen: undefined;
  MyCompany: undefined;
  MyProject: undefined;
  /** "project" leaves only the way through a code. */
  Join: { type?: string } | undefined;
  /** Of a company, unless the type is another. */
  ApplyJoin: { type?: string; companyId?: string; projectId?: string };
  CompanyApplyHistory: undefined;
  CreateCompany: { from?: string } | undefined;
  /**
   * The id that belongs to the `codeType` goes along: `ProjectInfo` sends "project" with a
   * `projectId`. Both ids accept null, so nullable query results can be passed without a
   * conversion.
   */
  Qrcode: {
    /** The user's own card unless "company" or "project". */
    codeType?: string;
    companyId?: string | null;
    projectId?: string | null;
  };
  CompanyWeWhat: undefined;
  ManagementCompany: OneCompany;
  CompanyInfo: OneCompany;
  CompanyBaseInfo: OneCompany;
  ChangeOwner: OneCompany;
  DissolveCompany: OneCompany & {
    /** Gets the code that it takes. */
    ownerMobile?: string | null;
  };
  ProjectMember: SeenProject;
  /**
   * The optional fields aren't tied to `type` by the compiler: "edit" without a `projectMember`
   * type-checks, as does "add" without `staffs`.
   */
  CreateProjectMember: {
    type: "add" | "edit";
    projectId: string;
    /** Of whom the first becomes a member. */
    staffs?: readonly { name?: string | null; mobile?: string | null }[];
    projectMember?: { id: string | null };
  };
  /**
   * Records go in as `inOutRecords` and come back through `cb`, since opening a page returns no
   * value to the opener.
   */
  MemberDateList: { inOutRecords?: Stay[]; cb?: (records: Stay[]) => void };
  /** Of the current company or project when left out. */
  ApplyList: {
    type?: "company" | "project";
    projectId?: string;
    /** Only the user's own, to any company. */
    fromStart?: boolean;
  };
  ProjectInfo: { projectId: string; projectName?: string };
  ProjectDetail: { projectId: string };
  /**
   * Needs no company id, because the store behind it reads the current company from `appStore`.
   */
  AuthManage: undefined;
  /**
   * Passes the setting itself instead of an id: the form starts from this object and doesn't fetch
   * it again.
   */
  SetAppAuth: { app: AppSetting };
  SetAppVisible: {
    /**
     * The setting as it stands in the caller's form, including edits not saved yet; saving on the
     * visibility page writes those too.
     */
    app: AppSetting;
    /** Gets what has been saved. */
    onSave: (app: AppSetting) => void;
  };
  DeviceInfo: undefined;
  ApplyDetail: { id: string; type?: "company" | "project" };
  ProjectPost: SeenProject;
  /**
   * `projectId` is required for adding and editing alike, while `id` is optional, which lets "add"
   * go without one.
   */
  CreateProjectPost: SeenProject & {
    type: "add" | "edit";
    id?: string;
    /** Neither renamed nor deleted. */
    isSystem?: boolean;
  };
}

/**
 * The imports above make this file a module, so the block augments the navigation module instead
 * of declaring a new one.
 */
declare module "@/core/navigation/navigation" {
  // The empty body is enough: interfaces of one name merge, so `extends` adds the account routes
  // to `RouteParams`. A type alias couldn't merge and would clash with the existing name.
  interface RouteParams extends AccountRoutes {}
}

/**
 * The paths inside `import()` stay literal so that the bundler can resolve them; building them
 * from the route names would break that. `ProjectInfo` turns the header off and draws a banner of
 * its own at the top.
 */
export const routes: RouteEntries<keyof AccountRoutes> = {
  UserInfo: { screen: () => import("./UserInfo"), title: "我的信息" },
  Settings: { screen: () => import("./settings/Settings"), title: "设置" },
  AccountSecurity: { screen: () => import("./settings/AccountSecurity"), title: "账户与安全" },
  Mobile: { screen: () => import("./settings/Mobile"), title: "更换手机号" },
  MobileModify: { screen: () => import("./settings/MobileModify") },
  Password: { screen: () => import("./settings/Password") },
  ValidateCode: { screen: () => import("./settings/ValidateCode") },
  Logout: { screen: () => import("./settings/Logout"), title: "注销账号" },
  About: { screen: () => import("./settings/About"), title: "关于我们" },
  Version: { screen: () => import("./settings/Version"), title: "版本更新" },
  AdviseScreen: { screen: () => import("./settings/AdviseScreen"), title: "意见反馈" },
  CreateCompany: {
    screen: () => import("./membership/CreateCompany"),
    title: "申请创建企业",
  },
  Qrcode: { screen: () => import("./cards/Qrcode"), title: "二维码" },
  MyCompany: { screen: () => import("./membership/MyCompany"), title: "我的企业" },
  MyProject: { screen: () => import("./membership/MyProject"), title: "我的项目" },
  Join: { screen: () => import("./membership/Join"), title: "加入" },
  ApplyJoin: { screen: () => import("./membership/ApplyJoin"), title: "申请加入" },
  CompanyApplyHistory: {
    screen: () => import("./membership/CompanyApplyHistory"),
    title: "我的申请记录",
  },
  CompanyWeWhat: { screen: () => import("./cards/CompanyWeWhat"), title: "产品顾问" },
  ManagementCompany: { screen: () => import("./company/ManagementCompany"), title: "企业管理" },
  CompanyInfo: { screen: () => import("./company/CompanyInfo"), title: "基本信息" },
  CompanyBaseInfo: { screen: () => import("./company/CompanyBaseInfo"), title: "基本信息" },
  ChangeOwner: { screen: () => import("./company/ChangeOwner"), title: "更换拥有者" },
  DissolveCompany: { screen: () => import("./company/DissolveCompany"), title: "解散企业" },
  ProjectMember: { screen: () => import("./members/ProjectMember"), title: "项目成员" },
  CreateProjectMember: { screen: () => import("./members/CreateProjectMember") },
  MemberDateList: { screen: () => import("./members/MemberDateList"), title: "进退场时间" },
  ProjectPost: { screen: () => import("./posts/ProjectPost"), title: "项目岗位" },
  CreateProjectPost: { screen: () => import("./posts/CreateProjectPost") },
  ApplyList: { screen: () => import("./applies/ApplyList") },
  ApplyDetail: { screen: () => import("./applies/ApplyDetail"), title: "详细信息" },
  ProjectInfo: { screen: () => import("./project/ProjectInfo"), header: false },
  ProjectDetail: { screen: () => import("./project/ProjectDetail"), title: "基本信息" },
  AuthManage: { screen: () => import("./rights/AuthManage"), title: "权限管理" },
  SetAppAuth: { screen: () => import("./rights/SetAppAuth"), title: "设置应用权限" },
  SetAppVisible: { screen: () => import("./rights/SetAppVisible"), title: "设置应用可见范围" },
  DeviceInfo: { screen: () => import("./settings/DeviceInfo"), title: "设备信息" },
};
