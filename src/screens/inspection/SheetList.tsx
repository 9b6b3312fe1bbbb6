import { type ComponentProps, type ReactElement, useRef, useState } from "react";
import { AddBtn } from "@/components/basic";
import { ActionMenu, type ActionSheetRef, Search } from "@/components/chrome";
import { DraftIcon, type DraftType, FilteredList } from "@/components/list";
import { useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { type ProjectScope, readProjectScope } from "@/core/session/scope";

export interface SheetAction {
  text: string;
  press: () => void;
}

type ListProps<T> = ComponentProps<typeof FilteredList<T>>;

interface Props<T> extends Pick<ListProps<T>, "filters" | "loadChoices" | "emptyText"> {
  loadPage: (
    page: number,
    tabs: Parameters<ListProps<T>["loadPage"]>[1],
    name: string,
  ) => ReturnType<ListProps<T>["loadPage"]>;
  row: (item: T, more?: () => void) => ReactElement;
  /** Whose sheets they are. */
  projectId: string;
  /** What a member of the project can do with one sheet of the list. */
  actionsOf: (item: T, scope: ProjectScope) => SheetAction[];
  /** What can be made new; none where the list is only read. */
  adding: readonly SheetAction[];
  /** Leads to the user's drafts of this kind. */
  draftType?: DraftType;
  /** Shown in the search bar; without it there is none. */
  searchHint?: string;
}

/** The sheets of one kind: searched, filtered, copied, changed and begun. */
export function SheetList<T>({
  filters,
  loadChoices,
  loadPage,
  row,
  actionsOf,
  adding,
  ...props
}: Props<T>) {
  const { projectId, draftType, searchHint, emptyText } = props;
  const navigation = useNavigation();
  const menu = useRef<ActionSheetRef>(null);
  const [actions, setActions] = useState<readonly SheetAction[]>([]);
  const [name, setName] = useState("");
  const { data: scope } = useLoad(() => readProjectScope(projectId), projectId);

  const offer = (next: readonly SheetAction[]) => {
    setActions(next);
    menu.current?.show();
  };
  const openDrafts = () => navigation.navigate("Draft", { draftType });

  return (
    <>
      {searchHint && <Search value={name} placeholder={searchHint} onChangeText={setName} />}
      <FilteredList<T>
        search={name}
        filters={filters}
        loadChoices={loadChoices}
        loadPage={(page, tabs) => loadPage(page, tabs, name)}
        emptyText={emptyText}
        renderItem={({ item }) => {
          const own = scope?.memberId ? actionsOf(item, scope) : [];
          return row(item, own.length > 0 ? () => offer(own) : undefined);
        }}
      />
      {draftType && (
        <DraftIcon projectId={appStore.projectId} draftType={draftType} onPress={openDrafts} />
      )}
      {adding.length > 0 && (
        <AddBtn onPress={() => (adding.length > 1 ? offer(adding) : adding[0]?.press())} />
      )}
      <ActionMenu ref={menu} actions={actions} />
    </>
  );
}
