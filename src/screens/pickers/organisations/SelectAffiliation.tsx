import { observer } from "mobx-react";
import { useCallback, useEffect, useState } from "react";
import { FlatList } from "react-native";
import { TimeLoadingForPage } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { deepClone } from "@/core/utils/deepClone";
import { ChoiceRow } from "../ChoiceRow";
import { AffiliationPickStore, type CompanyOrganisation } from "./AffiliationPickStore";

/** Chooses one organisation of a company. */
function SelectAffiliation({ navigation, params }: ScreenProps<"SelectAffiliation">) {
  const [store] = useState(() => new AffiliationPickStore());
  const { companyId = appStore.companyId, isHaveChild, affiliationId, press, confirm } = params;

  const load = useCallback(async () => {
    try {
      if (!(await store.getCompanyStaffOrgs(companyId, isHaveChild))) return;
      const held = store.affiliations.find(({ orgId }) => orgId === affiliationId);
      store.setState({ selectedAffiliation: held ?? {} });
    } catch (failure) {
      dealSysError(failure);
    }
  }, [store, companyId, isHaveChild, affiliationId]);
  useEffect(() => {
    load();
  }, [load]);

  const handOver = useHandOver(navigation);
  const choose = (organisation: CompanyOrganisation) => {
    store.setState({ selectedAffiliation: organisation });
    press?.(organisation);
    handOver(() => confirm?.(deepClone(organisation)));
  };
  return (
    <TimeLoadingForPage
      timeFirstLoad
      loading={store.loading}
      failed={store.isFailed()}
      reload={load}
    >
      <FlatList
        data={store.affiliations}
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
