/*
 * Lists the certified workers of one project, with filters, and leads to adding, viewing and the
 * reminder settings. PeopleList gets its choices from the worker store and its rows from the
 * register's store, which also turns the filter tabs into a query.
 */
import { useHeaderAction } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { PeopleList } from "../people/PeopleList";
import { workerFilters } from "../people/personFilter";
import specialWorkerStore from "../people/SpecialWorkerStore";
import { SpecialPersonItem } from "./SpecialPersonItem";
import specialPersonStore from "./SpecialPersonStore";

/** Keeps a date on one line: a word joiner follows each of its hyphens. */
const whole = (date?: string | null) => date?.replaceAll("-", "-\u2060") ?? "";

/** A project's register of people who do dangerous work. */
export default function SpecialPerson({ navigation, params }: ScreenProps<"SpecialPerson">) {
  // An empty projectId falls back to the current project too. Everything below uses this one
  // value.
  const projectId = params?.projectId || appStore.projectId;
  useHeaderAction(navigation, "设置", () =>
    navigation.navigate("SpecialPersonSetting", { projectId }),
  );
  // A worker without an id opens the detail page with "". A missing type or date leaves its part
  // of the note blank instead of printing "null".
  return (
    <PeopleList
      filters={workerFilters}
      loadChoices={() => specialWorkerStore.getFilterChoices(projectId)}
      load={(tabs) => specialPersonStore.getProjectSpecialPersonList(projectId, tabs)}
      emptyText="当前清单为空"
      add={() => navigation.navigate("CreateSpecialPerson", { projectId })}
      renderItem={({ item }) => (
        <SpecialPersonItem
          name={item.name}
          isDuty={item.isDuty}
          bottomText={`${item.type ?? ""} · 证书有效期 ${whole(item.certificateDate)}`}
          cerStatus={item.effective}
          press={() => navigation.navigate("SpecialDetail", { id: item.id ?? "", projectId })}
        />
      )}
    />
  );
}
