/*
 * Shows one application to join a company and, while it is unprocessed, lets the user approve or
 * reject it. The load reads the application first and then the departments that the user manages
 * in that application's company. Its status decides the layout: a closed application shows the
 * recorded outcome, an open one shows inputs and the buttons. The inputs live in local state until
 * decide hands those of the chosen outcome to the store through useWrite.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomButton, CustomButtonBorder, CustomText, FootButtons } from "@/components/basic";
import { KeyboardScrollView } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import {
  PanelDivider,
  PanelInput,
  PanelRadio,
  PanelSelect,
  PanelTextArea,
} from "@/components/form";
import { DefaultAvatar } from "@/components/list";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { ApplyStatusMap } from "@/components/maps";
import { useLeaveCheck } from "@/components/record/useLeaveCheck";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { parseJson } from "@/core/utils/json";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import companyOrg from "./CompanyOrgStore";

/**
 * The values are booleans so that the radio can write straight into isApproved.
 */
const decisions = [
  { label: "同意", value: true },
  { label: "拒绝", value: false },
];

const minuteOf = (time?: string | null) => formatDate(time, "yyyy-MM-dd hh:mm");

/** The ids at the top of the tree of departments that the user manages; none when it can't be had. */
async function managedDepartments(companyId: string): Promise<string[]> {
  // A failed request becomes null here, so a missing tree doesn't fail the load of the application
  // itself.
  const text = await companyOrg.getDepartmentTree(companyId).catch(() => null);
  const tree = parseJson(text);
  // Only the top entries are read; departments nested below them aren't listed. Anything but an
  // array gives an empty list.
  return Array.isArray(tree) ? tree.map(({ id }: { id: string }) => id) : [];
}

/** One application to join a company, and the decision on it. */
export default function AuditApplyDetail({ navigation, params }: ScreenProps<"AuditApplyDetail">) {
  // Approval is preselected, so the fields for department and position show first.
  const [isApproved, setApproved] = useState(true);
  // An empty id means that no department is chosen; the name is kept just for display.
  const [department, setDepartment] = useState({ id: "", name: "" });
  const [position, setPosition] = useState("");
  const [opinion, setOpinion] = useState("");
  const write = useWrite({ isShown: true });
  // The two requests run one after the other because the second needs the company id from the
  // first answer.
  const { data, frame } = useFreshLoad(async () => {
    const apply = await companyOrg.getAuditApplyDetail(params.id);
    return { apply, manageDeptIds: await managedDepartments(apply.company?.id ?? "") };
  });
  const apply = data?.apply;
  // The company comes from the application, so the picker and the decision both refer to the
  // company applied to, whichever one is current in the app.
  const companyId = apply?.company?.id ?? "";
  // False until the application has loaded, so neither inputs nor buttons can act on an
  // application that isn't there yet.
  const isOpen = apply?.status === "Unprocessed";
  // Typed or chosen values count as unsaved work, but switching between approval and rejection
  // alone doesn't. A closed application has nothing to lose.
  useLeaveCheck(navigation, isOpen && Boolean(department.id || position || opinion));

  // The picker is limited by the manageDeptIds from the load and hands its choice back through
  // confirm.
  const choose = () =>
    navigation.navigate("RadioCompanyContact", {
      type: "dept",
      companyId,
      manageDeptIds: data?.manageDeptIds,
      confirm: ([chosen]) => {
        // Confirming without a choice keeps the department chosen before. Id and name are set
        // together so that the label can't differ from what is sent.
        if (chosen) setDepartment({ id: chosen.id ?? "", name: chosen.name ?? "" });
      },
    });
  const decide = () => {
    const own = { applyId: params.id, companyId };
    // Only the fields of the chosen outcome go out. An opinion typed before switching back to
    // approval stays in the state but isn't sent, and the same holds for a department and position
    // when rejecting.
    const send = (): Promise<object> =>
      isApproved
        ? companyOrg.approveApply(own, { deptId: department.id, position })
        : companyOrg.rejectApply(own, opinion);
    // The request is passed as a function, so that write decides when it starts; the promise is
    // dropped on purpose since nothing here follows it.
    void write(send);
  };

  return (
    <TimeLoadingForPage {...frame}>
      <KeyboardScrollView>
        <View style={styles.head}>
          <DefaultAvatar label={apply?.name} size={48} />
          <View style={styles.texts}>
            <CustomText style={styles.name}>{apply?.name}</CustomText>
            <CustomText style={styles.mobile}>{apply?.mobile}</CustomText>
          </View>
        </View>
        <PanelDivider />
        <PanelDetailRow label="申请时间:" value={minuteOf(apply?.applyTime)} />
        <PanelDetailRow label="加入企业:" value={apply?.company?.name} />
        <PanelDetailRow label="申请理由:" value={apply?.reason} />
        <PanelDivider />
        {!isOpen && (
          <>
            <PanelDetailRow label="审核人:" value={apply?.auditPerson?.name} />
            <PanelDetailRow label="审核时间:" value={minuteOf(apply?.auditTime)} />
            <PanelDetailRow label="审核结果:" value={getListLabel(apply?.status, ApplyStatusMap)} />
            {apply?.auditOpinion ? (
              <PanelDetailRow label="审核意见:" value={apply.auditOpinion} />
            ) : null}
            {apply?.department?.name ? (
              <PanelDetailRow label="加入部门:" value={apply.department.name} />
            ) : null}
            {apply?.position ? <PanelDetailRow label="职位:" value={apply.position} /> : null}
          </>
        )}
        {isOpen && (
          <PanelRadio
            title="审核结果"
            radioOptions={decisions}
            value={isApproved}
            change={setApproved}
          />
        )}
        {isOpen && isApproved && (
          <>
            <PanelSelect title="部门" value={department.name} onPress={choose} />
            <PanelInput
              title="职位"
              placeholder="请输入员工职位"
              value={position}
              onChangeText={setPosition}
            />
          </>
        )}
        {isOpen && !isApproved && (
          <PanelTextArea
            title="审核意见"
            required
            placeholder="请输入审核意见"
            value={opinion}
            onChangeText={setOpinion}
          />
        )}
      </KeyboardScrollView>
      {isOpen && (
        <FootButtons>
          <CustomButtonBorder text="取消" onPress={() => navigation.goBack()} />
          <CustomButton text="确定" onPress={decide} />
        </FootButtons>
      )}
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(14),
    padding: getPixel(20),
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: getPixel(6) },
  name: { fontSize: getPixel(18), fontWeight: "bold", color: colors.title },
  mobile: { fontSize: getPixel(14), color: colors.textSecond },
});
