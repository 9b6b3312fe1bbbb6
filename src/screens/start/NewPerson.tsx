/*
 * Offers a user without a company the ways to get one: join, apply to create, or look up earlier
 * applications. It leaves by itself through a mobx reaction on the company and project ids in
 * appStore. The reaction does not fire for the values found on mount, only for a later change, and
 * its disposer is the effect's cleanup, so it ends with the screen. Pulling down reloads the
 * user's data, and if that changes the ids, the same reaction leads to Main.
 */
import { reaction } from "mobx";
import { useEffect } from "react";
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";
import { Backdrop, CustomText, SmallPressable } from "@/components/basic";
import { HelpBar } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import CommonFetch from "@/core/screen/CommonFetch";
import { dealSysError, initData, logout } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { RefreshControl } from "@/platform/RefreshControl";

/**
 * Needs nothing from the component: its outcome reaches the screen through the store, not through
 * a return value.
 */
async function refresh() {
  try {
    // Called without tokens here, unlike after a sign-in. It comes first, and if it fails initData
    // is not tried.
    await CommonFetch.initUserData();
    await initData();
  } catch (failure) {
    // Ends the failure here, so the promise given to the refresh control does not reject and the
    // user can pull again.
    dealSysError(failure);
  }
}

/** The start of a signed-in user who belongs to no company yet. */
export default function NewPerson({ navigation }: ScreenProps<"NewPerson">) {
  const { navigate } = navigation;
  // A company was created, joined or chosen, wherever that happened.
  useEffect(
    () =>
      reaction(
        () => appStore.companyId + appStore.projectId,
        () => navigation.navigate("Main"),
      ),
    [navigation],
  );
  // "refreshing" is fixed at false: no state here follows how long a refresh takes. HelpBar sits
  // outside the ScrollView and so stays in place while the rest scrolls.
  return (
    <View style={styles.page}>
      <ScrollView
        refreshControl={
          <RefreshControl refreshing={false} colors={["#d9333a"]} onRefresh={refresh} />
        }
      >
        <Image source={require("@/assets/images/new_bg.png")} style={styles.banner} />
        <View style={styles.cards}>
          <Card
            image={require("@/assets/images/join_company.png")}
            label="加入企业"
            line="加入已存在的企业，需要管理员审核"
            onPress={() => navigate("Join", { title: "加入企业" })}
          />
          <Card
            image={require("@/assets/images/create_company.png")}
            label="申请创建企业"
            line="如果您是企业管理员，点击申请"
            onPress={() => navigate("CreateCompany", { from: "newPerson" })}
          />
        </View>
        <Link text="申请记录" top={20} onPress={() => navigate("CompanyApplyHistory")} />
        <Link text="退出登录" top={50} onPress={logout} />
      </ScrollView>
      <HelpBar />
    </View>
  );
}

/**
 * "label" is the large text of a card and "line" the smaller one below it.
 */
interface CardProps {
  image: ImageSourcePropType;
  label: string;
  line: string;
  onPress: () => void;
}

/**
 * The shadow picture is stretched to the card's fixed height, so a longer text does not make the
 * card grow.
 */
function Card({ image, label, line, onPress }: CardProps) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress}>
      <Backdrop
        source={require("@/assets/images/shadow.png")}
        resizeMode="stretch"
        style={styles.card}
      >
        <Image source={image} style={styles.cardImage} />
        <View style={styles.cardTexts}>
          <CustomText style={styles.cardLabel}>{label}</CustomText>
          <CustomText style={styles.cardLine}>{line}</CustomText>
        </View>
      </Backdrop>
    </Pressable>
  );
}

/**
 * "top" is a distance in design units and goes through getPixel here; a value that is already
 * converted would be scaled twice.
 */
function Link({ text, top, onPress }: { text: string; top: number; onPress: () => void }) {
  return (
    <SmallPressable style={[styles.link, { marginTop: getPixel(top) }]} onPress={onPress}>
      <CustomText style={styles.linkText}>{text}</CustomText>
    </SmallPressable>
  );
}

/**
 * The negative top margin pulls the cards 53 units up over the 249 units of the banner; they come
 * after it in the tree and are therefore drawn on top.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  banner: { width: "100%", height: getPixel(249) },
  cards: { marginTop: getPixel(-53), marginHorizontal: getPixel(16), gap: getPixel(5) },
  card: {
    height: getPixel(115),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(28),
  },
  cardImage: { width: getPixel(46), height: getPixel(44) },
  cardTexts: { flex: 1, marginLeft: getPixel(18) },
  cardLabel: { fontSize: getPixel(17), color: "#111111" },
  cardLine: { marginTop: getPixel(7), fontSize: getPixel(13), color: colors.textHint },
  link: { alignSelf: "center" },
  linkText: { fontSize: getPixel(15), color: colors.accent },
});
