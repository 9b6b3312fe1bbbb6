/*
 * Answers queries about a project's machines and their types, and lets members record arrivals,
 * departures and changes. The mutations first establish membership, through typeOf or machineOf
 * when they start from an id, and then change the stored row. How many machines have left is
 * worked out from outList whenever it is needed, so no separate counter or status has to be kept
 * in step. The list filter also serves the summaries and the check before a type is deleted.
 */
import { type Context, defineArea } from "../core/area";
import { isWithin } from "../core/days";
import { notFound, Refusal } from "../core/errors";
import { given } from "../core/given";
import { memberRef } from "../people/memberRef";
import { mustBelong, seen } from "../people/rights";
import { exited, type MachineRow, movesOf, seedMachines, statusOf } from "./records";

interface Query {
  projectId?: string;
  status?: string;
  buildOrgId?: string;
  machineTypeId?: string;
  startDate?: string;
  endDate?: string;
}

const typesOf = ({ db }: Context, projectId: string, name?: string) =>
  db
    .of("machineTypes")
    .filter((type) => type.projectId === projectId && (!name || type.name.includes(name)));

function typeOf(id: string, context: Context) {
  const type = context.db.of("machineTypes").get(id);
  if (!type) throw notFound("机械类别");
  // Called only for its refusal; the member it returns isn't needed.
  mustBelong(type.projectId, context);
  return type;
}

function machineOf(id: string, context: Context) {
  const machine = context.db.of("machines").get(id);
  if (!machine) throw notFound("机械进场记录");
  mustBelong(machine.projectId, context);
  return machine;
}

/** A name that the project doesn't have yet. */
function newName(projectId: string, name: string | undefined, context: Context) {
  // Trimming comes first, so a name of spaces counts as missing and outer spaces don't make a
  // taken name look new.
  const free = name?.trim();
  if (!free) throw new Refusal("NAME_MISSING", "请输入类别名称");
  if (typesOf(context, projectId).some((type) => type.name === free)) {
    throw new Refusal("NAME_TAKEN", "该类别已存在");
  }
  return free;
}

const listMachines = ({ db }: Context, query: Query) =>
  db
    .of("machines")
    .filter((machine) => {
      // Absent filters don't narrow the list, except projectId: without one nothing matches.
      const { projectId, status, buildOrgId, machineTypeId } = query;
      return (
        machine.projectId === projectId &&
        (!status || statusOf(machine) === status) &&
        (!buildOrgId || machine.buildOrgId === buildOrgId) &&
        (!machineTypeId || machine.machineTypeId === machineTypeId) &&
        movesOf(machine).some(({ time }) => isWithin(time, query))
      );
    })
    .sort((a, b) => b.enterTime.localeCompare(a.enterTime));

export default defineArea({
  after: ["project"],
  seed: seedMachines,
  behindIds: { machineType: "machineTypes" },

  query: {
    getProjectBuildMachineTypes: ({ projectId, name }, context) =>
      typesOf(context, projectId, name),
    getProjectBuildMachineTypeSummarys: ({ projectId, name }, context) =>
      typesOf(context, projectId, name).map((machineType) => {
        const machines = listMachines(context, { projectId, machineTypeId: machineType.id });
        // These add up machine counts, not records: records of 3 and 2 with one machine gone give
        // totalNum 5, exitNum 1 and onSpotNum 4.
        const totalNum = machines.reduce((sum, { quantity }) => sum + quantity, 0);
        const exitNum = machines.reduce((sum, machine) => sum + exited(machine), 0);
        return { machineType, totalNum, exitNum, onSpotNum: totalNum - exitNum };
      }),
    getProjectBuildMachines: ({ query }, context) => listMachines(context, query ?? {}),
    // A machine that can't be shown still gets an answer, marked as deleted, and has no outList;
    // the BuildMachine resolvers below allow for that.
    getProjectBuildMachine: ({ id }, context) =>
      seen(context.db.of("machines").get(id), context) ?? { id, deleted: true },
  },

  mutation: {
    projectBuildMacheTypeCreate: ({ projectId, name }, context) => {
      mustBelong(projectId, context);
      const row = { projectId, name: newName(projectId, name, context) };
      return context.db.of("machineTypes").insert(row);
    },
    projectBuildMacheTypeEdit: ({ id, name }, context) => {
      const type = typeOf(id, context);
      // An unchanged name skips the check, since newName would find this very type and refuse it
      // as taken.
      if (name !== type.name) type.name = newName(type.projectId, name, context);
      return type;
    },
    projectBuildMacheTypeDelete: ({ id }, context) => {
      const { projectId } = typeOf(id, context);
      // Machines that have wholly left count too, because no status is given. Otherwise their
      // records would point to a type that is gone.
      if (listMachines(context, { projectId, machineTypeId: id }).length > 0) {
        throw new Refusal("TYPE_IN_USE", "该类别下有机械记录，不能删除");
      }
      return context.db.of("machineTypes").delete(id);
    },
    projectBuildMachineCreate: ({ form }, context) => {
      mustBelong(form.projectId, context);
      // The form is spread over these defaults, so they fill only what it leaves out. outList must
      // be an array from the start, as exited reduces over it.
      const empty = { name: "", useFor: "", buildOrgId: "", remark: "", fileList: [], outList: [] };
      return context.db
        .of("machines")
        .insert({ ...empty, ...given(form) } as unknown as MachineRow);
    },
    projectBuildMachineModify: ({ form }, context) => {
      const machine = machineOf(form.id, context);
      // Keeps what has left within the total: with 2 of 3 gone, the quantity may drop to 2 but not
      // to 1.
      if (form.quantity < exited(machine)) throw new Refusal("TOO_FEW", "数量不能小于已退场数量");
      return Object.assign(machine, given(form));
    },
    projectBuildMachineOut: ({ id, out }, context) => {
      const machine = machineOf(id, context);
      const left = machine.quantity - exited(machine);
      // Written as a negation so that undefined and NaN are refused as well as zero and negative
      // numbers.
      if (!(out.quantity > 0)) throw new Refusal("NO_QUANTITY", "请输入数量");
      // Taking exactly the rest is allowed: with 1 of 3 gone, 2 may leave, and the status then
      // becomes AllExit.
      if (out.quantity > left) throw new Refusal("TOO_MANY", `在场数量仅剩${left}台`);
      // Nothing else needs updating, since status and remaining quantity are derived from this
      // list.
      machine.outList.push(out);
      return machine;
    },
    projectBuildMachineDelete: ({ id }, context) =>
      context.db.of("machines").delete(machineOf(id, context).id),
  },

  types: {
    BuildMachine: {
      // Stored rows don't carry this field, so they answer false.
      deleted: ({ deleted }: { deleted?: boolean }) => deleted ?? false,
      recorder: ({ recorderId }: MachineRow, _, { db }) => memberRef(db, recorderId),
      // A deleted answer has no outList, and statusOf would throw on it; null is given instead.
      status: (machine: MachineRow) => (machine.outList ? statusOf(machine) : null),
      unOutQuantity: (machine: MachineRow) =>
        machine.outList ? machine.quantity - exited(machine) : null,
    },
    BuildMachineOut: {
      recorder: ({ recorderId }: { recorderId: string }, _, { db }) => memberRef(db, recorderId),
    },
  },
});
