import { type Context, defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import { type DangerousTypeRow, type DangerousWorkRow, seedDangerousWorks } from "./records";

const typeOf = (work: DangerousWorkRow, _: unknown, { db }: Context) =>
  db.of("dangerousTypes").get(work.typeId) ?? null;

const unitsOf = (work: DangerousWorkRow, _: unknown, { db }: Context) =>
  work.unitEngineerIds.flatMap((id) => db.of("breakdown").get(id) ?? []);

export default defineArea({
  after: ["project", "safety"],
  seed: seedDangerousWorks,

  query: {
    getDangerousEngineer: ({ id }, { db }) => db.of("dangerousWorks").get(id) ?? null,
    getDangerousEngineers: ({ projectId, name, finishFlag, scaleFlag, unitEngineerId }, { db }) =>
      db
        .of("dangerousWorks")
        .filter((work) => work.projectId === projectId)
        .filter((work) => !name || work.name.includes(name))
        .filter(
          (work) => !finishFlag || (work.status === "ProcessEnd") === (finishFlag === "Finish"),
        )
        .filter((work) => !scaleFlag || work.isOverScale === (scaleFlag === "Over"))
        .filter((work) => !unitEngineerId || work.unitEngineerIds.includes(unitEngineerId)),
    getDangerousEngineerTypes: ({ projectId, pageable }, { db }) =>
      pageOf(
        db.of("dangerousTypes").filter((type) => type.projectId === projectId),
        pageable,
      ),
    getDangerousEngineerTypeContents: ({ engineerId, pageable }, { db }) => {
      const work = db.of("dangerousWorks").get(engineerId);
      const items = db.of("dangerousTypes").get(work?.typeId)?.checkItems ?? [];
      const contents = items.flatMap((item) =>
        item.checkPoints.map((point) => ({
          itemId: item.id,
          itemName: item.name,
          name: point.name,
          isOnSite: point.isOnSite,
        })),
      );
      return pageOf(contents, pageable);
    },
  },

  types: {
    DangerousEngineerType: {
      checkItemNum: (type: DangerousTypeRow) => type.checkItems.length,
      checkPointNum: (type: DangerousTypeRow) =>
        type.checkItems.flatMap((item) => item.checkPoints).length,
    },
    DangerousEngineer: {
      dangerousEngineerType: typeOf,
      hiddenDanger: typeOf,
      hiddenDangerName: (work: DangerousWorkRow, args, context) =>
        typeOf(work, args, context)?.name,
      hiddenEngineerName: (work: DangerousWorkRow, args, context) =>
        typeOf(work, args, context)?.name,
      unitEngineers: unitsOf,
      unitEngineer: (work: DangerousWorkRow, args, context) => unitsOf(work, args, context)[0],
      buildOrg: (work: DangerousWorkRow, _, { db }) =>
        db.of("projectOrgs").get(work.buildOrgId) ?? null,
      accidents: (work: DangerousWorkRow, args, context) => typeOf(work, args, context)?.accidents,
      measures: (work: DangerousWorkRow, args, context) => typeOf(work, args, context)?.measures,
    },
  },
});
