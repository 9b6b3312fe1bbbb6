/*
 * Shows one contract under a fixed row of tabs: terms, payment plans, payments, files and
 * agreements. One load brings the contract and its plans, and the tabs draw their parts from that
 * result. The chosen tab also decides what the add button does, and the header menu offers editing
 * and deleting. New files start from an action sheet and go to the upload queue, whose progress
 * FileList shows.
 */
import { useRef, useState } from "react";
import { Platform, ScrollView, StyleSheet, View } from "react-native";
import { AddBtn, CustomText, FontIcon, Foot } from "@/components/basic";
import { ActionSheet, type ActionSheetRef, Tabs, useHeaderMenu } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { ContractMap } from "@/components/maps";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { AgreementList } from "../agreements/AgreementList";
import { PaymentList } from "../payments/PaymentList";
import paymentStore from "../payments/PaymentStore";
import { PlanList } from "../payments/PlanList";
import { useCollector } from "../payments/useCollector";
import contractDetail from "./ContractDetailStore";
import { ContractInfo, moneyText } from "./ContractInfo";
import { addDocument, addMedia } from "./contractFiles";
import { FileList } from "./FileList";

/**
 * The positions count: both the add actions and the content below are picked by index, so a tab
 * that is moved or inserted must be moved there too.
 */
const tabs = ["基本信息", "回款计划", "回款记录", "合同附件", "补充协议"];
const documents = Platform.OS === "ios" ? "上传文件 (iCloud Drive)" : "上传文件";

/** A contract with all that is kept under it. */
export default function ProjectLookContract({
  navigation,
  params,
}: ScreenProps<"ProjectLookContract">) {
  const { id } = params;
  const [tab, setTab] = useState(0);
  // The reads run one after the other because the plans are asked for with the contract's own
  // company, not the session's. If either fails, the load has no result.
  const { data, reload, frame } = useFreshLoad(async () => {
    const contract = await contractDetail.getContractDetail(id);
    // Null becomes undefined, so a contract without a company passes no company id.
    const companyId = contract.company?.id ?? undefined;
    return { contract, plans: await paymentStore.getCompanyContractPlans(id, companyId) };
  }, id);
  // Hooks must run on each render, so this one is also called before the data is there, with an
  // empty id. The id comes from the first plan, and stays empty if there is none.
  const collecting = useCollector(id, data?.plans[0]?.recoveryId ?? "");
  const sources = useRef<ActionSheetRef>(null);
  const remove = useDeletion(() => contractDetail.deleteCompanyContract(id));
  const edit = () => navigation.navigate("ProjectAddContract", { id });
  // The menu is withheld until the contract has loaded.
  useHeaderMenu(navigation, data ? { 编辑: edit, 删除: remove } : null);

  const addFile = () => sources.current?.show();
  // One entry for each tab, in the same order. The terms have nothing to add, so their entry is
  // null and the button is left out. Files open the sheet, and the others go to their own screens.
  const adding = [
    null,
    () => navigation.navigate("CreateReturnPlan", { id }),
    () => navigation.navigate("ProjectAddContractReturn", { contractId: id }),
    addFile,
    () => navigation.navigate("CreateContractAgree", { id }),
  ];
  const add = adding[tab];

  // The sticky index 1 means the second child of the ScrollView, which is the row of tabs; another
  // child placed before it would shift that. In the sheet, options and handlers share their order:
  // 0 picks a document, 1 a photo or video, and 2 cancels, finding no handler. The sheet stands
  // outside the loading frame.
  return (
    <>
      <TimeLoadingForPage {...frame}>
        {data && (
          <ScrollView stickyHeaderIndices={[1]} contentContainerStyle={styles.whole}>
            <View style={styles.head}>
              <View style={styles.title}>
                <FontIcon name="s_yingyongtubiao2" size={getPixel(24)} color={colors.red} />
                <CustomText style={styles.type}>
                  {getListLabel(data.contract.type, ContractMap)}
                </CustomText>
              </View>
              <PanelDetailRow label="合同编号" value={data.contract.code || "未填写"} />
              <PanelDetailRow label="合同金额" value={moneyText(data.contract) || "未填写"} />
            </View>
            <Tabs
              tab={tabs}
              value={tab}
              scrollStyle={styles.tabs}
              tabItemStyle={styles.tab}
              onPress={setTab}
            />
            <View style={styles.whole}>
              {tab === 0 && <ContractInfo contract={data.contract} />}
              {tab === 1 && <PlanList contractId={id} plans={data.plans} collecting={collecting} />}
              {tab === 2 && (
                <PaymentList contractId={id} payments={itemsOf(data.contract.returnList)} />
              )}
              {tab === 3 && (
                <FileList
                  contractId={id}
                  files={itemsOf(data.contract.attaches)}
                  add={addFile}
                  reload={reload}
                />
              )}
              {tab === 4 && (
                <AgreementList contractId={id} agreements={itemsOf(data.contract.agreementList)} />
              )}
              <Foot />
            </View>
          </ScrollView>
        )}
        {add && <AddBtn onPress={add} />}
      </TimeLoadingForPage>
      <ActionSheet
        ref={sources}
        options={[documents, "上传文件(拍摄或相册)", "取消"]}
        cancelIndex={2}
        onPress={(index) => void [addDocument, addMedia][index]?.(id)}
      />
    </>
  );
}

/**
 * The growing style is used on the scroll content and on the tab's own view, since the inner one
 * can only fill what the outer one has taken up.
 */
const styles = StyleSheet.create({
  // An empty tab fills the screen.
  whole: { flexGrow: 1 },
  head: { paddingVertical: getPixel(8), marginBottom: getPixel(10), backgroundColor: colors.white },
  title: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(6),
  },
  type: { fontSize: getPixel(17), fontWeight: "bold", color: colors.title },
  // Lets all five stand side by side.
  tabs: { flexGrow: 1, justifyContent: "space-around" },
  tab: { paddingHorizontal: getPixel(9) },
});
