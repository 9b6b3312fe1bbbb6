/*
 * Shows the message tab: a header with contacts, scanner and "+" menu, and below it the session
 * list or an empty view. As an observer it renders again when the connection state or the session
 * list changes in the stores; only the menu's visibility is its own state. Starting a group runs
 * from the menu to the contact picker, whose confirm calls createGroup, and ends in the new team's
 * chatroom.
 */
import { observer } from "mobx-react";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CustomText, IconButton } from "@/components/basic";
import { CImage } from "@/components/list";
import { EmptyView } from "@/components/loading";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import IMNimStore from "@/messaging/core/IMNimStore";
import MessageStore from "@/messaging/core/MessageStore";
import P2PStore from "@/messaging/core/P2PStore";
import SessionStore from "@/messaging/core/SessionStore";
import { Alert } from "@/platform/alert";
import { askForCamera } from "@/platform/mediaPicker";
import type { Session } from "@/platform/messaging/types";
import { openSystemSettings } from "@/platform/systemSettings";
import { showToast } from "@/platform/toast";
import { AddMenu } from "./AddMenu";
import { type ChosenUser, groupOptions } from "./groupOptions";
import { newGroup } from "./newGroup";
import { SessionSwipeList } from "./SessionSwipeList";

/**
 * Opens the scanner only once the camera is granted; otherwise the alert's button leads to the
 * system settings, where the user can still allow it.
 */
async function scan(navigation: Navigation) {
  if (await askForCamera()) {
    navigation.navigate("Sweep");
    return;
  }
  Alert.alert("授权未开启", "请在系统设置中设置相机、相册访问权限", [
    { text: "好", onPress: () => void openSystemSettings("app") },
  ]);
}

async function createGroup(navigation: Navigation, users: ChosenUser[]) {
  // Confirming with nobody chosen does nothing, not even a toast.
  if (users.length === 0) return;
  const options = groupOptions(users, appStore.user?.name ?? "");
  // groupOptions may yield nothing for the chosen users; the toast then explains why, and no
  // request is made.
  if (!options) {
    showToast("当前选中的用户未激活");
    return;
  }
  // A failure while creating leaves the user where they are, with a toast and no navigation.
  try {
    const team = await LoadingUtil.keepLoading(() => newGroup(options), "创建中");
    // Session ids are the scene, a hyphen and the target, the form that parseSession takes apart:
    // team 12 becomes "team-12".
    const sessionId = `team-${team.teamId}`;
    navigation.navigate("P2PChatroom", { sessionId, scene: "team", title: team.name });
  } catch {
    showToast("创建群聊失败");
  }
}

const startGroup = (navigation: Navigation) =>
  navigation.navigate("MulContact", {
    type: "user",
    // The picker keeps this callback and calls it later, so navigation is passed along in the
    // closure; void marks that nobody waits for the result.
    confirm: (users) => void createGroup(navigation, users),
  });

/**
 * Standing outside the component, it is the same function on every render, so the list gets no new
 * prop each time.
 */
const deleteSession = (session: Session) => void SessionStore.deleteSession(session);

/** The message tab: all sessions of the user, and the ways to people. */
export default observer(({ navigation }: ScreenProps<"Index">) => {
  const { top } = useSafeAreaInsets();
  const [isMenuOpen, setMenuOpen] = useState(false);

  // The empty dependency list makes this run once when the tab mounts, and its cleanup once when
  // it unmounts. Moving to another screen on top, which leaves the tab mounted, doesn't clear the
  // current session.
  useEffect(() => {
    P2PStore.setChatroomReady(false);
    return () => MessageStore.setCurrentSession(null);
  }, []);

  return (
    <View style={styles.page}>
      <View style={[styles.header, { paddingTop: top }]}>
        <View style={styles.bar}>
          <View style={styles.side}>
            <IconButton
              name="tongxunlu"
              label="通讯录"
              size={getPixel(22)}
              color={colors.icon}
              onPress={() => navigation.navigate("Contact")}
            />
          </View>
          <View style={styles.heading}>
            <CustomText style={styles.title} accessibilityRole="header">
              {IMNimStore.connecting ? "连接中" : "消息"}
            </CustomText>
            {IMNimStore.connecting && <CImage.Loading style={styles.spinner} />}
          </View>
          <View style={[styles.side, styles.right]}>
            <IconButton
              name="saoyisao"
              label="扫一扫"
              size={getPixel(22)}
              color={colors.icon}
              onPress={() => void scan(navigation)}
            />
            <IconButton
              name="jia"
              label="发起"
              size={getPixel(22)}
              color={colors.icon}
              onPress={() => setMenuOpen(true)}
            />
          </View>
        </View>
      </View>
      {SessionStore.sessionList.length > 0 ? (
        <SessionSwipeList deleteSession={deleteSession} />
      ) : (
        <EmptyView text="暂时没有最新消息" />
      )}
      <AddMenu
        visible={isMenuOpen}
        close={() => setMenuOpen(false)}
        items={[
          { icon: "faqiqunliao", label: "发起群聊", onPress: () => startGroup(navigation) },
          {
            icon: "tianjiahaoyou",
            label: "添加好友",
            onPress: () => navigation.navigate("AddFriends"),
          },
        ]}
      />
    </View>
  );
});

/**
 * Both sides of the bar have the same width, which keeps the title in the middle although the left
 * holds one button and the right two. The bar's height of 48 is repeated in AddMenu's top margin,
 * so the two have to change together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: { borderBottomWidth: 1, borderColor: colors.line },
  bar: {
    height: 48,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(16),
  },
  side: { width: getPixel(70), flexDirection: "row", gap: getPixel(20) },
  right: { justifyContent: "flex-end" },
  heading: { flex: 1, flexDirection: "row", justifyContent: "center", alignItems: "center" },
  title: { fontSize: getPixel(17), fontWeight: "600", color: "#000" },
  spinner: { marginLeft: getPixel(6) },
});
