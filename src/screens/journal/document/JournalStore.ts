/*
 * Turns the steps of a journal's life into GraphQL calls, picking the document by the journal's
 * kind. The documents differ from kind to kind, so the tables give them a common type and the
 * methods can index them with a plain kind. Partial tables stand for steps that some kinds lack.
 * The methods keep no journal themselves: whoever sends a change has to read it again to see the
 * new state.
 */
import type { TadaDocumentNode } from "gql.tada";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf, type VariablesOf } from "@/core/data/graphql";
import type { JournalKind, Period, ProjectJournal } from "../kinds";
import { auditGql, claimGql, commitGql, PersonalCommitGql, reportAuditGql } from "./flowGql";
import { allowOthersGql, deleteGql, regenerateGql, SignatureSettingsGql } from "./manageGql";
import { readGql } from "./readGql";

/**
 * Keeps the keys of T and lets each value be null, as the answers may have it.
 */
type Nullable<T> = { [K in keyof T]: T[K] | null };
type Person = Nullable<{ id: string; name: string }>;

/**
 * One shape for all kinds; the optional fields are those that a kind's query may leave out.
 */
export interface Journal {
  id: string | null;
  project: { id: string | null; myMember: { id: string | null } | null } | null;
  file: Nullable<{
    fileType: string;
    fileName: string;
    uri: string;
    previewUri: string;
    size: number;
  }> | null;
  /** Who claimed it; of a record sheet who committed it, of a personal log whose it is. */
  owner: Person | null;
  auditMember?: Person | null;
  status?: string | null;
  allowOtherEdit?: boolean | null;
  /** Personal logs have no state; they are committed or not. */
  isCommit?: boolean | null;
  date?: string | null;
  /** Older personal logs have texts in place of a document. */
  workContent?: string | null;
  workSummary?: string | null;
  tomorrowPlan?: string | null;
}

/**
 * The queries and mutations typed with this take nothing but an id.
 */
type ById<Answer> = TadaDocumentNode<Answer, { id: string }>;

const reads: Record<JournalKind, ById<{ journal: Journal | null }>> = readGql;
/**
 * A record sheet (site) has no entry here or among the deletions.
 */
const regenerations: Partial<Record<JournalKind, ById<{ done: unknown }>>> = regenerateGql;
const deletions: Partial<Record<JournalKind, ById<{ done: unknown }>>> = deleteGql;

/**
 * Taken from the keys of the mutations, so a kind added there is accepted here as well.
 */
export type Claimable = keyof typeof claimGql;
export type Shareable = keyof typeof allowOthersGql;
type Claimed = Period & { id: string | null };
const claims: Record<
  Claimable,
  TadaDocumentNode<{ journal: Claimed | null }, { id: string; acceptMemberId: string }>
> = claimGql;

export interface Verdict {
  id: string;
  auditMemberId: string;
  isPass: boolean;
  signatureUrl: string;
}

/**
 * The names under which a project's logConfigs list these kinds.
 */
const logTypes: Partial<Record<JournalKind, string>> = {
  day: "Day",
  patrol: "Patrol",
  security: "Security",
};

/** One journal: read, claimed, handed to its auditor, passed, written anew, deleted. */
export class JournalStore extends BaseStore {
  read(kind: JournalKind, id: string) {
    return this.graphClient.ask(reads[kind], { id });
  }

  async claim(kind: Claimable, id: string, acceptMemberId: string) {
    const variables = { id, acceptMemberId };
    return this.graphClient.tell(claims[kind], variables);
  }

  commit(kind: ProjectJournal, variables: VariablesOf<typeof commitGql.day>) {
    return this.graphClient.mutateWrap({ mutation: commitGql[kind], variables });
  }

  commitPersonalLog(form: VariablesOf<typeof PersonalCommitGql>["form"]) {
    return this.graphClient.mutateWrap({ mutation: PersonalCommitGql, variables: { form } });
  }

  /**
   * One call both passes and rejects, by isPass. The signature is split off first because the week
   * and month mutations declare no such variable.
   */
  audit(kind: ProjectJournal, { signatureUrl, ...verdict }: Verdict) {
    if (kind === "week" || kind === "month") {
      return this.graphClient.mutateWrap({ mutation: reportAuditGql[kind], variables: verdict });
    }
    // The other kinds get the signature back among their variables.
    const variables = { ...verdict, signatureUrl };
    return this.graphClient.mutateWrap({ mutation: auditGql[kind], variables });
  }

  async regenerate(kind: JournalKind, id: string) {
    const mutation = regenerations[kind];
    // A kind without a mutation resolves quietly and sends nothing.
    if (mutation) await this.graphClient.mutateWrap({ mutation, variables: { id } });
  }

  async remove(kind: JournalKind, id: string) {
    const mutation = deletions[kind];
    if (mutation) await this.graphClient.mutateWrap({ mutation, variables: { id } });
  }

  /**
   * Sets the given value rather than toggling, so the caller works out the new state.
   */
  editLogAllowOther(id: string, isAllow: boolean, kind: Shareable) {
    return this.graphClient.mutateWrap({
      mutation: allowOthersGql[kind],
      variables: { id, isAllow },
    });
  }

  /** Whether the project has the auditors of such a journal sign by hand. */
  async needsSignature(kind: JournalKind, projectId: string): Promise<boolean> {
    // Kinds without a signature setting, such as week, month and personal, are answered without
    // asking the server.
    if (kind !== "site" && !logTypes[kind]) return false;
    const variables = { id: projectId };
    const answer = await this.graphClient.ask(SignatureSettingsGql, variables);
    // The answer is used as the project itself, without the query's getProject level.
    const config = answer?.projectConfig;
    // Comparing with true makes a null or absent setting count as no.
    if (kind === "site") return config?.siteLogSignature === true;
    // For "day" this looks for an entry with logType "Day" and logSignature true; an entry for
    // "Patrol" doesn't count.
    return itemsOf(config?.logConfigs).some(
      ({ logType, logSignature }) => logType === logTypes[kind] && logSignature === true,
    );
  }
}

/**
 * One instance is shared by all who import it.
 */
export default new JournalStore({ loading: false });
