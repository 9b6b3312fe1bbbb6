import { makeAutoObservable } from "mobx";
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { AppConfig } from "@/core/config/AppConfig";
import { noPosition } from "@/core/device/getPosition";
import { dealSysError } from "@/core/screen/session";
import { Alert } from "@/platform/alert";
import { openSystemSettings } from "@/platform/systemSettings";
import clockInStore from "./ClockInStore";
import { locate } from "./position";

/**
 * What keeps the position from the app: the phone's location service, the user's refusal, or the
 * user's wish to say only roughly where they are.
 */
type Closed = "services" | "app" | "precise";

const { isAndroid } = AppConfig;

const way = {
  services: "隐私 - 定位 开启定位功能",
  app: "Brellin - 定位 开启定位权限",
  precise: "Brellin - 定位 开启精确位置",
};

const texts: Record<Closed, { tips: string; ask: string; page: "location" | "app" }> = {
  services: {
    tips: "定位功能未开启,",
    ask: isAndroid ? "定位功能未开启" : `定位功能未开启,请前往系统设置 - ${way.services}`,
    page: "location",
  },
  app: {
    tips: "定位服务未授权,",
    ask: isAndroid
      ? "定位服务未授权,请前往系统设置,选择Brellin,开启定位权限"
      : `定位服务未授权,请前往系统设置 - ${way.app}`,
    page: "app",
  },
  precise: {
    tips: "精确定位未开启,",
    ask: isAndroid
      ? "打卡需要精确定位,请前往系统设置,选择Brellin,在定位权限中开启精确位置"
      : `打卡需要精确定位,请前往系统设置 - ${way.precise}`,
    page: "app",
  },
};

const causes: Record<string, Closed> = {
  [noPosition.off]: "services",
  [noPosition.refused]: "app",
  [noPosition.approximate]: "precise",
};

/** Finds out where the user punches, and leads them to the settings where the phone won't say. */
export class PunchPlace {
  tips = "";
  reqPermissionsType: Closed | "" = "";
  /** The user was sent to the settings: whoever comes back starts afresh. */
  goSetting = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async getUserLocation() {
    clockInStore.setState({ getLocationSuccess: null });
    try {
      if (await locate()) this.found();
    } catch (failure) {
      attendanceAppStore.setState({ locationInfo: null });
      const cause = causes[(failure as { message?: string }).message ?? ""];
      if (cause) this.refused(cause);
      else dealSysError(failure);
    }
  }

  private found() {
    this.tips = "";
    this.reqPermissionsType = "";
  }

  private refused(cause: Closed) {
    this.reqPermissionsType = cause;
    this.tips = texts[cause].tips;
    clockInStore.setState({ getLocationPermissions: false });
    Alert.alert("提示", texts[cause].ask, [
      { text: "取消" },
      { text: "去设置", onPress: this.openSettings },
    ]);
  }

  /** "去设置", under the button as in the question. */
  async openSettings() {
    if (!this.reqPermissionsType) return;
    this.goSetting = true;
    const cause = this.reqPermissionsType;
    if (await openSystemSettings(texts[cause].page)) return;
    Alert.alert("提示", `请前往系统设置 - ${way[cause]}`, [{ text: "确定" }]);
  }

  /** Whether the user has just come back from the settings. */
  isBack() {
    const was = this.goSetting;
    this.goSetting = false;
    if (was) this.tips = "";
    return was;
  }
}
