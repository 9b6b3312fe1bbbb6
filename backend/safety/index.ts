import { defineArea } from "../core/area";
import { type CheckItem, type HiddenDangerRow, seedLibrary } from "./library";

export default defineArea({
  after: ["people"],
  seed: seedLibrary,

  query: {
    getHiddenDangers: ({ projectId, name }, { db }) =>
      db
        .of("hiddenDangers")
        .filter((danger) => danger.projectId === projectId)
        .filter((danger) => !name || danger.name.includes(name)),
    getProjectDangerSourceList: ({ projectId, name, isGreat }, { db }) =>
      db
        .of("dangerSources")
        .filter((source) => source.projectId === projectId)
        .filter((source) => !name || source.name.includes(name))
        .filter((source) => typeof isGreat !== "boolean" || source.isGreat === isGreat),
  },

  types: {
    HiddenDangerType: {
      checkItemNum: (danger: HiddenDangerRow) => danger.checkItems.length,
      checkPointNum: (danger: HiddenDangerRow) =>
        danger.checkItems.flatMap((item) => item.checkPoints).length,
    },
    HiddenDangerCheckItem: { pointNum: (item: CheckItem) => item.checkPoints.length },
  },
});
