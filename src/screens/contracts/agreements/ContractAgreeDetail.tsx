/*
 * Shows one supplementary agreement out of the route's parameters and offers to edit or delete it
 * from the header menu. Nothing is read from the server here, so the page keeps showing what it
 * was opened with. Both actions also need the id of the contract, which the route brings along.
 */
import { ScrollView, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { PanelFormRow } from "@/components/detail";
import { PanelCaption, PanelDivider } from "@/components/form";
import { PanelFileList } from "@/components/media";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import agreementStore from "./AgreementStore";

/** An agreement that supplements a contract, as the contract holds it. */
export default function ContractAgreeDetail({
  navigation,
  params,
}: ScreenProps<"ContractAgreeDetail">) {
  const { id: contractId, agreement } = params;
  // useDeletion gives back the function that the menu entry runs; the callback is only the request
  // itself. The agreement's id may be missing by its type, while the store takes a string.
  const remove = useDeletion(() =>
    agreementStore.companyContractAgreementDelete(contractId, agreement.id ?? ""),
  );
  // The keys are the entries of the menu. For editing, the form takes its first values from
  // rowData, and the id in there makes it change this agreement instead of adding one. It hands cb
  // to useSendOnce as its reload, apart from the goBack that it does itself.
  useHeaderMenu(navigation, {
    编辑: () =>
      navigation.navigate("CreateContractAgree", {
        id: contractId,
        rowData: agreement,
        // What is shown here is out of date then: back to the contract.
        cb: () => navigation.goBack(),
      }),
    删除: remove,
  });

  return (
    <ScrollView>
      <PanelFormRow label="协议名称" value={agreement.name} valueMultiple />
      <PanelFormRow label="协议编号" value={agreement.code} />
      <PanelFormRow label="签订日期" value={agreement.signDate} />
      <PanelFormRow label="签约负责人" value={agreement.signStaffName} />
      <PanelFormRow label="负责部门" value={agreement.signDept?.name} valueMultiple />
      <PanelDivider />
      <PanelFileList label="协议附件" files={itemsOf(agreement.attaches)} />
      <PanelDivider />
      <PanelCaption title="补充事宜" />
      <CustomText selectable style={styles.text}>
        {agreement.remark}
      </CustomText>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  text: {
    padding: getPixel(20),
    fontSize: getPixel(15),
    lineHeight: getPixel(22),
    color: colors.title,
    backgroundColor: colors.white,
  },
});
