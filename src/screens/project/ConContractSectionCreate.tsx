/*
 * Edits an existing contract section or creates a new one, depending on whether the route carries
 * an id. With an id the section is read and put into the form through open; without one the form
 * starts from the code passed in and an empty name. Saving checks the fields and hands the form,
 * together with a function that either edits or creates, to store. A falsy answer from store
 * leaves the page open, and any other shows a toast and goes back.
 */
import { PanelInput } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { EditorPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import contractSections from "./ContractSectionStore";
import { StatusRow } from "./StatusRow";

interface Form {
  id?: string;
  sectionCode: string;
  sectionName: string;
  status?: string;
}

/** One contract section. */
export default function ConContractSectionCreate({
  navigation,
  params,
}: ScreenProps<"ConContractSectionCreate">) {
  const { id, projectId, sectionCode = "" } = params;
  const [form, change, open] = useForm<Form>(navigation, { sectionCode, sectionName: "" });
  const text = textsOf(form, change);
  // The lookup reads the project's sections afresh and compares them with what was sent by
  // sectionName, so a differing sectionCode plays no part in the match.
  const store = useSendOnce<Form>(async ({ sent }) =>
    alike(await contractSections.getConContractSectionList(projectId), sent, ["sectionName"]),
  );
  const { data, frame } = useLoad(async () => {
    // The loaded value is just a flag. A new section has nothing to read, and returning true is
    // what lets save get past its !data check.
    if (!id) return true;
    const section = await contractSections.getConContractSection(id);
    // Null code and name become empty strings because the checks in save call trim on them.
    open({
      id,
      sectionCode: section.sectionCode ?? "",
      sectionName: section.sectionName ?? "",
      status: section.status ?? undefined,
    });
    return true;
  });

  const save = async () => {
    const isReady = passes([
      // Saving over a section that hasn't been read would empty it.
      [!data, "加载中"],
      [!form.sectionCode.trim(), "请输入标段编号"],
      [!form.sectionName.trim(), "请输入标段名称"],
    ]);
    if (!isReady) return;
    const sent = { ...form, projectId };
    // The id from stored comes after the spread, so it replaces whatever id the form holds.
    // Without a stored id the section is created.
    const send = (stored?: string): Promise<object> =>
      stored
        ? contractSections.conContractSectionEdit({ ...sent, id: stored })
        : contractSections.conContractSectionCreate(sent);
    if (!(await store(form, send, id))) return;
    // The wording follows the route's id and not the branch that send took, so a new section is
    // reported as created even when send was given a stored id.
    showToast(id ? "编辑成功" : "新建成功");
    navigation.goBack();
  };

  return (
    <TimeLoadingForPage {...frame}>
      <EditorPage text="确定" onSubmit={save}>
        <PanelInput title="编号" required placeholder="请输入编号" {...text("sectionCode")} />
        <PanelInput title="名称" required placeholder="请输入名称" {...text("sectionName")} />
        <StatusRow value={form.status} onChange={(status) => change({ status })} />
      </EditorPage>
    </TimeLoadingForPage>
  );
}
