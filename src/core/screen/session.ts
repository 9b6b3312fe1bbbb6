import { ErrorCode, type SystemError, toSystemError } from "@/core/config/ErrorCode";
import { rootNavigation, showAlone } from "@/core/navigation/rootNavigation";
import appStore from "@/core/session/AppStore";
import { addListener } from "@/core/utils/events";
import IMLinkAction from "@/messaging/core/IMLinkAction";
import IMNimStore from "@/messaging/core/IMNimStore";
import { hideSplash } from "@/platform/splash";
import { showToast } from "@/platform/toast";
import CommonFetch from "./CommonFetch";
import { LoadingUtil } from "./LoadingUtil";

/** Ends the session and opens the sign-in screen. */
export function logout() {
  appStore.logout();
  rootNavigation.navigate("Login");
  IMLinkAction.logout();
}

/** Ends a session that the back end takes no more: of the user only what was begun stays. */
function expel() {
  showToast("登录已失效，请重新登录");
  appStore.changeRefreshFlag(false);
  logout();
  appStore.reset();
  IMNimStore.reset();
}

// Whoever asked may keep the failure to themselves.
addListener("sessionOver", expel);

/** Opens the first screen for a signed-in user: the profile, the tabs, or how to join a company. */
export async function initData() {
  if (appStore.user?.isActive === false) {
    showAlone("UserInfo", { from: "init" });
  } else if (appStore.companyId || appStore.projectId) {
    rootNavigation.navigate("Main");
  } else {
    const { getUser } = await CommonFetch.getUserInfo(appStore.userId);
    rootNavigation.navigate(getUser?.myCompanies?.length ? "Main" : "NewPerson");
  }
  hideSplash();
}

/**
 * What a screen does with any failure: it tells the user, or signs them out. Returns null when
 * that was all, and the error when its code may mean something to the caller.
 */
export function dealSysError(failure: unknown): SystemError | null {
  LoadingUtil.hideLoading();
  const { code, message } = toSystemError(failure);
  switch (code) {
    case ErrorCode.GraphqlGrammar:
      showToast("版本不兼容，请先升级版本");
      return null;
    case ErrorCode.UnAuthenticate:
      if (appStore.hasRefresh) expel();
      return null;
    case "USERID_NOT_FOUND":
      logout();
      return null;
    case ErrorCode.SystemError:
      showToast("系统错误");
      return null;
    case ErrorCode.ConnectWrong:
      showToast("网络开小差了");
      return null;
    default:
      if (message) showToast(message);
      return { code, message };
  }
}
