/*
 * Adds a check point to a project's library or changes one that is there. The load prepares a
 * form, either blank or filled from the stored point, and PointEditor is mounted only once that
 * form exists, so its state starts from the right values. Submitting runs the checks, then the
 * send-once helper, which is given a lookup of similar points and a save function that creates or
 * edits. The screen closes only after a result has come back.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, RemoveButton } from "@/components/basic";
import { useTitle } from "@/components/chrome";
import { PanelInput, PanelRadio, PanelTextArea, PanelTitle, yesOrNo } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { EditorPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { DeletedView } from "@/components/record/DeletedView";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { lawTitle } from "../lawTitle";
import qualityPointStore from "../standards/QualityPointStore";
import { type PointForm, pointChecks, toChangedPoint, toPointForm } from "./pointForm";

type Props = ScreenProps<"InspectionCheckPoint">;

/** A check point of the project's library, new or to be changed. */
export default function InspectionCheckPoint({ navigation, params }: Props) {
  // For a stored point, type and isMaster from the route are not used, and categoryId only stands
  // in where the point has no pointId of its own. For a new point all three go into the blank
  // form.
  const { id, categoryId, type = "", isMaster = false } = params;
  useTitle(id ? "编辑检查点" : "添加检查点");
  // There are three outcomes: no id gives the blank form, a point that is found gives its form,
  // and a null point leaves initial null, which shows the deleted view. A stored point brings the
  // id of its own project, which may differ from the one in appStore.
  const { data, frame } = useLoad(async () => {
    if (!id) return { initial: newPoint, projectId: appStore.projectId };
    const point = await qualityPointStore.getProjectQualityInspection(id);
    return { initial: point && toPointForm(point, categoryId), projectId: point?.project?.id };
  });
  const newPoint: PointForm = {
    name: "",
    materialType: "",
    checkMethod: "",
    links: [],
    content: "",
    categoryId,
    isMaster,
    type,
  };
  return (
    <TimeLoadingForPage {...frame}>
      {data?.initial ? (
        <PointEditor
          navigation={navigation}
          initial={data.initial}
          projectId={data.projectId ?? ""}
        />
      ) : (
        <DeletedView text="该检查点已删除" />
      )}
    </TimeLoadingForPage>
  );
}

function PointEditor({
  navigation,
  initial,
  projectId,
}: Pick<Props, "navigation"> & { initial: PointForm; projectId: string }) {
  const [form, change] = useForm(navigation, initial);
  const text = textsOf(form, change);
  // The type and category pick which stored points to fetch. The remaining fields are what those
  // points are compared with, the name being singled out for alike.
  const store = useSendOnce<PointForm>(async ({ sent: { type, categoryId, ...sent } }) => {
    const points = qualityPointStore.getProjectQualityInspectionList(projectId, type, categoryId);
    return alike(await points, sent, ["name"]);
  });
  const links = itemsOf(form.links);

  const save = (id?: string): Promise<object> => {
    // Creating takes neither an id nor links nor content. A new point starts with no links and
    // this page can only remove them, so nothing that the user entered is dropped here.
    const { id: _, links: __, content: ___, ...point } = form;
    // The id passed in decides, not form.id, and it overrides the form's own in what is sent.
    return id
      ? qualityPointStore.projectQualityInspectionEdit(toChangedPoint({ ...form, id }, projectId))
      : qualityPointStore.projectQualityInspectionCreate({ ...point, projectId });
  };
  const submit = async () => {
    // An incomplete form never reaches the store. A falsy result from the store leaves the page
    // open with the input still in it.
    if (!passes(pointChecks(form)) || !(await store(form, save, form.id))) return;
    showToast(form.id ? "编辑成功" : "创建成功");
    navigation.goBack();
  };
  // The material type shows under the same condition as pointChecks demands it; the two must
  // change together. Only linked chapters are listed, and one is removed by identity, so another
  // with the same id would stay.
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelTextArea title="检查内容" required placeholder="请输入" {...text("name")} />
      {form.type === "Material" && (
        <PanelInput title="材料类型" required placeholder="请输入" {...text("materialType")} />
      )}
      <PanelTextArea title="检查方法" placeholder="请输入" {...text("checkMethod")} />
      <PanelRadio
        title="是否主控项"
        radioOptions={yesOrNo}
        value={form.isMaster}
        change={(isMaster) => change({ isMaster })}
      />
      {links.length > 0 && <PanelTitle text="参考法规" />}
      {links.map((law) => (
        <View key={law.referLawId} style={[rowStyles.frame, rowStyles.line, styles.law]}>
          <RemoveButton
            label={`移除${law.name}`}
            onPress={() => change({ links: links.filter((other) => other !== law) })}
          />
          <CustomText
            accessibilityRole="link"
            style={styles.lawText}
            onPress={() => navigation.push("ReferLawDetail", { id: law.referLawId })}
          >
            {lawTitle(law)}
          </CustomText>
        </View>
      ))}
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  law: { gap: getPixel(10), paddingVertical: getPixel(10) },
  lawText: { flex: 1, minWidth: 0, fontSize: getPixel(15), color: colors.accent },
});
