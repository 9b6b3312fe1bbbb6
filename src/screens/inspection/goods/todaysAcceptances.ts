/*
 * Puts today's goods sheets, lot acceptances and machine entries into one list. The three reads
 * run side by side, then each item is wrapped with its kind and a time under one common name, so
 * that sorting needn't know where it came from. If lots or machines fail to load, their share is
 * an empty list and the others still appear.
 */
import graphClient from "@/core/data/GraphqlClient";
import { type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { getDayTime, toDate } from "@/core/utils/dates";
import { GetProjectBuildMachinesGql } from "@/screens/side-station/machinery/machineryGql";
import lotAcceptStore, { type LotAcceptSummary } from "../works/LotAcceptStore";
import siteAcceptStore, { type SiteAcceptSummary } from "./SiteAcceptStore";

export type MachineEntry = ItemOf<
  ResultOf<typeof GetProjectBuildMachinesGql>["getProjectBuildMachines"]
>;

/** What came to the site, or was accepted there. */
export type Acceptance =
  | { kind: "goods"; time: string; item: SiteAcceptSummary }
  | { kind: "works"; time: string; item: LotAcceptSummary }
  | { kind: "machine"; time: string; item: MachineEntry };

/**
 * Asks from the start date on and sets no end.
 */
async function todaysMachines() {
  const query = { projectId: appStore.projectId, startDate: getDayTime(0) };
  return itemsOf(await graphClient.ask(GetProjectBuildMachinesGql, { query }));
}

/** The newest first; what can't be read is left out. */
export async function todaysAcceptances() {
  const [goods, works, machines] = await Promise.all([
    siteAcceptStore.getTodaysSheets(),
    lotAcceptStore.getTodaysSheets(appStore.projectId).catch(() => []),
    todaysMachines().catch(() => []),
  ]);
  const all: Acceptance[] = [
    ...goods.map((item) => ({ kind: "goods" as const, time: item.enterTime ?? "", item })),
    ...works.map((item) => ({ kind: "works" as const, time: item.acceptTime ?? "", item })),
    ...machines.map((item) => ({ kind: "machine" as const, time: item.enterTime ?? "", item })),
  ];
  // Subtracting a's time from b's puts the later one first. The key joins kind and id because ids
  // of different kinds may be equal: id 7 gives "goods7" and "works7".
  return all
    .sort((a, b) => toDate(b.time).getTime() - toDate(a.time).getTime())
    .map((entry) => ({ ...entry, key: entry.kind + entry.item.id }));
}
