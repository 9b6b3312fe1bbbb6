/*
 * Lays a consent card over a full-screen picture and reports the choice through one callback:
 * `onAnswer(false)` from the left button, `onAnswer(true)` from the right one. It keeps no state
 * and stores nothing, so what follows from an answer is up to the caller. The link inside the text
 * goes its own way: it opens the agreement, or offers its address for copying, and leaves the
 * question unanswered.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Backdrop, CustomText } from "@/components/basic";
import { agreementUrl } from "@/core/config/sites";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Alert } from "@/platform/alert";
import { copyText } from "@/platform/clipboard";
import { openLink } from "@/platform/link";
import { showToast } from "@/platform/toast";

/**
 * A truthy result from `openLink` ends it here. Otherwise the alert offers the address, and the
 * toast waits for `copyText` to resolve, so a failed copy is not reported as done.
 */
async function openAgreement() {
  if (await openLink(agreementUrl)) return;
  const copy = () => copyText(agreementUrl).then(() => showToast("复制成功"));
  Alert.alert("提示", "请复制地址粘贴至浏览器打开查看", [{ text: "复制", onPress: copy }]);
}

/** Asks for consent to the service agreement and the privacy policy. */
export function ConsentPage({ onAnswer }: { onAnswer: (accepted: boolean) => void }) {
  return (
    <Backdrop
      source={require("@/assets/images/permission_bg.png")}
      resizeMode="cover"
      style={styles.page}
    >
      <View style={styles.veil}>
        <View style={styles.card}>
          <CustomText style={styles.title}>Brellin服务协议与隐私政策</CustomText>
          <CustomText style={styles.text}>
            感谢您使用BrellinAPP，在您使用本软件过程中，我们可能会对您的部分个人信息进行收集、使用和共享。请您仔细阅读
            <CustomText style={styles.link} accessibilityRole="link" onPress={openAgreement}>
              《用户协议与隐私政策》
            </CustomText>
            ，并确定完全了解我们对您个人信息的处理规则。如您同意《用户协议与隐私政策》，请点击“同意”开始使用Brellin，我们会尽全力保护您的个人信息安全。
          </CustomText>
          <View style={styles.buttons}>
            <Answer text="拒绝" color={colors.placeholder} onPress={() => onAnswer(false)} />
            <Answer text="同意" color={colors.link} onPress={() => onAnswer(true)} />
          </View>
        </View>
      </View>
    </Backdrop>
  );
}

/**
 * The colour comes last in the style array and so adds to the shared text style.
 */
function Answer({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" style={styles.button} onPress={onPress}>
      <CustomText style={[styles.buttonText, { color }]}>{text}</CustomText>
    </Pressable>
  );
}

/**
 * The buttons split the row evenly through `flex: 1` and stretch to its height, so a press counts
 * anywhere in either half, not just on the word.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  veil: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.15)",
  },
  card: {
    width: "70%",
    padding: getPixel(20),
    borderRadius: getPixel(8),
    backgroundColor: colors.white,
  },
  title: { fontSize: getPixel(18), fontWeight: "bold", textAlign: "center" },
  text: { marginVertical: getPixel(10), fontSize: getPixel(14), lineHeight: getPixel(20) },
  link: { color: colors.link },
  buttons: { flexDirection: "row", height: getPixel(40) },
  button: { flex: 1, alignItems: "center", justifyContent: "center" },
  buttonText: { fontSize: getPixel(16) },
});
