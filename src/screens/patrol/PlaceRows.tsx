import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { PanelInput, PanelSelect, PanelTitleBtn } from "@/components/form";
import { Suggested } from "@/components/record";
import pStore from "@/components/record/PStore";
import { useNavigation } from "@/core/navigation/context";
import { dealSysError } from "@/core/screen/session";
import type { ProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import patrolStore from "./PatrolStore";
import type { RecentFace } from "./recentFace";
import type { WorkFace } from "./workFace";

/** Where a work face is, what is done there, and by whom. */
export type Place = Pick<
  WorkFace,
  "unitEngineerId" | "buildOrgId" | "backupName" | "location" | "operation"
>;

interface Props {
  place: Place;
  /** Works on what is there by then: pickers come back late. */
  change: (change: (place: Place) => Partial<Place>) => void;
  scope: ProjectScope;
  /** A dangerous work is checked, which belongs to the unit project. */
  isUnitFixed?: boolean;
  jobTitle?: string;
}

const RecentEntry = ({ face }: { face: RecentFace }) => (
  <View style={styles.recent}>
    <CustomText selectable={false} style={styles.recentPlace}>
      {face.location}
      {face.operation}
    </CustomText>
    <CustomText selectable={false} style={styles.recentUnit}>
      {face.unitEngineerName} {face.buildOrgName}
    </CustomText>
  </View>
);

/** The rows that say where and what; they can start from an earlier patrol's. */
export const PlaceRows = observer(({ place, change, scope, ...props }: Props) => {
  const { isUnitFixed = false, jobTitle = "施工作业" } = props;
  const navigation = useNavigation();
  const { projectId } = scope;
  const recent = (type: string) => (text: string) =>
    pStore.searchRecentPatrolByKey(text, type, scope);

  const copyRecent = async () => {
    await patrolStore.needPatrolSelect(projectId).catch(dealSysError);
    navigation.navigate("CommonPage", {
      title: "近期巡视记录",
      type: "selectSingleTypeCustom",
      value: "",
      label: "name",
      idField: "id",
      style: styles.recentRow,
      datasource: patrolStore.patrolSelect.map((entry) => ({
        ...entry,
        name: <RecentEntry face={entry} />,
      })),
      onPress: ({ unitEngineerName, buildOrgName, ...entry }: RecentFace) =>
        change(() => ({
          operation: entry.operation,
          unitEngineerId: entry.unitEngineerId,
          buildOrgId: entry.buildOrgId,
          location: entry.location,
          backupName: { unitEngineerName, buildOrgName },
        })),
    });
  };

  const chooseUnit = () => {
    if (isUnitFixed) {
      showToast("已添加安全检查,单位工程不可切换");
      return;
    }
    navigation.navigate("ChooseBreakdownEngineer", {
      projectId,
      value: place.unitEngineerId,
      onPress: ({ id, name }: { id: string; name: string }) =>
        change(({ backupName }) => ({
          unitEngineerId: id,
          backupName: { ...backupName, unitEngineerName: name },
        })),
    });
  };

  const chooseNode = () => {
    if (!place.unitEngineerId) {
      showToast("请先选择单位工程");
      return;
    }
    const params = {
      title: "作业内容",
      id: place.unitEngineerId,
      projectId,
      value: place.operation,
      cb: (operation: string) => change(() => ({ operation })),
    };
    navigation.navigate("SelectBreakdown", params, "root");
  };

  const chooseBuilder = async () => {
    await pStore.needProjectInfo(projectId).catch(dealSysError);
    navigation.navigate("CommonPage", {
      title: "施工单位",
      type: "selectSingleType",
      value: place.buildOrgId,
      datasource: pStore.orgOptions,
      onPress: ({ value, label }: { value: string; label: string }) =>
        change(({ backupName }) => ({
          buildOrgId: value,
          backupName: { ...backupName, buildOrgName: label },
        })),
    });
  };

  return (
    <>
      <PanelTitleBtn text="基本信息" selectOptions={[{ label: "复制", press: copyRecent }]} />
      <PanelSelect
        title="单位工程"
        required
        value={place.backupName.unitEngineerName}
        onPress={chooseUnit}
      />
      <Suggested
        text={place.location}
        onChange={(location) => change(() => ({ location }))}
        search={recent("Location")}
      >
        {(events) => (
          <PanelInput {...events} title="具体位置" placeholder="请输入" value={place.location} />
        )}
      </Suggested>
      <Suggested
        text={place.operation}
        onChange={(operation) => change(() => ({ operation }))}
        search={recent("Job")}
      >
        {(events) => (
          <PanelInput
            {...events}
            title={jobTitle}
            required
            placeholder="请输入"
            value={place.operation}
            afterEle={
              <IconButton
                name="search"
                label="选择作业内容"
                size={getPixel(18)}
                color={colors.accent}
                style={styles.search}
                onPress={chooseNode}
              />
            }
          />
        )}
      </Suggested>
      <PanelSelect
        title="施工单位"
        required
        value={place.backupName.buildOrgName}
        onPress={chooseBuilder}
      />
    </>
  );
});

const styles = StyleSheet.create({
  search: { marginLeft: getPixel(10) },
  recentRow: { height: "auto", minHeight: getPixel(58) },
  recent: { paddingVertical: getPixel(8), gap: getPixel(4) },
  recentPlace: { fontSize: getPixel(15), color: colors.title },
  recentUnit: { fontSize: getPixel(13), color: colors.textHint },
});
