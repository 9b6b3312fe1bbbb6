import { View } from "react-native";
import { RetryView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { BaseComponent } from "@/core/screen/BaseComponent";
import appStore from "@/core/session/AppStore";
import IMLinkAction from "@/messaging/core/IMLinkAction";
import IMNimStore from "@/messaging/core/IMNimStore";
import SessionStore from "@/messaging/core/SessionStore";
import { onNetworkChange } from "@/platform/network";
import { hideSplash } from "@/platform/splash";

/** The first route: it sends a user with a stored session on, and anyone else to sign in. */
export default class AuthLoading extends BaseComponent<
  ScreenProps<"AuthLoading">,
  { failed: boolean }
> {
  override state = { failed: false };

  override async componentDidMount() {
    onNetworkChange((type) => appStore.setNet(type));
    // The saved chats are there before anything asks for them; without them the app goes on.
    await Promise.allSettled([SessionStore.restore(), IMNimStore.restore()]);
    if (appStore.logined && appStore.checkDataValid()) {
      SessionStore.checkUser(appStore.userId);
      IMLinkAction.initNIM();
      await this.route();
    } else {
      this.navigation.navigate("Login");
    }
    hideSplash();
  }

  route = async () => {
    this.setState({ failed: false });
    try {
      await this.initData();
    } catch (failure) {
      this.dealSysError(failure);
      this.setState({ failed: true });
    }
  };

  override render() {
    if (!this.state.failed) return <View />;
    return <RetryView text="您的网络不太给力" onPress={this.route} />;
  }
}
