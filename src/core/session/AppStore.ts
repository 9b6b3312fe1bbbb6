import { makeAutoObservable, reaction, runInAction } from "mobx";
import { ErrorCode, type SystemError } from "@/core/config/ErrorCode";
import { restClient } from "@/core/data/restClient";
import { deepClone } from "@/core/utils/deepClone";
import { emit } from "@/core/utils/events";
import { parseJson } from "@/core/utils/json";
import { keyValueStore } from "@/platform/keyValueStore";
import { secureStore } from "@/platform/secureStore";
import { readStored, restoreStore } from "./persist";
import {
  type AppRight,
  type Company,
  NetStatus,
  type Project,
  type StaffRef,
  type Token,
  type User,
} from "./records";
import { forgetLastUser } from "./userChange";

export { Company, NetStatus, Project, Token, User } from "./records";

export type CodeType = "Login" | "ForgetPassword" | "ModifyUserMobile";

export interface UserInfo {
  account: string;
  avatar: string;
  nick: string;
}

/** One item of an approval form as its draft keeps it. */
type AuditDraftItem = { value?: unknown } & Record<string, unknown>;

interface BreakdownPosition {
  breadCrumbs: unknown[];
  selected: unknown;
}

export interface MeetingDraft {
  form: Record<string, unknown>;
  logPersonName: string;
  /** The last try to send it. */
  attempt?: object;
}

const STORAGE_KEY = "AppStore";
const TOKEN_KEY = "AppStore.token";
const IM_TOKEN_KEY = "AppStore.imToken";

/** What is saved in the clear on the device; the tokens go to the secure store. */
const persistedFields = [
  "user",
  "myStaff",
  "company",
  "project",
  "historySearch",
  "pointHistory",
  "inspectHistory",
  "inspectCommonHistory",
  "storageAudit",
  "storageBreakdown",
  "storageMeeting",
  "userInfoMap",
  "projectScore",
  "cardLog",
] as const;

const emptyProject = (): Project => ({
  projectId: "",
  name: "",
  projectMemberId: "",
  projectMemberName: "",
});

const emptyMeeting = (): MeetingDraft => ({ form: {}, logPersonName: "" });

/** The signed-in user: tokens, current company and project, rights, and what the device remembers. */
export class AppStore {
  token: Token | null = null;
  user: User | null = null;
  myStaff: StaffRef | null = null;
  company: Company = {};
  project: Project = emptyProject();

  historySearch: string[] = [];
  pointHistory: string[] = [];
  inspectHistory: string[] = [];
  inspectCommonHistory: string[] = [];

  storageAudit: Record<string, Record<string, string>> = {};
  storageBreakdown: Record<string, BreakdownPosition> = {};
  storageMeeting = emptyMeeting();
  userInfoMap: Record<string, UserInfo> = {};
  projectScore: Record<string, unknown> | null = null;
  cardLog: Record<string, { logs: string[]; uploaded: boolean }> = {};

  /** The user's rights in the current company and project. */
  allApps: AppRight[] = [];
  /** A token refresh has failed: the next refused token signs the user out. */
  hasRefresh = false;
  net = new NetStatus();
  backgroundTime: number | null = null;
  /** The description of an update that waits for the next restart. */
  updateMode: string | null = null;

  private secretsSaved: Promise<void> = Promise.resolve();

  constructor() {
    makeAutoObservable<AppStore, "secretsSaved">(this, { secretsSaved: false });
  }

  get logined() {
    return Boolean(this.token?.accessToken);
  }
  get userId() {
    return this.user?.userId ?? "";
  }
  get companyId() {
    return this.company.companyId ?? "";
  }
  get projectId() {
    return this.project.projectId ?? "";
  }
  get staffId() {
    return this.myStaff?.id ?? "";
  }
  get applications() {
    return this.user?.applications ?? [];
  }

  /** Whether the user manages an application in the current company or project. */
  getAuth(code: string) {
    return this.allApps.some((app) => app.application.code === code && Boolean(app.isManager));
  }
  getHighAuth(code: string) {
    return this.allApps.some((app) => app.application.code === code && Boolean(app.isHighManager));
  }
  checkDataValid() {
    return Boolean(this.user?.userId && this.user.mobile);
  }

