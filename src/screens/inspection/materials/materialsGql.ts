/*
 * Holds the documents that DesignateMaterialsStore runs. The list and the single read select the
 * same fields, so a material has one shape in both.
 */
import { graphql } from "@/core/data/graphql";

export const GetProjectDesignateMaterials = graphql(`
  query getProjectDesignateMaterials($projectId: String!, $name: String) {
    getProjectDesignateMaterials(projectId: $projectId, name: $name) {
      id
      name
      brands
      remark
    }
  }
`);

export const GetProjectDesignateMaterial = graphql(`
  query getProjectDesignateMaterial($id: String!) {
    getProjectDesignateMaterial(id: $id) {
      id
      name
      brands
      remark
    }
  }
`);

/**
 * This input carries the project and no id; the edit input below carries the id and no project.
 */
export const ProjectDesignateMaterialCreate = graphql(`
  mutation ProjectDesignateMaterialCreate($form: DesignateMaterialInput!) {
    projectDesignateMaterialCreate(form: $form) {
      id
    }
  }
`);

export const ProjectDesignateMaterialModify = graphql(`
  mutation projectDesignateMaterialModify($form: DesignateMaterialEditInput!) {
    projectDesignateMaterialModify(form: $form) {
      id
    }
  }
`);

/**
 * Answers with a plain value, hence no selection behind the field.
 */
export const ProjectDesignateMaterialDelete = graphql(`
  mutation ProjectDesignateMaterialDelete($id: String!) {
    projectDesignateMaterialDelete(id: $id)
  }
`);
