/*
 * Takes the quantity, time and recorder of one exit and books it against the machinery entry named
 * by the route's id. The form starts with the current time and the member from the scope. On
 * submit the values are checked, turned into the mutation's shape and passed through the send-once
 * hook, which compares them with the exits already stored. The message that comes back decides
 * whether the screen closes.
 */
import { useHeaderAction } from "@/components/chrome";
import { PanelDatetime, PanelInput } from "@/components/form";
import { FormPage, MemberRow, passes } from "@/components/record";
import { alike, numbered } from "@/components/record/alike";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { type ProjectScope, projectScope } from "@/core/session/scope";
import { formatDate } from "@/core/utils/dates";
import { showToast } from "@/platform/toast";
import machineryStore, { type MachineOut } from "./MachineryStore";

/**
 * Resetting clears the prefilled time and recorder too, so all three values must be entered again
 * before submit goes through.
 */
const nothing = { quantity: "", outTime: "", recorder: { id: "", name: "" } };

function newExit({ memberId, memberName }: ProjectScope) {
  const outTime = formatDate(new Date(), "yyyy-MM-dd hh:mm");
  return { quantity: "", outTime, recorder: { id: memberId, name: memberName } };
}

/** Records that machines have left the site. */
export default function ExitAcceptanceDetails({
  navigation,
  params,
}: ScreenProps<"ExitAcceptanceDetails">) {
  const { id } = params;
  // The detail screen passes the scope of the machine's own project; without it the current
  // project's scope is used.
  const scope = params.scope ?? projectScope();
  const [exit, change, open] = useForm(navigation, newExit(scope));
  const store = useSendOnce<MachineOut>(async ({ sent }) => {
    const machine = await machineryStore.getProjectBuildMachine(id);
    // The query asks for no id on the rows of outList, so the matches are passed through
    // `numbered` first.
    return numbered(alike(itemsOf(machine?.outList), sent, ["quantity", "outTime"]));
  });
  useHeaderAction(navigation, "重置", () => {
    open(nothing, true);
    showToast("重置成功");
  });

  const submit = async () => {
    // `!Number(...)` stops an empty text, "0" and text that is no number, while "3" passes.
    const isComplete = passes([
      [!Number(exit.quantity), "请输入数量"],
      [!exit.outTime, "请选择时间"],
      [!exit.recorder.id, "请选择人员"],
    ]);
    if (!isComplete) return;
    const { quantity, outTime, recorder } = exit;
    const out = { quantity: Number(quantity), outTime, recorderId: recorder.id };
    // An exit can't be changed, and one more would take the machines away twice.
    const send = async (found?: string, isSame?: boolean) => {
      // A found exit is never sent again; if it differs from the form, the message says that the
      // earlier one was submitted.
      if (!found) await machineryStore.projectBuildMachineOut(id, out);
      return found && !isSame ? "上次填写的退场信息已提交" : "新增退场信息成功";
    };
    const message = await store.ask(out, send);
    // Without a message the screen stays open and keeps what was typed.
    if (!message) return;
    showToast(message);
    navigation.goBack();
  };

  return (
    <FormPage btnText="提交" onSubmit={submit}>
      <PanelInput
        title="退出数量"
        required
        numeric="int"
        placeholder="请输入退出数量"
        value={exit.quantity}
        onChangeText={(quantity) => change({ quantity })}
      />
      <PanelDatetime
        title="退出时间"
        required
        mode="datetime"
        value={exit.outTime}
        onSelect={(outTime) => outTime && change({ outTime })}
      />
      <MemberRow
        title="登记人"
        required
        projectId={scope.projectId}
        person={exit.recorder}
        change={(recorder) => change({ recorder })}
      />
    </FormPage>
  );
}
