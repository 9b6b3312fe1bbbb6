/*
 * Declares the screens for builders' staff, with the params each takes, and maps each name to its
 * lazily imported module. BuildersRoutes is merged into the app's RouteParams, which is how
 * navigation calls and ScreenProps elsewhere know these names. A new screen needs an entry in both
 * the interface and the routes table.
 */
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { CertificateCheckResult } from "@/screens/pickers/builders/MulProjectcertificate";
import type { CertificateToCheck } from "./certificates/certificateCheck";
import type { DutyChief } from "./duty/BuildChiefDutyStore";
import type { Certificate } from "./people/personForms";

/**
 * The outcome goes back through a callback that is part of the params, together with a flag that
 * tells an edit from a new certificate.
 */
interface CertificateParams {
  onOk: (result: { cer: Certificate; isEdit: boolean }) => void;
  /** The one to change; none for a new one. */
  cer?: Certificate;
}

interface PersonParams {
  id: string;
  /** Where they work; the current project when left out. */
  projectId?: string;
}

/**
 * Both ways of naming the duty are optional, so a screen can't count on either being there.
 */
interface DutyParams {
  dutyId?: string;
  chief?: DutyChief;
  /** Today, unless it says otherwise. */
  checkDate?: string;
}

interface BuildersRoutes {
  Builders: undefined;
  /**
   * Undefined in the type allows opening the screen with no params at all, so a screen must read
   * them with "params?." as SpecialPerson does.
   */
  BuildCertificate: { projectId?: string } | undefined;
  BuildCertificateTip: { projectId?: string } | undefined;
  /**
   * PersonsInfo sets the title itself when a tab is pressed.
   */
  PersonsInfo: { title?: string } | undefined;
  BuildManagerPersonDetail: PersonParams;
  SpecialPersonDetail: PersonParams;
  CreateBuildManagerPerson: {
    id?: string;
    /** Where somebody new is at work; the current project when left out. */
    projectId?: string;
    isShort?: boolean;
    cb?: () => void;
  };
  /**
   * Fits the params of PersonForm: with an id somebody is changed, without one somebody new is
   * entered.
   */
  CreateSpecialPerson: { id?: string; projectId?: string; cb?: () => void };
  CreateBuildCertificate: CertificateParams;
  CreateSpecialCertificate: CertificateParams;
  /**
   * Only items is required. The three callbacks are optional and differ in what happens after the
   * result is handed over.
   */
  DetailCertificate: {
    items: CertificateToCheck;
    /** Takes the result; another check follows. */
    cb?: (result: CertificateCheckResult) => void;
    /** Takes the result and closes the page. */
    submit?: (result: CertificateCheckResult) => void;
    /** Takes the changed result of a check made before. */
    update?: (result: CertificateCheckResult) => void;
  };
  PersonCheck: undefined;
  PersonCheckDetail: DutyParams;
  EditPersonCheck: DutyParams;
  SpecialPerson: { projectId?: string } | undefined;
  /**
   * The id is required here, so the params can't be left out as they can for the list.
   */
  SpecialDetail: { id: string; projectId?: string };
  SpecialPersonSetting: { projectId?: string } | undefined;
  BaseDataLeadStandard: undefined;
}

/**
 * Because this module has imports of its own, the block adds to the navigation module instead of
 * declaring a new one. Merging works only with an interface, so RouteParams can't be swapped for a
 * type alias.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends BuildersRoutes {}
}

/**
 * Each screen is a function around import(), so its module is loaded when that function is called
 * and not when this table is read. The key type rejects names that BuildersRoutes doesn't have.
 */
export const routes: RouteEntries<keyof BuildersRoutes> = {
  Builders: { screen: () => import("./certificates/Builders"), title: "施工人员管理" },
  BuildCertificate: { screen: () => import("./certificates/BuildCertificate"), title: "证书查询" },
  BuildCertificateTip: {
    screen: () => import("./certificates/BuildCertificateTip"),
    title: "提醒设置",
  },
  DetailCertificate: {
    screen: () => import("./certificates/DetailCertificate"),
    title: "证书信息",
  },
  PersonsInfo: { screen: () => import("./people/PersonsInfo"), title: "施工管理人员" },
  BuildManagerPersonDetail: {
    screen: () => import("./people/BuildManagerPersonDetail"),
    title: "查看施工责任人",
  },
  SpecialPersonDetail: {
    screen: () => import("./people/SpecialPersonDetail"),
    title: "查看特种作业人员",
  },
  CreateBuildManagerPerson: { screen: () => import("./people/CreateBuildManagerPerson") },
  CreateSpecialPerson: { screen: () => import("./people/CreateSpecialPerson") },
  CreateBuildCertificate: { screen: () => import("./people/CreateBuildCertificate") },
  CreateSpecialCertificate: { screen: () => import("./people/CreateSpecialCertificate") },
  PersonCheck: { screen: () => import("./duty/PersonCheck"), title: "到岗检查" },
  PersonCheckDetail: { screen: () => import("./duty/PersonCheckDetail"), title: "检查详情" },
  EditPersonCheck: { screen: () => import("./duty/EditPersonCheck"), title: "到岗检查" },
  SpecialPerson: { screen: () => import("./register/SpecialPerson"), title: "特种作业清单" },
  SpecialDetail: { screen: () => import("./register/SpecialDetail"), title: "查看特种作业人员" },
  SpecialPersonSetting: {
    screen: () => import("./register/SpecialPersonSetting"),
    title: "特种人员检查设置",
  },
  BaseDataLeadStandard: {
    screen: () => import("./register/BaseDataLeadStandard"),
    title: "引用规范",
  },
};
