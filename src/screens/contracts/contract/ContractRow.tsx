import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, StateText } from "@/components/basic";
import { ContractMap, ContractStatusMap } from "@/components/maps";
import { applicationLogo } from "@/core/screen/applicationLogo";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import type { ListedContract } from "./ContractListStore";

const logo = applicationLogo.C_0900;

interface Props {
  contract: ListedContract;
  onPress: () => void;
}

export const ContractRow = ({ contract, onPress }: Props) => {
  const { type, code, status, projectName, signDate } = contract;
  return (
    <Pressable accessibilityRole="button" style={styles.item} onPress={onPress}>
      <FontIcon
        name={logo?.iconName ?? "s_yingyongtubiao2"}
        size={getPixel(36)}
        color={logo?.color}
      />
      <View style={styles.texts}>
        <CustomText numberOfLines={1} selectable={false} style={styles.title}>
          {getListLabel(type, ContractMap)}
          {code ? ` 编号: ${code}` : ""}
        </CustomText>
        <CustomText numberOfLines={1} selectable={false} style={styles.note}>
          项目名称: {projectName}
        </CustomText>
        <CustomText numberOfLines={1} selectable={false} style={styles.note}>
          签订日期: {signDate}
        </CustomText>
      </View>
      <StateText color={getListColor(status, ContractStatusMap)}>
        {getListLabel(status, ContractStatusMap)}
      </StateText>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  item: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(5) },
  title: { fontSize: getPixel(15), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
});
