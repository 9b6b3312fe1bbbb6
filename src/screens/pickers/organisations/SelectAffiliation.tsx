/*
 * Lists the organisations of a company and closes with the first one pressed. The load fills the
 * store, then marks the organisation that the params name as already held. Pressing a row moves
 * the mark and tells both callbacks.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { FlatList } from "react-native";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import appStore from "@/core/session/AppStore";
import { deepClone } from "@/core/utils/deepClone";
import { ChoiceRow } from "../ChoiceRow";
import { AffiliationPickStore, type CompanyOrganisation } from "./AffiliationPickStore";

/** Chooses one organisation of a company. */
function SelectAffiliation({ navigation, params }: ScreenProps<"SelectAffiliation">) {
  const [store] = useState(() => new AffiliationPickStore());
  // The session's company stands in only where companyId is undefined; a null or an empty text
  // would be passed on as it is.
  const { companyId = appStore.companyId, isHaveChild, affiliationId, press, confirm } = params;

  const { data: organisations, frame } = useLoad(async () => {
    await store.getCompanyStaffOrgs(companyId, isHaveChild);
    const { affiliations: all } = store;
    const held = all.find(({ orgId }) => orgId === affiliationId);
    // An id that isn't among the loaded organisations leaves no row ticked.
    store.setState({ selectedAffiliation: held ?? {} });
    return all;
  });

  const handOver = useHandOver(navigation);
  const choose = (organisation: CompanyOrganisation) => {
    // The choice is stored before the callbacks run. press receives the list's own object, confirm
    // a deep copy that its receiver can change without touching the store.
    store.setState({ selectedAffiliation: organisation });
    press?.(organisation);
    handOver(() => confirm?.(deepClone(organisation)));
  };
  return (
    <TimeLoadingForPage {...frame}>
      <FlatList
        data={organisations}
        extraData={store.selectedAffiliation}
        keyExtractor={(organisation) => organisation.orgId ?? ""}
        renderItem={({ item }) => (
          <ChoiceRow
            text={item.orgName}
            mark="tick"
            chosen={item.orgId === store.selectedAffiliation.orgId}
            onPress={() => choose(item)}
          />
        )}
      />
    </TimeLoadingForPage>
  );
}

export default observer(SelectAffiliation);
