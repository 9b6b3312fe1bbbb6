/*
 * Gives the entry to inspections: a tile for each kind that opens its form, and below them the
 * records of today. The tiles come from InspectType, and formRouteOf turns a kind into the route
 * of its form.
 */
import { Tiles } from "@/components/chrome";
import { DraftIcon, TodaysRecords } from "@/components/list";
import { useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { InspectSheetItem } from "./InspectSheetItem";
import inspectStore from "./InspectStore";
import { formRouteOf, InspectType } from "./inspectEnums";

/**
 * Looked up by the value of each InspectType entry, so a new kind needs an icon here too.
 */
const icons = {
  Witness: "s_shijianpingxingjianyan",
  Parallel: "s_cailiaojianzhengjianyan",
} as const;

/** A day's inspections: both kinds to begin, and what there is of today. */
export default function Examine({ navigation, params }: ScreenProps<"Examine">) {
  const sheets = useLoad(() => inspectStore.getTodaysSheets());
  const tiles = InspectType.map(({ value, label, color }) => ({
    icon: icons[value],
    // Goes without parameters, and a form without an id begins a new sheet.
    press: () => navigation.navigate(formRouteOf(value)),
    label,
    color,
  }));
  return (
    <>
      <DraftIcon draftType="Inspect" />
      <Tiles tiles={tiles} />
      <TodaysRecords
        of={sheets}
        title="今日检验"
        onMore={() => navigation.navigate("ExamineTaskList")}
        emptyText="暂无数据"
        renderItem={({ item }) => <InspectSheetItem item={item} board={params.board} />}
      />
    </>
  );
}
