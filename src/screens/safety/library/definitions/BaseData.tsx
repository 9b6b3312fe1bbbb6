/*
 * Shows a menu of three entries, each leading to one kind of base data of a project: danger
 * sources, site station types and designated materials. It loads and changes nothing itself.
 */
import { ScrollView } from "react-native";
import { PanelDivider } from "@/components/form";
import { SettingItem } from "@/components/list/SettingItem";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";

/** The ways to what a project's records choose from. */
export default function BaseData({ navigation, params }: ScreenProps<"BaseData">) {
  // The id is the only thing handed on, and each of the three screens gets the same one, so this
  // screen can't be opened without it.
  const { projectId } = params;
  return (
    <ScrollView>
      <SettingItem
        icon="s_jichushuju4"
        color={colors.amber}
        title="危险源定义"
        brief="项目的危险源、安全隐患及控制措施"
        onPress={() => navigation.navigate("BaseDataDangerous", { projectId })}
      />
      <PanelDivider height={1} />
      <SettingItem
        icon="pangzhanleixing"
        color={colors.accent}
        title="旁站类型"
        brief="需要旁站的工作及其抽检数据项"
        onPress={() => navigation.navigate("BaseDataSiteStationType", { projectId })}
      />
      <PanelDivider height={1} />
      <SettingItem
        icon="s_jichushuju6"
        color={colors.green}
        title="甲指材料"
        brief="建设单位指定的材料及品牌"
        onPress={() => navigation.navigate("BaseDataMaterials", { projectId })}
      />
    </ScrollView>
  );
}
