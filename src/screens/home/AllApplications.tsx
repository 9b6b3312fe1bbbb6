/*
 * Shows the company's and the project's applications in folding groups and opens the one that is
 * pressed. The groups come from applicationStore, whereas what a press does is looked up by code
 * in applicationLogo, so an application needs an entry there before it can be opened.
 */
import { ScrollView } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { applicationLogo } from "@/core/screen/applicationLogo";
import { showToast } from "@/platform/toast";
import { AppGroup } from "./AppGroup";
import applicationStore from "./ApplicationStore";
import { Application } from "./ApplicationTile";

/** Every application that the user may see in the current company and project. */
export default function AllApplications({ navigation }: ScreenProps<"AllApplications">) {
  const { data: groups, frame } = useLoad(async () => {
    const { companyApps, projectApps } = await applicationStore.getAllApplications();
    // Company groups come before project groups, and those marked as empty are left out.
    return [...companyApps, ...projectApps].filter(({ isEmpty }) => !isEmpty);
  });
  useHeaderAction(navigation, "设置常用应用", () => navigation.navigate("ApplicationSetting"));

  const open = (code: string | null) => {
    // A null code is looked up as an empty string, which avoids indexing with null.
    const entry = applicationLogo[code ?? ""];
    // An entry without a `press` does nothing; the request to update appears when the code has no
    // entry at all.
    if (entry) entry.press?.(navigation);
    else showToast("请更新到最新版本");
  };

  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        {groups?.map((group) => (
          <AppGroup
            key={group.name}
            item={group}
            renderTile={({ code, name }) => (
              <Application key={code} code={code} name={name} onPress={() => open(code)} />
            )}
          />
        ))}
      </ScrollView>
    </TimeLoadingForPage>
  );
}
