/*
 * Shows and edits the number of days of early warning for a project's certificates. The reminder
 * is loaded first and fills the form, and its mayChange flag decides both whether the field can be
 * edited and whether the header offers to save. Saving sends the number, and the page closes only
 * if that succeeded.
 */
import { StyleSheet, View } from "react-native";
import { CustomInput, CustomText } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { PanelDetailTiTle } from "@/components/detail";
import { rowStyles } from "@/components/form/rowStyles";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useRequest } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import certificateStore from "./ProjectCertificateStore";

/** How many days before a certificate runs out the project is reminded. */
export default function BuildCertificateTip({
  navigation,
  params,
}: ScreenProps<"BuildCertificateTip">) {
  const projectId = params?.projectId || appStore.projectId;
  // Kept as text, since the field must be able to stand empty while somebody types.
  const [days, setDays, open] = useForm<string>(navigation, "");
  const request = useRequest();
  const { data, frame } = useLoad(async () => {
    const reminder = await certificateStore.getReminder(projectId);
    // A project without a setting opens with 0, the store's fallback.
    open(String(reminder.days));
    return reminder;
  });
  // False until the reminder has arrived, so nothing can be edited or saved before the stored
  // value is known.
  const mayChange = data?.mayChange ?? false;

  const save = async () => {
    // An emptied field is sent as null, not as the 0 that Number("") would give. The input strips
    // everything but digits as it is typed, so typed text such as 1a5 arrives as 15 and never as
    // NaN.
    const held = days === "" ? null : Number(days);
    const send = () => certificateStore.editRemindDays(projectId, held);
    // A failed request leaves the page open with the typed number still in place.
    if (!(await request(send))) return;
    showToast("修改提前提醒天数成功");
    navigation.goBack();
  };
  useHeaderAction(navigation, mayChange ? "确定" : null, save);
  return (
    <TimeLoadingForPage {...frame}>
      <PanelDetailTiTle title="证书到期提醒" />
      <View style={[rowStyles.frame, rowStyles.line]}>
        <CustomText style={[rowStyles.title, styles.label]}>提前提醒天数</CustomText>
        <CustomInput
          accessibilityLabel="提前提醒天数"
          keyboardType="number-pad"
          placeholder="请输入"
          editable={mayChange}
          style={styles.days}
          value={days}
          onChangeText={(text) => setDays(text.replace(/\D/g, ""))}
        />
        <CustomText style={rowStyles.text}> 天</CustomText>
      </View>
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  label: { flex: 1 },
  days: {
    width: getPixel(70),
    height: getPixel(32),
    borderRadius: getPixel(4),
    fontSize: getPixel(15),
    textAlign: "center",
    color: colors.title,
    backgroundColor: colors.page,
  },
});
