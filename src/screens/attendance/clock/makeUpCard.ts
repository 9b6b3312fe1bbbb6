/*
 * Starts the request to make up for a missed punch. `applyRepair` asks whether the card may be
 * made up for and loads the approval apps, then either tells the user why not or opens the
 * approval form, filled in by `initialValueOf`.
 */
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { makeUpValues } from "@/components/attendance/makeUpValues";
import type { Navigation } from "@/core/navigation/navigation";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { formatDate } from "@/core/utils/dates";
import { Alert } from "@/platform/alert";
import { showToast } from "@/platform/toast";
import type { AttendanceCard } from "./clockInGql";
import { momentOf } from "./clockTime";

/** Why a card can't be made up for, as title and text. */
const refusals: Record<string, (num: number) => [string, string]> = {
  NotAllow: () => ["无法发起补卡申请", "管理员未开启补卡功能，无法进行申请"],
  OverReplyNum: (num) => [
    "本月补卡次数已用完",
    `本月已申请${num}次补卡，补卡次数已用完，无法继续提交`,
  ],
  // Zero days means the same day, so 0 reads "当天" and 3 reads "3天内".
  OverReplyDay: (num) => [
    "超出补卡时间",
    `公司规定只能补${num === 0 ? "当天" : `${num}天内`}的考勤记录，所选日期超出了可补卡时间`,
  ],
};

/** What the approval form begins with. */
export const initialValueOf = ({ startFlag, date, requireTime }: Partial<AttendanceCard>) =>
  makeUpValues(
    startFlag,
    date && requireTime ? formatDate(momentOf(date, requireTime), "yyyy-MM-dd hh:mm") : "",
  );

/** Opens the approval that makes up for a card, where the company's rules let it. */
export async function applyRepair(
  navigation: Navigation,
  card: Partial<AttendanceCard>,
  companyId = appStore.companyId,
) {
  LoadingUtil.showLoading();
  try {
    const recordId = card.id ?? "";
    // The two requests don't need each other and run side by side. `workAppItem` is read from the
    // store only after both are done.
    const [{ checkIsCanCardReply }] = await Promise.all([
      attendanceAppStore.checkIsCanCardReply(recordId),
      attendanceAppStore.getWorkFlowApps(companyId),
    ]);
    const { type, num } = checkIsCanCardReply ?? {};
    // An unknown or missing type has no entry and gives undefined, so no alert comes up; the next
    // check still ends the matter.
    const refusal = refusals[type ?? ""]?.(num ?? 0);
    if (refusal) Alert.alert(...refusal, [{ text: "我知道了" }]);
    if (type !== "Success") return;
    const { workAppItem } = attendanceAppStore;
    // Without an id there is no form to open, even though the rules allow the request.
    if (!workAppItem.id) {
      showToast("未找到补卡流程，请联系考勤管理员！");
      return;
    }
    navigation.navigate("CompanyAuditForm", {
      title: workAppItem.name || "补卡",
      id: workAppItem.id,
      initialValue: initialValueOf(card),
      companyId,
      recordId,
    });
  } catch (failure) {
    dealSysError(failure);
  } finally {
    // Runs after the early returns and after a failure too, so the loading sign can't stay behind.
    LoadingUtil.hideLoading();
  }
}
