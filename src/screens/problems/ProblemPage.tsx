import { observer } from "mobx-react";
import { useState } from "react";
import { useTitle } from "@/components/chrome";
import { EditorPage, RecordPage } from "@/components/record";
import { useRecord } from "@/components/record/useRecord";
import type { Navigation } from "@/core/navigation/navigation";
import { ProblemForm } from "./ProblemForm";
import { ProblemRows } from "./ProblemRows";
import type { IssueParams } from "./problemFields";

interface Props {
  /** Under which name the page is open. */
  route: "IssueCreateAndEdit" | "IssueFormEdit";
  navigation: Navigation;
  params: IssueParams;
}

interface PartProps extends Props {
  record: ProblemForm;
}

/** The problem of another record, which gets it back. */
const ProblemPart = observer(({ record, navigation, params }: PartProps) => {
  useRecord(record, { isPart: true });
  const submit = () => {
    const problem = record.handBack();
    if (!problem) return;
    params.cb?.(problem, params.problemIndex);
    navigation.goBack();
  };
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <ProblemRows record={record} />
    </EditorPage>
  );
});

/**
 * The form of a problem. One that belongs to another record is handed back to it; any other is
 * stored here, at first as a draft if the user likes.
 */
export const ProblemPage = observer((props: Props) => {
  const { route, params } = props;
  const { id, draftsId, heading } = params;
  const hasPoints = route === "IssueFormEdit";
  const [record] = useState(() => new ProblemForm(params, hasPoints));
  const isNew = !id && params.problemIndex === undefined;
  useTitle(heading ?? (isNew ? "创建问题" : "编辑问题"));

  if (record.isPart) return <ProblemPart {...props} record={record} />;
  return (
    <RecordPage
      record={record}
      isStored={Boolean(id || draftsId)}
      isCommitted={Boolean(id) || hasPoints}
      mayDelete={false}
      staysOpen
      savedText="保存成功"
      sentText={id ? "修改问题成功" : "创建问题成功"}
    >
      <ProblemRows record={record} />
    </RecordPage>
  );
});
