/*
 * Searches a company's projects by name and hands the chosen ones to the opener's confirm. The
 * selection is kept apart from the search results, so a project stays chosen when a new search no
 * longer lists it. In single mode a tap chooses and closes at once; otherwise taps gather projects
 * until the top bar confirms them.
 */
import { useState } from "react";
import { FlatList } from "react-native";
import { LocalLoading, useSearch } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { ChoiceRow } from "../ChoiceRow";
import { SearchTop } from "../SearchTop";
import { toggled } from "../toggled";
import projectSearchStore, { type FoundProject } from "./ProjectSearchStore";

/** Finds one or several of a company's projects by name. What is chosen outlives the next search. */
export default function SearchProject({ navigation, params }: ScreenProps<"SearchProject">) {
  const { type = "company", isMy = false, isSingleSelect, initialValue, confirm } = params;
  const { companyId = appStore.companyId } = params;
  // initialValue only seeds the state at mount; later changes of the param have no effect.
  const [selected, setSelected] = useState<readonly FoundProject[]>(initialValue ?? []);
  // Any type other than "company" finds nothing and sends no request.
  const { data, text, search, reload, ...state } = useSearch(async (name) =>
    type === "company" ? projectSearchStore.getProjects(name, companyId, isMy) : [],
  );

  const handOver = (projects: readonly FoundProject[]) => {
    // Without a confirm callback the screen stays open.
    if (!confirm) return;
    confirm([...projects]);
    navigation.goBack();
  };
  const press = (project: FoundProject) => {
    const next = isSingleSelect ? [project] : toggled(selected, project);
    setSelected(next);
    // Passes next because selected still holds the old list until the following render.
    if (isSingleSelect) handOver(next);
  };
  return (
    <>
      <SearchTop text={text} onChange={search} onConfirm={() => handOver(selected)} />
      <LocalLoading {...state} reload={reload} empty={data?.length === 0} text="暂无相关项目">
        <FlatList
          data={data}
          extraData={selected}
          keyboardShouldPersistTaps="handled"
          keyExtractor={(project) => project.id ?? ""}
          renderItem={({ item }) => (
            <ChoiceRow
              text={item.name}
              mark="tick"
              chosen={selected.some(({ id }) => id === item.id)}
              onPress={() => press(item)}
            />
          )}
        />
      </LocalLoading>
    </>
  );
}
