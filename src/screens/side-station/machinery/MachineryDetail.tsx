/*
 * Shows one machinery entry with its entry data and the list of its exits. The entry is loaded
 * first, then the scope of the project it belongs to, and that scope decides whether the user gets
 * the change, delete and add-exit actions. An entry that is gone leaves no data, and a notice
 * takes the place of the details.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { PanelDetailRow, PanelImageList } from "@/components/detail";
import { PanelCaption, PanelDivider, PanelTitle, ProjectWeather } from "@/components/form";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { MachineStatusMap } from "@/components/maps";
import { DeletedView } from "@/components/record/DeletedView";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import machineryStore, { type Machine } from "./MachineryStore";

/** Machines that came together: what they are, and which have left. */
export default function MachineryDetail({ navigation, params }: ScreenProps<"MachineryDetail">) {
  const { id, board } = params;
  // Resolves with null for a deleted entry, because `machine &&` stops before the scope is read.
  // That null is what leads to DeletedView below.
  const { data, frame } = useFreshLoad(async () => {
    const machine = await machineryStore.getProjectBuildMachine(id);
    // The two requests can't run side by side: the project's id is known only from the machine.
    // The scope is that of the machine's project, which needn't be the one currently open.
    return machine && { machine, scope: await readProjectScope(machine.project?.id) };
  }, id);
  // Changes need a member id in the machine's project and a visit that didn't come from a board.
  // Adding an exit needs one thing more: a status other than AllExit, since nothing is left to
  // take away after that.
  const mayChange = Boolean(data?.scope.memberId) && board === undefined;

  const remove = useDeletion(() => machineryStore.projectBuildMachineDelete(id), {
    toast: "删除退场信息成功",
  });
  const edit = () => navigation.navigate("AddAndEditMachinery", { id });
  // The keys are the menu's labels and the values their handlers; null stands for no menu at all.
  useHeaderMenu(navigation, mayChange ? { 修改: edit, 删除: remove } : null);

  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <ScrollView>
          <Details machine={data.machine} />
          <PanelDivider />
          <PanelCaption
            title="退场信息"
            add={mayChange && data.machine.status !== "AllExit"}
            onPress={() => navigation.navigate("ExitAcceptanceDetails", { id, scope: data.scope })}
          />
          <Exits machine={data.machine} />
        </ScrollView>
      ) : (
        <DeletedView text="机械进退场已删除" />
      )}
    </TimeLoadingForPage>
  );
}

/**
 * Lays out the entry's fields in fixed order. Many are optional in the answer, hence the `?.` on
 * nested objects. The weather is asked for by project and entry time, and the status code is
 * turned into its label through MachineStatusMap.
 */
const Details = ({ machine }: { machine: Machine }) => (
  <>
    <ProjectWeather id={machine.project?.id} date={machine.enterTime} />
    <PanelDetailRow label="施工单位" value={machine.buildOrg?.companyName} />
    <PanelDetailRow label="登记人" value={machine.recorder?.name} />
    <PanelTitle text="品牌信息" />
    <PanelDetailRow label="机械类别" value={machine.machineType?.name} />
    <PanelDetailRow label="设备品牌" value={machine.brand} />
    <PanelDetailRow label="设备型号" value={machine.model} />
    <PanelDetailRow label="设备数量" value={machine.quantity} />
    <PanelDivider />
    <PanelDetailRow label="进场状态" value={getListLabel(machine.status, MachineStatusMap)} />
    <PanelDetailRow label="进场时间" value={machine.enterTime} />
    <PanelDetailRow label="用途" value={machine.useFor} />
    <PanelDetailRow label="备注" value={machine.remark} />
    <PanelImageList files={itemsOf(machine.fileList)} />
  </>
);

/**
 * Draws one block for each exit, in the order in which outList holds them.
 */
const Exits = ({ machine }: { machine: Machine }) => {
  const exits = itemsOf(machine.outList);
  if (exits.length === 0) return <CustomText style={styles.nothing}>暂无退场信息</CustomText>;
  // The exits come without an id, so the position serves as key. The blocks keep no state of their
  // own, so a shifted position only redraws them.
  return exits.map(({ quantity, recorder, outTime }, index) => (
    <View key={String(index)} style={styles.exit}>
      <CustomText style={styles.quantity}>退场数量: {quantity}</CustomText>
      <View style={styles.line}>
        <CustomText style={styles.note}>登记人:{recorder?.name}</CustomText>
        <CustomText style={styles.note}>{outTime}</CustomText>
      </View>
    </View>
  ));
};

const styles = StyleSheet.create({
  nothing: {
    padding: getPixel(24),
    textAlign: "center",
    fontSize: getPixel(14),
    color: colors.textSecond,
    backgroundColor: colors.white,
  },
  exit: {
    gap: getPixel(6),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { flexDirection: "row", alignItems: "baseline", justifyContent: "space-between" },
  quantity: { fontSize: getPixel(15), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
});
