import { Image, StyleSheet, View } from "react-native";
import { CustomButton, CustomText } from "@/components/basic";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { colors } from "@/core/utils/colors";
import { getFileImage } from "@/core/utils/fileIcons";
import { getPixel } from "@/core/utils/metrics";
import { openFile } from "@/platform/openFile";
import { showToast } from "@/platform/toast";

interface Props {
  name: string;
  ext: string;
  note?: string;
  /** Fetches the file's copy to the device, and resolves with its address there. */
  fetchCopy: () => Promise<string>;
}

async function open(fetchCopy: Props["fetchCopy"]) {
  LoadingUtil.showLoading("加载中", 60_000);
  try {
    await openFile(await fetchCopy());
  } catch {
    showToast("文件打开失败，请检查网络后重试");
  }
  LoadingUtil.hideLoading();
}

/** A file that other apps open. */
export const OtherApp = ({ name, ext, note, fetchCopy }: Props) => (
  <View style={styles.page}>
    <Image source={getFileImage({ name: `.${ext}` })} style={styles.icon} />
    <CustomText style={styles.name}>{name}</CustomText>
    {note && <CustomText style={styles.note}>{note}</CustomText>}
    <CustomButton
      text="用其他应用打开"
      containerStyle={styles.button}
      onPress={() => open(fetchCopy)}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", paddingTop: getPixel(90), backgroundColor: colors.white },
  icon: { width: getPixel(60), height: getPixel(60), resizeMode: "contain" },
  name: {
    marginTop: getPixel(16),
    marginHorizontal: getPixel(20),
    fontSize: getPixel(16),
    textAlign: "center",
    color: colors.title,
  },
  note: { marginTop: getPixel(16), fontSize: getPixel(14), color: colors.textSecond },
  button: { width: getPixel(200), marginTop: getPixel(16) },
});
