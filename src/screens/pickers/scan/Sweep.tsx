/*
 * Runs the camera scanner and sends the user on by what a code holds. Camera reports and a picture
 * from the library both end in `take`, which parses the text and then adds a friend, replaces this
 * page with the fitting one, or reports a code it doesn't know. The store's `scanned` flag is the
 * lock between reads, and its camera permission decides whether the camera is mounted.
 */
import type { BarcodeType } from "expo-camera";
import { StatusBar } from "expo-status-bar";
import { observer } from "mobx-react";
import { useEffect } from "react";
import { Image, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CustomText, SmallPressable } from "@/components/basic";
import { GoBack } from "@/components/chrome";
import contactStore from "@/components/contacts/ContactStore";
import type { ScreenProps } from "@/core/navigation/navigation";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Alert } from "@/platform/alert";
import { CameraView, readCodes } from "@/platform/CameraView";
import { askForCamera, pickFromLibrary } from "@/platform/mediaPicker";
import { showToast } from "@/platform/toast";
import { readCode } from "./qrCode";
import { ScanLine } from "./ScanLine";
import sweepStore from "./SweepStore";

/**
 * Shared by the middle row, the travel of the line and the placing of the refusal text, which must
 * agree for the line to end at the window's lower edge.
 */
const WINDOW = getPixel(280);

const kinds: BarcodeType[] = [
  "qr",
  "aztec",
  "codabar",
  "code39",
  "code93",
  "code128",
  "datamatrix",
  "ean8",
  "ean13",
  "itf14",
  "pdf417",
  "upc_a",
  "upc_e",
];

/**
 * Each image goes with the two edges it is pinned to. `as const` keeps the pairs as tuples, so
 * that destructuring gives a source and a style, not a union of both.
 */
const corners = [
  [require("@/assets/brl/images/pickers/rec_top_left.png"), { top: 0, left: 0 }],
  [require("@/assets/brl/images/pickers/rec_top_right.png"), { top: 0, right: 0 }],
  [require("@/assets/brl/images/pickers/rec_bottom_left.png"), { bottom: 0, left: 0 }],
  [require("@/assets/brl/images/pickers/rec_bottom_right.png"), { bottom: 0, right: 0 }],
] as const;

/**
 * Anything can be thrown, so null is let through to `String`. An empty message is kept, since `??`
 * replaces only null and undefined.
 */
const messageOf = (failure: unknown) =>
  (failure as { message?: string } | null)?.message ?? String(failure);

