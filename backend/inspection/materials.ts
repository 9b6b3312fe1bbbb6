/*
 * Answers the queries and mutations on designateMaterials. Reading one, changing and deleting go
 * through ownMaterial, which finds the stored row and runs mustBelong on its project before
 * anything happens to it. A new material has no row yet, so creating runs that check on the form's
 * projectId.
 */
import { type Context, defineArea } from "../core/area";
import { notFound } from "../core/errors";
import { mustBelong } from "../people/rights";

function ownMaterial(id: string, context: Context) {
  const material = context.db.of("designateMaterials").get(id);
  if (!material) throw notFound("甲指材料");
  mustBelong(material.projectId, context);
  return material;
}

/** The materials of which a project's owner names the brands. */
export const materials = defineArea({
  query: {
    getProjectDesignateMaterials: ({ projectId, name }, { db }) =>
      db
        .of("designateMaterials")
        .filter((material) => material.projectId === projectId)
        .filter((material) => !name || material.name.includes(name)),
    getProjectDesignateMaterial: ({ id }, context) => ownMaterial(id, context),
  },
  mutation: {
    projectDesignateMaterialCreate: ({ form }, context) => {
      mustBelong(form.projectId, context);
      // The form comes last, so a remark it carries replaces the empty one.
      return context.db.of("designateMaterials").insert({ remark: "", ...form });
    },
    projectDesignateMaterialModify: ({ form }, context) =>
      Object.assign(ownMaterial(form.id, context), form),
    projectDesignateMaterialDelete: ({ id }, context) => {
      context.db.of("designateMaterials").delete(ownMaterial(id, context).id);
      return id;
    },
  },
});
