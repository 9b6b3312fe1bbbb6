/*
 * Offers two ways to begin a patrol, with one work face or with several, and lists today's sheets
 * below. Both tiles open the same PatrolSheet screen and differ only in the isSingle parameter.
 */
import { useEffect } from "react";
import { Tiles } from "@/components/chrome";
import { DraftIcon, TodaysRecords } from "@/components/list";
import { useLoad } from "@/components/loading";
import pStore from "@/components/record/PStore";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { PatrolItem } from "./PatrolItem";
import patrolStore from "./PatrolStore";

/** The home of patrols: start one, and see today's. */
export default function Patrol({ navigation }: ScreenProps<"Patrol">) {
  const sheets = useLoad(async () => {
    const { unCommitPatrol, getProjectPatrolList } = await patrolStore.getPatrolSheetsToday();
    // The entries of unCommitPatrol come first. Either part of the answer may be missing, in which
    // case itemsOf is given undefined.
    return [...itemsOf(unCommitPatrol?.items), ...itemsOf(getProjectPatrolList?.items)];
  });

  // Runs once when the screen mounts and isn't awaited, so the tiles and the list don't wait for
  // it.
  useEffect(() => {
    // The forms opened from here need it; they ask again where it fails.
    pStore.getProjectInfo().catch(() => {});
  }, []);

  const start = (isSingle: boolean) => navigation.navigate("PatrolSheet", { isSingle });

  return (
    <>
      <DraftIcon draftType="Patrol" />
      <Tiles
        tiles={[
          { label: "单作业面", icon: "zuoyemian", press: () => start(true) },
          { label: "多作业面", icon: "zuoyemian_duo", press: () => start(false) },
        ]}
      />
      <TodaysRecords
        of={sheets}
        title="今日巡视"
        onMore={() => navigation.navigate("AllPatrolRecord")}
        emptyText="今日暂无巡视记录"
        renderItem={({ item }) => <PatrolItem navigation={navigation} item={item} />}
      />
    </>
  );
}
