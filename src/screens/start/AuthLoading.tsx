import { useCallback, useEffect, useState } from "react";
import { View } from "react-native";
import { RetryView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError, initData } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import IMLinkAction from "@/messaging/core/IMLinkAction";
import IMNimStore from "@/messaging/core/IMNimStore";
import SessionStore from "@/messaging/core/SessionStore";
import { onNetworkChange } from "@/platform/network";
import { hideSplash } from "@/platform/splash";

/** The first route: it sends a user with a stored session on, and anyone else to sign in. */
export default function AuthLoading({ navigation }: ScreenProps<"AuthLoading">) {
  const [failed, setFailed] = useState(false);
  const route = useCallback(async () => {
    setFailed(false);
    try {
      await initData();
    } catch (failure) {
      dealSysError(failure);
      setFailed(true);
    }
  }, []);

  useEffect(() => {
    const start = async () => {
      onNetworkChange((type) => appStore.setNet(type));
      // The saved chats are there before anything asks for them; without them the app goes on.
      await Promise.allSettled([SessionStore.restore(), IMNimStore.restore()]);
      if (appStore.logined && appStore.checkDataValid()) {
        SessionStore.checkUser(appStore.userId);
        IMLinkAction.initNIM();
        await route();
      } else {
        navigation.navigate("Login");
      }
      hideSplash();
    };
    void start();
  }, [navigation, route]);

  return failed ? <RetryView text="您的网络不太给力" onPress={route} /> : <View />;
}
