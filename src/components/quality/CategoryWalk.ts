import { observable, observableRef } from "mobx";
import { ProjectTypesMap } from "@/components/maps";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { getListLabel } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import qualityInspectionStore, { type QualityCategory } from "./QualityInspectionStore";

/** Nothing but its fields when none is chosen. */
export type ChosenCategory = Partial<QualityCategory>;

interface Crumb {
  id: string;
  name: string;
}

const ROOT = "0";
const crumbOf = ({ id, name }: ChosenCategory): Crumb => ({ id: id ?? "", name: name ?? "" });

interface Options {
  projectId: string;
  /** Where the device remembers the place in the tree; "" remembers nothing. */
  memoryKey: string;
  /** Begins with the first category there is. */
  chooseFirst?: boolean;
  /** The id of the category to begin with, whatever is remembered. */
  first?: string;
  onSelect?: (category: ChosenCategory) => void;
  /** Reads the level below a category; left out, that of the check points. */
  readLevel?: (parentId: string) => Promise<QualityCategory[]>;
  /** Told when not even the top of the tree can be read. */
  onLost?: (failure: unknown) => void;
}

/** Where the current project's place in a tree is remembered. */
export function memoryKeyOf(name: string) {
  const { projectId, name: projectName } = appStore.project;
  return `${projectId}-${projectName}${name && `-${name}`}`;
}

/** A user's way through the tree of quality categories. */
export class CategoryWalk extends BaseStore {
  chosen: ChosenCategory = {};
  /** From the top down to the level that is open. */
  crumbs: Crumb[] = [];
  options: QualityCategory[] = [];
  /** Not even the top of the tree could be read. */
  isLost = false;
  private rootName = "";

  constructor(private readonly settings: Options) {
    super();
    this.track({
      chosen: observableRef,
      crumbs: observableRef,
      options: observableRef,
      isLost: observable,
    });
  }

  async begin() {
    const { projectId, memoryKey, chooseFirst, first, onSelect, onLost } = this.settings;
    const { selected, breadCrumbs = [] } = appStore.getStorageBreakdown(memoryKey);
    const remembered = first ? { id: first } : ((selected ?? {}) as ChosenCategory);
    this.setState({
      chosen: remembered,
      crumbs: breadCrumbs as Crumb[],
      isLost: false,
      loading: true,
    });
    onSelect?.(remembered);
    try {
      const { getProject } = await qualityInspectionStore.getFunType(projectId);
      this.rootName = getListLabel(getProject?.funType, ProjectTypesMap) ?? "";
    } catch (failure) {
      this.setState({ loading: false, isLost: true });
      if (onLost) onLost(failure);
      else showToast("系统出错");
      return;
    }
    if (chooseFirst) await this.chooseFirst();
    else if (remembered.id) await this.showAmongItsKin(remembered.id);
    else await this.open(this.crumbs.at(-1) ?? this.root);
  }

  /** Opens the level below a crumb or a category. */
  async open(category: ChosenCategory) {
    const crumb = crumbOf(category);
    const at = this.crumbs.findIndex(({ id }) => id === crumb.id);
    this.setState({ crumbs: [...this.crumbs.slice(0, at < 0 ? undefined : at), crumb] });
    this.remember();
    await this.loadLevel(crumb.id);
  }

  choose(category: QualityCategory) {
    this.setState({ chosen: category });
    this.remember();
    this.settings.onSelect?.(category);
  }

  /** Reads the open level again, or everything when there is none. */
  reload() {
    const level = this.crumbs.at(-1);
    return level && !this.isLost ? this.loadLevel(level.id) : this.begin();
  }

  private get root(): Crumb {
    return { id: ROOT, name: this.rootName };
  }

  private async chooseFirst() {
    await this.loadLevel("");
    const [first] = this.options;
    if (!first?.id) return this.open(this.root);
    this.choose(first);
    await this.showAmongItsKin(first.id);
  }

  /** Opens the level on which a category stands. */
  private async showAmongItsKin(id: string) {
    const answer = await qualityInspectionStore
      .getProjectBreakdownEngineerDetail(id)
      .catch(() => null);
    const node = answer?.getStandardProjectBreakdownEngineer;
    if (node) {
      const names = node.ancestorNames ?? [];
      const above = (node.ancestors ?? []).map((ancestor, at) =>
        crumbOf({ id: ancestor, name: names[at] }),
      );
      this.setState({ crumbs: [this.root, ...above] });
      if (this.chosen.id === id && !this.chosen.name) {
        this.setState({ chosen: { ...this.chosen, name: node.name } });
      }
    }
    await this.open(this.crumbs.at(-1) ?? this.root);
  }

  private async loadLevel(parentId: string) {
    const { readLevel = (id) => this.readPointLevel(id) } = this.settings;
    try {
      await this.load({
        subject: parentId,
        fields: ["options"],
        read: () => readLevel(parentId),
        show: (options) => ({ options }),
      });
    } catch {
      // A place that is remembered may be there no more: every picker starts from the top again.
      appStore.resetStorageBreakdown();
      this.setState({ crumbs: [this.root] });
      if (parentId !== ROOT) await this.loadLevel(ROOT);
    }
  }

  private async readPointLevel(parentId: string) {
    const { projectId } = this.settings;
    const query = { projectId, parentId };
    const answer = await qualityInspectionStore.getProjectQualityInspectionCategory(query);
    return itemsOf(answer.getProjectQualityInspectionCategory);
  }

  private remember() {
    appStore.setStorageBreakdown(this.settings.memoryKey, this.crumbs, this.chosen);
  }
}
