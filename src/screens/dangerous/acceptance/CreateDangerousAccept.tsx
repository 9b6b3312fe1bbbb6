/*
 * Draws the form in which an acceptance is created or edited. One AcceptForm holds all values: the
 * inputs read from its form and write back through set, while the checks and problems are handled
 * by two child components that get the same record. RecordPage is given the record together with
 * whether it is stored, committed and deletable.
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
import { MembersRow, RecordPage } from "@/components/record";
import { textsOf } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { AcceptCheckItems } from "./AcceptCheckItems";
import { AcceptForm } from "./AcceptForm";
import { AcceptProblems } from "./AcceptProblems";
import { workText } from "./acceptFields";

/** Records that a dangerous work was accepted. */
const CreateDangerousAccept = observer(
  ({ navigation, params }: ScreenProps<"CreateDangerousAccept">) => {
    const { id } = params;
    // The initializer runs once, so typed values survive each render, and later params don't build
    // a new form. The params double as the start: a copy brings its work, content and checks in
    // them, and an id makes the record read the stored acceptance.
    const [record] = useState(() => new AcceptForm(id, params));
    const { form, scope } = record;
    const text = textsOf(form, record.set);
    const chooseWork = () =>
      navigation.push("SelectEngineer", {
        value: form.work?.id,
        projectId: scope.projectId,
        source: "DangerousPatrol",
        // Nothing waits for chooseWork: it sets the work at once, adds the last checks when they
        // arrive and reports a failed lookup itself.
        confirm: ({ engineer }) => {
          record.chooseWork(engineer);
        },
      });

    // Whether it is stored depends on the id in the params, so a new form counts as not stored
    // even after values are typed. Files are changed by a function of the current list, and an
    // empty answer from the time picker is ignored, so the time can't be cleared there.
    return (
      <RecordPage
        record={record}
        isStored={id !== undefined}
        isCommitted={form.isCommit}
        mayDelete={!form.isCommit}
        staysOpen
        sentText="提交成功"
      >
        <ProjectWeather id={scope.projectId} date={form.acceptTime} />
        <PanelDivider />
        <PanelSelect title="危大工程" required value={workText(form.work)} onPress={chooseWork} />
        <PanelInput title="验收内容" placeholder="请输入验收内容" {...text("content")} />
        <AcceptCheckItems record={record} />
        <PanelDivider />
        <AcceptProblems record={record} />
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
          required
          radioOptions={qualifiedOrNot}
          value={form.isPass}
          change={(isPass) => record.set({ isPass })}
        />
        <PanelTextArea title="意见" placeholder="请输入" {...text("remark")} />
        <MembersRow
          title="验收人(监理)"
          required
          projectId={scope.projectId}
          people={form.supervisors}
          change={(supervisors) => record.set({ supervisors })}
        />
        <PanelInput title="验收人(其他)" placeholder="请输入" {...text("otherAcceptPerson")} />
        <PanelDatetime
          title="验收时间"
          required
          mode="datetime"
          value={form.acceptTime}
          onSelect={(acceptTime) => acceptTime && record.set({ acceptTime })}
        />
        <PanelDivider />
      </RecordPage>
    );
  },
);

export default CreateDangerousAccept;
