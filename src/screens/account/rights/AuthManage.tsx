/*
 * Lists the applications of one organisation and lets the user switch to another. `orgId` holds
 * the choice; the load resolves it to an organisation, then fetches that one's applications, and
 * both reach the header and the list together. Pressing a row passes its whole setting to the page
 * that edits it.
 */
import { useState } from "react";
import { FlatList, StyleSheet } from "react-native";
import { PanelSelect, PanelTitle } from "@/components/form";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { applicationLogo } from "@/core/screen/applicationLogo";
import { getPixel } from "@/core/utils/metrics";
import { IconRow } from "../IconRow";
import appAuth, { type AppSetting } from "./AppAuthStore";

const ApplicationRow = ({ setting, onPress }: { setting: AppSetting; onPress: () => void }) => {
  // A code with no entry in `applicationLogo` gives undefined, so the row gets no icon or colour
  // but still its title.
  const logo = applicationLogo[setting.application?.code ?? ""];
  return (
    <IconRow
      icon={logo?.iconName}
      color={logo?.color}
      size={30}
      title={setting.application?.name}
      onPress={onPress}
    />
  );
};

/** The applications of a company, set up for each of its organisations. */
export default function AuthManage({ navigation }: ScreenProps<"AuthManage">) {
  const [orgId, setOrgId] = useState("");
  // The two requests run in sequence because the second needs the resolved id, which can differ
  // from `orgId` when the store falls back to an organisation at the top. Returning both in one
  // object keeps the header's name and the list from the same load.
  const { data, frame } = useFreshLoad(async () => {
    const organisation = await appAuth.getOrganisation(orgId);
    const applications = await appAuth.getApplications(organisation?.orgId ?? "");
    return { organisation, applications };
  }, orgId);

  // The picker is given the organisation that was loaded, not `orgId`, so a fallback is passed on
  // as well.
  const openOrganisations = () =>
    navigation.push("SelectAffiliation", {
      affiliationId: data?.organisation?.orgId ?? undefined,
      isHaveChild: true,
      confirm: ({ orgId: chosen }) => setOrgId(chosen ?? ""),
    });
  return (
    <TimeLoadingForPage {...frame}>
      <FlatList
        data={data?.applications}
        keyExtractor={({ application }) => application?.code ?? ""}
        ListHeaderComponent={
          <>
            <PanelTitle text="机构间数据隔离，各机构需单独配置应用权限" />
            <PanelSelect
              title="机构"
              value={data?.organisation?.orgName}
              onPress={openOrganisations}
              containerStyle={styles.organisation}
            />
          </>
        }
        renderItem={({ item }) => (
          <ApplicationRow
            setting={item}
            onPress={() => navigation.push("SetAppAuth", { app: item })}
          />
        )}
      />
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  organisation: { marginBottom: getPixel(10) },
});
