import { observer } from "mobx-react";
import { IconButton } from "@/components/basic";
import { needsPicture } from "@/components/detail/problemForms";
import {
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelRadio,
  PanelSelect,
  PanelTextArea,
} from "@/components/form";
import {
  DealTypeNewMap,
  ProblemSeverityMap,
  ProblemTypeMap,
  qualityTypeMap,
} from "@/components/maps";
import { PanelMultiImage, photoList } from "@/components/media";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { DangerRows } from "./DangerRows";
import { HiddenPointRows } from "./HiddenPointRows";
import type { ProblemForm } from "./ProblemForm";
import { isInspection, isWorkGiven } from "./problemFields";
import { useProblemPickers } from "./useProblemPickers";

/** Problems with the procedure come from checks alone. */
const typesByHand = ProblemTypeMap.filter(({ value }) => value !== "Program");

/** Everything that is recorded of a problem. */
export const ProblemRows = observer(({ record }: { record: ProblemForm }) => {
  const { form: problem, change: set, use, projectId } = record;
  const editing = { problem, set, projectId };
  const { sourceType, isDangerous, requireImage, requireBuildOrg } = use;
  const { type, backupName } = problem;
  const pickers = useProblemPickers(editing);
  const { choose } = pickers;
  const isCompanyCheck = sourceType === "SpecialInspect";

  const chooseType = () =>
    choose("问题类型", typesByHand, type, (next) =>
      set({
        type: next,
        ...(next !== "Security" && {
          hiddenDangerLevel: "General",
          hiddenTypeId: "",
          hiddenPoints: [],
        }),
      }),
    );
  const statusOptions = [
    { value: "Processing", label: isInspection(sourceType) ? "未解决" : "处理中" },
    { value: "Resolved", label: "已解决" },
  ];

  return (
    <>
      {isCompanyCheck && (
        <PanelInput
          title="检查项目"
          required
          placeholder="请输入"
          value={problem.checkItem}
          onChangeText={(checkItem) => set({ checkItem })}
        />
      )}
      {!isDangerous && (
        <PanelSelect
          title="问题类型"
          required
          placeholder="请选择问题类型"
          value={getListLabel(type, ProblemTypeMap)}
          onPress={chooseType}
        />
      )}
      {isDangerous && !isWorkGiven(use) && (
        <PanelSelect
          title="危大工程"
          required
          value={backupName?.dangerousEngineerName}
          onPress={() => pickers.chooseWork()}
        />
      )}
      {!isDangerous && type === "Security" && <DangerRows {...editing} />}
      {use.hasPoints && type === "Security" && <HiddenPointRows {...editing} />}
      {type === "Quality" && (
        <PanelSelect
          title="质量分类"
          required
          value={getListLabel(problem.qualityType, qualityTypeMap)}
          onPress={() =>
            choose("质量类型", qualityTypeMap, problem.qualityType, (qualityType) =>
              set({ qualityType }),
            )
          }
        />
      )}
      <PanelSelect
        title="严重程度"
        required
        value={getListLabel(problem.severity, ProblemSeverityMap)}
        onPress={() =>
          choose("严重程度", ProblemSeverityMap, problem.severity, (severity) => set({ severity }))
        }
      />
      {!use.hasPoints && (
        <PanelRadio
          title="状态"
          required
          radioOptions={statusOptions}
          value={problem.status}
          change={(status) => set({ status })}
        />
      )}
      <PanelDivider />
      <PanelTextArea
        title="问题描述"
        required
        placeholder="请输入问题描述"
        value={problem.desc}
        onChangeText={(desc) => set({ desc })}
        rightNodes={
          type === "Quality" || type === "Security" ? (
            <IconButton
              name="search"
              label="选择检查点"
              size={getPixel(18)}
              color={colors.accent}
              onPress={pickers.choosePoints}
            />
          ) : null
        }
      />
      <PanelMultiImage
        title="现场图片"
        required={requireImage || needsPicture(type)}
        hideInput
        {...photoList(problem.pics ?? [], (next) => set({ pics: next(record.form.pics ?? []) }))}
      />
      {!isDangerous && (
        <>
          <PanelSelect
            title="单位工程"
            placeholder="请选择工程"
            value={backupName?.unitEngineerName}
            onPress={pickers.chooseUnit}
          />
          <PanelInput
            title="问题部位"
            placeholder="请输入"
            value={problem.location}
            onChangeText={(location) => set({ location })}
          />
        </>
      )}
      <PanelDivider />
      <PanelSelect
        title="措施类型"
        required
        value={getListLabel(problem.dealType, DealTypeNewMap)}
        onPress={() =>
          choose("问题处理措施类型", DealTypeNewMap, problem.dealType, (dealType) =>
            set({ dealType }),
          )
        }
      />
      <PanelTextArea
        title="措施描述"
        value={problem.dealDesc}
        onChangeText={(dealDesc) => set({ dealDesc })}
      />
      {!isCompanyCheck && (
        <PanelDatetime
          title="限期整改时间"
          mode="datetime"
          value={problem.limitTime}
          onSelect={(limitTime) => set({ limitTime })}
        />
      )}
      <PanelDivider />
      <PanelSelect
        title="施工单位"
        required={requireBuildOrg}
        value={backupName?.buildOrgName}
        onPress={pickers.chooseBuilder}
      />
      <PanelInput
        title="施工方负责人"
        placeholder="请输入"
        value={problem.conUser}
        onChangeText={(conUser) => set({ conUser })}
      />
      {!isWorkGiven(use) && !isCompanyCheck && (
        <PanelSelect
          title="发现人"
          required
          placeholder="请选择发现人"
          value={backupName?.discoverPersonName}
          onPress={pickers.chooseFinder}
        />
      )}
      <PanelDatetime
        title="发现时间"
        required
        mode="datetime"
        value={problem.discoveryTime}
        onSelect={(discoveryTime) => set({ discoveryTime })}
      />
    </>
  );
});
