/*
 * Records the outcome of a test on a sheet that is already stored. The sheet is loaded and cut
 * down to the few fields edited here, and only then is the form mounted with them as its start.
 * Submitting checks the input, converts the files, writes, and leaves the screen only when the
 * write succeeded.
 */
import { PanelInput, PanelRadio, PanelTextArea } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { ExamineStatusMap } from "@/components/maps";
import { mergeAnnex, PanelAnnex, type UploadItem } from "@/components/media";
import { EditorPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import { useWrite } from "@/components/record/useWrite";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { toDocumentInfo } from "../documentInfo";
import inspectStore from "./InspectStore";

/**
 * Picked by position, so a new order in ExamineStatusMap would change the choices offered here.
 */
const results = [ExamineStatusMap[2], ExamineStatusMap[1]];

/**
 * What the form edits and, with the id added and the files converted, also what is sent.
 */
interface Result {
  status: string;
  sampleInfo: string;
  witnessItem: string;
  testNo: string;
  testFiles: readonly UploadItem[];
}

/** What came of a test, with its report. */
export default function ExamineChangeStatus(props: ScreenProps<"ExamineChangeStatus">) {
  const { id } = props.params;
  const { data, frame } = useLoad(async (): Promise<Result> => {
    // The stored status is not taken over: the form begins with "Pass" whatever the sheet says.
    // Missing texts become "", so that the inputs have a string to show.
    const sheet = await inspectStore.getProjectInspectSheet(id);
    return {
      status: "Pass",
      sampleInfo: sheet?.sampleInfo ?? "",
      witnessItem: sheet?.witnessItem ?? "",
      testNo: sheet?.testNo ?? "",
      testFiles: itemsOf(sheet?.testFiles),
    };
  }, id);
  return (
    <TimeLoadingForPage {...frame}>
      {data && <ResultForm {...props} stored={data} />}
    </TimeLoadingForPage>
  );
}

/**
 * A component of its own, so that useForm runs only when the loaded values are there to start
 * from.
 */
function ResultForm({
  navigation,
  params: { id },
  stored,
}: ScreenProps<"ExamineChangeStatus"> & { stored: Result }) {
  const [form, change] = useForm(navigation, stored);
  const write = useWrite();
  const submit = async () => {
    if (!passes()) return;
    // The spread comes first, so that the converted files replace the form's upload items.
    const sent = { ...form, id, testFiles: toDocumentInfo(form.testFiles) };
    // When the write does not succeed, the screen stays open with what was filled in.
    if (!(await write(() => inspectStore.changeInspectStatus(sent)))) return;
    navigation.goBack();
  };
  const text = textsOf(form, change);
  // Files are merged through a function of the current form, so that a late upload does not bring
  // back an older list.
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelRadio
        title="结论"
        radioOptions={results}
        value={form.status}
        change={(status) => change({ status })}
      />
      <PanelTextArea title="取样信息" placeholder="请输入" {...text("sampleInfo")} />
      <PanelInput title="检测项目" placeholder="请输入" {...text("witnessItem")} />
      <PanelInput title="报告编号" placeholder="请输入" {...text("testNo")} />
      <PanelAnnex
        fileList={form.testFiles}
        pushFile={(list, removed) =>
          change((now) => ({ testFiles: mergeAnnex(list, now.testFiles, removed) }))
        }
      />
    </EditorPage>
  );
}
