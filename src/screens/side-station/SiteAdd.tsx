/*
 * Offers the types from which a site record can be started, with a filter by unit. The units fill
 * the filter and the types fill the list; each has its own load, and only the types depend on the
 * chosen unit. Picking a type, or the custom line, opens SiteEdit.
 */
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { type FilterTab, FiltrateModal } from "@/components/filter";
import { EmptyView, LocalLoading, TimeLoadingForPage, useLoad } from "@/components/loading";
import { AddLine } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { getPixel } from "@/core/utils/metrics";
import { ChoiceRow, Forward } from "@/screens/pickers/ChoiceRow";
import type { SiteStart } from "./record/siteFields";
import siteTypeStore from "./types/SiteTypeStore";

/**
 * Turns the units into a single-choice filter. A null id or name becomes an empty string.
 */
const filterOf = (units: readonly { id: string | null; name: string | null }[]): FilterTab => ({
  name: "旁站类型",
  key: "id",
  type: "single",
  value: "",
  data: units.map(({ id, name }) => ({ value: id ?? "", label: name ?? "" })),
});

/** Starts a record from one of the project's types, or from none. */
export default function SiteAdd({ navigation, params }: ScreenProps<"SiteAdd">) {
  const { projectId } = appStore;
  const [unitId, setUnitId] = useState("");
  const units = useLoad(() => siteTypeStore.getProjectUnitEngineers(projectId));
  // The unit is the key of this load, so a new choice in the filter fetches the types again while
  // the units stay.
  const types = useLoad(() => siteTypeStore.getStartTypes(projectId, unitId), unitId);
  // Replaces the reload that comes with the units' frame, which would leave the types as they
  // were.
  const reload = () => {
    units.reload();
    types.reload();
  };

  // Without an argument, as from the custom line, workSupervise is undefined and the record starts
  // from no type.
  const start = (workSupervise?: SiteStart) =>
    navigation.navigate("SiteEdit", {
      workSupervise,
      onSaved: params.onSaved,
      // Takes this screen off the stack as well, if SiteEdit calls it.
      cb: () => navigation.goBack(),
    });

  // The custom line is hidden only when the units are known to be none. While they load, or after
  // a failure, data is undefined and its length is not 0, so the line shows.
  return (
    <>
      {units.data && (
        <FiltrateModal
          dataSource={[filterOf(units.data)]}
          submit={([unit]) => setUnitId(String(unit?.value ?? ""))}
        />
      )}
      <LocalLoading
        {...units.frame}
        reload={reload}
        empty={units.data?.length === 0}
        text="当前列表为空"
      >
        <TimeLoadingForPage {...types.frame}>
          <ScrollView>
            {types.data?.map((type) => (
              <ChoiceRow key={type.id} text={type.name} onPress={() => start(type)}>
                <Forward />
              </ChoiceRow>
            ))}
            {types.data?.length === 0 && (
              <EmptyView text="暂无内容" containerStyle={styles.empty} />
            )}
          </ScrollView>
        </TimeLoadingForPage>
      </LocalLoading>
      {/* Needs nothing from the back end, and so is there without a network, too. */}
      {units.data?.length !== 0 && <AddLine text="自定义" onPress={() => start()} />}
    </>
  );
}

const styles = StyleSheet.create({
  empty: { paddingTop: getPixel(40) },
});
