/*
 * Draws a card with a QR code and saves it to the phone's album as a picture. Pressing save
 * captures the view behind the `card` ref, writes the image through the device API and reports the
 * outcome in a toast. A personal card has a fixed size, a background picture and a save button
 * below the scroll area; other cards grow with their content, have a dashed line above the code
 * and a save link under the card.
 */
import { type ReactNode, useRef } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { PanelButton } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { CImage } from "@/components/list";
import { useRequest } from "@/components/record";
import { ExpoApi } from "@/core/device/ExpoApi";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { pictureOf } from "@/platform/pictureOf";
import { showToast } from "@/platform/toast";
import { QrPicture } from "./QrPicture";

/**
 * Shared by both save controls, of which a card shows just one.
 */
const SAVE = "保存到手机";

interface Props {
  /** A person's card stands on a picture. */
  isPersonal?: boolean;
  /** Stands above the card, and isn't saved with it. */
  top?: ReactNode;
  picture: ReactNode;
  name?: string | null;
  /**
   * Each note is also its React key, so the notes of one card must differ from each other.
   */
  notes?: readonly string[];
  /** What the code says to whoever scans it. */
  code: string;
  /**
   * Left out, the size falls to the default of `QrPicture`, which is 150.
   */
  codeSize?: number;
  hint: string;
  /** Follows below. */
  children?: ReactNode;
}

/** A card with a code for others to scan, which can be saved as a picture. */
export function CodeCard({ isPersonal, top, picture, name, notes = [], ...props }: Props) {
  const { code, codeSize, hint, children } = props;
  // Marks what ends up in the saved picture: `top`, the save link and `children` lie outside this
  // view. The view is set not to be collapsable because Android may otherwise drop it from the
  // native tree, leaving nothing to capture.
  const card = useRef<View>(null);
  const request = useRequest();
  const save = () =>
    request(async () => {
      // Caught here, so that a failed capture or save shows its own message instead of passing on
      // to `request`. A falsy result without an error shows nothing.
      try {
        const isSaved = await ExpoApi.saveLocalFile(await pictureOf(card));
        if (isSaved) showToast("文件已保存至：手机相册");
      } catch {
        showToast("保存失败");
      }
    });
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        {top}
        <View ref={card} collapsable={false} style={[styles.card, isPersonal && styles.personal]}>
          {isPersonal && <CImage.MineCode style={styles.ground} />}
          {picture}
          <CustomText numberOfLines={2} style={styles.name}>
            {name}
          </CustomText>
          {notes.map((note) => (
            <CustomText key={note} numberOfLines={1} style={styles.note}>
              {note}
            </CustomText>
          ))}
          {!isPersonal && (
            <Image source={require("@/assets/images/dashes.png")} style={styles.dashes} />
          )}
          <View style={styles.code}>
            <QrPicture text={code} size={codeSize} />
          </View>
          <CustomText style={styles.note}>{hint}</CustomText>
        </View>
        {!isPersonal && (
          <PressableText style={styles.save} textStyle={rowStyles.link} onPress={save}>
            {SAVE}
          </PressableText>
        )}
        {children}
      </ScrollView>
      {isPersonal && <PanelButton btnText={SAVE} onSubmit={save} />}
    </>
  );
}

/**
 * `personal` comes after `card` in the style array and adds the fixed size. `ground` fills the
 * card from behind because it is the first child, and `overflow` clips it to the rounded corners.
 */
const styles = StyleSheet.create({
  content: { padding: getPixel(20) },
  card: {
    alignItems: "center",
    gap: getPixel(8),
    padding: getPixel(24),
    borderRadius: getPixel(8),
    overflow: "hidden",
    backgroundColor: colors.white,
  },
  name: { fontSize: getPixel(18), fontWeight: "bold", textAlign: "center", color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  dashes: { width: "100%", height: 2, marginTop: getPixel(10), resizeMode: "contain" },
  code: { marginVertical: getPixel(14) },
  personal: {
    width: getPixel(322),
    height: getPixel(449),
    alignSelf: "center",
    marginTop: getPixel(20),
  },
  ground: { position: "absolute", inset: 0, width: "100%", height: "100%" },
  save: { alignSelf: "center", marginTop: getPixel(10) },
});
