/*
 * Shows a person's card with the ways to call, message, befriend or unfriend them. personCard
 * turns the route params into the name, the rows and the ids that decide which actions appear, so
 * the screen holds no copy of the person. The optional ids double as switches: mobile brings the
 * call button, newFriend the add button, and friend the menu for deletion. Writes go through
 * contactStore, wrapped by useWrite and useDeletion.
 */
import { useRef } from "react";
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Backdrop, CustomText, IconButton } from "@/components/basic";
import { ActionMenu, type ActionSheetRef, GoBack } from "@/components/chrome";
import { Shade } from "@/components/chrome/Shade";
import contactStore from "@/components/contacts/ContactStore";
import { useDeletion } from "@/components/record/useDeletion";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useWhiteFoot } from "@/core/screen/lowerEdge";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { cropImage } from "@/core/utils/files";
import { getPixel } from "@/core/utils/metrics";
import { callNumber } from "@/platform/link";
import { showToast } from "@/platform/toast";
import { personCard } from "./personCard";

/**
 * The label is both the visible text and what a screen reader finds inside the button.
 */
interface ActionProps {
  icon: ImageSourcePropType;
  label: string;
  onPress: () => void;
}

const Action = ({ icon, label, onPress }: ActionProps) => (
  <Pressable accessibilityRole="button" style={styles.action} onPress={onPress}>
    <Image source={icon} style={styles.icon} />
    <CustomText style={styles.label}>{label}</CustomText>
  </Pressable>
);

/** One person whom the user may reach, and the ways to reach them. */
export default function ContactDetail({ navigation, params }: ScreenProps<"ContactDetail">) {
  // The cover reaches under the status bar, so the top inset is added as padding to keep the back
  // button clear of it.
  const { top } = useSafeAreaInsets();
  useWhiteFoot();
  // The menu is opened through this ref, which is empty while the person isn't a friend because
  // the menu isn't mounted then.
  const sheet = useRef<ActionSheetRef>(null);
  const write = useWrite();
  // Fields used by themselves are picked out, and the rest stays together as card, which holds
  // rows, isOwn, isActive and imAccount.
  const { name, avatar, mobile, newFriend, friend, ...card } = personCard(params);
  // The empty fallback only satisfies the type: the menu that calls remove is rendered only when
  // friend has a value.
  const remove = useDeletion(() => contactStore.userDeleteFriends(friend ?? ""), {
    question: "确定删除该好友吗？",
    toast: "删除成功",
  });

  // A chat needs an active user who also has a chat account; lacking either, a toast explains and
  // no screen opens. The session id is the account with a prefix, so an account "u5" opens
  // "p2p-u5".
  const chat = () => {
    if (!card.isActive || !card.imAccount) return showToast("该用户暂未激活，无法操作");
    navigation.navigate("P2PChatroom", { sessionId: `p2p-${card.imAccount}`, title: name });
  };
  // The id comes in as an argument because newFriend is optional, and the button that calls this
  // exists only when it is set.
  const add = async (id: string) => {
    // A falsy result from write ends here, so the success toast can't follow a failed request.
    if (!(await write(() => contactStore.userAddFriends(appStore.userId, id)))) return;
    showToast("添加成功");
  };

  // The user's own card gets no action bar, so nobody can call, message or befriend themselves
  // here. The shade lies over the cover only when there is a picture, since the plain blue behind
  // it already sets off the white text.
  return (
    <View style={styles.page}>
      <Backdrop
        source={avatar ? { uri: cropImage({ u: avatar, s: 500 }) } : undefined}
        style={[styles.cover, { paddingTop: top }]}
      >
        {avatar ? <Shade /> : null}
        <View style={styles.head}>
          <GoBack color={colors.white} />
          {friend && (
            <IconButton
              name="gengduo_1"
              label="更多"
              size={getPixel(20)}
              color={colors.white}
              onPress={() => sheet.current?.show()}
            />
          )}
        </View>
        <CustomText numberOfLines={1} style={styles.name}>
          {name}
        </CustomText>
      </Backdrop>
      <ScrollView>
        {card.rows.map(([title, value]) => (
          <View key={title} style={styles.row}>
            <CustomText style={styles.title}>{title}</CustomText>
            <CustomText selectable style={styles.value}>
              {value}
            </CustomText>
          </View>
        ))}
      </ScrollView>
      {!card.isOwn && (
        <View style={styles.bar}>
          {mobile && (
            <Action
              icon={require("@/assets/brl/images/contact/contact_dianhua.png")}
              label="打电话"
              onPress={() => callNumber(mobile)}
            />
          )}
          <Action
            icon={require("@/assets/brl/images/contact/contact_xinxi.png")}
            label="发信息"
            onPress={chat}
          />
          {newFriend && (
            <Action
              icon={require("@/assets/brl/images/contact/contact_jiahaoyou.png")}
              label="添加好友"
              onPress={() => add(newFriend)}
            />
          )}
        </View>
      )}
      {friend && (
        <ActionMenu ref={sheet} title="请选择" actions={[{ text: "删除好友", press: remove }]} />
      )}
    </View>
  );
}

/**
 * The cover has a fixed height and spreads its two children, so the buttons stay at the top and
 * the name at the bottom. Action takes equal shares of the bar through flex, whether one, two or
 * three buttons are shown.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  cover: { height: getPixel(240), justifyContent: "space-between", backgroundColor: "#0071d5" },
  head: {
    height: getPixel(48),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(16),
  },
  name: { margin: getPixel(20), fontSize: getPixel(26), fontWeight: "bold", color: colors.white },
  row: {
    gap: getPixel(6),
    marginHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  title: { fontSize: getPixel(13), color: colors.textSecond },
  value: { fontSize: getPixel(16), color: colors.title },
  bar: { flexDirection: "row", borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  action: {
    flex: 1,
    alignItems: "center",
    gap: getPixel(4),
    paddingVertical: getPixel(10),
  },
  icon: { width: getPixel(24), height: getPixel(24) },
  label: { fontSize: getPixel(12), color: colors.textSecond },
});
