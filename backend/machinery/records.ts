/*
 * Defines how machines are stored and derives their movements and status from the entry time and
 * outList. A row stands for a batch of one or more machines, which can leave in parts. exited is
 * the base for statusOf, and the area's remaining quantities rest on it too. The seed gives each
 * project the same types with varying batches, and needs projects and members to be there first.
 */
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeRandom } from "../core/random";

interface MachineTypeRow {
  id: string;
  projectId: string;
  name: string;
}

export interface MachineRow {
  id: string;
  projectId: string;
  machineTypeId: string;
  name: string;
  brand: string;
  model: string;
  quantity: number;
  useFor: string;
  buildOrgId: string;
  recorderId: string;
  enterTime: string;
  remark: string;
  fileList: object[];
  /**
   * One entry per departure. The quantities together should not exceed the row's quantity; the
   * mutations for changes and departures see to that.
   */
  outList: { quantity: number; outTime: string; recorderId: string }[];
}

declare module "../core/database" {
  interface Records {
    machineTypes: MachineTypeRow;
    machines: MachineRow;
  }
}

/**
 * Gives 0 for an empty list, but needs the list to be there.
 */
export const exited = ({ outList }: MachineRow) =>
  outList.reduce((sum, { quantity }) => sum + quantity, 0);

/** When it came, and when some of it left. */
export const movesOf = ({ enterTime, recorderId, outList }: MachineRow) => [
  { time: enterTime, recorderId },
  ...outList.map(({ outTime, recorderId }) => ({ time: outTime, recorderId })),
];

export function statusOf(machine: MachineRow) {
  const gone = exited(machine);
  // For a quantity of 3, none gone is OnSpot, 1 or 2 gone is PartExit, and 3 gone is AllExit.
  if (gone === 0) return "OnSpot";
  return gone < machine.quantity ? "PartExit" : "AllExit";
}

const { pick, upTo } = makeRandom(16);

const DAY = 86_400_000;
const types: Record<string, [brand: string, model: string]> = {
  塔式起重机: ["中联重科", "TC6013"],
  施工升降机: ["中联重科", "SC200/200"],
  汽车吊: ["徐工", "XCT25"],
  挖掘机: ["三一", "SY215C"],
  混凝土泵车: ["三一", "SYM5230"],
  打桩机: ["徐工", "XR220D"],
  压路机: ["柳工", "CLG6122"],
};

/** The machines that have come to each project since its beginning. */
export function seedMachines(db: Database) {
  for (const { id: projectId } of db.of("projects").all()) {
    const members = db.of("members").filter((member) => member.projectId === projectId);
    const builder = db
      .of("projectOrgs")
      .find((org) => org.projectId === projectId && org.type === "CON");
    for (const [name, [brand, model]] of Object.entries(types)) {
      const { id: machineTypeId } = db.of("machineTypes").insert({ projectId, name });
      // When upTo gives 0 the type is left without machines.
      for (let count = upTo(4); count > 0; count -= 1) {
        // At least 1, so the single departure below fits: it empties a batch of 1 and leaves a
        // larger one partly on site.
        const quantity = 1 + upTo(3);
        const recorderId = pick(members).id;
        // Entry lies at least 20 days back, so a departure 15 days later is still in the past.
        const entered = Date.now() - (20 + upTo(200)) * DAY;
        // Sixteen characters keep the date and the time down to the minute.
        const outTime = localTime(entered + 15 * DAY).slice(0, 16);
        db.of("machines").insert({
          name: "",
          useFor: "主体结构施工",
          buildOrgId: builder?.id ?? "",
          enterTime: localTime(entered).slice(0, 16),
          remark: "",
          fileList: [],
          outList: upTo(3) === 0 ? [{ quantity: 1, outTime, recorderId }] : [],
          projectId,
          machineTypeId,
          brand,
          model,
          quantity,
          recorderId,
        });
      }
    }
  }
}
