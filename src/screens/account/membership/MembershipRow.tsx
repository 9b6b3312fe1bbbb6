import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { RowArrow } from "@/components/form/FormRow";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

export const companyPicture = (logo: string | null | undefined) =>
  logo ? { uri: logo } : require("@/assets/images/company.png");

interface Props {
  picture: ImageSourcePropType;
  name?: string | null;
  notes: readonly string[];
  /** Follows the name. */
  tag?: { label: string; color: string };
  onPress?: () => void;
}

/** A company or project with what is worth knowing of it. */
export const MembershipRow = ({ picture, name, notes, tag, onPress }: Props) => (
  <Pressable
    accessibilityRole={onPress ? "button" : undefined}
    disabled={!onPress}
    style={styles.row}
    onPress={onPress}
  >
    <Image source={picture} style={styles.picture} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <CustomText numberOfLines={1} selectable={false} style={styles.name}>
          {name}
        </CustomText>
        {tag && (
          <CustomText selectable={false} style={{ fontSize: getPixel(13), color: tag.color }}>
            {tag.label}
          </CustomText>
        )}
      </View>
      {notes.map((note) => (
        <CustomText key={note} selectable={false} style={styles.note}>
          {note}
        </CustomText>
      ))}
    </View>
    {onPress && <RowArrow />}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: getPixel(72),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  picture: { width: getPixel(44), height: getPixel(44), borderRadius: getPixel(22) },
  texts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(8) },
  name: { flexShrink: 1, fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
});
