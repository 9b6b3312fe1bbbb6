/*
 * Shows the user's position on a map next to the group's places, and takes the remark and photos
 * that go with a punch made from here. Position, range, clock and extras are read from the two
 * shared stores, so the text and colour of the button follow them as they change. The map hears of
 * a position through `send`: once when its page has loaded, and again after each successful
 * `locate`. The punch itself is the caller's `punchCard`, which `validateCard` runs once nothing
 * required is missing.
 */
import { observer } from "mobx-react";
import { useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { CustomInput, CustomText, callOnceInInterval, PressableText } from "@/components/basic";
import { AboveKeyboard } from "@/components/chrome";
import { MapPage, type MapPageRef } from "@/components/map";
import type { ScreenProps } from "@/core/navigation/navigation";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { useWhiteFoot } from "@/core/screen/lowerEdge";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { Alert } from "@/platform/alert";
import { openSystemSettings } from "@/platform/systemSettings";
import { showToast } from "@/platform/toast";
import { CardStatusTag } from "./CardStatusTag";
import clockInStore from "./ClockInStore";
import { ClockMapHtml, type ClockMapMessage } from "./ClockMapHtml";
import { updateCardLog } from "./cardLog";
import { latenessOf } from "./clockTime";
import { missingForOutWork } from "./outWork";
import { PunchPhotos } from "./PunchPhotos";
import { locate } from "./position";
import { punchColours } from "./punchColours";

/**
 * Keyed by what `latenessOf` answers; the word stands before 打卡 on the button, as in 迟到打卡.
 */
const words = { Normal: "正常", Late: "迟到", Early: "早退" };
const OUT = "#24D299";

/** A punch from outside the group's places: where the user is, and what the group asks for then. */
export default observer(function ClockMap({ navigation, params }: ScreenProps<"ClockMap">) {
  const { card = {}, punchCard } = params;
  useWhiteFoot();
  const map = useRef<MapPageRef>(null);
  const { attendanceCardsByDate, inRange, countDownTime, remark } = clockInStore;
  const { locationInfo } = attendanceAppStore;
  const { group } = attendanceCardsByDate;

  // Worked out again whenever `countDownTime` moves, so a button that says 正常 can turn to 迟到 while
  // the screen is open.
  const status = latenessOf(card, countDownTime);
  // Being outside only replaces the word for a punctual punch. Late and outside reads 迟到打卡, and
  // the 外勤 tag beside the address still tells of the place.
  const word = status === "Normal" && !inRange ? "外勤" : words[status];
  // Lateness goes before place here too: late and outside has the abnormal colour, punctual and
  // inside the accent, punctual and outside `OUT`.
  const colour = status !== "Normal" ? punchColours.abnormal : inRange ? colors.accent : OUT;

  const send = (type: ClockMapMessage["type"]) => {
    // The position is read from the store at the moment of sending. The `locationInfo` of the
    // render belongs to the time before `locate` was awaited, and would send the map back to the
    // old place.
    const message: ClockMapMessage = {
      ...attendanceAppStore.locationInfo,
      type,
      groupLocation: group,
    };
    // Without a mounted map the message is dropped; the `onLoad` below sends the first one when
    // the page is there to take it.
    map.current?.post(message);
  };

  const resetCurrentLocation = async () => {
    LoadingUtil.showLoading("定位中", 20_000);
    try {
      // A false answer leaves the map as it was; only a rejection reaches the messages below.
      if (await locate()) send("reset_location");
    } catch (failure) {
      // A failure is known as a timeout by the text 超时 anywhere in its JSON form. That one offers
      // the way to the location settings; the others go to `dealSysError`.
      if (!JSON.stringify(failure).includes("超时")) {
        dealSysError(failure);
        return;
      }
      Alert.alert("提示", "获取位置信息超时，请检查网络或设置精确定位。", [
        { text: "取消" },
        { text: "去设置", onPress: () => void openSystemSettings("location") },
      ]);
    } finally {
      // Runs after the early return as well, so the loading overlay goes away however the attempt
      // ends.
      LoadingUtil.hideLoading();
    }
  };

  const validateCard = () => {
    // The answer is the text to show, and anything but an empty one stops the punch. The user
    // stays here with remark and photos kept in the store.
    const missing = missingForOutWork(clockInStore);
    if (missing) {
      showToast(missing, { position: "bottom" });
      return;
    }
    updateCardLog("press-map:");
    // Called before leaving and not awaited: the way back to the clock doesn't wait for the punch
    // to be answered.
    punchCard?.();
    navigation.navigate("Clock");
  };

  return (
    <AboveKeyboard style={styles.page}>
      <View style={styles.map}>
        <MapPage ref={map} html={ClockMapHtml} onLoad={() => send("init_location")} />
      </View>
      <View style={styles.panel}>
        <View style={styles.row}>
          <CustomText
            style={styles.title}
          >{`我的位置(考勤范围${inRange ? "内" : "外"})`}</CustomText>
          <PressableText textStyle={styles.link} onPress={resetCurrentLocation}>
            重新定位
          </PressableText>
        </View>
        <View style={styles.place}>
          {!inRange && <CardStatusTag color={punchColours.out} label="外勤" />}
          <CustomText numberOfLines={1} style={styles.address}>
            {locationInfo?.address}
          </CustomText>
        </View>
        <CustomInput
          multiline
          placeholder="请输入备注"
          value={remark ?? ""}
          style={styles.input}
          onChangeText={(text) => clockInStore.setCardRemark(text)}
        />
        <PunchPhotos />
        <Pressable
          accessibilityRole="button"
          style={({ pressed }) => [
            styles.button,
            { backgroundColor: colour },
            pressed && styles.pressed,
          ]}
          onPress={() => callOnceInInterval(validateCard)}
        >
          <CustomText selectable={false} style={styles.label}>
            {`${formatDate(countDownTime, "hh:mm:ss")} ${word}打卡`}
          </CustomText>
        </Pressable>
      </View>
    </AboveKeyboard>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  map: { flex: 1 },
  panel: { padding: getPixel(16), backgroundColor: colors.white },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  link: { paddingVertical: getPixel(6), fontSize: getPixel(14), color: colors.accent },
  place: { flexDirection: "row", alignItems: "center", gap: getPixel(6), marginTop: getPixel(6) },
  address: { flex: 1, fontSize: getPixel(14), color: colors.textSecond },
  input: {
    minHeight: getPixel(44),
    maxHeight: getPixel(100),
    marginVertical: getPixel(12),
    padding: getPixel(10),
    textAlignVertical: "top",
    fontSize: getPixel(14),
    borderRadius: getPixel(4),
    color: colors.text,
    backgroundColor: colors.page,
  },
  button: {
    height: getPixel(48),
    marginTop: getPixel(16),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(4),
  },
  pressed: { opacity: 0.8 },
  label: { fontSize: getPixel(17), fontVariant: ["tabular-nums"], color: colors.white },
});
