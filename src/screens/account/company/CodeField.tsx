import { StyleSheet, View } from "react-native";
import { PanelInput } from "@/components/form";
import appStore from "@/core/session/AppStore";
import { getPixel } from "@/core/utils/metrics";
import { CodeButton } from "@/screens/start/CodeButton";

interface Props {
  /** Gets the code. */
  mobile: string;
  /** Says what is still missing before a code is worth asking for. */
  isReady?: () => boolean;
  value: string;
  onChangeText: (code: string) => void;
}

/** Takes the code that the company's owner is sent. */
export const CodeField = ({ mobile, isReady, value, onChangeText }: Props) => (
  <PanelInput
    title="验证码"
    placeholder="请输入验证码"
    numeric
    value={value}
    onChangeText={onChangeText}
    afterEle={
      <View style={styles.send}>
        <CodeButton isReady={isReady} send={() => appStore.sendVerifyCode(mobile, "Login")} />
      </View>
    }
  />
);

const styles = StyleSheet.create({ send: { marginLeft: getPixel(12) } });
