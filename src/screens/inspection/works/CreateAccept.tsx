/*
 * Lays out the form in which an acceptance of works is created, copied or edited. One WorksForm
 * holds the values: the fields read them from its form and write them through record.set.
 * RecordPage and the sections for check points and problems get the same record, so they all work
 * on the same values. A time picker that answers with nothing leaves acceptTime as it was.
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
  qualifiedOrNot,
} from "@/components/form";
import { FileRows } from "@/components/media";
import { MembersRow, RecordPage, Suggested } from "@/components/record";
import { textsOf } from "@/components/record/useForm";
import { usePlacePickers } from "@/components/record/usePlacePickers";
import type { ScreenProps } from "@/core/navigation/navigation";
import { CheckPoints } from "./CheckPoints";
import lotAcceptStore from "./LotAcceptStore";
import { WorksForm } from "./WorksForm";
import { WorksProblems } from "./WorksProblems";

const hidden = [
  { value: false, label: "否" },
  { value: true, label: "是" },
];
/** The acceptance of a piece of the works. */
const CreateAccept = observer(({ navigation, params }: ScreenProps<"CreateAccept">) => {
  // An id alone opens a stored sheet, an id with the type "copy" begins a new one like it, and no
  // id begins a new one.
  const { id, type, onSaved } = params;
  const isCopy = type === "copy";
  // Made once, in the initialiser of the state. A new WorksForm in each render would lose what was
  // filled in.
  const [record] = useState(() => new WorksForm({ id, isCopy }));
  const { form, scope } = record;
  const text = textsOf(form, record.set);
  // The rows for unit and builder show names from backupName, because unitEngineerId and
  // buildOrgId hold only ids. Until a unit is chosen, the content gets no suggestions, since the
  // store answers an empty parent id with an empty list.
  const { chooseUnit, chooseBuilder } = usePlacePickers(form, record.set, scope.projectId);

  const chooseWorks = () =>
    navigation.navigate("SelectBreakdownEngineer", {
      title: "选择工程名称",
      projectId: scope.projectId,
      parentId: "0",
      iconType: "circle",
      hasSearch: true,
      // The chosen node becomes the content, its unit the place, and the childType of its parent
      // the type. A node 钢筋 in the unit 1#楼, below a parent with childType 检验批, fills in all three
      // at once and brings the check points of the standards with it.
      confirm: ({ engineer, parent, unit }) => {
        // A node may lack its id or name. chooseWorks compares both with strings of the form, so
        // they become empty strings here.
        const named = ({ id, name }: Partial<typeof engineer>) => ({
          id: id ?? "",
          name: name ?? "",
        });
        record.chooseWorks(named(engineer), named(unit), parent.childType ?? "");
      },
    });

  return (
    <RecordPage
      record={record}
      isStored={id !== undefined}
      isCommitted={form.isCommit}
      mayDelete={record.mayDelete}
      staysOpen
      sentText="提交成功"
      deletedText="删除成功"
      onSaved={onSaved}
    >
      <ProjectWeather id={scope.projectId} date={form.acceptTime} />
      <PanelDivider />
      <PanelCaption title="基本信息" add addText="快速选择" onPress={chooseWorks} />
      <PanelSelect
        title="单位工程"
        required
        value={form.backupName.unitEngineerName}
        onPress={chooseUnit}
      />
      <PanelInput title="验收部位" placeholder="请输入" {...text("location")} />
      <PanelInput
        title="验收类型"
        required
        placeholder="请输入"
        value={form.type}
        onChangeText={(text) => record.set({ type: text })}
      />
      <Suggested
        text={form.content}
        onChange={(content) => record.set({ content })}
        search={(text) =>
          lotAcceptStore.getProjectBreakdownEngineers(scope.projectId, form.unitEngineerId, text)
        }
      >
        {(events) => (
          <PanelInput
            {...events}
            title="验收内容"
            required
            placeholder="请输入"
            value={form.content}
          />
        )}
      </Suggested>
      <PanelSelect
        title="施工单位"
        required
        value={form.backupName.buildOrgName}
        onPress={chooseBuilder}
      />
      <PanelRadio
        title="是否隐蔽工程"
        required
        radioOptions={hidden}
        value={form.isHidden}
        change={(isHidden) => record.set({ isHidden })}
      />
      <PanelDivider />
      <CheckPoints record={record} />
      <PanelDivider />
      <WorksProblems record={record} />
      <PanelDivider />
      <PanelCaption title="图片及附件" />
      <FileRows
        hideTitle
        files={form.files}
        change={(next) => record.set(({ files }) => ({ files: next(files) }))}
      />
      <PanelDivider />
      <PanelCaption title="验收结果" />
      <PanelRadio
        title="结论"
        radioOptions={qualifiedOrNot}
        value={form.isPass}
        change={(isPass) => record.set({ isPass })}
      />
      <PanelTextArea title="备注" placeholder="请输入" {...text("remark")} />
      <MembersRow
        title="验收人（监理）"
        required
        projectId={scope.projectId}
        people={form.people}
        change={(people) => record.set({ people })}
      />
      <PanelInput title="验收人（其他）" placeholder="请输入" {...text("otherAcceptPerson")} />
      <PanelDatetime
        title="验收时间"
        required
        mode="datetime"
        value={form.acceptTime}
        onSelect={(acceptTime) => acceptTime && record.set({ acceptTime })}
      />
    </RecordPage>
  );
});

export default CreateAccept;
