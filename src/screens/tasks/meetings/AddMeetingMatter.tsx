/*
 * Edits one follow-up item of a meeting in a form of its own and hands the finished item back
 * through the onOk callback from the route params. Nothing is sent to the server on submit: the
 * caller puts the item into its own list. The person in charge comes back from a contact picker by
 * a similar callback.
 */
import { PanelInput, PanelRadio, PanelSelect, PanelTextArea } from "@/components/form";
import { matterStatusMap } from "@/components/maps";
import { PanelMultiImage, photoList, type UploadItem } from "@/components/media";
import { EditorPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import type { MeetingMatter } from "./meetingFields";

const newMatter: MeetingMatter = {
  matter: "",
  userName: "",
  status: "NotStart",
  remark: "",
  attaches: [],
};

/** One matter that a meeting leaves to be followed up. */
export default function AddMeetingMatter({ navigation, params }: ScreenProps<"AddMeetingMatter">) {
  const { projectId, currentItem, onOk } = params;
  // An item with an empty matter text is treated like no item at all, and the form then starts
  // blank with the status NotStart.
  const [form, change] = useForm(navigation, currentItem?.matter ? currentItem : newMatter);
  const text = textsOf(form, change);
  // Takes an updater rather than a list, so the next files are worked out from the attaches that
  // change hands in, not from those this render saw.
  const changeFiles = (next: (files: readonly UploadItem[]) => UploadItem[]) =>
    change((now) => ({ attaches: next(now.attaches) }));

  const choosePerson = () =>
    navigation.push("RadioProjectContact", {
      projectId,
      confirm: ([member]) => {
        // Confirming with nobody picked keeps the earlier name. Only the name is stored, not the
        // contact's id.
        if (member) change({ userName: member.name ?? "" });
      },
    });
  const submit = () => {
    const isComplete = passes([
      [!form.matter.trim(), "事项不能为空"],
      [!form.userName, "负责人不能为空"],
    ]);
    if (!isComplete) return;
    onOk(form);
    navigation.goBack();
  };

  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelInput title="事项" required placeholder="请输入" {...text("matter")} />
      <PanelSelect
        title="负责人"
        required
        placeholder="请选择负责人"
        value={form.userName}
        onPress={choosePerson}
      />
      <PanelRadio
        title="状态"
        required
        radioOptions={matterStatusMap}
        value={form.status}
        change={(status) => change({ status })}
      />
      <PanelMultiImage title="图片" hideInput {...photoList(form.attaches, changeFiles)} />
      <PanelTextArea title="备注" placeholder="请输入" {...text("remark")} />
    </EditorPage>
  );
}
