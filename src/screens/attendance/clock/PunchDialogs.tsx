/*
 * Shows the two windows of a punch: one that asks for a remark before it is sent, and one that
 * confirms it afterwards. Both are driven by the PunchFlow passed in: remarkVisible opens the
 * first and a non-null punched opens the second, and closing them means changing those fields. The
 * remark text and photos live in clockInStore, where the flow picks them up when it sends the
 * punch. PunchWindow gives both the same veil, keyboard handling and box.
 */
import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { Image, KeyboardAvoidingView, StyleSheet, View } from "react-native";
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import {
  CustomButton,
  CustomButtonBorder,
  CustomInput,
  CustomText,
  Veil,
} from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { Cover } from "@/platform/cover";
import clockInStore from "./ClockInStore";
import type { PunchFlow } from "./PunchFlow";
import { PunchPhotos } from "./PunchPhotos";

interface WindowProps {
  visible: boolean;
  /**
   * Called for a press on the veil as well as for a close request of the cover, so it has to be
   * the cancelling way out.
   */
  onClose: () => void;
  /** Watches the stores itself: it is drawn apart from this screen. */
  children: ReactNode;
}

/** Covers the whole app, yet isn't a modal window: the camera and messages go over it. */
const PunchWindow = ({ visible, onClose, children }: WindowProps) => (
  <Cover visible={visible} onRequestClose={onClose}>
    <KeyboardAvoidingView style={styles.window} behavior="padding">
      <Veil style={styles.veil} onPress={onClose} />
      <View accessibilityViewIsModal style={styles.box}>
        {children}
      </View>
    </KeyboardAvoidingView>
  </Cover>
);

/**
 * Keyed by the values of cardStatus in the flow; a new status there needs a title here.
 */
const titles = { Normal: "打卡备注", Late: "迟到打卡备注", Early: "早退打卡备注" };

interface DialogProps {
  flow: PunchFlow;
}

/** Whoever comes late or leaves early may say why. */
export const RemarkDialog = observer(({ flow }: DialogProps) => (
  <PunchWindow visible={flow.remarkVisible} onClose={flow.hideRemarkModal}>
    <Remark flow={flow} />
  </PunchWindow>
));

/**
 * An observer of its own, since what PunchWindow shows is drawn apart from the screen. Reading the
 * stores in here lets the time, address and typed remark refresh without RemarkDialog rendering
 * again.
 */
const Remark = observer(({ flow }: DialogProps) => {
  // The time is the running one of the store, not that of the press. While no position is known
  // the address is undefined, and its row shows the label alone.
  const rows = [
    ["打卡时间:", formatDate(clockInStore.countDownTime, "hh:mm")],
    ["打卡地点:", attendanceAppStore.locationInfo?.address],
  ];
  // The text is kept in the store at each change, so there is nothing to collect on submit. An
  // unset remark becomes "" to keep the input controlled. "不打卡" runs the same handler as a press
  // on the veil.
  return (
    <>
      <CustomText style={styles.title}>{titles[flow.cardStatus]}</CustomText>
      {rows.map(([label, text]) => (
        <View key={label} style={styles.row}>
          <CustomText style={styles.label}>{label}</CustomText>
          <CustomText numberOfLines={2} style={styles.text}>
            {text}
          </CustomText>
        </View>
      ))}
      <CustomInput
        multiline
        placeholder="请填写打卡备注（选填）"
        value={clockInStore.remark ?? ""}
        style={styles.input}
        onChangeText={(text) => clockInStore.setCardRemark(text)}
      />
      <PunchPhotos />
      <View style={styles.buttons}>
        <CustomButtonBorder
          text="不打卡"
          containerStyle={styles.button}
          onPress={flow.hideRemarkModal}
        />
        <CustomButton text="提交" containerStyle={styles.button} onPress={flow.submit} />
      </View>
    </>
  );
});

/** The punch has been taken. */
export const SuccessDialog = observer(({ flow }: DialogProps) => {
  // Both are read inside this observer, so the window opens as soon as the flow stores a punch.
  // Its children are built even while punched is null, hence the optional chaining below.
  const { punched, cardStatus } = flow;
  // Clearing punched is all that closes the window; the button and the veil share it.
  const close = () => flow.set({ punched: null });
  // Judged by the status worked out at the press, not by the answer to the punch. Late and Early
  // both get the other picture and the orange text.
  const isFine = cardStatus === "Normal";
  return (
    <PunchWindow visible={Boolean(punched)} onClose={close}>
      <Image
        source={
          isFine
            ? require("@/assets/brl/images/successclock.png")
            : require("@/assets/brl/images/wranclock.png")
        }
        style={styles.picture}
      />
      <CustomText style={[styles.punched, !isFine && styles.warning]}>
        {`${punched?.startFlag ? "上班" : "下班"}:  ${formatDate(punched?.punchTime, "hh:mm")}`}
      </CustomText>
      <CustomText style={styles.praise}>坚持努力，你会收获优秀的自己</CustomText>
      <CustomButton text="我知道了" onPress={close} />
    </PunchWindow>
  );
});

/**
 * The window fills the cover and centres the box; the veil is drawn before the box and so lies
 * behind it. The fixed label width lines up the two texts, and flex without a width splits the row
 * evenly between the two buttons. The input grows with its text from 72 to 140 units.
 */
const styles = StyleSheet.create({
  veil: { backgroundColor: "rgba(0, 0, 0, 0.35)" },
  window: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
  },
  box: {
    width: getPixel(311),
    padding: getPixel(20),
    borderRadius: getPixel(12),
    backgroundColor: colors.white,
  },
  title: {
    marginBottom: getPixel(12),
    textAlign: "center",
    fontSize: getPixel(17),
    fontWeight: "bold",
    color: colors.title,
  },
  row: { flexDirection: "row", marginBottom: getPixel(8) },
  label: { width: getPixel(72), fontSize: getPixel(14), color: colors.textSecond },
  text: { flex: 1, fontSize: getPixel(14), lineHeight: getPixel(20), color: colors.text },
  input: {
    minHeight: getPixel(72),
    maxHeight: getPixel(140),
    marginVertical: getPixel(8),
    padding: getPixel(10),
    textAlignVertical: "top",
    fontSize: getPixel(14),
    borderRadius: getPixel(4),
    color: colors.text,
    backgroundColor: colors.page,
  },
  buttons: { flexDirection: "row", gap: getPixel(12), marginTop: getPixel(16) },
  button: { flex: 1, width: undefined },
  picture: {
    width: getPixel(160),
    height: getPixel(120),
    alignSelf: "center",
    resizeMode: "contain",
  },
  punched: {
    marginTop: getPixel(12),
    textAlign: "center",
    fontSize: getPixel(20),
    fontWeight: "bold",
    color: colors.accent,
  },
  warning: { color: colors.orange },
  praise: {
    marginTop: getPixel(8),
    marginBottom: getPixel(20),
    textAlign: "center",
    fontSize: getPixel(14),
    color: colors.textSecond,
  },
});
