/*
 * Transfers a company to a staff member after the current owner is verified by a code. The company
 * is loaded for its owner's name and number, the new owner is picked on a contact page that
 * reports back through `confirm`, and the code goes to the current owner's phone. Choosing comes
 * first: a code can't be requested until somebody is chosen, and submitting checks both again.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelSelect } from "@/components/form";
import { useLoad } from "@/components/loading";
import { FormPage, passes } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { CodeField } from "./CodeField";
import companyStore from "./CompanyStore";
import { PictureCard } from "./PictureCard";

/** Hands a company over to somebody of its staff. */
export default function ChangeOwner({ navigation, params }: ScreenProps<"ChangeOwner">) {
  const { companyId } = params;
  // An empty id means nobody is chosen yet; the checks go by the id, and the name is only for
  // display.
  const [newOwner, setNewOwner] = useState({ id: "", name: "" });
  const [code, setCode] = useState("");
  const write = useWrite();
  const { data: company, frame } = useLoad(() => companyStore.getCompany(companyId));
  const owner = company?.owner;

  const choose = () =>
    navigation.push("RadioCompanyContact", {
      companyId,
      type: "staff",
      // The picker hands over a list, of which only the first counts. An empty list leaves an
      // earlier choice as it was and shows a toast.
      confirm: ([chosen]) => {
        if (chosen) setNewOwner({ id: chosen.id ?? "", name: chosen.name ?? "" });
        else showToast("请选择一位成员");
      },
    });
  const submit = async () => {
    // Each pair holds the condition that fails the form and the warning for it.
    const rules = [
      [!code, "请输入验证码"],
      [!newOwner.id, "请选择新的拥有者"],
    ] as const;
    if (!passes(rules)) return;
    const send = () => companyStore.changeOwner(companyId, newOwner.id, code);
    // Without success the page stays open, with the choice and the code still filled in.
    if (!(await write(send))) return;
    navigation.navigate("MyCompany");
  };

  return (
    <FormPage frame={frame} btnText="确认更改" onSubmit={submit}>
      <CustomText style={styles.tip}>更换拥有者，需要进行当前账号验证</CustomText>
      <PictureCard source={require("@/assets/brl/images/mine/company/company_yjqy.png")} />
      <PanelSelect title="拥有者" value={owner?.name} placeholder="" disabled />
      <PanelSelect title="新拥有者" value={newOwner.name} placeholder="选择人员" onPress={choose} />
      <PanelSelect title="手机号码" value={owner?.mobile} placeholder="" disabled />
      <CodeField
        mobile={owner?.mobile ?? ""}
        isReady={() => passes([[!newOwner.id, "请先选择新的拥有者"]])}
        value={code}
        onChangeText={setCode}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  tip: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    fontSize: getPixel(13),
    color: colors.textSecond,
  },
});
