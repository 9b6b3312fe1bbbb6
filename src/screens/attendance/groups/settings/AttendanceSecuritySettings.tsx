/*
 * Lets the company limit the phones that its staff may punch with, and leads to the management of
 * their faces. The limit is loaded from the store and shown in a row. Pressing the row opens a
 * common selection page, whose answer is kept here and sent to the back end. Two places open the
 * same explanation: the help icon and the row's named press.
 */
import { useState } from "react";
import { FontIcon } from "@/components/basic";
import { PanelDivider, PanelSelect } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useRequest } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import myCardConfigStore, { NO_LIMIT } from "./MyCardConfigStore";

const HELP =
  "设置打卡常用手机后，员工只能使用自己的手机打卡， 当员工使用他人手机进行打卡时，将会触发安全检测，需要进行人脸识别，验证是本人后才能进行打卡。通过这条规则的实时检测，可有效防止员工间代打卡行为的发生。";

/**
 * The values are what is stored and sent; the selection page gets the present one to mark its
 * line.
 */
const limits = [
  { label: "不限制", value: NO_LIMIT },
  { label: "1台", value: 1 },
];

/** From how many phones the staff may punch, and their faces. */
export function AttendanceSecuritySettings() {
  const navigation = useNavigation();
  const { data, frame } = useLoad(() => myCardConfigStore.getCompanyAttendanceConfig());
  // Undefined until something is picked on this page; from then on it takes precedence over the
  // loaded value.
  const [chosen, setChosen] = useState<number>();
  const request = useRequest();
  // While nothing is loaded or chosen this is NO_LIMIT. With 1 loaded and NO_LIMIT chosen, -1
  // wins, since `??` passes over null and undefined only.
  const phoneNum = chosen ?? data ?? NO_LIMIT;

  const explain = () =>
    navigation.navigate("CommonPage", { title: "打卡常用手机", type: "textview", content: HELP });
  const choose = () =>
    navigation.navigate("CommonPage", {
      title: "限制打卡常用手机",
      type: "selectSingleType",
      value: phoneNum,
      datasource: limits,
      onPress: ({ value }: (typeof limits)[number]) => {
        // Set before the request, so the row shows the choice at once instead of waiting for the
        // answer.
        setChosen(value);
        request(() => myCardConfigStore.companyAttendanceConfigModify(value));
      },
    });

  return (
    <TimeLoadingForPage {...frame}>
      <PanelDivider />
      <PanelSelect
        title="限制打卡常用手机 "
        afterTitle={
          <FontIcon
            name="wode_bangzhu"
            accessibilityLabel="说明"
            size={getPixel(18)}
            color={colors.placeholder}
            onPress={explain}
          />
        }
        value={phoneNum === NO_LIMIT ? "不限制" : "1个设备"}
        onPress={choose}
        presses={{ 说明: explain }}
      />
      <PanelSelect
        title="人脸录入管理"
        placeholder=""
        onPress={() => navigation.navigate("GroupStaffsFace")}
      />
    </TimeLoadingForPage>
  );
}
