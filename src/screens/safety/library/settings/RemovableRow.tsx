import { StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  text: string;
  onPress: () => void;
  onRemove: () => void;
}

/** A text that opens to be changed, and can be taken out. */
export const RemovableRow = ({ text, onPress, onRemove }: Props) => (
  <View style={[rowStyles.frame, rowStyles.line, styles.row]}>
    <IconButton
      name="s_renwuguangchang_yichuguanlian"
      label={`移除${text}`}
      size={getPixel(19)}
      color={colors.red}
      onPress={onRemove}
    />
    <CustomText
      accessibilityRole="button"
      selectable={false}
      style={[rowStyles.text, styles.text]}
      onPress={onPress}
    >
      {text}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  row: { gap: getPixel(12) },
  text: { flex: 1, paddingVertical: getPixel(14), lineHeight: getPixel(21) },
});
