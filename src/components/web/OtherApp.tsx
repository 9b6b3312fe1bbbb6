/*
 * Stands in for a file that isn't drawn in the app: its icon, its name, an optional note and a
 * button. Nothing is fetched until the button is pressed; `openCopy` is then given `fetchCopy`.
 */
import { Image, StyleSheet, View } from "react-native";
import { CustomButton, CustomText } from "@/components/basic";
import { openCopy } from "@/core/screen/openCopy";
import { colors } from "@/core/utils/colors";
import { getFileImage } from "@/core/utils/fileIcons";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  name: string;
  /**
   * Without its dot, which is added for the icon's lookup: "pdf" is looked up as ".pdf".
   */
  ext: string;
  note?: string;
  /**
   * Taken from `openCopy` itself, so that the two can't drift apart.
   */
  fetchCopy: Parameters<typeof openCopy>[0];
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
      onPress={() => openCopy(fetchCopy)}
    />
  </View>
);

/**
 * Sizes go through `getPixel`, as elsewhere in the design; the page fills its parent, with the
 * content starting below the top.
 */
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
