/*
 * Builds the acceptance home: tiles that begin a new acceptance or lead to the machines, and below
 * them the records of today. Those records come as one mixed list from todaysAcceptances, in which
 * kind says what an entry is. EntryRow picks the matching row by that kind, and each row handles
 * its own opening.
 */
import type { GlyphName } from "@/components/basic";
import { Tiles } from "@/components/chrome";
import { DraftIcon, RecordRow, TodaysRecords } from "@/components/list";
import { useLoad } from "@/components/loading";
import { MachineStatusMap } from "@/components/maps";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { LotAcceptItem } from "../works/LotAcceptItem";
import { AcceptanceItem } from "./AcceptanceItem";
import {
  type Acceptance as Entry,
  type MachineEntry,
  todaysAcceptances,
} from "./todaysAcceptances";

/**
 * The third value goes to the form as acceptType and decides which kind of goods the new sheet is
 * for.
 */
const goodsTiles: readonly [label: string, icon: GlyphName, acceptType: string][] = [
  ["材料进场", "cailao", "Material"],
  ["构配件进场", "goupeijian", "Component"],
  ["设备进场", "shebei", "Equipment"],
];

/**
 * Only these two states have a colour of their own; another state, or none, falls back to the hint
 * colour in MachineItem.
 */
const machineColors: Record<string, string> = { OnSpot: colors.green, PartExit: colors.deepOrange };

/**
 * Brand and model make the title, and a missing one is left blank. A machine "OnSpot" shows its
 * label from MachineStatusMap in green.
 */
function MachineItem({ item }: { item: MachineEntry }) {
  const navigation = useNavigation();
  return (
    <RecordRow
      tag="施工机械"
      tagColor={colors.accent}
      title={`${item.brand ?? ""} ${item.model ?? ""}`}
      time={item.enterTime}
      people={`登记人:${item.recorder?.name ?? ""}`}
      state={getListLabel(item.status, MachineStatusMap)}
      stateColor={machineColors[item.status ?? ""] ?? colors.textHint}
      onPress={() => navigation.navigate("MachineryDetail", { id: item.id ?? "" })}
    />
  );
}

/**
 * Checking kind narrows the union, so each row gets the item type it expects. What is neither
 * goods nor works is drawn as a machine, so a further kind needs its own branch before the last
 * line.
 */
function EntryRow({ entry }: { entry: Entry }) {
  if (entry.kind === "goods") return <AcceptanceItem item={entry.item} />;
  if (entry.kind === "works") return <LotAcceptItem item={entry.item} />;
  return <MachineItem item={entry.item} />;
}

/** A day's acceptances: what can come to the site, and what there is of today. */
export default function Acceptance({ navigation }: ScreenProps<"Acceptance">) {
  const entries = useLoad(todaysAcceptances);
  // The three goods tiles open the same form and differ only in the acceptType they pass; the
  // machine tile is added apart because it leads to another screen.
  const tiles = goodsTiles.map(([label, icon, acceptType]) => ({
    press: () => navigation.navigate("AcceptMaterialCreate", { acceptType }),
    color: colors.green,
    label,
    icon,
  }));
  return (
    <>
      <DraftIcon draftType="SiteAccept" />
      <Tiles
        tiles={[
          ...tiles,
          {
            label: "施工机械",
            icon: "jixiejintuichang",
            color: colors.accent,
            press: () => navigation.navigate("MachineryHome"),
          },
        ]}
      />
      <TodaysRecords
        of={entries}
        title="今日验收"
        onMore={() => navigation.navigate("AllAcceptSheets")}
        emptyText="今日暂无验收记录"
        renderItem={({ item }) => <EntryRow entry={item} />}
      />
    </>
  );
}
