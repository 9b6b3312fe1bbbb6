import { observer } from "mobx-react";
import { useEffect, useRef } from "react";
import { PanelDivider } from "@/components/form";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { FormPage, passes, useRequest } from "@/components/record";
import { askFirst } from "@/components/record/askFirst";
import { useLeaveCheck } from "@/components/record/useLeaveCheck";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { emit } from "@/core/utils/events";
import { Alert } from "@/platform/alert";
import { AuditForm } from "./AuditForm";
import { ChainSection } from "./ChainSection";
import { SheetInput } from "./SheetInput";

/** Attendance reads its cards again once the back end has dealt with the sheet. */
const SETTLE = 2000;

/** Asks for something: the form of an application, and who will decide on it. */
export default observer(function CompanyAuditForm({
  navigation,
  params,
}: ScreenProps<"CompanyAuditForm">) {
  // On a slow line the form may arrive twice, and the user has begun on the first.
  const opened = useRef<AuditForm | null>(null);
  const { data: form, frame } = useLoad(async () => {
    const read = await AuditForm.open(params);
    opened.current ??= read;
    return opened.current;
  });
  const request = useRequest();
  const write = useWrite({ reload: () => setTimeout(() => emit("refreshAditApply"), SETTLE) });
  useEffect(() => () => form?.approvers.stop(), [form]);
  useLeaveCheck(navigation, form?.isUnkept === true);

  const submit = async () => {
    if (!form) return;
    const { cardReply, workTime } = form;
    // The line may have failed when the times were chosen.
    if (cardReply?.isUnread) await request(() => cardReply.timeChanged());
    if (workTime?.blocked) await request(() => workTime.dateChanged());
    if (!passes(form.checks)) return;
    if (cardReply) {
      const { isTooLate, quota } = cardReply;
      if (isTooLate) {
        Alert.alert(
          "超出可补卡时间",
          `管理员设置只能提交${quota.replyDay === 0 ? "当天" : `${quota.replyDay}天内`}的补卡，请重新选择日期或者发起其他审批`,
          [{ text: "确定" }],
        );
        return;
      }
      if (!passes([[quota.surplusNum === 0, "本月补卡次数已用完"]])) return;
    }
    const last = await request.ask(async () => [await form.findLast()]);
    if (!last) return;
    const send = async () => {
      if (!(await write(() => form.submit()))) return;
      // A sheet that is sent again closes with its form.
      navigation.pop(form.isAgain ? 2 : 1);
    };
    const sendAnother = () => {
      form.beginAnother();
      send();
    };
    if (last[0]?.isWhole === false) {
      askFirst("修改前的申请已提交，确定再次提交？", sendAnother, "确定");
    } else send();
  };

  return (
    <TimeLoadingForPage {...frame}>
      {form ? (
        <FormPage btnText="提交" onSubmit={submit}>
          <Inputs form={form} />
          <ChainSection form={form} />
          <PanelDivider />
        </FormPage>
      ) : (
        <EmptyView text="当前表单未定义" />
      )}
    </TimeLoadingForPage>
  );
});

const Inputs = observer(({ form }: { form: AuditForm }) =>
  form.inputs.map((input) => <SheetInput key={input.title} form={form} input={input} />),
);
