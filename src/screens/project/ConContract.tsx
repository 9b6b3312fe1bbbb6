/*
 * Shows the construction contracts of a project from a shared store and loads them when the page
 * opens or the project changes. The store holds the list and the loading state, and the observer
 * draws again when they change. Managers go from a row to the form and can add contracts; others
 * go to the page for reading.
 */
import { observer } from "mobx-react";
import { useCallback, useEffect } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { AddBtn, CustomText, Foot } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { LocalLoading } from "@/components/loading";
import { ContractSectionStatusMap } from "@/components/maps";
import conContract, { type ContractSummary } from "@/components/record/ConContractStore";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";

/**
 * A contract without an epcOrg keeps its row, with the second line blank.
 */
const ContractRow = ({ item, onPress }: { item: ContractSummary; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={[rowStyles.frame, styles.row]} onPress={onPress}>
    <View style={styles.texts}>
      <CustomText numberOfLines={1} selectable={false} style={rowStyles.text}>
        {item.contractName}
      </CustomText>
      <CustomText numberOfLines={1} selectable={false} style={styles.builder}>
        {item.epcOrg?.companyName}
      </CustomText>
    </View>
    <PanelButtonCell
      text={getListLabel(item.status, ContractSectionStatusMap)}
      color={getListColor(item.status, ContractSectionStatusMap)}
    />
    <RowArrow />
  </Pressable>
);

/** The construction contracts of a project. */
const ConContract = observer(({ navigation, params }: ScreenProps<"ConContract">) => {
  const { projectId, isManager } = params;
  // Read while rendering, so that the observer follows it. The list in the store is not picked by
  // project here; only the frame below is asked for by projectId.
  const { conContractSectionList: contracts } = conContract;
  // Stays the same function until projectId changes, so the effect does not run on every render.
  // The braces matter: a returned promise would reach useEffect, which accepts only a cleanup
  // function or nothing.
  const load = useCallback(() => {
    // Catches the rejection here, as neither the effect nor the reload receives the promise.
    conContract.getConContractSectionList(projectId).catch(dealSysError);
  }, [projectId]);
  useEffect(load, [load]);

  // The form gets an id for an existing contract, while the add button opens the same page without
  // one.
  const open = ({ id }: ContractSummary) => {
    if (isManager) navigation.navigate("CreateConContract", { projectId, id: id ?? "" });
    else navigation.navigate("ConContractDetail", { id: id ?? "" });
  };
  return (
    <>
      <LocalLoading
        {...conContract.frame(projectId)}
        reload={load}
        empty={contracts.length === 0}
        text="暂无施工合同"
      >
        <FlatList
          data={contracts}
          ListFooterComponent={Foot}
          keyExtractor={(contract) => contract.id ?? ""}
          renderItem={({ item }) => <ContractRow item={item} onPress={() => open(item)} />}
        />
      </LocalLoading>
      {isManager && (
        <AddBtn onPress={() => navigation.navigate("CreateConContract", { projectId })} />
      )}
    </>
  );
});

export default ConContract;

/**
 * `texts` takes the width left over and may shrink, so long names are cut before they push out the
 * status and arrow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingVertical: getPixel(12),
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(6) },
  builder: { fontSize: getPixel(13), color: colors.textSecond },
});
