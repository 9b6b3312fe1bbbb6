import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { PanelDetailRow, PanelImageList } from "@/components/detail";
import { PanelDivider } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { askToDelete, singleRequest } from "@/components/record";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import specialWorkerStore from "../people/SpecialWorkerStore";
import { SpecialPersonItem } from "./SpecialPersonItem";
import specialPersonStore from "./SpecialPersonStore";

/** An entry of the register, with its one certificate. */
export default function SpecialDetail({ navigation, params }: ScreenProps<"SpecialDetail">) {
  const { id, projectId } = params;
  const [request] = useState(singleRequest);
  const {
    data: person,
    reload,
    ...state
  } = useLoad(() => specialPersonStore.getProjectSpecialPerson(id));

  const edit = () => navigation.navigate("CreateSpecialPerson", { id, projectId, cb: reload });
  const remove = async () => {
    const send = () => specialWorkerStore.deleteQualitySpecialPerson(id);
    if ((await request(send, "删除中")) === null) return;
    showToast("删除成功");
    emit("refreshList");
    navigation.goBack();
  };
  useHeaderMenu(navigation, person ? { 编辑: edit, 删除: () => askToDelete(remove) } : null);

  return (
    <View style={styles.page}>
      <TimeLoadingForPage timeFirstLoad {...state} reload={reload}>
        <ScrollView>
          <SpecialPersonItem
            name={person?.name}
            bottomText={`身份证号: ${person?.idNumber ?? ""}`}
          />
          <PanelDetailRow label="在岗状态" value={person?.isDuty ? "在岗" : "离岗"} />
          <PanelDetailRow label="作业种类" value={person?.type} />
          <PanelDetailRow label="证书编号" value={person?.certificateCode} />
          <PanelDetailRow label="证书名称" value={person?.certificateName} />
          <PanelDetailRow
            label="有效期"
            value={person?.certificateDate}
            after={
              person?.effective ? (
                <CustomText style={styles.invalid}>{person.effective}</CustomText>
              ) : null
            }
          />
          <PanelDivider />
          <PanelDetailRow label="施工单位" value={person?.buildOrg?.companyName} />
          <PanelDetailRow label="工作地点" value={person?.location} />
          <PanelDetailRow label="进场时间" value={person?.inDate} />
          <PanelDetailRow label="退场时间" value={person?.outDate} />
          <PanelDetailRow label="备注" value={person?.remark} />
          <PanelImageList files={itemsOf(person?.certificatePics)} />
        </ScrollView>
      </TimeLoadingForPage>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  invalid: { color: colors.red },
});
