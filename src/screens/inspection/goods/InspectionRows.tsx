/*
 * Draws the entry status, the ticks for the two kinds of inspection and a row for each inspection.
 * The status decides whether inspections are offered, a tick adds the missing ones through
 * tickInspections, and a press opens the form for one. That form gets the inspection merged with
 * the goods and hands its result back into the same position of the list.
 */
import { PanelButtonCell, PanelCheckBox, PanelOption } from "@/components/form";
import { EnterStatusMap, ExamineStatusMap } from "@/components/maps";
import { askFirst, PartRow } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { timeTransform } from "@/core/utils/dates";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import { formRouteOf, InspectType } from "../samples/inspectEnums";
import type { InspectFields } from "../samples/inspectFields";
import type { GoodsForm } from "./GoodsForm";
import { inspectOf, isInspected, tickInspections } from "./goodsFields";

/** Whether the goods were let in, and what is inspected of them. */
export function InspectionRows({ record }: { record: GoodsForm }) {
  const navigation = useNavigation();
  const { form } = record;

  // A status other than "WaitInspect" is set at once and turns inspection on. "WaitInspect" clears
  // the inspections, so that change waits in the callback given to askFirst.
  const chooseStatus = (enterStatus: string) => {
    // Without this, choosing "WaitInspect" a second time would ask again about clearing.
    if (enterStatus === form.enterStatus) return;
    if (enterStatus !== "WaitInspect") {
      record.set({ enterStatus, isInspection: true });
      return;
    }
    // The rows below are drawn from inspects whatever isInspection says, so the list has to be
    // emptied along with the ticks.
    const none = { isInspection: false, isWitness: false, isParallel: false, inspects: [] };
    askFirst("是否清除检验单？", () => record.set({ enterStatus, ...none }));
  };
  // The check boxes may hand over undefined, which the defaults turn into false. Without a model
  // nothing is ticked, only a hint is shown, as an inspection takes its models and unit from the
  // goods.
  const tick = (isWitness = false, isParallel = false) => {
    if (form.models.length === 0) showToast("请完善物料明细");
    else record.set(tickInspections(form, { isWitness, isParallel }, record.scope));
  };
  // An inspection that was never opened has an empty sampleTime and gets the present time here.
  // That time reaches the record only if the form hands it back.
  const open = (inspect: InspectFields, index: number) => {
    const sampleTime = inspect.sampleTime || timeTransform(new Date());
    navigation.navigate(formRouteOf(inspect.inspectType), {
      start: { ...inspectOf(inspect, form), sampleTime },
      scope: record.scope,
      handBack: (changed) => record.set({ inspects: record.form.inspects.with(index, changed) }),
    });
  };

  return (
    <>
      <PanelOption
        title="进场状态"
        required
        pageTitle="选择进场状态"
        options={EnterStatusMap}
        value={form.enterStatus}
        onChoose={chooseStatus}
      />
      {form.isInspection && (
        <PanelCheckBox
          title="检验单"
          checkOptions={[
            { id: "Witness", label: "见证检验", value: form.isWitness },
            { id: "Parallel", label: "平行检验", value: form.isParallel },
          ]}
          change={([witness, parallel]) => tick(witness?.value, parallel?.value)}
        />
      )}
      {form.inspects.map((inspect, index) => {
        const { inspectType, status } = inspect;
        // Judged with the present goods, so a change to their name or models can alter what a row
        // shows. An incomplete inspection shows "待完善" instead of its own status.
        const isComplete = isInspected(inspect, form);
        return (
          <PartRow
            // biome-ignore lint/suspicious/noArrayIndexKey: new inspections have no id yet
            key={index}
            removeLabel={`移除${getListLabel(inspectType, InspectType)}`}
            badge={
              <PanelButtonCell
                isSolid
                text={inspectType === "Witness" ? "见证" : "平行"}
                color={getListColor(inspectType, InspectType)}
              />
            }
            text={getListLabel(inspectType, InspectType)}
            state={isComplete ? getListLabel(status, ExamineStatusMap) : "待完善"}
            color={isComplete ? getListColor(status, ExamineStatusMap) : colors.deepOrange}
            onPress={() => open(inspect, index)}
            onDelete={() => record.set({ inspects: form.inspects.filter((_, at) => at !== index) })}
          />
        );
      })}
    </>
  );
}
