/*
 * Shows the sheets of one kind as a filtered, paged list, with an optional search bar, a link to
 * drafts and a button for new sheets. What differs between kinds comes in as props: how a page is
 * loaded, how a row looks and who may change a sheet. One action menu serves both the rows and the
 * add button, so its entries are set just before it opens. Row menus depend on the project scope,
 * which loads on its own beside the list.
 */
import { type ComponentProps, type ReactElement, useRef, useState } from "react";
import { AddBtn } from "@/components/basic";
import { ActionMenu, type ActionSheetRef, Search } from "@/components/chrome";
import { DraftIcon, type DraftType, FilteredList } from "@/components/list";
import { useLoad } from "@/components/loading";
import { askToDelete } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import { type ProjectScope, readProjectScope } from "@/core/session/scope";
import { showToast } from "@/platform/toast";

interface SheetAction {
  text: string;
  press: () => void;
}

type ListProps<T> = ComponentProps<typeof FilteredList<T>>;

interface Props<T> extends Pick<ListProps<T>, "filters" | "loadChoices" | "emptyText"> {
  /**
   * Gets the search text as a third argument, on top of what FilteredList passes to its own
   * loadPage.
   */
  loadPage: (
    page: number,
    tabs: Parameters<ListProps<T>["loadPage"]>[1],
    name: string,
  ) => ReturnType<ListProps<T>["loadPage"]>;
  /**
   * Without more, the row has no menu to offer: the scope has not loaded yet, or it holds no
   * memberId.
   */
  row: (item: T, more?: () => void) => ReactElement;
  /** Whose sheets they are. */
  projectId: string;
  /** Begins a new sheet like this one, as a member of the project. */
  copy: (item: T, scope: ProjectScope) => void;
  mayChange: (item: T, scope: ProjectScope) => boolean;
  edit: (item: T) => void;
  remove: (id: string) => Promise<unknown>;
  deletedText?: string;
  /** What can be made new; none where the list is only read. */
  adding: readonly SheetAction[];
  /** Leads to the user's drafts of this kind. */
  draftType?: DraftType;
  /** Shown in the search bar; without it there is none. */
  searchHint?: string;
}

/** The sheets of one kind: searched, filtered, copied, changed and begun. */
export function SheetList<T extends { id: string | null }>({
  filters,
  loadChoices,
  loadPage,
  row,
  adding,
  ...props
}: Props<T>) {
  const { projectId, draftType, searchHint, emptyText } = props;
  const menu = useRef<ActionSheetRef>(null);
  // What the menu lists at the moment: either the actions of one sheet or the kinds that can be
  // added.
  const [actions, setActions] = useState<readonly SheetAction[]>([]);
  const [name, setName] = useState("");
  // Loaded under projectId as its key; until it arrives, rows are drawn without a menu.
  const { data: scope } = useLoad(() => readProjectScope(projectId), projectId);

  // Fills the shared menu and then opens it. The add button takes this way only with two or more
  // entries; a single entry is pressed at once, with no menu between.
  const offer = (next: readonly SheetAction[]) => {
    setActions(next);
    menu.current?.show();
  };
  const write = useWrite({ text: "删除中", isShown: true });
  // The toast appears only if write reports success. Clearing the busy state and telling of a
  // failure are not done here.
  const remove = async (id: string) => {
    if (await write(() => props.remove(id))) showToast(props.deletedText ?? "删除成功");
  };
  // Copying is open to any member, since it begins a new sheet; editing and deleting are added
  // only if mayChange agrees. Deleting asks first, and remove runs from that question.
  const actionsOf = (item: T, member: ProjectScope): SheetAction[] => {
    const copy = { text: "复制", press: () => props.copy(item, member) };
    if (!props.mayChange(item, member)) return [copy];
    return [
      copy,
      { text: "编辑", press: () => props.edit(item) },
      { text: "删除", press: () => askToDelete(() => void remove(item.id ?? "")) },
    ];
  };

  return (
    <>
      {searchHint && <Search value={name} placeholder={searchHint} onChangeText={setName} />}
      <FilteredList<T>
        search={name}
        filters={filters}
        loadChoices={loadChoices}
        loadPage={(page, tabs) => loadPage(page, tabs, name)}
        emptyText={emptyText}
        renderItem={({ item }) =>
          row(item, scope?.memberId ? () => offer(actionsOf(item, scope)) : undefined)
        }
      />
      {draftType && <DraftIcon draftType={draftType} />}
      {adding.length > 0 && (
        <AddBtn onPress={() => (adding.length > 1 ? offer(adding) : adding[0]?.press())} />
      )}
      <ActionMenu ref={menu} actions={actions} />
    </>
  );
}
