/*
 * Shows one payment plan with its figures on top and the payments received for it in a table
 * below. Both come from a single load, and only the loading frame is drawn while there is no data.
 * From here the plan can be edited or deleted, a payment added or an existing one opened;
 * contractId goes along to those pages because payments are read and written through the contract.
 */
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { PanelCaption, PanelDivider } from "@/components/form";
import { EmptyView, TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { ReturnTypeMap } from "@/components/maps";
import { useDeletion } from "@/components/record/useDeletion";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import paymentStore, { type Payment, type Plan } from "./PaymentStore";

/**
 * A null amount counts as 0, so yuan(null) gives "0元". Other amounts are neither rounded nor
 * grouped: 1200.5 becomes "1200.5元".
 */
const yuan = (amount: number | null) => `${amount ?? 0}元`;

const PlanHead = ({ plan }: { plan: Plan }) => {
  // Pairs of label and text. The label also serves as the React key below, so no two may be equal.
  const figures = [
    ["计划回款日期", plan.contractDate],
    ["计划回款", yuan(plan.contractAmount)],
    ["已回款", yuan(plan.recoveryContractAmount)],
    ["未回款", yuan(plan.noRecoveryContractAmount)],
  ];
  return (
    <View style={styles.head}>
      <CustomText style={styles.name}>{plan.name}</CustomText>
      <View style={styles.figures}>
        {figures.map(([label, value]) => (
          <View key={label} style={styles.figure}>
            <CustomText style={styles.label}>{label}</CustomText>
            <CustomText style={styles.value}>{value}</CustomText>
          </View>
        ))}
      </View>
    </View>
  );
};

/**
 * Shares its column styles with TableHead, which keeps cells and headings in line. The flex values
 * 19, 26, 27, 22 and 6 add up to 100, so the code takes about 19 percent of the width inside the
 * row's padding.
 */
const PaymentRow = ({ payment, onPress }: { payment: Payment; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={[styles.line, styles.row]} onPress={onPress}>
    <CustomText numberOfLines={1} selectable={false} style={[styles.cell, styles.code]}>
      {payment.code}
    </CustomText>
    <CustomText selectable={false} style={[styles.cell, styles.amount]}>
      {payment.moneyAmount}
    </CustomText>
    <CustomText selectable={false} style={[styles.cell, styles.date]}>
      {payment.returnDate}
    </CustomText>
    <CustomText selectable={false} style={[styles.cell, styles.type]}>
      {getListLabel(payment.type, ReturnTypeMap)}
    </CustomText>
    <View style={styles.arrow}>
      <FontIcon name="jinru" size={getPixel(14)} color={colors.arrow} />
    </View>
  </Pressable>
);

/**
 * Mirrors PaymentRow cell by cell. The empty view at the end holds the place of the arrow; without
 * it the headings would widen and slip out of line with the rows.
 */
const TableHead = () => (
  <View style={[styles.line, styles.row]}>
    <CustomText style={[styles.heading, styles.code]}>回款编号</CustomText>
    <CustomText style={[styles.heading, styles.amount]}>回款金额(元)</CustomText>
    <CustomText style={[styles.heading, styles.date]}>回款时间</CustomText>
    <CustomText style={[styles.heading, styles.type]}>回款类型</CustomText>
    <View style={styles.arrow} />
  </View>
);

/** A payment that is expected, with what has come in for it. */
export default function ReturnPlanDetail({ navigation, params }: ScreenProps<"ReturnPlanDetail">) {
  const { planId, contractId } = params;
  const { data, frame } = useFreshLoad(
    () => paymentStore.getPlanWithPayments(planId, contractId),
    planId,
  );
  const remove = useDeletion(() => paymentStore.companyContractPlanDelete(planId), {
    question: "是否删除此次回款计划?",
    toast: "已删除",
  });
  const edit = () => navigation.navigate("CreateReturnPlan", { id: contractId, planId });
  // Without data there is no menu, so neither action is offered for a plan that has not been
  // loaded.
  useHeaderMenu(navigation, data ? { 编辑: edit, 删除: remove } : null);

  // With a planId and no returnDetail, the form opens for a new payment that has this plan chosen
  // already.
  const add = () => navigation.navigate("ProjectAddContractReturn", { contractId, planId });
  // Pushes a new page even if another payment's page already lies beneath, as it does when this
  // plan was opened from one.
  const open = (payment: Payment) =>
    navigation.push("ProjectLookContractReturn", { id: contractId, returnDetail: payment });

  return (
    <TimeLoadingForPage {...frame}>
      {data && (
        <>
          <PlanHead plan={data.plan} />
          <PanelDivider />
          <PanelCaption title="回款记录" add onPress={add} />
          <TableHead />
          <FlatList
            contentContainerStyle={styles.rows}
            data={data.payments}
            keyExtractor={(payment) => payment.id ?? ""}
            renderItem={({ item }) => <PaymentRow payment={item} onPress={() => open(item)} />}
            ListEmptyComponent={<EmptyView text="暂无回款记录" />}
          />
        </>
      )}
    </TimeLoadingForPage>
  );
}

/**
 * Heading and rows both use the column styles from code to arrow, so a change moves both. Four
 * figures of at least 22 percent take 88, which leaves 12 percent of the line for the three gaps
 * before they wrap. The list's content grows to the free height, which gives the empty view room
 * when there are no rows.
 */
const styles = StyleSheet.create({
  head: { gap: getPixel(14), padding: getPixel(20), backgroundColor: colors.white },
  name: { fontSize: getPixel(17), fontWeight: "bold", color: colors.title },
  line: { flexDirection: "row", alignItems: "center" },
  figures: { flexDirection: "row", flexWrap: "wrap", rowGap: getPixel(12), columnGap: getPixel(8) },
  /** A quarter of the line, or as much as a large sum takes. */
  figure: { flexGrow: 1, minWidth: "22%", gap: getPixel(6) },
  label: { fontSize: getPixel(12), lineHeight: getPixel(16), color: colors.textSecond },
  value: {
    fontSize: getPixel(13),
    lineHeight: getPixel(18),
    fontWeight: "bold",
    color: colors.title,
  },
  rows: { flexGrow: 1 },
  row: {
    minHeight: getPixel(46),
    paddingHorizontal: getPixel(20),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  heading: { fontSize: getPixel(12), color: colors.textSecond },
  cell: { fontSize: getPixel(13), color: colors.title },
  code: { flex: 19 },
  amount: { flex: 26, paddingRight: getPixel(8), textAlign: "right" },
  date: { flex: 27, textAlign: "center" },
  type: { flex: 22, textAlign: "center" },
  arrow: { flex: 6, alignItems: "flex-end" },
});
