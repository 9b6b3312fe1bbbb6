import { useRef } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";
import { CustomButton, CustomButtonBorder } from "@/components/basic";
import { ActionMenu, type ActionSheetRef, useHeaderMenu } from "@/components/chrome";
import { EmptyView, TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { askFirst, useRequest } from "@/components/record";
import { DeletedView } from "@/components/record/DeletedView";
import { useWrite } from "@/components/record/useWrite";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import flowSheetStore from "./FlowSheetStore";
import type { FlowSheet } from "./flowSheetGql";
import { initialValues } from "./initialValues";
import { SheetDetails } from "./SheetDetails";
import { hiddenValue } from "./sheetText";

const stamps = {
  Approved: require("@/assets/brl/images/approval/approved.png"),
  Reject: require("@/assets/brl/images/approval/rejected.png"),
};

/** Whether the user has submitted it. */
const isOwn = ({ staffId, company }: FlowSheet) =>
  staffId !== null && staffId === company?.myStaff?.id;

/** One submitted sheet: what was asked, who has decided, and what the user can do about it. */
export default function AuditSheet({ navigation, params }: ScreenProps<"AuditSheet">) {
  const { audit_id: id, from } = params;
  const request = useRequest();
  const { data, frame } = useFreshLoad(async () => {
    const sheet = await flowSheetStore.getFlowSheet(id);
    const companyId = sheet?.company?.id;
    const { depts } = companyId ? await flowSheetStore.getCompanyDepts(companyId) : { depts: [] };
    return { sheet, depts };
  }, id);
  const sheet = data?.sheet;

  const print = async () => {
    const isSent = await request.ask(() => flowSheetStore.printFlowSheet(id));
    if (isSent !== null) {
      showToast(isSent ? "打印文件已通过工作通知发送给你" : "操作失败");
    }
  };
  const again = (refused: FlowSheet) =>
    navigation.navigate("CompanyAuditForm", {
      id: refused.flowApp?.id ?? "",
      sheetId: id,
      companyId: refused.company?.id ?? undefined,
      recordId: hiddenValue(refused, "recordId"),
      initialValue: initialValues(refused, data?.depts ?? []),
      title: refused.flowApp?.name ?? "",
    });
  const isOver = sheet?.status === "Reject" || sheet?.status === "Cancel";
  const actions = sheet && {
    下载打印文件: print,
    ...(isOver && isOwn(sheet) && { 重新申请: () => again(sheet) }),
  };
  useHeaderMenu(navigation, actions && !sheet.isDelete ? actions : null, {
    icon: "more",
    text: "更多操作",
  });

  const content = () => {
    if (!sheet || sheet.isDelete) return <DeletedView text="该审批单已被删除" />;
    if (sheet.status === "Cancel") return <EmptyView text="审批已撤销" />;
    const stamp = stamps[sheet.status as keyof typeof stamps];
    return (
      <>
        <ScrollView>
          <SheetDetails sheet={sheet} depts={data.depts} />
          {stamp && <Image source={stamp} style={styles.stamp} />}
        </ScrollView>
        {from !== "copy" && !sheet.isFinished && <Actions sheet={sheet} navigation={navigation} />}
      </>
    );
  };
  return <TimeLoadingForPage {...frame}>{data && content()}</TimeLoadingForPage>;
}

/** What the user may do: the approvers decide, the last of them hands on, the submitter calls off. */
function Actions({ sheet, navigation }: { sheet: FlowSheet; navigation: Navigation }) {
  const more = useRef<ActionSheetRef>(null);
  // A clock-in can be made up for again.
  const write = useWrite({ isShown: true, reload: () => emit("refreshAditApply") });
  const sheetId = sheet.id ?? "";
  const me = sheet.company?.myStaff;
  if (!me?.id) return null;
  const due = itemsOf(sheet.currentNode?.todoPersons);
  const own = { sheetId, staffId: me.id, staffName: me.name ?? "" };
  const isLast = due.at(-1)?.id === me.id;

  const cancel = () =>
    askFirst(
      "确认撤销吗？",
      async () => {
        if (await write(() => flowSheetStore.flowSheetCancel(sheetId))) navigation.goBack();
      },
      "确定",
    );
  const transfer = () =>
    navigation.push("RadioCompanyContact", {
      type: "staff",
      companyId: sheet.company?.id ?? undefined,
      staffValue: [],
      // Whoever decides already can't take over.
      constStaffIds: due.map(({ id }) => id ?? ""),
      confirm: ([heir]) => {
        if (heir?.id) {
          navigation.navigate("AuditReply", {
            ...own,
            audit_type: "Shift",
            title: `转交给${heir.name ?? ""}`,
            transferId: heir.id,
          });
        }
        // Whoever goes back from there may choose somebody else.
        return false;
      },
    });
  const entries = [
    { text: "撤销", press: cancel, isOffered: isOwn(sheet) && sheet.flowApp?.allowCancel === true },
    { text: "转办", press: transfer, isOffered: isLast },
  ].filter(({ isOffered }) => isOffered);
  const decides = due.some(({ id }) => id === me.id);
  if (!decides && entries.length === 0) return null;

  return (
    <View style={styles.actions}>
      {entries.length > 0 && (
        <CustomButtonBorder
          text="更多"
          containerStyle={styles.action}
          buttonStyle={styles.button}
          onPress={() => more.current?.show()}
        />
      )}
      {decides && (
        <>
          <CustomButtonBorder
            text="拒绝"
            containerStyle={styles.action}
            buttonStyle={[styles.button, styles.reject]}
            textStyle={styles.rejectText}
            onPress={() =>
              navigation.navigate("AuditReply", { ...own, audit_type: "Reject", title: "确认拒绝" })
            }
          />
          <CustomButton
            text="同意"
            containerStyle={styles.action}
            buttonStyle={styles.button}
            onPress={() =>
              navigation.navigate("AuditReply", {
                ...own,
                audit_type: "Confirm",
                title: "确认同意",
                needSignature: sheet.flowApp?.needSignature === true,
              })
            }
          />
        </>
      )}
      <ActionMenu ref={more} actions={entries} />
    </View>
  );
}

const styles = StyleSheet.create({
  stamp: {
    position: "absolute",
    top: getPixel(8),
    right: getPixel(16),
    width: getPixel(70),
    height: getPixel(70),
  },
  actions: {
    flexDirection: "row",
    gap: getPixel(10),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(10),
    borderTopWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  action: { flex: 1 },
  button: { height: getPixel(44), minHeight: getPixel(44) },
  reject: { borderColor: colors.red },
  rejectText: { color: colors.red },
});
