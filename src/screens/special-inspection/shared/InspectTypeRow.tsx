import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, IconButton, StateText } from "@/components/basic";
import { CompanyInspectType, InspectStatusDataMap } from "@/components/maps";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  type: { baseInfo: { name: string | null; inspectType: string | null } | null };
  /** What is said of its newest task. */
  fact: string;
  status?: string | null;
  onPress: () => void;
  /** Offers what can be done with it. */
  onMore?: () => void;
}

/** Something that is inspected again and again, with where its newest task stands. */
export const InspectTypeRow = ({ type: { baseInfo }, fact, status, ...props }: Props) => (
  <View style={styles.row}>
    <FontIcon name="zhuanxiangjiancha" size={getPixel(36)} color="#3FC278" />
    <Pressable accessibilityRole="button" style={styles.texts} onPress={props.onPress}>
      <CustomText numberOfLines={1} selectable={false} style={styles.name}>
        {baseInfo?.name}
      </CustomText>
      <CustomText selectable={false} style={styles.note}>
        类型: {getListLabel(baseInfo?.inspectType, CompanyInspectType)}
      </CustomText>
      <CustomText selectable={false} style={styles.note}>
        {fact}
      </CustomText>
    </Pressable>
    <View style={styles.end}>
      {props.onMore && (
        <IconButton
          name="more"
          label="更多"
          size={getPixel(18)}
          color={colors.textHint}
          onPress={props.onMore}
        />
      )}
      <StateText
        color={status === "Complete" ? colors.textHint : colors.green}
        style={styles.state}
      >
        {getListLabel(status, InspectStatusDataMap)}
      </StateText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(6) },
  name: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  end: { alignSelf: "stretch", alignItems: "flex-end", justifyContent: "space-between" },
  state: { marginTop: "auto" },
});
