/*
 * Collects the outcome of a check, a remark and photos, and sends them as a new trace of one
 * problem. `useForm` holds the entries; `submit` runs the rules, sends through `store` and closes
 * the page only when that succeeds. One flag, `required`, drives both the mark on the picture
 * field and the rule behind it.
 */
import { StyleSheet, View } from "react-native";
import { CustomButton } from "@/components/basic";
import { needsPicture } from "@/components/detail/problemForms";
import { PanelRadio, PanelTextArea } from "@/components/form";
import { ProblemStatusMap } from "@/components/maps";
import { PanelMultiImage, photoList, toFileInfo, type UploadItem } from "@/components/media";
import { FormScroll, passes } from "@/components/record";
import { alike, numbered } from "@/components/record/alike";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import problemStore, { type Trace } from "./ProblemStore";

/**
 * The outcome starts as Processing, so no picture is demanded until Resolved is picked.
 */
const emptyForm = { checkStatus: "Processing", desc: "", pics: [] as readonly UploadItem[] };

/** What a look at the rectification of a problem has shown. */
export default function IssueCreateResult({
  navigation,
  params,
}: ScreenProps<"IssueCreateResult">) {
  const { id, type, checkUserId } = params;
  const [form, change] = useForm(navigation, emptyForm);
  const { checkStatus, desc, pics } = form;
  /** No look can be changed: other words are another one. */
  const store = useSendOnce<Trace>(async ({ sent, isWhole }) => {
    // Without `isWhole` the problem isn't read, and the comparison runs over no traces at all.
    const problem = isWhole ? await problemStore.getProjectProblemSheet(id) : null;
    // Another member may have left the same outcome and remark, so only the traces of this one are
    // compared with what was sent.
    const own = itemsOf(problem?.traces).filter(({ checkUser }) => checkUser?.id === checkUserId);
    return numbered(alike(own, sent, ["checkStatus", "desc"]));
  });
  // Both conditions must hold: a problem still in progress can be recorded without a photo,
  // whatever its type.
  const required = checkStatus === "Resolved" && needsPicture(type);

  const submit = async () => {
    // A rule is a condition that is true when it is broken, with its message. Resolved with 0
    // pictures, for a type that needs them, stops here.
    const rules = [[required && pics.length === 0, "请上传图片"]] as const;
    if (!passes(rules)) return;
    const trace = { pics: toFileInfo(pics), checkStatus, desc, checkUserId };
    // A falsy answer leaves the page open with everything that was entered, so the toast and the
    // way back have to come after it.
    if (!(await store(trace, () => problemStore.projectProblemTrace(id, trace)))) return;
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
