/*
 * Provides the form for both kinds of inspection, either as a page that stores its own record or
 * as a part of a goods form. InspectPage makes one InspectForm and chooses the frame by whether a
 * handBack was given. Both frames show the same rows, which read the record's form and write
 * through its set method. The frames differ in the end: RecordPage handles storing and deleting,
 * while InspectPart gives the fields to the caller.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import {
  PanelCaption,
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelRadio,
  PanelSelect,
  PanelTextArea,
  ProjectWeather,
} from "@/components/form";
import { ExamineStatusMap } from "@/components/maps";
import { mergeAnnex, PanelAnnex, PanelMultiImage, photoList } from "@/components/media";
import { EditorPage, MemberRow, passes, RecordPage, Suggested } from "@/components/record";
import { textsOf } from "@/components/record/useForm";
import { usePlacePickers } from "@/components/record/usePlacePickers";
import { useRecord } from "@/components/record/useRecord";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import { projectScope } from "@/core/session/scope";
import { timeTransform } from "@/core/utils/dates";
import { InspectForm } from "./InspectForm";
import inspectStore from "./InspectStore";
import type { InspectKind } from "./inspectEnums";
import { type InspectFields, newInspect } from "./inspectFields";
import { SampleRows } from "./SampleRows";

/**
 * Both routes take the same parameters, so one page can serve the two.
 */
type Props = ScreenProps<"ExamineWitnessCreate" | "ExamineParallelCreate">;

/** "合格" stands last, as the words are read on site. */
const results = [ExamineStatusMap[0], ExamineStatusMap[2], ExamineStatusMap[1]];

/**
 * The rows common to both frames. As a part of goods the inspection leaves out the sample rows,
 * because it is stored with the goods that it is made of.
 */
const InspectRows = observer(({ record, isPart }: { record: InspectForm; isPart: boolean }) => {
  const { form, scope } = record;
  const text = textsOf(form, record.set);
  const isWitness = form.inspectType === "Witness";
  const { chooseBuilder } = usePlacePickers(form, record.set, scope.projectId);
  // The report number and its files appear only once there is an outcome. The status radio sets
  // nothing but the status, so going back to an open one hides these fields without clearing them
  // here.
  const hasResult = form.status === "Pass" || form.status === "NotPass";
  // The required marks depend on the kind: a witnessed inspection needs the testing agency, a
  // parallel one the inspector and the sampling time. An empty value from a time picker is
  // ignored, so a time can be changed here but not cleared. Files and photos are set through a
  // function of the current form, so that an upload that ends late is merged into the newest list
  // and does not undo other changes.
  return (
    <>
      <ProjectWeather id={scope.projectId} date={form.sampleTime} showWeather={false} />
      <PanelDivider />
      <PanelCaption title="基本信息" />
      <PanelSelect
        title="施工单位"
        required
        value={form.backupName.buildOrgName}
        onPress={chooseBuilder}
      />
      <MemberRow
        title={isWitness ? "见证人" : "检验人"}
        required={!isWitness}
        projectId={scope.projectId}
        person={form.witness}
        neededText="必须选择一位见证人成员"
        change={(witness) => record.set({ witness })}
      />
      {isWitness && (
        <PanelInput title="施工方人员" placeholder="请输入" {...text("otherWitness")} />
      )}
      <PanelDatetime
        title="取样时间"
        required={!isWitness}
        mode="datetime"
        value={form.sampleTime}
        onSelect={(time) => time && record.set({ sampleTime: timeTransform(time) })}
      />
      <PanelDatetime
        title="送检时间"
        mode="datetime"
        value={form.submissionTime}
        onSelect={(time) => time && record.set({ submissionTime: timeTransform(time) })}
      />
      <Suggested
        text={form.testAgency}
        onChange={(testAgency) => record.set({ testAgency })}
        search={(text) => inspectStore.getProjectInspectSheetTestAgencies(text, scope.projectId)}
      >
        {(events) => (
          <PanelInput
            {...events}
            title="试验机构"
            required={isWitness}
            placeholder="请输入"
            value={form.testAgency}
          />
        )}
      </Suggested>
      {!isPart && <SampleRows record={record} />}
      <PanelDivider />
      <PanelCaption title="检验结果" />
      <PanelRadio
        title="是否合格"
        required
        radioOptions={results}
        value={form.status}
        change={(status) => record.set({ status })}
      />
      <PanelInput title="取样信息" placeholder="请输入" {...text("sampleInfo")} />
      <PanelInput title="检测项目" placeholder="请输入" {...text("witnessItem")} />
      {hasResult && (
        <>
          <PanelInput title="报告编号" placeholder="请输入" {...text("testNo")} />
          <PanelAnnex
            btnTitle="试验报告及附件"
            fileList={form.testFiles}
            pushFile={(list, removed) =>
              record.set(({ testFiles }) => ({ testFiles: mergeAnnex(list, testFiles, removed) }))
            }
          />
        </>
      )}
      <PanelDivider />
      <PanelCaption title="现场图片" />
      <PanelMultiImage
        hideTitle
        hideInput
        {...photoList(form.fileList, (next) =>
          record.set(({ fileList }) => ({ fileList: next(fileList) })),
        )}
      />
      <PanelDivider />
      <PanelCaption title="备注" />
      <PanelTextArea placeholder="请输入" {...text("remark")} />
    </>
  );
});

