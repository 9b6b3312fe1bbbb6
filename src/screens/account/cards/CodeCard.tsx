import { type ReactNode, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomButton, CustomText } from "@/components/basic";
import { singleRequest } from "@/components/record";
import { ExpoApi } from "@/core/device/ExpoApi";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { pictureOf } from "@/platform/pictureOf";
import { showToast } from "@/platform/toast";
import { QrPicture } from "./QrPicture";

interface Props {
  /** Stands above the card, and isn't saved with it. */
  top?: ReactNode;
  picture: ReactNode;
  name?: string | null;
  notes?: readonly string[];
  /** What the code says to whoever scans it. */
  code: string;
  hint: string;
  /** Follows below. */
  children?: ReactNode;
}

/** A card with a code for others to scan, which can be saved as a picture. */
export function CodeCard({ top, picture, name, notes = [], code, hint, children }: Props) {
  const card = useRef<View>(null);
  const request = useRef(singleRequest()).current;
  const save = () =>
    request(async () => {
      try {
        const isSaved = await ExpoApi.saveLocalFile(await pictureOf(card));
        if (isSaved) showToast("文件已保存至：手机相册");
      } catch {
        showToast("保存失败");
      }
    });
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {top}
      <View ref={card} collapsable={false} style={styles.card}>
        {picture}
        <CustomText numberOfLines={2} style={styles.name}>
          {name}
        </CustomText>
        {notes.map((note) => (
          <CustomText key={note} numberOfLines={1} style={styles.note}>
            {note}
          </CustomText>
        ))}
        <View style={styles.code}>
          <QrPicture text={code} />
        </View>
        <CustomText style={styles.note}>{hint}</CustomText>
      </View>
      <CustomButton text="保存到手机" containerStyle={styles.button} onPress={save} />
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  content: { padding: getPixel(20) },
  card: {
    alignItems: "center",
    gap: getPixel(8),
    padding: getPixel(24),
    borderRadius: getPixel(8),
    backgroundColor: colors.white,
  },
  name: { fontSize: getPixel(18), fontWeight: "bold", textAlign: "center", color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textHint },
  code: { marginVertical: getPixel(14) },
  button: { width: "auto", marginTop: getPixel(20) },
});
