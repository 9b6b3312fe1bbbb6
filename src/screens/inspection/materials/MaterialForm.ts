/*
 * Tells RecordForm how a designated material is read, checked, sent, found again and deleted. The
 * id decides the path: `read` puts it into the form, and `send` modifies if the form has one and
 * creates otherwise.
 */
import { type Check, RecordForm } from "@/components/record/RecordForm";
import { AppError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import materialsStore from "./DesignateMaterialsStore";

interface MaterialFields {
  id?: string;
  name: string;
  brands: readonly string[];
  /** Isn't shown; it stays as it is. */
  remark?: string | null;
}

/** A designated material while it is being written. */
export class MaterialForm extends RecordForm<MaterialFields> {
  constructor(
    private readonly id?: string,
    private readonly projectId = appStore.projectId,
  ) {
    super({ name: "", brands: [] });
  }

  protected override async read(): Promise<Partial<MaterialFields>> {
    // A new material keeps the blank fields given to `super`.
    if (!this.id) return {};
    const material = await materialsStore.getProjectDesignateMaterial(this.id);
    // Without this stop the form would stay without an id, and sending it would create a second
    // material.
    if (!material) throw new AppError("数据加载失败");
    const { name, brands, remark } = material;
    return { id: this.id, name: name ?? "", brands: itemsOf(brands), remark };
  }

  protected override checks(): Check[] {
    return [
      [!this.form.name, "请输入材料名称"],
      [this.form.brands.length === 0, "请输入推荐品牌"],
    ];
  }

  /**
   * Gives back the id in both cases, or an empty string if creating answered without one. The
   * brands are copied because the form's array is readonly.
   */
  protected override async send({ id, name, brands, remark }: MaterialFields) {
    if (id) {
      const form = { id, name, brands: [...brands], remark };
      await materialsStore.projectDesignateMaterialModify(form);
      return id;
    }
    const form = { projectId: this.projectId, name, brands: [...brands] };
    const answer = await materialsStore.projectDesignateMaterialCreate(form);
    return answer.projectDesignateMaterialCreate?.id ?? "";
  }

  /**
   * The back end narrows by name, then name and brands must match exactly. Brands are compared in
   * order: "A,B" doesn't match "B,A". The remark isn't compared.
   */
  protected override async findSent({ name, brands }: MaterialFields) {
    const materials = await materialsStore.getProjectDesignateMaterials(this.projectId, name);
    return materials.filter(
      (material) => material.name === name && itemsOf(material.brands).join() === brands.join(),
    );
  }

  protected override delete(id: string) {
    return materialsStore.projectDesignateMaterialDelete(id);
  }
}
