/*
 * Draws one square of the face grid: the cropped face where there is an address, otherwise the
 * picture for adding one, with the name on a band along the bottom. The tile keeps no state and
 * only reports a press; the label read to screen reader users names the deletion or the enrolment
 * that the same address leads to in FaceGrid.
 */
import { Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { cropImage } from "@/core/utils/files";
import { getPixel } from "@/core/utils/metrics";
import type { FaceStaff } from "./GroupSettingStore";

interface Props {
  staff: FaceStaff;
  /**
   * Gets the whole staff member, since the caller needs the face's address as well as the id.
   */
  onPress: (staff: FaceStaff) => void;
}

/** A staff member's face, or the place for one. */
export const FaceTile = ({ staff, onPress }: Props) => (
  <View style={styles.cell}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${staff.faceUrl ? "删除人脸" : "录入人脸"}${staff.name ?? ""}`}
      style={styles.tile}
      onPress={() => onPress(staff)}
    >
      {staff.faceUrl ? (
        <Image source={{ uri: cropImage({ u: staff.faceUrl }) }} style={styles.face} />
      ) : (
        <Image source={require("@/assets/images/add_face.png")} style={styles.add} />
      )}
      <CustomText selectable={false} numberOfLines={1} style={styles.name}>
        {staff.name}
      </CustomText>
    </Pressable>
  </View>
);

/**
 * A cell's quarter width has to match the grid's four columns: of six staff, the last two fill
 * half a row and keep their size. The name lies over the picture and takes no room from it.
 */
const styles = StyleSheet.create({
  cell: { width: "25%", padding: getPixel(4) },
  tile: {
    aspectRatio: 1,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: getPixel(4),
    backgroundColor: colors.field,
  },
  face: { width: "100%", height: "100%", resizeMode: "cover" },
  add: { width: getPixel(40), height: getPixel(40), resizeMode: "contain" },
  name: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: getPixel(4),
    fontSize: getPixel(12),
    lineHeight: getPixel(20),
    textAlign: "center",
    color: colors.white,
    backgroundColor: "rgba(0, 0, 0, 0.4)",
  },
});
