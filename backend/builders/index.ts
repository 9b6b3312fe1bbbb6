import { defineArea } from "../core/area";
import { makeName, makeRandom } from "../core/random";

export interface BuildChiefRow {
  id: string;
  projectId: string;
  name: string;
  mobile: string;
  buildOrgId: string;
  position: string;
  /** A position that the app's list doesn't know. */
  positionStr: string;
}

declare module "../core/database" {
  interface Records {
    buildChiefs: BuildChiefRow;
  }
}

const positions = [
  "ProjectManager",
  "SecurityManager",
  "TechnicalManager",
  "FullTimeSecurity",
  "QualityManager",
  "BuildWorker",
];

export default defineArea({
  after: ["project"],
  seed: (db) => {
    const random = makeRandom(27);
    for (const { id: projectId } of db.of("projects").all()) {
      const builder = db
        .of("projectOrgs")
        .find((org) => org.projectId === projectId && org.type === "CON");
      for (const [at, position] of positions.entries()) {
        db.of("buildChiefs").insert({
          name: makeName(random),
          mobile: String(13700000000 + Number(projectId) * 100 + at),
          buildOrgId: builder?.id ?? "",
          positionStr: "",
          projectId,
          position,
        });
      }
    }
  },
});
