/*
 * Edits one check point on a page of its own and hands it to the caller's callback once it is
 * confirmed. The form starts from the point in the route params, and the fields change only this
 * form until submit passes it on. The name can be typed or taken from suggestions that the store
 * finds for the project.
 */
import { IconButton } from "@/components/basic";
import { PanelRadio, PanelTextArea, passedOrNot } from "@/components/form";
import { EditorPage, passes, Suggested } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import lotAcceptStore from "./LotAcceptStore";
import { type CheckPoint, masterOrNot } from "./worksFields";

/** One point that is checked of works. */
export default function AcceptManualPoint({
  navigation,
  params,
}: ScreenProps<"AcceptManualPoint">) {
  const { projectId, cb } = params;
  const [point, change] = useForm<CheckPoint>(navigation, params.form);
  const submit = () => {
    // Each rule pairs a failing condition with its message. The two choices are tested for being
    // boolean and not for being truthy, since false is a real answer: an isPass of null fails
    // here, one of false goes through.
    const isComplete = passes([
      [typeof point.isMaster !== "boolean", "请完善检查点类型"],
      [!point.name, "请完善检查点内容"],
      [typeof point.isPass !== "boolean", "请完善检查结果"],
    ]);
    if (!isComplete) return;
    // The whole point goes back, not only its changes. The caller decides whether it is added or
    // replaces another.
    cb(point);
    navigation.goBack();
  };
  const openLibrary = () =>
    navigation.navigate("InspectInGlobal", { name: point.name, projectId, selectMode: "" });
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelRadio
        title="类型"
        required
        radioOptions={masterOrNot}
        value={point.isMaster}
        change={(isMaster) => change({ isMaster })}
      />
      <Suggested
        text={point.name}
        onChange={(name) => change({ name })}
        search={(text) => lotAcceptStore.lotHisCheckPoint(projectId, text)}
      >
        {({ onChangeText, onFocus }) => (
          <PanelTextArea
            title="检查内容"
            required
            placeholder="请输入"
            value={point.name}
            onChangeText={onChangeText}
            onFocus={onFocus}
            rightNodes={
              <IconButton
                name="wode_bangzhu"
                label="查看检查标准"
                size={getPixel(17)}
                color={colors.accent}
                onPress={openLibrary}
              />
            }
          />
        )}
      </Suggested>
      <PanelRadio
        title="检查结果"
        required
        radioOptions={passedOrNot}
        value={point.isPass}
        change={(isPass) => change({ isPass })}
      />
      <PanelTextArea
        title="备注"
        placeholder="请输入备注"
        value={point.desc}
        onChangeText={(desc) => change({ desc })}
      />
    </EditorPage>
  );
}
