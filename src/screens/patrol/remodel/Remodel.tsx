/*
 * Shows a tile for each kind of installation and, below the tiles, the records the store returns
 * for today. Pressing a tile opens the form with that kind and its title, while each record in the
 * list is handed to InstallItem, which decides between the form and the reading page. The board
 * parameter is passed on to the items unchanged.
 */
import type { GlyphName } from "@/components/basic";
import { Tiles } from "@/components/chrome";
import { TodaysRecords } from "@/components/list";
import { useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { InstallItem } from "./InstallItem";
import { installTitle } from "./installFields";
import remodelStore from "./RemodelStore";

const kinds: { installType: string; icon: GlyphName; color: string }[] = [
  { installType: "Device", icon: "shaunggai_shebei", color: colors.amber },
  { installType: "Pipe", icon: "shaunggai_guandao", color: colors.accent },
  { installType: "SurgeBox", icon: "shaunggai_tiaoyaxiang", color: colors.green },
];

/** The home of retrofit installations: write one down, and see today's. */
export default function Remodel({ navigation, params }: ScreenProps<"Remodel">) {
  const installs = useLoad(() => remodelStore.getTodayInstalls());
  // The rest pattern leaves icon and color in look, so installType reaches the press handler but
  // not the tile.
  const tiles = kinds.map(({ installType, ...look }) => {
    const label = installTitle(installType);
    const press = () => navigation.navigate("RemodelAdd", { installType, title: label });
    return { ...look, label, press };
  });
  return (
    <>
      <Tiles tiles={tiles} />
      <TodaysRecords
        of={installs}
        title="今日双代改造"
        onMore={() => navigation.navigate("RemodelList")}
        emptyText="今日暂无双代改造"
        renderItem={({ item }) => <InstallItem install={item} board={params.board} isToday />}
      />
    </>
  );
}
