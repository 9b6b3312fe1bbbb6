/*
 * Lists the reasons for a complaint and passes the chosen one, with the account, to
 * ComplaintContent.
 */
import { ScrollView } from "react-native";
import { SectionTitle } from "@/components/contacts";
import { PanelSelect } from "@/components/form";
import type { ScreenProps } from "@/core/navigation/navigation";

/**
 * Looked up by the route's from parameter. The sentence itself is both the list key and the
 * complaintType that is later submitted, so sentences must differ within a group, and rewording
 * one changes what is sent.
 */
const reasons = {
  group: [
    "该群发布骚扰信息",
    "该群发布违法违规内容",
    "该群传播谣言信息",
    "该群存在赌博行为",
    "该群存在欺诈骗取行为",
    "该群侵犯未成年人权益",
  ],
  p2p: [
    "该账号发布骚扰信息",
    "该账号发布违法违规内容",
    "该账号存在欺诈骗钱行为",
    "该账号可能被盗",
    "该账号存在冒充他人行为",
    "该账号侵犯未成年人权益",
  ],
};

/** Why somebody is complained of. */
export default function ComplaintTypes({ navigation, params }: ScreenProps<"ComplaintTypes">) {
  const { from, accountId, accountName } = params;
  return (
    <ScrollView>
      <SectionTitle text="请选择投诉的原因" />
      {reasons[from].map((complaintType) => (
        <PanelSelect
          placeholder=""
          key={complaintType}
          title={complaintType}
          onPress={() =>
            navigation.navigate("ComplaintContent", { accountId, accountName, complaintType })
          }
        />
      ))}
    </ScrollView>
  );
}
