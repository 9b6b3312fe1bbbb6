/*
 * Shows a contract's payment plans below a bar that names who collects the money. The collector
 * and the action behind the bar's link both come from the caller, so the component keeps no state
 * of its own. Pressing a plan opens its detail page.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, PressableText } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { yuanText } from "../amounts";
import type { Plan } from "./PaymentStore";
import type { Collecting } from "./useCollector";

interface Props {
  contractId: string;
  plans: readonly Plan[];
  collecting: Collecting;
}

/** What a contract is to bring in, and who sees to it. */
export function PlanList({ contractId, plans, collecting }: Props) {
  const navigation = useNavigation();
  // An empty collector name is shown as 无, so a contract without a collector needs no case of its
  // own.
  const { collector, choose } = collecting;
  // The contract id goes along because the detail page needs it to fetch the plan's payments and
  // to add new ones.
  const open = (planId: string) => navigation.navigate("ReturnPlanDetail", { planId, contractId });
  return (
    <>
      <View style={[rowStyles.frame, rowStyles.line, styles.bar]}>
        <CustomText style={rowStyles.text}>回款负责人: {collector.name || "无"}</CustomText>
        <PressableText textStyle={rowStyles.link} onPress={choose}>
          设置
        </PressableText>
      </View>
      {plans.map((plan) => (
        <Pressable
          key={plan.id}
          accessibilityRole="button"
          style={[rowStyles.frame, styles.plan]}
          onPress={() => open(plan.id ?? "")}
        >
          <View style={styles.head}>
            <CustomText numberOfLines={1} selectable={false} style={styles.name}>
              {plan.name}
            </CustomText>
            <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
          </View>
          <CustomText selectable={false} style={styles.note}>
            已回款: {yuanText(plan.recoveryContractAmount)}/{yuanText(plan.contractAmount)}（元)
          </CustomText>
          {plan.remark ? (
            <CustomText selectable={false} style={styles.note}>
              备注: {plan.remark}
            </CustomText>
          ) : null}
        </Pressable>
      ))}
    </>
  );
}

/**
 * The name takes the free width of its line, and minWidth 0 lets it shrink below its text, so a
 * long name is cut off instead of pushing the arrow out of the row.
 */
const styles = StyleSheet.create({
  bar: { justifyContent: "space-between" },
  plan: { gap: getPixel(6), paddingVertical: getPixel(12) },
  head: { flexDirection: "row", alignItems: "center" },
  name: { flex: 1, minWidth: 0, fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
});