  /** It is saved with the user's id: the two lie in different places, and both writes may fail. */
  setToken(token: Token | null) {
    this.token = token;
    this.saveSecret(TOKEN_KEY, token && JSON.stringify({ ...token, userId: this.userId }));
  }
  /** Another user than the last one finds nothing of theirs. */
  setUser(user: User) {
    const another = this.userId !== "" && this.userId !== user.userId;
    this.user = user;
    if (another) this.forgetUser();
  }
  setCompany(company: Company) {
    this.company = company;
  }
  setMyStaff(staff: StaffRef | null) {
    this.myStaff = staff;
  }
  setProject(project: Project) {
    this.project = project;
  }
  setProjectScore(entry: Record<string, unknown> | null) {
    this.projectScore = entry;
  }
  setCardLog(log: AppStore["cardLog"]) {
    this.cardLog = log;
  }
  setUpdateMode(mode: string | null) {
    this.updateMode = mode;
  }
  setBackgroundTime(ms: number) {
    this.backgroundTime = ms;
  }
  setAllApps(apps: AppRight[]) {
    this.allApps = apps;
  }
  /** Without a network the last known type stays. */
  setNet(type: string) {
    this.net.online = type !== "none";
    if (type !== "none") this.net.type = type;
  }
  updateUserInfo(info: UserInfo) {
    this.userInfoMap[info.account] = info;
  }
  changeRefreshFlag(flag: boolean) {
    this.hasRefresh = flag;
  }

  pushHistorySearch(word: string) {
    pushOnce(this.historySearch, word);
  }
  pushPointHistory(word: string) {
    pushOnce(this.pointHistory, word);
  }
  pushInspectHistory(word: string) {
    pushOnce(this.inspectHistory, word);
  }
  pushInspectCommonHistory(word: string) {
    pushOnce(this.inspectCommonHistory, word);
  }
  resetHistorySearch() {
    this.historySearch = [];
  }
  resetPointHistory() {
    this.pointHistory = [];
  }
  resetInspectHistory() {
    this.inspectHistory = [];
  }
  resetInspectCommonHistory() {
    this.inspectCommonHistory = [];
  }

  /** Keeps an unfinished approval form (the JSON text of its items) for the current company. */
  setStorageAudit(appKey: string, value: string) {
    const key = this.auditCompanyKey;
    if (key === "") return;
    this.storageAudit[key] = { ...this.storageAudit[key], [appKey]: value };
  }
  getStorageAudit(appKey: string): AuditDraftItem[] {
    const items = parseJson(this.storageAudit[this.auditCompanyKey]?.[appKey]);
    if (!Array.isArray(items)) return [];
    return items.map((item: AuditDraftItem) => ({
      ...item,
      value: typeof item.value === "string" ? (parseJson(item.value) ?? item.value) : item.value,
    }));
  }
  resetStorageAudit() {
    this.storageAudit = {};
  }
  /** A company that has been renamed since keeps its drafts. */
  private get auditCompanyKey() {
    const { companyId, name } = this.company;
    if (!companyId || !name) return "";
    const isOwn = (key: string) => key.startsWith(`${companyId}-`);
    return Object.keys(this.storageAudit).find(isOwn) ?? `${companyId}-${name}`;
  }

  /** Remembers where the user last was in a tree picker. */
  setStorageBreakdown(key: string, breadCrumbs: unknown[], selected: unknown) {
    if (key !== "") this.storageBreakdown[key] = deepClone({ breadCrumbs, selected });
  }
  getStorageBreakdown(key: string): Partial<BreakdownPosition> {
    return deepClone(this.storageBreakdown[key] ?? {});
  }
  resetStorageBreakdown() {
    this.storageBreakdown = {};
  }

  setStorageMeeting(value: MeetingDraft) {
    this.storageMeeting = value;
  }
  resetStorageMeeting() {
    this.storageMeeting = emptyMeeting();
  }

  /** Ends the session; the sign-in screen still offers the user's mobile number. */
  logout() {
    this.setToken(null);
    this.projectScore = null;
    this.cardLog = {};
  }

