/** The signed-in user's records, as `AppStore` keeps them. */

export class Token {
  accessToken = "";
  refreshToken = "";
  /** Milliseconds since the epoch. */
  expireTime = 0;
}

export class User {
  userId?: string;
  mobile?: string;
  avatar?: string;
  name?: string;
  imAccount?: string;
  imToken?: string;
  deviceId?: string;
  /** The user's common applications. */
  applications?: { code: string }[];
  /** False until the user has completed the profile. */
  isActive?: boolean;
  myPose?: string;
  /** Pictures that are taken or downloaded go to the photo album too. */
  savePics?: boolean;
}

export class Company {
  companyId?: string;
  name?: string;
  /** "Owner" for the company's owner. */
  myPose?: string;
}

export interface AppRight {
  application: { id?: string; name?: string; code?: string; desc?: string; appType?: string };
  isVisible?: boolean;
  isManager?: boolean;
  isHighManager?: boolean;
}

export class Project {
  projectId?: string;
  name?: string;
  /** The user's own member record in the project. */
  projectMemberId?: string;
  projectMemberName?: string;
  myProjectApps?: AppRight[];
  isProjectManager?: boolean;
}

export interface StaffRef {
  id?: string;
  name?: string;
}

export class NetStatus {
  online = true;
  type?: string;
}
