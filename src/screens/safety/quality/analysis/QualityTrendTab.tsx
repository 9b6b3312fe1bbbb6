/*
 * Shows two trend charts of a project, one for an organisation and one for a unit project, each
 * with its own picker. The lists to choose from are loaded together, and the user's choice is laid
 * over them at render. What results is handed to ProblemTrend, along with the callback that opens
 * the picker.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import { ProblemTrend } from "./ProblemTrend";
import analysisStore from "./QualityAnalysisStore";

type Info = Awaited<ReturnType<typeof analysisStore.getProjectInfo>>;
type Unit = Info["units"][number];
type Organization = Pick<Info["organizations"][number], "id" | "companyName">;

/** The problems from day to day: of a construction organisation, and of a unit project. */
export function QualityTrendTab({ projectId }: { projectId: string }) {
  const navigation = useNavigation();
  // Holds only what the user has picked. The defaults are worked out below from the loaded lists,
  // so no effect has to copy them into state.
  const [chosen, setChosen] = useState<{ organization?: Organization; unit?: Unit }>({});
  const { data, frame } = useLoad(() => analysisStore.getProjectInfo(projectId));
  // Undefined until the lists have arrived, and also when they are empty.
  const organization = chosen.organization ?? data?.organizations[0];
  const unit = chosen.unit ?? data?.units[0];

  const chooseOrganization = () =>
    navigation.push("SelectOrganization", {
      projectId,
      orgType: "CON",
      orgIds: organization?.id ? [organization.id] : [],
      confirm: ([first]) => {
        // Only the first entry confirmed counts, and an empty confirmation keeps the former
        // choice. The update builds on the current state so that the unit picked isn't lost.
        if (first) setChosen((now) => ({ ...now, organization: first }));
      },
    });
  const chooseUnit = () =>
    navigation.navigate("CommonPage", {
      title: "选择单位工程",
      type: "selectSingleType",
      value: unit?.id,
      label: "name",
      idField: "id",
      datasource: data?.units ?? [],
      onPress: (next: Unit) => setChosen((now) => ({ ...now, unit: next })),
    });
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        <ProblemTrend
          projectId={projectId}
          chartType="BuildOrgTrend"
          of={organization && { id: organization.id, name: organization.companyName }}
          onChoose={chooseOrganization}
        />
        <ProblemTrend
          projectId={projectId}
          chartType="UnitEngineerTrend"
          of={unit}
          onChoose={chooseUnit}
        />
      </ScrollView>
    </TimeLoadingForPage>
  );
}
