/*
 * Lists the units of a project and hands over the chosen ones. After the load, the units that the
 * params name by id or name are chosen beforehand. In single mode a press on a row chooses and
 * finishes at once; in the mode "mul" presses only change the choice, and the button in the header
 * finishes. Both ways end in finish, which reads the choice from the store.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { FlatList, StyleSheet } from "react-native";
import { FontIcon } from "@/components/basic";
import { useHeaderAction, useTitle } from "@/components/chrome";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { deepClone } from "@/core/utils/deepClone";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { ChoiceRow } from "../ChoiceRow";
import { OrganizationPickStore, type ProjectOrganization } from "./OrganizationPickStore";
import { OrgTypeEnum } from "./organisationTypes";

/** Chooses among the units that take part in a project. */
function SelectOrganization({ navigation, params }: ScreenProps<"SelectOrganization">) {
  const [store] = useState(() => new OrganizationPickStore());
  const { projectId = appStore.projectId, orgType, companyName, orgIds, orgNames } = params;
  const { mode = "single", pressOrg, confirm } = params;
  const isSingle = mode === "single";

  const { data: organizations, frame } = useLoad(async () => {
    await store.getProjectOrgs(projectId, companyName, orgType);
    // Has to wait for the load above: it filters the loaded units, and before that it would choose
    // nothing.
    store.preselect(orgIds, orgNames);
    return store.organizations;
  });

  useTitle(`请选择${getListLabel(orgType, OrgTypeEnum) ?? ""}`);
  const handOver = useHandOver(navigation);
  // confirm receives an array in single mode too, holding the one unit. The store is read when
  // finish runs, not when the page renders, so a choice made just before is included.
  const finish = () => handOver(() => confirm?.(deepClone(store.selectedOrg)));
  useHeaderAction(navigation, mode === "mul" ? "确定" : null, finish);

  // pressOrg is told only in single mode. The store has to take the press before finish runs, or
  // the previous choice would be handed over.
  const press = (org: ProjectOrganization) => {
    if (isSingle) pressOrg?.(org);
    store.press(org, isSingle);
    if (isSingle) finish();
  };
  return (
    <TimeLoadingForPage {...frame}>
      <FlatList
        data={organizations}
        extraData={store.selectedOrg}
        contentContainerStyle={styles.content}
        keyExtractor={(org) => org.id ?? ""}
        ListEmptyComponent={<EmptyView />}
        renderItem={({ item }) => {
          const chosen = store.selectedOrg.some(({ id }) => id === item.id);
          return (
            <ChoiceRow text={item.companyName} chosen={chosen} onPress={() => press(item)}>
              {chosen && <FontIcon name="duigou" size={getPixel(20)} color={colors.accent} />}
            </ChoiceRow>
          );
        }}
      />
    </TimeLoadingForPage>
  );
}

export default observer(SelectOrganization);

/**
 * Lets the content fill the height of the list, so the empty view has the whole area when there
 * are no rows.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
