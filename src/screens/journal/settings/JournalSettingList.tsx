/*
 * Lists the journal kinds of a project, each with its name and whether it is switched on. Pressing
 * a row opens JournalSetting with the row's `logType` as `editType`, by which that page finds the
 * same record again.
 */
import { FlatList } from "react-native";
import { PanelSelect, PanelTitle } from "@/components/form";
import { EmptyView, TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { logTypeNames } from "./logSetting";
import logConfigStore from "./ProjectLogConfigStore";

/** Which journals a project keeps; each kind leads to its settings. */
export default function JournalSettingList({
  navigation,
  params,
}: ScreenProps<"JournalSettingList">) {
  const { projectId } = params;
  // The flags for members and units are left at false, since the rows need only the records
  // themselves. The settings page asks for the rest when it opens.
  const { data, frame } = useFreshLoad(() => logConfigStore.getProjectConfigList(projectId));
  return (
    <TimeLoadingForPage {...frame}>
      <PanelTitle text="修改设置后第二天才能生效" />
      <FlatList
        data={data?.configs}
        keyExtractor={({ logType }) => logType ?? ""}
        ListEmptyComponent={<EmptyView />}
        renderItem={({ item: { logType, logSwitchFlag } }) => (
          <PanelSelect
            title={logTypeNames[logType ?? ""]}
            value={logSwitchFlag ? "已启用" : "已停用"}
            textColor={logSwitchFlag ? colors.green : colors.textHint}
            onPress={() =>
              navigation.navigate("JournalSetting", { projectId, editType: logType ?? "" })
            }
          />
        )}
      />
    </TimeLoadingForPage>
  );
}
