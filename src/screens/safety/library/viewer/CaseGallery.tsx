/*
 * Lays pictures out as tiles that load thumbnails, and opens the preview on a press. The preview
 * receives the whole list along with the pressed picture, as the caller supplied them and not as
 * thumbnails.
 */
import { Image, Pressable, StyleSheet, View } from "react-native";
import { openPreview, thumbnailOf, type UploadItem } from "@/components/media";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** Pictures of what goes wrong, two to a row. */
export function CaseGallery({ pictures }: { pictures: readonly UploadItem[] }) {
  const navigation = useNavigation();
  return (
    <View style={styles.tiles}>
      {pictures.map((picture, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: two points may share a picture
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`案例${index + 1}`}
          style={styles.tile}
          onPress={() => openPreview(navigation, pictures, picture)}
        >
          <Image source={{ uri: thumbnailOf(picture, 400) }} style={styles.picture} />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Two tiles take 97% of the inner width, and space-between puts the other 3% between them. At 50%
 * each they would leave no gap. With an odd number of pictures the last one stands at the left.
 */
const styles = StyleSheet.create({
  tiles: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    rowGap: getPixel(10),
    padding: getPixel(16),
  },
  tile: { width: "48.5%", aspectRatio: 1.4 },
  picture: { flex: 1, borderRadius: getPixel(4), backgroundColor: colors.field },
});
