import { observer } from "mobx-react";
import { useState } from "react";
import { RecordPage } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import { CheckRecordRows } from "../../shared/CheckRecordRows";
import { ProjectRecordForm } from "./ProjectRecordForm";

/** A check record while its checker fills it in. One that was submitted can still be changed. */
const ProjectSIRecordMutation = observer(({ params }: ScreenProps<"ProjectSIRecordMutation">) => {
  const [record] = useState(() => new ProjectRecordForm(params.id));
  return (
    <RecordPage record={record} isStored isCommitted={false} mayDelete={false}>
      <CheckRecordRows
        record={record}
        factLabel="检查类型"
        tree="ProjectSICheckInfo"
        sourceType="ProjectSpecialInspect"
      />
    </RecordPage>
  );
});

export default ProjectSIRecordMutation;
