/*
 * Reads a project's dangerous types, works and patrols of today once, then builds two views from
 * them: the units under each type, and today's counts, first for all types together and then for
 * one type at a time through the same helper. It only reads; the figures are worked out anew on
 * each call.
 */
import type { Database } from "../core/database";
import { today } from "../core/days";
import { listedPatrols, worksOf } from "../patrol/records";
import { findProblems } from "../problems/save";

/** A project's dangerous works, and what has happened on them today. */
export function overviewOf(db: Database, projectId: string) {
  const types = db.of("dangerousTypes").filter((type) => type.projectId === projectId);
  const works = db.of("dangerousWorks").filter((work) => work.projectId === projectId);
  const patrols = listedPatrols(db, projectId, true).filter(
    (patrol) => patrol.isCommit && patrol.startDate.slice(0, 10) === today(),
  );

  // Without a type each id passes, so the total takes a patrol that names at least one work. A
  // patrol on works of two types counts once in the total but once under either type, so the types
  // can add up to more than the total.
  const countsOf = (dangerTypeId?: string) => {
    const isOfType = (id: string | null | undefined) =>
      !dangerTypeId || db.of("dangerousWorks").get(id)?.typeId === dangerTypeId;
    // As the list asks for them that each count opens.
    const countProblems = (query: { startDate?: string; endDate?: string; status?: string }) =>
      findProblems(db, { projectId, isDangerous: true, type: "Security", dangerTypeId, ...query })
        .length;
    // Unresolved problems are asked for without dates, so those found on earlier days and still
    // open count as well.
    return {
      patrolNum: patrols.filter((patrol) => worksOf(patrol).some(isOfType)).length,
      problemNum: countProblems({ startDate: today(), endDate: today() }),
      unResolvedProblemNum: countProblems({ status: "Processing" }),
    };
  };
  // A work on two units gives two entries in `unitList` with the same status and place, while
  // `engineerNum` counts it once.
  return {
    typeNum: types.length,
    engineerNum: works.length,
    typeOverview: types.map(({ id, name }) => ({
      dangerTypeId: id,
      dangerTypeName: name,
      unitList: works
        .filter((work) => work.typeId === id)
        .flatMap(({ unitEngineerIds, status, location }) =>
          unitEngineerIds.map((unitId) => ({
            unitId,
            unitName: db.of("breakdown").get(unitId)?.name,
            status,
            location,
          })),
        ),
    })),
    todayOverview: {
      ...countsOf(),
      dangerTypeList: types.map(({ id, name }) => ({
        dangerTypeId: id,
        dangerTypeName: name,
        ...countsOf(id),
      })),
    },
  };
}
