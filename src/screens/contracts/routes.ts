/*
 * Declares the screens for projects and contracts: what each takes as params and which module
 * shows it. The params are merged into the app's `RouteParams`, and the table of screens is keyed
 * by the same names, so a new screen needs an entry in both.
 */
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { Answer } from "@/core/navigation/useHandOver";
import type { Agreement } from "./agreements/AgreementStore";
import type { Payment } from "./payments/PaymentStore";

interface ContractsRoutes {
  ProjectManagement: undefined;
  /**
   * Asks for no more than the id and the name, so a row of the project list can be passed as it
   * is.
   */
  ProjectMenu: { project: { id?: string | null; name?: string | null } };
  /**
   * The optional `undefined` lets `ProjectForm` read `projectId` under either of its routes, while
   * this one can never carry an id.
   */
  CreateProject: { projectId?: undefined } | undefined;
  EditProject: { projectId: string };
  SelectProjectTabs: {
    /** The current one when left out. */
    companyId?: string;
    selected?: readonly string[];
    confirm: (tabs: string[]) => Answer;
  };
  ProjectContract: undefined;
  ProjectLookContract: { id: string };
  /** `id` is the contract's, unless it says otherwise; `cb` runs once something was saved. */
  ProjectAddContract: { id?: string; cb?: () => void };
  ProjectAddContractReturn: {
    contractId: string;
    /** The payment to change; none for a new one. */
    returnDetail?: Payment;
    /** The plan that a new one is for. */
    planId?: string;
    /** Gets a changed payment as it is stored. */
    cb?: (saved: Payment) => void;
  };
  /**
   * The payment is required here, whereas in the route above it may be left out for a new one.
   */
  ProjectLookContractReturn: { id: string; returnDetail: Payment };
  ReturnPlanDetail: { planId: string; contractId: string };
  CreateReturnPlan: { id: string; planId?: string };
  CreateContractAgree: { id: string; rowData?: Agreement; cb?: () => void };
  ContractAgreeDetail: { id: string; agreement: Agreement };
  /** The tender's own id. */
  BidDetail: { id: string };
}

/**
 * Interface merging adds these routes to the shared type; a name that is already there with other
 * params would clash at compile time.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends ContractsRoutes {}
}

/**
 * Shared by two routes: `ProjectForm` tells creating from editing by `projectId` alone.
 */
const projectForm = () => import("./projects/ProjectForm");

/**
 * Each `screen` is a function around a dynamic import, so listing a screen doesn't load it. Where
 * no title stands, the screen may set its own, as `ProjectForm` and `ProjectMenu` do with
 * `useTitle`, since theirs depends on the params.
 */
export const routes: RouteEntries<keyof ContractsRoutes> = {
  ProjectManagement: { screen: () => import("./projects/ProjectManagement"), title: "项目管理" },
  ProjectMenu: { screen: () => import("./projects/ProjectMenu") },
  CreateProject: { screen: projectForm },
  EditProject: { screen: projectForm },
  SelectProjectTabs: { screen: () => import("./projects/SelectProjectTabs"), title: "标签" },
  ProjectContract: { screen: () => import("./contract/ProjectContract"), title: "合同管理" },
  ProjectLookContract: {
    screen: () => import("./contract/ProjectLookContract"),
    title: "查看合同",
  },
  ProjectAddContract: { screen: () => import("./contract/ProjectAddContract") },
  ProjectAddContractReturn: { screen: () => import("./payments/ProjectAddContractReturn") },
  ProjectLookContractReturn: {
    screen: () => import("./payments/ProjectLookContractReturn"),
    title: "回款记录",
  },
  ReturnPlanDetail: { screen: () => import("./payments/ReturnPlanDetail"), title: "回款计划" },
  CreateReturnPlan: { screen: () => import("./payments/CreateReturnPlan") },
  CreateContractAgree: { screen: () => import("./agreements/CreateContractAgree") },
  ContractAgreeDetail: {
    screen: () => import("./agreements/ContractAgreeDetail"),
    title: "补充协议详情",
  },
  BidDetail: { screen: () => import("./contract/BidDetail"), title: "投标信息" },
};
