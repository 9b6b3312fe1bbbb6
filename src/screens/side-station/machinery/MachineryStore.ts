/*
 * Wraps the machinery queries and mutations for the screens and keeps no data between calls. Lists
 * are unwrapped with itemsOf, and the exported types are derived from the query documents, so they
 * follow a change there. The two save methods both create or edit, depending on whether an id is
 * given, and resolve with the id in either case.
 */
import { alike } from "@/components/record/alike";
import graphClient from "@/core/data/GraphqlClient";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import {
  CreateMachineGql,
  CreateMachineTypeGql,
  DeleteMachineGql,
  DeleteMachineTypeGql,
  EditMachineTypeGql,
  GetMachineGql,
  GetMachineTypesGql,
  GetProjectBuildMachinesGql,
  GetSummariesGql,
  MachineOutGql,
  ModifyMachineGql,
} from "./machineryGql";

/**
 * NonNullable, since the answer may hold no entry; getProjectBuildMachine states that null
 * separately.
 */
export type Machine = NonNullable<ResultOf<typeof GetMachineGql>["getProjectBuildMachine"]>;
/**
 * A list row, with fewer fields than Machine: it has no remark, files or exits, for example.
 */
export type MachineSummary = ItemOf<
  ResultOf<typeof GetProjectBuildMachinesGql>["getProjectBuildMachines"]
>;
export type TypeSummary = ItemOf<
  ResultOf<typeof GetSummariesGql>["getProjectBuildMachineTypeSummarys"]
>;
export type MachineInput = VariablesOf<typeof CreateMachineGql>["form"];
export type MachineOut = VariablesOf<typeof MachineOutGql>["out"];

/** The machines that have come to a project's site, and left it. */
const machineryStore = {
  /** So many machines of each kind. */
  async getSummaries(projectId: string) {
    return itemsOf(await graphClient.ask(GetSummariesGql, { projectId, name: "" }));
  },

  async getMachines(projectId: string, machineTypeId: string) {
    // Only project and category vary here; the other conditions are sent empty.
    const query = { projectId, machineTypeId, status: "", name: "", buildOrgId: "" };
    return itemsOf(await graphClient.ask(GetProjectBuildMachinesGql, { query }));
  },

  async getTypes(projectId: string) {
    return itemsOf(await graphClient.ask(GetMachineTypesGql, { projectId, name: "" }));
  },

  /** Resolves with the id of the kind. */
  async saveType(projectId: string, name: string, id?: string) {
    // Tests for truthiness, so an empty id creates a category as well. The edit doesn't need the
    // server's answer, because the id is already known.
    if (id) {
      await graphClient.mutateWrap({ mutation: EditMachineTypeGql, variables: { id, name } });
      return id;
    }
    const answer = await graphClient.tell(CreateMachineTypeGql, { projectId, name });
    return answer?.id ?? "";
  },

  deleteType(id: string) {
    return graphClient.mutateWrap({ mutation: DeleteMachineTypeGql, variables: { id } });
  },

  /** An entry, or null once it has been deleted. */
  async getProjectBuildMachine(id: string): Promise<Machine | null> {
    const machine = await graphClient.ask(GetMachineGql, { id });
    // A deleted entry still arrives as an object with its `deleted` flag set. It becomes null
    // here, so callers have one case to handle.
    return machine?.deleted ? null : machine;
  },

  /** The entries that say the same as a new one. */
  async findSent(sent: MachineInput) {
    // Uses `this`, so findSent must be called on the store and not passed around as a bare
    // function.
    const machines = await this.getMachines(sent.projectId ?? "", sent.machineTypeId ?? "");
    // The query can't narrow by recorder, so the entries of other members are dropped here before
    // the comparison.
    const own = machines.filter(({ recorder }) => recorder?.memberId === sent.recorderId);
    return alike(own, sent, ["brand", "model", "quantity", "enterTime"]);
  },

  /** Resolves with the entry's id; a stored one keeps its project. */
  async saveMachine({ projectId, ...form }: MachineInput, id?: string, name?: string | null) {
    // `projectId` was split off in the signature, so the edit form goes without it; `name` travels
    // only with an edit.
    if (id) {
      const variables = { form: { ...form, id, name } };
      await graphClient.mutateWrap({ mutation: ModifyMachineGql, variables });
      return id;
    }
    // A new entry needs its project, so it is put back into the form.
    const answer = await graphClient.tell(CreateMachineGql, { form: { ...form, projectId } });
    return answer?.id ?? "";
  },

  projectBuildMachineOut(id: string, out: MachineOut) {
    return graphClient.mutateWrap({ mutation: MachineOutGql, variables: { id, out } });
  },

  projectBuildMachineDelete(id: string) {
    return graphClient.mutateWrap({ mutation: DeleteMachineGql, variables: { id } });
  },
};

export default machineryStore;
