/*
 * Draws a sideways strip of thumbnails that work as checkboxes. It keeps no state: a press hands
 * `onChange` a new array, and the mark changes once the caller passes that back as `chosen`.
 */
import { Pressable, ScrollView, StyleSheet } from "react-native";
import { FontIcon } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { FileThumbnail } from "./AttachmentTile";
import type { UploadItem } from "./uploadItem";

interface Props {
  /**
   * The address is also the React key, so each may appear only once.
   */
  pictures: readonly UploadItem[];
  chosen: readonly UploadItem[];
  onChange: (chosen: UploadItem[]) => void;
}

/** A strip of pictures to choose from; compared by their address. */
export function QuickPictures({ pictures, chosen, onChange }: Props) {
  // Two objects with the same address count as one picture, so a copy of an item still shows as
  // chosen.
  const isChosen = (item: UploadItem) => chosen.some((other) => other.uri === item.uri);
  // With a and b chosen, pressing a gives [b] and pressing c gives [a, b, c]: the order is that of
  // choosing, and chosen items that aren't in the strip stay.
  const toggle = (item: UploadItem) =>
    onChange(isChosen(item) ? chosen.filter((other) => other.uri !== item.uri) : [...chosen, item]);
  return (
    <ScrollView
      horizontal
      style={styles.strip}
      contentContainerStyle={styles.content}
      showsHorizontalScrollIndicator={false}
    >
      {pictures.map((item) => (
        <Pressable
          key={item.uri}
          accessibilityRole="checkbox"
          aria-checked={isChosen(item)}
          accessibilityLabel={item.fileName ?? "图片"}
          onPress={() => toggle(item)}
        >
          <FileThumbnail item={item} size={85} />
          {isChosen(item) && (
            <FontIcon name="select" size={getPixel(18)} color={colors.accent} style={styles.mark} />
          )}
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { height: getPixel(100), flexGrow: 0 },
  content: { alignItems: "center", gap: getPixel(8), paddingHorizontal: getPixel(16) },
  mark: {
    position: "absolute",
    right: getPixel(4),
    bottom: getPixel(4),
    borderRadius: getPixel(9),
    backgroundColor: colors.white,
  },
});
