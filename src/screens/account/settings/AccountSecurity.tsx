import { observer } from "mobx-react";
import { useCallback, useEffect, useState } from "react";
import { ScrollView } from "react-native";
import { PanelDivider, PanelSelect } from "@/components/form";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import accountStore from "./AccountStore";

/** What secures the account. */
function AccountSecurity({ navigation }: ScreenProps<"AccountSecurity">) {
  const [isHavePassword, setHavePassword] = useState(false);
  const load = useCallback(
    () => void accountStore.hasPassword().then(setHavePassword, dealSysError),
    [],
  );
  useEffect(load, [load]);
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
        onPress={() => navigation.push("Password", { isHavePassword, cb: load })}
      />
      <PanelDivider />
      <PanelSelect title="注销账号" placeholder="" onPress={() => navigation.push("Logout")} />
    </ScrollView>
  );
}

export default observer(AccountSecurity);
