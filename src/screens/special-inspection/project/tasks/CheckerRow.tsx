import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon, StateText } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { CompanyInspectRecordStatus } from "@/components/maps";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  record: {
    checkers: readonly ({ name: string | null } | null)[] | null;
    status: string | null;
  };
  onPress: () => void;
}

/** A checker of a task, with where their record stands. */
export const CheckerRow = ({ record: { checkers, status }, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={[rowStyles.frame, rowStyles.line, styles.row]}
    onPress={onPress}
  >
    <CustomText numberOfLines={1} selectable={false} style={[rowStyles.text, styles.name]}>
      {checkers?.[0]?.name}
    </CustomText>
    <StateText color={getListColor(status, CompanyInspectRecordStatus)}>
      {getListLabel(status, CompanyInspectRecordStatus)}
    </StateText>
    <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { gap: getPixel(6) },
  name: { flex: 1, minWidth: 0 },
});
