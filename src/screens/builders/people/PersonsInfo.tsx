/*
 * Switches between two lists of a project's builder staff by tabs at the bottom. The chosen tab is
 * local state; it decides which store, filters, row and target screens are handed to the shared
 * PeopleList. Both lists turn their filter tabs into a query through personQuery, so they differ
 * in their filters but not in how these are read.
 */
import { useState } from "react";
import { BottomTab } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import buildChiefStore from "./BuildChiefStore";
import { PeopleList } from "./PeopleList";
import { BuildPerson, Special } from "./PersonEntry";
import { managerFilters, personQuery, workerFilters } from "./personFilter";
import specialWorkerStore from "./SpecialWorkerStore";

/** The people of the builders: who runs the site, and who does dangerous work on it. */
export default function PersonsInfo({ navigation }: ScreenProps<"PersonsInfo">) {
  // Starts with the managers, which agrees with the title that the route entry gives this screen.
  const [type, setType] = useState<"build" | "special">("build");
  // Returns a handler instead of acting at once, so it can be called while rendering the tabs.
  const show = (next: typeof type, title: string) => () => {
    setType(next);
    navigation.setParams({ title });
  };
  // The two lists stand in the same place and are the same component, so without different keys
  // React would keep one instance and carry its state, such as chosen filters, over to the other
  // kind of people.
  return (
    <>
      {type === "build" ? (
        <PeopleList
          key="build"
          filters={managerFilters}
          loadChoices={() => buildChiefStore.getFilterChoices()}
          load={(tabs) => buildChiefStore.getProjectBuildChiefList(personQuery(tabs))}
          add={() => navigation.navigate("CreateBuildManagerPerson", {})}
          renderItem={({ item }) => (
            <BuildPerson
              item={item}
              press={() => navigation.navigate("BuildManagerPersonDetail", { id: item.id ?? "" })}
            />
          )}
        />
      ) : (
        <PeopleList
          key="special"
          filters={workerFilters}
          loadChoices={() => specialWorkerStore.getFilterChoices()}
          load={(tabs) => specialWorkerStore.getProjectSpcialList(personQuery(tabs))}
          add={() => navigation.navigate("CreateSpecialPerson", {})}
          renderItem={({ item }) => (
            <Special
              item={item}
              press={() => navigation.navigate("SpecialPersonDetail", { id: item.id ?? "" })}
            />
          )}
        />
      )}
      <BottomTab
        tabs={[
          {
            label: "施工管理人员",
            icon: "shigongrenyguanli_guanlirenyuan",
            value: "build",
            press: show("build", "施工管理人员"),
          },
          {
            label: "特种作业人员",
            icon: "shigongrenyguanli_tezhodngzuoye",
            value: "special",
            press: show("special", "特种作业人员"),
          },
        ]}
      />
    </>
  );
}