/**
 * What InspectPart needs: the record being filled in, and the caller's function that takes the
 * finished fields.
 */
interface PartProps {
  record: InspectForm;
  handBack: (inspect: InspectFields) => void;
}

/** An inspection that is stored with the goods that it is made of. */
const InspectPart = observer(({ record, handBack }: PartProps) => {
  const navigation = useNavigation();
  // Told that the record is a part, since it is not stored from this screen.
  useRecord(record, { isPart: true });
  // Sends nothing itself. When the checks fail the form stays open; otherwise the caller gets the
  // fields first and the screen closes after that, so the goods form has them when it is back in
  // view.
  const submit = () => {
    if (!passes()) return;
    handBack(record.form);
    navigation.goBack();
  };
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <InspectRows record={record} isPart />
    </EditorPage>
  );
});

/** An inspection by itself, or one that belongs to goods and goes back to their form. */
const InspectPage = observer(({ kind, params }: Props & { kind: InspectKind }) => {
  const { id, scope, targetType, handBack, onSaved } = params;
  // The initialiser runs only on the first render, so the record and what was typed in it survive
  // later ones. Parameters that change afterwards are not taken up.
  const [record] = useState(() => {
    // Made only when a target type is given, which overrides the one in the blank form. A start
    // from the caller wins over this sample, and with neither of them InspectForm begins with a
    // blank of its own.
    const sample = targetType && { ...newInspect(kind, projectScope()), targetType };
    return new InspectForm(kind, id, params.start ?? sample, scope);
  });
  if (handBack) return <InspectPart record={record} handBack={handBack} />;
  // Whether the sheet counts as stored depends on the id alone: a copy arrives with a start but no
  // id and is therefore new.
  return (
    <RecordPage
      record={record}
      isStored={id !== undefined}
      isCommitted={record.form.isCommit}
      mayDelete={record.mayDelete}
      staysOpen
      sentText="提交成功"
      deletedText="检验单删除成功"
      onSaved={onSaved}
      onDeleted={params.onDeleted}
    >
      <InspectRows record={record} isPart={false} />
    </RecordPage>
  );
});

/**
 * The kind stands after the spread, so no parameter can replace it. The route table picks this
 * export and the next one out of the file by name.
 */
export const ExamineWitnessCreate = (props: Props) => <InspectPage {...props} kind="Witness" />;
export const ExamineParallelCreate = (props: Props) => <InspectPage {...props} kind="Parallel" />;
