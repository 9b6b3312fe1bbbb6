/*
 * Page with a single text area that creates a check point under a check item, or edits one when
 * the route brings a point. The text goes through the useSendOnce store, and the page closes once
 * that yields a result.
 */
import { useTitle } from "@/components/chrome";
import { PanelTextArea } from "@/components/form";
import { EditorPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import libraryStore from "../DangerSourceLibraryStore";

/** Words a check point: a question whether something is as it should be. */
export default function AddOrEditCheckPoint({
  navigation,
  params,
}: ScreenProps<"AddOrEditCheckPoint">) {
  const { itemId, point } = params;
  // Decides the title and the toast; whether the server is asked to edit or to create depends on
  // the id that send receives.
  const isNew = point === undefined;
  // The form state is the bare string here, so setText takes the whole new text, not a partial
  // change.
  const [text, setText] = useForm(navigation, point?.name ?? "");
  // Reads the check points of this item again and compares them by name, the same key under which
  // save hands over the text.
  const store = useSendOnce<{ name: string }>(async ({ sent }) => {
    const { checkPoints } = await libraryStore.getHiddenDangerCheckItem(itemId);
    return alike(itemsOf(checkPoints), sent, ["name"]);
  });
  useTitle(isNew ? "新增检查点" : "编辑检查点");
  const save = async () => {
    if (!passes([[!text.trim(), "请完善信息"]])) return;
    // The common return type lets one function cover both calls, whose result is used merely as a
    // sign of success.
    const send = (stored?: string): Promise<object> =>
      stored
        ? libraryStore.hiddenDangerCheckPointEdit(itemId, stored, text)
        : libraryStore.hiddenDangerCheckPointCreate(itemId, text);
    if (!(await store({ name: text }, send, point?.id))) return;
    showToast(isNew ? "创建成功" : "编辑成功");
    navigation.goBack();
  };
  return (
    <EditorPage text="确定" onSubmit={save}>
      <PanelTextArea
        title="检查点"
        autoFocus
        placeholder="请输入"
        value={text}
        onChangeText={setText}
      />
    </EditorPage>
  );
}
