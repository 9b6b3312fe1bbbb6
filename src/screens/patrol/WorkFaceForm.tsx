import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { PanelDivider, PanelInput, PanelSelect, PanelTitleBtn } from "@/components/form";
import type { UploadItem } from "@/components/media";
import { Suggested } from "@/components/record";
import pStore from "@/components/record/PStore";
import { useNavigation } from "@/core/navigation/context";
import { dealSysError } from "@/core/screen/session";
import type { ProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { CheckItemCertificate } from "./CheckItemCertificate";
import { CheckItemQuality } from "./CheckItemQuality";
import { CheckPhotos } from "./CheckPhotos";
import { CheckSwitch } from "./CheckSwitch";
import patrolStore from "./PatrolStore";
import { ProgressCheck } from "./ProgressCheck";
import type { RecentFace } from "./recentFace";
import { SafetyChecks } from "./SafetyChecks";
import type { ChangeFace, WorkFace } from "./workFace";

interface Props {
  face: WorkFace;
  change: ChangeFace;
  /** The project that the patrol belongs to, and the user in it. */
  scope: ProjectScope;
  /** Photos of a quick patrol, offered to every check. */
  quickPic?: readonly UploadItem[];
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

/** One work face of a patrol: where and what, and its four checks. */
export const WorkFaceForm = observer(({ face, change, scope, quickPic }: Props) => {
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
    if (face.safetyCheckPoint.some((check) => check.hiddenDangerLevel === "SeveGreatre")) {
      showToast("已添加安全检查,单位工程不可切换");
      return;
    }
    navigation.navigate("ChooseBreakdownEngineer", {
      projectId,
      value: face.unitEngineerId,
      onPress: ({ id, name }: { id: string; name: string }) =>
        change(({ backupName }) => ({
          unitEngineerId: id,
          backupName: { ...backupName, unitEngineerName: name },
        })),
    });
  };

  const chooseNode = () => {
    if (!face.unitEngineerId) {
      showToast("请先选择单位工程");
      return;
    }
    const params = {
      title: "作业内容",
      id: face.unitEngineerId,
      projectId,
      value: face.operation,
      cb: (operation: string) => change(() => ({ operation })),
    };
    navigation.navigate("SelectBreakdown", params, "root");
  };

  const chooseBuilder = async () => {
    await pStore.needProjectInfo(projectId).catch(dealSysError);
    navigation.navigate("CommonPage", {
      title: "施工单位",
      type: "selectSingleType",
      value: face.buildOrgId,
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
        value={face.backupName.unitEngineerName}
        onPress={chooseUnit}
      />
      <Suggested
        text={face.location}
        onChange={(location) => change(() => ({ location }))}
        search={recent("Location")}
      >
        {(events) => (
          <PanelInput {...events} title="具体位置" placeholder="请输入" value={face.location} />
        )}
      </Suggested>
      <Suggested
        text={face.operation}
        onChange={(operation) => change(() => ({ operation }))}
        search={recent("Job")}
      >
        {(events) => (
          <PanelInput
            {...events}
            title="施工作业"
            required
            placeholder="请输入"
            value={face.operation}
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
        value={face.backupName.buildOrgName}
        onPress={chooseBuilder}
      />
      <PanelDivider />
      <ProgressCheck face={face} change={change} projectId={projectId} quickPic={quickPic} />
      <PanelDivider />
      <SafetyChecks face={face} change={change} scope={scope} quickPic={quickPic} />
      <PanelDivider />
      <CheckSwitch
        title="质量检查"
        isOn={face.isQualityCheck}
        isFilled={face.qualityPhotos.length > 0 || face.qualityCheckPoint.length > 0}
        onStart={() => change(() => ({ isQualityCheck: true }))}
        onClear={() =>
          change(() => ({ isQualityCheck: false, qualityPhotos: [], qualityCheckPoint: [] }))
        }
      />
      {face.isQualityCheck && (
        <>
          <CheckPhotos
            photos={face.qualityPhotos}
            quickPic={quickPic}
            onChange={(next) => change((now) => ({ qualityPhotos: next(now.qualityPhotos) }))}
          />
          <CheckItemQuality
            points={face.qualityCheckPoint}
            scope={scope}
            onChange={(next) =>
              change((now) => ({ qualityCheckPoint: next(now.qualityCheckPoint) }))
            }
          />
        </>
      )}
      <PanelDivider />
      <CheckSwitch
        title="证书检查"
        isOn={face.isCertificateCheck}
        isFilled={face.certificatePhotos.length > 0 || face.cerResult.length > 0}
        onStart={() => change(() => ({ isCertificateCheck: true }))}
        onClear={() =>
          change(() => ({ isCertificateCheck: false, certificatePhotos: [], cerResult: [] }))
        }
      />
      {face.isCertificateCheck && (
        <>
          <CheckPhotos
            photos={face.certificatePhotos}
            quickPic={quickPic}
            onChange={(next) =>
              change((now) => ({ certificatePhotos: next(now.certificatePhotos) }))
            }
          />
          <CheckItemCertificate
            results={face.cerResult}
            onChange={(next) => change((now) => ({ cerResult: next(now.cerResult) }))}
          />
        </>
      )}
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
