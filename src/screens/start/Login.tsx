/*
 * Collects a phone number and either an SMS code or a password, has loginStore trade them for a
 * session, then loads the app's data through initData. All input lives in the state of Login, so
 * both secrets outlast a change of mode and only the one for the current mode is sent. Consent to
 * the agreement is required before any request goes out. This screen navigates nowhere itself
 * after a sign-in; what follows is left to initData, and failures of either step end in
 * dealSysError.
 */
import { useState } from "react";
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
  roomAfter,
  SmallPressable,
} from "@/components/basic";
import { agreementUrl, hotline } from "@/core/config/sites";
import { useNavigation } from "@/core/navigation/context";
import { dealSysError, initData } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { vaildatePhone } from "@/core/utils/validators";
import IMLinkAction from "@/messaging/core/IMLinkAction";
import { callNumber } from "@/platform/link";
import { showToast } from "@/platform/toast";
import { CodeButton } from "./CodeButton";
import loginStore from "./LoginStore";

/** Signs in with an SMS code or the password. */
export default function Login() {
  // Filled in from the user the store still holds, if there is one. The store is read for the
  // initial value only, so a later change there does not overwrite what is being typed.
  const [phone, setPhone] = useState(appStore.user?.mobile ?? "");
  const [hasPassword, setHasPassword] = useState(false);
  const [password, setPassword] = useState("");
  const [code, setCode] = useState("");
  // Starts unticked on every mount and is not stored, so consent is asked for again each time the
  // screen is set up.
  const [isAgreed, setAgreed] = useState(false);
  const [isBusy, setBusy] = useState(false);

  // Runs from the button and from the submit key of both secret fields. The checks therefore sit
  // in here: disabling the button alone would leave the keyboard's way in open.
  const login = async () => {
    // A second press while a request runs is dropped without a message; the button's text already
    // tells of it.
    if (isBusy) return;
    if (!isAgreed) return showToast("请同意用户协议");
    // Chosen before the check for emptiness, so that a leftover in the hidden field cannot pass
    // for input. With an empty password and "1234" still in the code field, password mode yields
    // "" and stops at the toast.
    const secret = hasPassword ? password : code;
    // Spaces alone count as empty. The trimming serves this test only: the values are sent as they
    // were typed.
    if (phone.trim() === "" || secret.trim() === "") return showToast("请输入账号或密码");
    // Set only after the checks, since each of them returns early and would otherwise leave the
    // screen busy for good.
    setBusy(true);
    try {
      // Must finish before the next two steps: it resolves once the session data has been set up
      // from the new tokens. If it rejects, both steps are skipped.
      if (hasPassword) await loginStore.loginByPassword(phone, secret);
      else await loginStore.loginByCode(phone, secret);
      // Not awaited, so the loading of data below starts without waiting for it.
      IMLinkAction.login();
      await initData();
    } catch (failure) {
      // Takes failures of the token request and of initData alike. In the second case the tokens
      // have already been handed on, though the user still sees this screen.
      dealSysError(failure);
    }
    // Reached after success as well as after a failure that was dealt with, so the form can be
    // used again if it is still on show.
    setBusy(false);
  };

  // With "handled", a tap on a button works at once while the keyboard is open, and taps that no
  // child takes fall to the outer Pressable, which closes the keyboard. That Pressable is kept out
  // of accessibility and tab order because it is no control of its own.
  return (
    <KeyboardAvoidingView style={styles.page} behavior="padding">
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={styles.content}
          onPress={Keyboard.dismiss}
        >
          <Image source={require("@/assets/images/login_header_img.png")} style={styles.picture} />
          <View style={styles.form}>
            <CustomText style={styles.title}>欢迎来到Brellin(专业版)</CustomText>
            <View style={styles.row}>
              <CustomInput
                style={styles.input}
                value={phone}
                placeholder="请输入手机号码"
                keyboardType="number-pad"
                autoComplete="tel"
                onChangeText={setPhone}
              />
              {phone !== "" && (
                <IconButton
                  name="delete_close"
                  label="清空手机号码"
                  room={roomAfter}
                  size={getPixel(16)}
                  color="#d3d3d3"
                  onPress={() => setPhone("")}
                />
              )}
            </View>
            {hasPassword && (
              <View style={styles.row}>
                <CustomInput
                  style={[styles.input, styles.password]}
                  value={password}
                  placeholder="请输入密码"
                  secureTextEntry
                  autoComplete="current-password"
                  onChangeText={setPassword}
                  onSubmitEditing={login}
                />
              </View>
            )}
            {/* Only hidden in password mode: its countdown goes on. */}
            <View style={[styles.row, hasPassword && styles.hidden]}>
              <CustomInput
                style={styles.input}
                value={code}
                placeholder="请输入验证码"
                keyboardType="number-pad"
                autoComplete="one-time-code"
                onChangeText={setCode}
                onSubmitEditing={login}
              />
              <CodeButton
                disabled={!vaildatePhone(phone)}
                send={() => loginStore.sendVerifyCode(phone, "Login")}
              />
            </View>
            <Agreement isAgreed={isAgreed} onPress={() => setAgreed(!isAgreed)} />
            <Pressable
              accessibilityRole="button"
              style={({ pressed }) => [styles.login, pressed && !isBusy && styles.pressed]}
              onPress={login}
            >
              <CustomText style={styles.loginText}>{isBusy ? "正在登陆" : "登 录"}</CustomText>
            </Pressable>
            <PressableText
              style={styles.mode}
              textStyle={styles.modeText}
              onPress={() => setHasPassword(!hasPassword)}
            >
              {hasPassword ? "验证码登陆" : "密码登陆"}
            </PressableText>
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

/**
 * The tick and the link are two separate targets, so that opening the agreement does not change
 * the consent. The state stays with the parent, whose login needs it.
 */
function Agreement({ isAgreed, onPress }: { isAgreed: boolean; onPress: () => void }) {
  // Taken from context, as Login passes no navigation down.
  const navigation = useNavigation();
  // One text for the checkbox's spoken label, the link and the header of the opened page, which
  // keeps the three the same.
  const title = "用户协议与隐私政策";
  return (
    <View style={styles.agreement}>
      <SmallPressable
        style={styles.agree}
        accessibilityRole="checkbox"
        aria-checked={isAgreed}
        accessibilityLabel={`同意${title}`}
        onPress={onPress}
      >
        <FontIcon name={isAgreed ? "quanCheck" : "quan"} size={getPixel(16)} color={colors.icon} />
        <CustomText style={styles.agreeText}>同意</CustomText>
      </SmallPressable>
      <PressableText
        room={roomAfter}
        textStyle={styles.link}
        accessibilityRole="link"
        onPress={() =>
          navigation.navigate("CommonPage", { type: "webview", title, link: agreementUrl })
        }
      >
        《{title}》
      </PressableText>
    </View>
  );
}

/**
 * "content" is used twice, for the scroll content and the Pressable in it: both must grow for a
 * tap on the blank area to reach the Pressable. "form" grows too and so pushes the hotline to the
 * bottom of a tall screen.
 */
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
