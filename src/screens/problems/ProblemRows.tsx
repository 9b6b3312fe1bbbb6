/*
 * Lays out the fields of a problem and writes each edit through the record's `change`, after which
 * the observer draws the new state. Which rows appear depends on `use`, fixed when the record is
 * made, and on the problem's current type. Units, builders, finders and works are picked through
 * `useProblemPickers` and shown by the names in `backupName`, because the form keeps their ids
 * apart from those names.
 */
import { observer } from "mobx-react";
import { IconButton } from "@/components/basic";
import { needsPicture } from "@/components/detail/problemForms";
import {
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelOption,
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
import { getPixel } from "@/core/utils/metrics";
import { DangerRows } from "./DangerRows";
import { HiddenPointRows } from "./HiddenPointRows";
import type { ProblemForm } from "./ProblemForm";
import { isInspection, isWorkGiven } from "./problemFields";
import { useProblemPickers } from "./useProblemPickers";

/** Everything that is recorded of a problem. */
export const ProblemRows = observer(({ record }: { record: ProblemForm }) => {
  // `change` is an arrow function held by the record, so it still works when taken off it like
  // this. It merges `backupName` with the names already there, so setting one of them doesn't wipe
  // the others.
  const { form: problem, change: set, use, projectId } = record;
  // The pickers, the danger rows and the check point rows share these three, so all of them write
  // to the same record.
  const editing = { problem, set, projectId };
  const { sourceType, isDangerous, requireImage, requireBuildOrg } = use;
  const { type, backupName } = problem;
  const pickers = useProblemPickers(editing);
  // This source adds the check item and leaves out the deadline and the finder.
  const isCompanyCheck = sourceType === "SpecialInspect";

  // The danger source and the check points belong to Security alone. Another type clears them in
  // the same step, since their rows vanish and the user could no longer remove what stayed behind.
  // Going from Security to Quality and back therefore starts with no source and no points. The
  // description isn't touched, even where picked points have added text to it.
  const chooseType = (next: string) =>
    set({
      type: next,
      ...(next !== "Security" && {
        hiddenDangerLevel: "General",
        hiddenTypeId: "",
        hiddenPoints: [],
      }),
    });
  // The stored values are the same for each source; only the wording of Processing differs.
  const statusOptions = [
    { value: "Processing", label: isInspection(sourceType) ? "未解决" : "处理中" },
    { value: "Resolved", label: "已解决" },
  ];

  // On commit the record runs `problemRules` over the form and `use`, so a change to a `required`
  // mark or to the condition of a row has to be kept in step with those rules. The type Program is
  // offered only to a problem that has it already, which keeps its value among the options. The
  // photo callback reads `record.form.pics` when it is called, not the `problem` of this render,
  // so a picture that arrives late joins the current list instead of replacing it with an older
  // one.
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
        <PanelOption
          title="问题类型"
          required
          placeholder="请选择问题类型"
          // Problems with the procedure come from checks alone.
          options={ProblemTypeMap.filter(({ value }) => value !== "Program" || value === type)}
          value={type}
          onChoose={chooseType}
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
        <PanelOption
          title="质量分类"
          pageTitle="质量类型"
          required
          options={qualityTypeMap}
          value={problem.qualityType}
          onChoose={(qualityType) => set({ qualityType })}
        />
      )}
      <PanelOption
        title="严重程度"
        required
        options={ProblemSeverityMap}
        value={problem.severity}
        onChoose={(severity) => set({ severity })}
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
      <PanelOption
        title="措施类型"
        pageTitle="问题处理措施类型"
        required
        options={DealTypeNewMap}
        value={problem.dealType}
        onChoose={(dealType) => set({ dealType })}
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
