import { useEffect, useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { PanelSelect, PanelTitle } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { applicationLogo } from "@/core/screen/applicationLogo";
import { colors } from "@/core/utils/colors";
import { addListener } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import appAuth, { type AppSetting, type Organisation } from "./AppAuthStore";

const ApplicationRow = ({ setting, onPress }: { setting: AppSetting; onPress: () => void }) => {
  const logo = applicationLogo[setting.application?.code ?? ""];
  return (
    <Pressable
      accessibilityRole="button"
      style={[rowStyles.frame, rowStyles.line, styles.row]}
      onPress={onPress}
    >
      {logo && <FontIcon name={logo.iconName} size={getPixel(30)} color={logo.color} />}
      <CustomText numberOfLines={1} selectable={false} style={[rowStyles.text, styles.name]}>
        {setting.application?.name}
      </CustomText>
      <RowArrow />
    </Pressable>
  );
};

/** The applications of a company, set up for each of its organisations. */
export default function AuthManage({ navigation, params }: ScreenProps<"AuthManage">) {
  const [chosen, choose] = useState<Organisation>();
  const { data, reload, ...state } = useLoad(async () => {
    const organisation = chosen ?? (await appAuth.getTopOrganisation());
    const applications = await appAuth.getApplications(organisation?.orgId ?? "");
    return { organisation, applications };
  }, chosen?.orgId ?? "");

  useEffect(() => {
    const events = addListener("refreshApplication", () => {
      choose(undefined);
      reload();
    });
    return () => events.remove();
  }, [reload]);

  const openOrganisations = () =>
    navigation.push("SelectAffiliation", {
      affiliationId: data?.organisation?.orgId ?? undefined,
      isHaveChild: true,
      confirm: (organisation) => {
        navigation.navigate("AuthManage", params, navigation.key);
        choose(organisation);
      },
    });
  return (
    <View style={styles.page}>
      <TimeLoadingForPage timeFirstLoad {...state} reload={reload}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  organisation: { marginBottom: getPixel(10) },
  row: { gap: getPixel(12) },
  name: { flex: 1, minWidth: 0 },
});