/** Reads a code and leads on to what it asks for. */
function Sweep({ navigation }: ScreenProps<"Sweep">) {
  const { top } = useSafeAreaInsets();
  // Three states: null shows the moving line without a camera, true shows both, false shows the
  // request to turn the permission on.
  const { hasCameraPermission: mayScan } = sweepStore;

  useEffect(() => {
    // A request that fails counts as a refusal; otherwise the permission would stay as it was and
    // the page would not say why there is no picture.
    askForCamera().then(
      (granted) => sweepStore.setHasCameraPermission(granted),
      () => sweepStore.setHasCameraPermission(false),
    );
    // The store outlives the page, and the friend and empty-text paths leave with the lock still
    // closed. Without this the next opening would ignore each code it sees.
    return () => sweepStore.setScanned(false);
  }, []);

  const addFriend = async (id = "") => {
    try {
      await contactStore.userAddFriends(appStore.userId, id);
      showToast("添加成功");
    } catch (failure) {
      showToast(messageOf(failure));
    }
    // Goes back after success and failure alike, with the lock still closed, so no further code is
    // taken up while the page is leaving.
    navigation.goBack();
  };

  /** One code at a time: the camera reports what it sees many times a second. */
  const take = (text: string) => {
    if (sweepStore.scanned) return;
    sweepStore.setScanned(true);
    if (!text) {
      showToast("扫描参数有误");
      navigation.goBack();
      return;
    }
    // Text ending in "?qrType=company&id=7" gives `qrType` "company" and `id` "7". Text without a
    // "?" gives no fields and falls through to the last branch.
    const { qrType, id, userId, type } = readCode(text);
    if (qrType === "user") {
      addFriend(id);
      return;
    }
    // Opened again so that scanning goes on after a foreign code. From here `isNews` holds back
    // repeats: a code seen at 0 ms raises the toast, and the same one at 500 ms doesn't.
    sweepStore.setScanned(false);
    if (qrType === "company") navigation.replace("ApplyJoin", { type: "company", companyId: id });
    else if (qrType === "project") {
      navigation.replace("ApplyJoin", { type: "project", projectId: id });
    } else if (qrType === "kepLogin") navigation.replace("KepLogin", { id });
    else if (qrType === "signature") navigation.replace("PCSignature", { userId, type });
    else if (sweepStore.isNews(text)) showToast("扫描二维码有误");
  };

  const choosePicture = async () => {
    // A failed pick is alerted and turned into an empty list, so `picture` is undefined and the
    // check below ends the function.
    const [picture] = await pickFromLibrary({ kind: "photo" }).catch((failure) => {
      Alert.alert(messageOf(failure));
      return [];
    });
    if (!picture) return;
    const read = () => readCodes(picture.uri);
    // Only the first code found is used. A failed read and a picture without a code both give
    // undefined, while an empty string counts as a code and is left to `take`.
    const [text] = await LoadingUtil.keepLoading(read, "识别中").catch(() => []);
    if (text === undefined) {
      Alert.alert("错误", "解析图片失败，请检查二维码", [{ text: "确定" }]);
    } else take(text);
  };

  return (
    <View style={styles.page}>
      <StatusBar style="light" />
      {mayScan && (
        <CameraView
          style={StyleSheet.absoluteFill}
          barcodeScannerSettings={{ barcodeTypes: kinds }}
          onBarcodeScanned={({ data }) => take(data)}
          onMountError={() => sweepStore.setHasCameraPermission(false)}
        />
      )}
      <View style={[styles.dim, styles.head, { paddingTop: top + getPixel(10) }]}>
        <GoBack navigation={navigation} color={colors.white} />
        <SmallPressable onPress={choosePicture}>
          <CustomText selectable={false} style={styles.album}>
            相册
          </CustomText>
        </SmallPressable>
      </View>
      <View style={styles.middle}>
        <View style={[styles.dim, styles.margin]} />
        <View style={styles.window}>
          {mayScan === false ? (
            <CustomText style={styles.refused}>请开启相机设备权限</CustomText>
          ) : (
            <ScanLine height={WINDOW} />
          )}
          {corners.map(([source, place], index) => (
            <Image key={String(index)} source={source} style={[styles.corner, place]} />
          ))}
        </View>
        <View style={[styles.dim, styles.margin]} />
      </View>
      <View style={[styles.dim, styles.foot]}>
        <CustomText selectable={false} style={styles.hint}>
          {mayScan === false ? "" : "二维码放入框内，即可自动扫描"}
        </CustomText>
      </View>
    </View>
  );
}

/**
 * Without `observer` the page would not redraw when the permission in the store changes.
 */
export default observer(Sweep);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#000" },
  dim: { backgroundColor: "rgba(0, 0, 0, 0.7)" },
  head: {
    flex: 2,
    flexDirection: "row",
    alignItems: "flex-start",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(16),
  },
  album: { fontSize: getPixel(16), lineHeight: getPixel(30), color: colors.white },
  middle: { height: WINDOW, flexDirection: "row" },
  margin: { flex: 1 },
  window: { flex: 6, overflow: "hidden" },
  corner: { position: "absolute", width: 20, height: 20 },
  refused: {
    marginTop: WINDOW / 2 - getPixel(12),
    fontSize: getPixel(15),
    textAlign: "center",
    color: colors.white,
  },
  foot: { flex: 3, alignItems: "center", paddingTop: getPixel(20) },
  hint: { fontSize: getPixel(14), color: colors.white },
});
