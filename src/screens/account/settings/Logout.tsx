/*
 * Shows a fixed notice that deleting an account is done by calling the hotline; nothing on this
 * page changes the account or the session.
 */
import { ScrollView, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { hotline } from "@/core/config/sites";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** How an account is deleted. */
export default function Logout() {
  // Only the paragraph with the hotline is selectable, so the number can be copied from it.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <CustomText style={styles.text}>亲爱的用户:</CustomText>
      <CustomText selectable style={styles.text}>
        账号注销后，您将退出所有团队，消息记录、账号信息均会清除且无法恢复，请您谨慎操作。如您确定要注销账号，请拨打客服电话{" "}
        {hotline}。
      </CustomText>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { gap: getPixel(12), padding: getPixel(20) },
  text: { fontSize: getPixel(15), lineHeight: getPixel(24), color: colors.textSecond },
});
