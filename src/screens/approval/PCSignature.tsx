/*
 * Lets one particular user draw a signature and stores its address for that user. The pad does the
 * drawing and uploading and is asked for its result through a ref; sign judges that result, and
 * confirm leaves the screen only if it was stored. Other users see a notice in place of the pad.
 */
import { useRef } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { GoBack, SafeAreaHeader } from "@/components/chrome";
import { EmptyView } from "@/components/loading";
import { Signature, type SignatureRef } from "@/components/media";
import { useRequest } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import userSignatureStore from "@/screens/journal/UserSignatureStore";

/** Signs by hand for the web console, which has shown the user a code. */
export default function PCSignature({ navigation, params }: ScreenProps<"PCSignature">) {
  const { width, height } = useWindowDimensions();
  const pad = useRef<SignatureRef>(null);
  const request = useRequest();
  // Decided once, on opening, so the pad isn't swapped for the notice while someone is signing.
  const isAsked = useRef(params.userId === appStore.userId).current;

  // Returns false when the user has to act or wait, true once the address is stored.
  const sign = async () => {
    const signature = await pad.current?.save();
    if (!signature || signature.notSigned) {
      showToast("请签名");
      return false;
    }
    // Something was drawn, but it has no address yet; the user can confirm again later.
    if (!signature.url) {
      showToast("签名处理中");
      return false;
    }
    await userSignatureStore.userEditSignatureUrl(signature.url, "Horizontal");
    return true;
  };
  const confirm = async () => {
    // False from sign and a failed request both keep the pad open.
    if (!(await request.ask(sign, "上传中"))) return;
    showToast("签名已完成");
    navigation.goBack();
  };

  if (!isAsked) {
    // Only the wording depends on the type; any type but "audit" gets the journal reviewer's.
    const signer = params.type === "audit" ? "审批人" : "日志审核人";
    return (
      <View style={styles.page}>
        <SafeAreaHeader>
          <View style={styles.header}>
            <GoBack />
          </View>
        </SafeAreaHeader>
        <EmptyView text={`仅限当前${signer}扫码签名`} />
      </View>
    );
  }
  return (
    <Signature
      ref={pad}
      mode="Horizontal"
      containerWidth={width}
      containerHeight={height}
      changeMode={false}
      cancel={() => navigation.goBack()}
      confirm={confirm}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: { height: 48, justifyContent: "center", paddingHorizontal: getPixel(12) },
});