  /** Forgets the user altogether. */
  reset() {
    this.setToken(null);
    this.user = null;
    this.company = {};
    this.project = {};
    this.historySearch = [];
    this.userInfoMap = {};
    this.storageAudit = {};
    this.storageBreakdown = {};
    this.projectScore = null;
    this.forgetUser();
  }

  private forgetUser() {
    this.allApps = [];
    this.myStaff = null;
    this.pointHistory = [];
    this.inspectHistory = [];
    this.inspectCommonHistory = [];
    this.storageMeeting = emptyMeeting();
    forgetLastUser();
  }

  /**
   * Fetches a new access token; the refresh token and its end stay as they are. Where the back end
   * refuses, the session has ended.
   */
  async refreshToken() {
    const refreshToken = this.token?.refreshToken;
    const keep = ({ access_token: accessToken }: { access_token: string }) =>
      runInAction(() => {
        // Signed out meanwhile: the new token belongs to nobody.
        const { token } = this;
        if (token && token.refreshToken === refreshToken) this.setToken({ ...token, accessToken });
      });
    const body = { refresh_token: refreshToken };
    try {
      // On a line slower than the time-out a late token serves the next request.
      const reply = await restClient.postForToken("/refresh", body, keep);
      keep(reply);
      return reply.access_token;
    } catch (failure) {
      const told = endOfSession(failure as SystemError);
      // Signed out meanwhile: it isn't the next session's.
      if (this.token?.refreshToken === refreshToken) {
        this.changeRefreshFlag(true);
        if (told.code === ErrorCode.UnAuthenticate) emit("sessionOver");
      }
      throw told;
    }
  }

  sendVerifyCode(mobile: string, type: CodeType) {
    return restClient.post("/sendCode", { mobile, type });
  }

  /** Brings back what the device keeps. Rejects when the device's stores can't be read. */
  async restore() {
    const { userId, ...token } = readStored(await secureStore.read(TOKEN_KEY));
    if (!isToken(token)) await this.moveOldToken();
    const imToken = await secureStore.read(IM_TOKEN_KEY);
    await restoreStore(this, STORAGE_KEY, persistedFields, { secrets: ["imToken"] });
    runInAction(() => {
      // Earlier versions saved no id with it.
      if (isToken(token) && (userId ?? this.userId) === this.userId) this.token = token;
      if (this.user && imToken) this.user.imToken = imToken;
    });
    reaction(
      () => this.user?.imToken,
      (token) => this.saveSecret(IM_TOKEN_KEY, token),
      { fireImmediately: true },
    );
  }

  /** Earlier versions kept the token among the other fields, in the clear. */
  private async moveOldToken() {
    const old = readStored(await keyValueStore.read(STORAGE_KEY));
    if (!("token" in old)) return;
    if (isToken(old.token)) {
      await secureStore.write(TOKEN_KEY, JSON.stringify(old.token));
      const token = old.token;
      runInAction(() => (this.token = token));
    }
    delete old.token;
    await keyValueStore.write(STORAGE_KEY, JSON.stringify(old));
  }

  /** One write after the other, so that the last one set is the one kept. */
  private saveSecret(key: string, text: string | null | undefined) {
    this.secretsSaved = this.secretsSaved
      .then(() => (text ? secureStore.write(key, text) : secureStore.remove(key)))
      .catch(() => {});
  }
}

/** What a failure is called that doesn't bear the back end's own code: a gateway may have said it. */
const unnamed: string[] = [ErrorCode.ConnectWrong, ErrorCode.SystemError, ErrorCode.Told];

/** A refusal of the refresh token: a 401, or any other 4xx that the back end itself gives. */
function endOfSession(failure: SystemError): SystemError {
  const { status = 500, code } = failure;
  const asksForPatience = status === 408 || status === 429;
  const isOwn = status >= 400 && status < 500 && !asksForPatience && !unnamed.includes(code);
  return status === 401 || isOwn ? { ...failure, code: ErrorCode.UnAuthenticate } : failure;
}

const isToken = (value: unknown): value is Token =>
  typeof (value as Token | null)?.accessToken === "string";

function pushOnce(list: string[], word: string) {
  if (!list.includes(word)) list.push(word);
}

export default new AppStore();
