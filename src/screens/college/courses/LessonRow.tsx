/*
 * Draws a lesson as a row with a picture or file icon, its name and, if given, the progress. The
 * optional props decide how it behaves, so the same row serves as a plain line in a description
 * and as a button elsewhere.
 */
import { Image, Pressable, StyleSheet } from "react-native";
import { CustomText, StateText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getFileImage } from "@/core/utils/fileIcons";
import { getFileParams } from "@/core/utils/files";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /**
   * Any of the three may be null, and the row is still drawn.
   */
  lesson: { fileType: string | null; fileName: string | null; uri: string | null };
  /** How far it has been studied, in percent. */
  progress?: number;
  /**
   * Without it the row is disabled and isn't announced as a button.
   */
  onPress?: () => void;
}

/** One lesson of a course; "课件" to the user. */
export function LessonRow({ lesson: { fileType, fileName, uri }, progress, onPress }: Props) {
  // Exactly 100 reads 已完成; 60 reads "60%". A progress of 0 is still shown, as "0%", because only
  // undefined leaves the state out.
  const isDone = progress === 100;
  // Holds the address itself when there is a picture to show. Otherwise it is falsy, and the icon
  // is chosen from the file's address.
  const picture = fileType === "Pic" && uri;
  return (
    <Pressable
      accessibilityRole={onPress && "button"}
      disabled={!onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
    >
      <Image
        source={picture ? { uri: picture } : getFileImage(getFileParams(uri))}
        style={[styles.icon, picture && styles.picture]}
      />
      <CustomText numberOfLines={1} selectable={false} style={styles.name}>
        {fileName}
      </CustomText>
      {progress !== undefined && (
        <StateText color={isDone ? colors.green : colors.textSecond}>
          {isDone ? "已完成" : `${progress}%`}
        </StateText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: getPixel(56),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(20),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.page },
  icon: { width: getPixel(30), height: getPixel(30), resizeMode: "contain" },
  picture: { resizeMode: "cover", borderRadius: getPixel(3) },
  name: { flex: 1, fontSize: getPixel(15), color: colors.title },
});
