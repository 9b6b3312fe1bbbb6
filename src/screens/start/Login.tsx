import { observer } from "mobx-react";
import {
  Image,
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";
import {
  CustomInput,
  CustomText,
  FontIcon,
  IconButton,
  PressableText,
  SmallPressable,
} from "@/components/basic";
import { agreementUrl, hotline } from "@/core/config/sites";
import type { ScreenProps } from "@/core/navigation/navigation";
import { BaseComponent } from "@/core/screen/BaseComponent";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { vaildatePhone } from "@/core/utils/validators";
import IMLinkAction from "@/messaging/core/IMLinkAction";
import { callNumber } from "@/platform/link";
import { CodeButton } from "./CodeButton";
import { LoginStore } from "./LoginStore";

interface State {
  phone: string;
  /** Signs in with the password; otherwise with an SMS code. */
  isLogin: boolean;
  password: string;
  code: string;
  isAgree: boolean;
  btnLoading: boolean;
}

class Login extends BaseComponent<ScreenProps<"Login">, State> {
  private readonly store = new LoginStore();

  override state: State = {
    phone: appStore.user?.mobile ?? "",
    isLogin: false,
    password: "",
    code: "",
    isAgree: false,
    btnLoading: false,
  };

  login = async () => {
    const { phone, isLogin, password, code, isAgree, btnLoading } = this.state;
    if (btnLoading) return;
    if (!isAgree) {
      this.showToast("请同意用户协议");
      return;
    }
    const secret = isLogin ? password : code;
    if (phone.trim() === "" || secret.trim() === "") {
      this.showToast("请输入账号或密码");
      return;
    }
    this.setState({ btnLoading: true });
    try {
      if (isLogin) await this.store.loginByPassword(phone, secret);
      else await this.store.loginByCode(phone, secret);
      IMLinkAction.login();
      await this.initData();
    } catch (failure) {
      this.dealSysError(failure);
    }
    this.setState({ btnLoading: false });
  };

  openAgreement = () =>
    this.navigation.navigate("CommonPage", {
      type: "webview",
      title: "用户协议与隐私政策",
      link: agreementUrl,
    });

  override render() {
    return (
      <KeyboardAvoidingView style={styles.page} behavior="padding">
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <Pressable style={styles.content} accessible={false} onPress={Keyboard.dismiss}>
            <Image
              source={require("@/assets/images/login_header_img.png")}
              style={styles.picture}
            />
            <View style={styles.form}>
              <CustomText style={styles.title}>欢迎来到Brellin(专业版)</CustomText>
              {this.renderPhone()}
              {this.state.isLogin && this.renderPassword()}
              {this.renderCode()}
              {this.renderAgreement()}
              {this.renderButtons()}
            </View>
            <PressableText
              accessibilityRole="link"
              style={styles.hotline}
              textStyle={styles.hotlineText}
              onPress={() => callNumber(hotline, { ask: "确定拨打客服电话？", askOnIos: false })}
            >
              客服热线：{hotline}
            </PressableText>
          </Pressable>
        </ScrollView>
      </KeyboardAvoidingView>
    );
  }

  renderPhone() {
    const { phone } = this.state;
    return (
      <View style={styles.row}>
        <CustomInput
          style={styles.input}
          value={phone}
          placeholder="请输入手机号码"
          keyboardType="number-pad"
          autoComplete="tel"
          onChangeText={(text) => this.setState({ phone: text })}
        />
        {phone !== "" && (
          <IconButton
            name="delete_close"
            label="清空手机号码"
            size={getPixel(16)}
            color="#d3d3d3"
            onPress={() => this.setState({ phone: "" })}
          />
        )}
      </View>
    );
  }

  renderPassword() {
    return (
      <View style={styles.row}>
        <CustomInput
          style={[styles.input, styles.password]}
          value={this.state.password}
          placeholder="请输入密码"
          secureTextEntry
          autoComplete="current-password"
          onChangeText={(password) => this.setState({ password })}
          onSubmitEditing={this.login}
        />
      </View>
    );
  }

  renderCode() {
    const { phone, code, isLogin } = this.state;
    return (
      // Only hidden in password mode: its countdown goes on.
      <View style={[styles.row, isLogin && styles.hidden]}>
        <CustomInput
          style={styles.input}
          value={code}
          placeholder="请输入验证码"
          keyboardType="number-pad"
          autoComplete="one-time-code"
          onChangeText={(text) => this.setState({ code: text })}
          onSubmitEditing={this.login}
        />
        <CodeButton
          ready={vaildatePhone(phone)}
          send={() => this.store.sendVerifyCode(phone, "Login")}
        />
      </View>
    );
  }

  renderAgreement() {
    const { isAgree } = this.state;
    return (
      <View style={styles.agreement}>
        <SmallPressable
          style={styles.agree}
          accessibilityRole="checkbox"
          aria-checked={isAgree}
          accessibilityLabel="同意用户协议与隐私政策"
          onPress={() => this.setState({ isAgree: !isAgree })}
        >
          <FontIcon name={isAgree ? "quanCheck" : "quan"} size={getPixel(16)} color={colors.icon} />
          <CustomText style={styles.agreeText}>同意</CustomText>
        </SmallPressable>
        <PressableText
          textStyle={styles.link}
          accessibilityRole="link"
          onPress={this.openAgreement}
        >
          《用户协议与隐私政策》
        </PressableText>
      </View>
    );
  }

  renderButtons() {
    const { isLogin, btnLoading } = this.state;
    return (
      <>
        <Pressable
          accessibilityRole="button"
          style={({ pressed }) => [styles.login, pressed && !btnLoading && styles.pressed]}
          onPress={this.login}
        >
          <CustomText style={styles.loginText}>{btnLoading ? "正在登陆" : "登 录"}</CustomText>
        </Pressable>
        <PressableText
          style={styles.mode}
          textStyle={styles.modeText}
          onPress={() => this.setState({ isLogin: !isLogin })}
        >
          {isLogin ? "验证码登陆" : "密码登陆"}
        </PressableText>
      </>
    );
  }
}

export default observer(Login);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1 },
  picture: { width: "100%", height: getPixel(90), resizeMode: "stretch" },
  form: { flexGrow: 1, marginHorizontal: getPixel(40) },
  title: {
    marginTop: getPixel(26),
    marginBottom: getPixel(50),
    fontSize: getPixel(24),
    color: "#111",
  },
  row: {
    height: getPixel(50),
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  hidden: { display: "none" },
  input: { flex: 1, minWidth: 0, height: "100%", fontSize: getPixel(16), color: colors.text },
  password: { fontSize: getPixel(17.5) },
  agreement: { marginTop: getPixel(15), flexDirection: "row", alignItems: "center" },
  agree: { flexDirection: "row", alignItems: "center" },
  agreeText: { marginLeft: getPixel(6), fontSize: getPixel(13), color: colors.textHint },
  link: { fontSize: getPixel(13), color: colors.accent },
  login: {
    height: getPixel(45),
    marginTop: getPixel(15),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(6),
    backgroundColor: colors.accent,
  },
  pressed: { opacity: 0.7 },
  loginText: { fontSize: getPixel(16), color: colors.white },
  mode: { alignSelf: "flex-start", marginTop: getPixel(15) },
  modeText: { fontSize: getPixel(14), color: colors.textHint },
  hotline: { alignSelf: "center", marginVertical: getPixel(30) },
  hotlineText: { fontSize: getPixel(12), color: "#36B1FE" },
});
