import { Component } from "react";
import { NavigationContext } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import { LoadingUtil } from "./LoadingUtil";
import { dealSysError, initData, logout } from "./session";

/**
 * A base for screens that are classes. What it offers are the functions of this folder; a function
 * component calls those.
 * No screen of the app extends it any more: it stays for whoever knows it by this name.
 */
export class BaseComponent<P = object, S = object> extends Component<P, S> {
  static override contextType = NavigationContext;

  /** The screen's own handle: the one passed in, or that of the screen around a row. */
  get navigation(): Navigation {
    return (this.props as { navigation?: Navigation }).navigation ?? (this.context as Navigation);
  }

  dealSysError = dealSysError;
  showToast = showToast;
  showLoading = LoadingUtil.showLoading;
  hideLoading = LoadingUtil.hideLoading;
  initData = initData;
  logout = logout;
}
