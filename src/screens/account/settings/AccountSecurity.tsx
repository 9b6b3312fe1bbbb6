/*
 * Lists the phone number, the password state and the closing of the account, each leading to its
 * own page. The number comes from `appStore`, and `observer` lets the row follow changes there;
 * the password state is loaded from the back end.
 */
import { observer } from "mobx-react";
import { ScrollView } from "react-native";
import { PanelDivider, PanelSelect } from "@/components/form";
import { useFreshLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import accountStore from "./AccountStore";

/** What secures the account. */
function AccountSecurity({ navigation }: ScreenProps<"AccountSecurity">) {
  // False until the answer arrives, so the row first reads "未设置", and a press at that moment
  // passes false on.
  const { data: isHavePassword = false } = useFreshLoad(() => accountStore.hasPassword());
  return (
    <ScrollView>
      <PanelSelect
        title="手机号码"
        value={appStore.user?.mobile}
        onPress={() => navigation.push("Mobile")}
      />
      <PanelSelect
        title="密码"
        value={isHavePassword ? "已设置" : "未设置"}
        onPress={() => navigation.push("Password", { isHavePassword })}
      />
      <PanelDivider />
      <PanelSelect title="注销账号" placeholder="" onPress={() => navigation.push("Logout")} />
    </ScrollView>
  );
}

export default observer(AccountSecurity);
