/** The people, companies and projects that every other record refers to. */

export interface UserRow {
  id: string;
  name: string;
  mobile: string;
  password: string;
  avatar: string;
  sex: string;
  regionCode: string;
  isActive: boolean;
  savePics: boolean;
  deviceId: string;
  signatureUrl: string;
  signatureMode: string;
  /** The codes of the applications that the user keeps at hand. */
  commonApps: string[];
  /** When they last showed, with a code, that the phone is theirs. */
  provenAt?: number;
}

export interface CompanyRow {
  id: string;
  name: string;
  code: string;
  desc: string;
  address: string;
  telephone: string;
  email: string;
  regionCode: string;
  logo: string;
  isAuth: boolean;
  /** Takes on at once whoever asks. */
  openJoinFlag: boolean;
  ownerUserId: string;
}

export interface DepartmentRow {
  id: string;
  companyId: string;
  /** "0" for those directly below the company. */
  parentId: string;
  name: string;
  managerStaffId: string;
  isIndependent: boolean;
  isSubsidiary: boolean;
  /** On the company itself, for who may see only these of its departments. */
  shownIds?: string[];
}

export interface StaffRow {
  id: string;
  companyId: string;
  departmentId: string;
  /** "" for someone without an account. */
  userId: string;
  name: string;
  mobile: string;
  sex: string;
  position: string;
  isActive: boolean;
  isShowMobile: boolean;
  entryDate: string;
}

export interface ProjectRow {
  id: string;
  companyId: string;
  departmentId: string;
  name: string;
  shortName: string;
  code: string;
  funType: string;
  status: string;
  regionCode: string;
  location: { longitude: string; latitude: string; address: string; remark: string };
  planStart: string;
  planEnd: string;
}

export interface MemberRow {
  id: string;
  projectId: string;
  userId: string;
  name: string;
  mobile: string;
  positionId: string;
  manager: boolean;
  isActive: boolean;
  isShowMobile: boolean;
  dutyFlag: boolean;
}

export interface PositionRow {
  id: string;
  projectId: string;
  name: string;
  isSystem: boolean;
}

declare module "../core/database" {
  interface Records {
    users: UserRow;
    companies: CompanyRow;
    departments: DepartmentRow;
    staffs: StaffRow;
    projects: ProjectRow;
    members: MemberRow;
    positions: PositionRow;
  }
}
