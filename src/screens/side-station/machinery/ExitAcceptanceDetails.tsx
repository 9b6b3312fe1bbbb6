import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { PanelButton, PanelDatetime, PanelInput, PanelSelect } from "@/components/form";
import { FormScroll, passes, singleRequest } from "@/components/record";
import { useLeaveCheck } from "@/components/record/useLeaveCheck";
import type { ScreenProps } from "@/core/navigation/navigation";
import { type ProjectScope, projectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import machineryStore from "./MachineryStore";

const nothing = { quantity: "", outTime: "", recorderId: "", recorderName: "" };

function newExit({ memberId, memberName }: ProjectScope) {
  const outTime = formatDate(new Date(), "yyyy-MM-dd hh:mm");
  return { quantity: "", outTime, recorderId: memberId, recorderName: memberName };
}

/** Records that machines have left the site. */
export default function ExitAcceptanceDetails({
  navigation,
  params,
}: ScreenProps<"ExitAcceptanceDetails">) {
  const { id } = params;
  const scope = projectScope(params.project);
  const [exit, setExit] = useState(() => newExit(scope));
  useLeaveCheck(navigation, exit.quantity !== "");
  const [request] = useState(singleRequest);
  const change = (fields: Partial<typeof exit>) => setExit((now) => ({ ...now, ...fields }));
  useHeaderAction(navigation, "重置", () => {
    setExit(nothing);
    showToast("重置成功");
  });

  const chooseRecorder = () =>
    navigation.push("RadioProjectContact", {
      projectId: scope.projectId,
      memberValue: [{ id: exit.recorderId }],
      confirm: ([member]) => {
        if (!member) return showToast("必须选择一位成员");
        change({ recorderId: member.id ?? "", recorderName: member.name ?? "" });
        navigation.navigate("ExitAcceptanceDetails", params, navigation.key);
      },
    });
  const submit = async () => {
    const isComplete = passes([
      [!Number(exit.quantity), "请输入数量"],
      [!exit.outTime, "请选择时间"],
      [!exit.recorderId, "请选择人员"],
    ]);
    if (!isComplete) return;
    const { outTime, recorderId } = exit;
    const out = { quantity: Number(exit.quantity), outTime, recorderId };
    if (!(await request(() => machineryStore.projectBuildMachineOut(id, out), "提交中"))) return;
    showToast("新增退场信息成功");
    emit("refreshList");
    navigation.goBack();
  };

  return (
    <View style={styles.page}>
      <FormScroll>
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
        <PanelSelect title="登记人" required value={exit.recorderName} onPress={chooseRecorder} />
      </FormScroll>
      <PanelButton btnText="提交" onSubmit={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
