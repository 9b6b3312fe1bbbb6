import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomButton } from "@/components/basic";
import { needsPicture } from "@/components/detail/problemForms";
import { PanelRadio, PanelTextArea } from "@/components/form";
import { ProblemStatusMap } from "@/components/maps";
import { PanelMultiImage, photoList, toFileInfo, type UploadItem } from "@/components/media";
import { FormScroll, passes } from "@/components/record";
import { actOnce, isAfter } from "@/components/record/sendOnce";
import { useForm } from "@/components/record/useForm";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import problemStore, { type Trace } from "./ProblemStore";

const emptyForm = { checkStatus: "Processing", desc: "", pics: [] as readonly UploadItem[] };

/** What a look at the rectification of a problem has shown. */
export default function IssueCreateResult({
  navigation,
  params,
}: ScreenProps<"IssueCreateResult">) {
  const { id, type, checkUserId } = params;
  const [form, change] = useForm(navigation, emptyForm);
  const { checkStatus, desc, pics } = form;
  const write = useWrite();
  /** A look whose answer was lost may be there: it is the problem's last one then. */
  const [sendTrace] = useState(() =>
    actOnce<Trace>(async ({ sent, at, isWhole }) => {
      const problem = isWhole ? await problemStore.getProjectProblemSheet(id) : null;
      const last = problem?.traces?.at(-1);
      const isSame = last?.checkStatus === sent.checkStatus && last?.desc === sent.desc;
      return isSame && isAfter(last?.time, at);
    }),
  );
  const required = checkStatus === "Resolved" && needsPicture(type);

  const submit = async () => {
    const rules = [[required && pics.length === 0, "请上传图片"]] as const;
    if (!passes(rules)) return;
    const trace = { pics: toFileInfo(pics), checkStatus, desc, checkUserId };
    const send = () => problemStore.projectProblemTrace(id, trace);
    if (!(await write(() => sendTrace(trace, send)))) return;
    showToast("提交成功");
    navigation.goBack();
  };
  return (
    <>
      <FormScroll>
        <PanelRadio
          title="检查结果"
          required
          radioOptions={ProblemStatusMap}
          value={checkStatus}
          change={(value) => change({ checkStatus: value })}
        />
        <PanelTextArea
          title="备注"
          placeholder="请输入问题描述"
          value={desc}
          onChangeText={(text) => change({ desc: text })}
        />
        <PanelMultiImage
          title="现场图片"
          type="photo"
          required={required}
          hideInput
          {...photoList(pics, (next) => change((now) => ({ pics: next(now.pics) })))}
        />
      </FormScroll>
      <View style={styles.bar}>
        <CustomButton text="提交" onPress={submit} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { padding: getPixel(12), alignItems: "center", backgroundColor: colors.white },
});
