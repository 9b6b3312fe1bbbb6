/*
 * Reads and writes a project's own danger sources over GraphQL. The list query fetches just enough
 * for a row, while the single query fetches the whole record through a shared fragment. What comes
 * back from the single query is freed of nulls here, so that the form and the detail screen can
 * use it as it is. The mutations pass the caller's form on unchanged.
 */
import graphClient from "@/core/data/GraphqlClient";
import {
  graphql,
  type ItemOf,
  itemsOf,
  type ResultOf,
  type VariablesOf,
} from "@/core/data/graphql";
import { DangerSourceFields } from "@/screens/pickers/dangers/DangerSourcePickStore";
import type { DangerItem } from "./dangerItems";

/**
 * The form's check for an already stored record compares name and isGreat from this answer, so
 * both must stay selected.
 */
const GetProjectDangerSourceList = graphql(`
  query getProjectDangerSourceList($projectId: String!) {
    getProjectDangerSourceList(projectId: $projectId) {
      id
      name
      isGreat
    }
  }
`);

/**
 * The fragment is spread by name in the text and must also be given in the array, which supplies
 * its definition.
 */
const GetProjectDangerSource = graphql(
  `
    query getProjectDangerSource($id: String!) {
      getProjectDangerSource(id: $id) {
        ...DangerSourceFields
      }
    }
  `,
  [DangerSourceFields],
);

const ProjectDangerSourceCreate = graphql(`
  mutation projectDangerSourceCreate($form: ProjectDangerSourceForm!) {
    projectDangerSourceCreate(form: $form) {
      id
    }
  }
`);

const ProjectDangerSourceModify = graphql(`
  mutation projectDangerSourceModify($form: ProjectDangerSourceEditForm!) {
    projectDangerSourceModify(form: $form) {
      id
    }
  }
`);

/**
 * No fields are selected, so the answer is a plain value and not the deleted record.
 */
const ProjectDangerSourceDelete = graphql(`
  mutation projectDangerSourceDelete($id: String!) {
    projectDangerSourceDelete(id: $id)
  }
`);

/**
 * The record without its null case, used to derive the type of one danger item from the query
 * itself.
 */
type Stored = NonNullable<ResultOf<typeof GetProjectDangerSource>["getProjectDangerSource"]>;

/**
 * Turns nulls into the blanks that the item type allows. A missing id becomes undefined, which the
 * type reads as not saved yet.
 */
const itemOf = (item: ItemOf<Stored["dangerItems"]>): DangerItem => ({
  id: item.id ?? undefined,
  name: item.name ?? "",
  possibleAccident: item.possibleAccident ?? "",
  dangerLevel: item.dangerLevel ?? "",
  controlMeasures: itemsOf(item.controlMeasures),
  remark: item.remark ?? "",
});

/** What a project itself counts among its dangers. The store keeps nothing. */
const projectDangerSourceStore = {
  async getProjectDangerSourceList(projectId: string) {
    return itemsOf(await graphClient.ask(GetProjectDangerSourceList, { projectId }));
  },

  // `isGreat` becomes undefined and not false when it is null, so the form asks for a choice
  // instead of showing 一般.
  async getProjectDangerSource(id: string) {
    const stored = await graphClient.find("危险源", GetProjectDangerSource, { id });
    return {
      name: stored.name ?? "",
      isGreat: stored.isGreat ?? undefined,
      dangerItems: itemsOf(stored.dangerItems).map(itemOf),
      remark: stored.remark ?? "",
      files: itemsOf(stored.files),
    };
  },

  projectDangerSourceCreate(form: VariablesOf<typeof ProjectDangerSourceCreate>["form"]) {
    const variables = { form };
    return graphClient.mutateWrap({ mutation: ProjectDangerSourceCreate, variables });
  },

  projectDangerSourceModify(form: VariablesOf<typeof ProjectDangerSourceModify>["form"]) {
    const variables = { form };
    return graphClient.mutateWrap({ mutation: ProjectDangerSourceModify, variables });
  },

  projectDangerSourceDelete(id: string) {
    const variables = { id };
    return graphClient.mutateWrap({ mutation: ProjectDangerSourceDelete, variables });
  },
};

export default projectDangerSourceStore;
