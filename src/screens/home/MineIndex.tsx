/*
 * Shows the user's own page: a blue card with avatar, name, number and QR code, and below it rows
 * that lead to companies, projects, help, feedback and settings. Name and number come from
 * appStore, the avatar from myInfoStore, which is asked for fresh data on mounting. The rows share
 * one Row component and differ in picture, value and action. Most just navigate; others recommend
 * the app, call the hotline or restart into an update.
 */
import { observer } from "mobx-react";
import { useEffect } from "react";
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
  CustomText,
  FontIcon,
  type GlyphName,
  roomAfter,
  SmallPressable,
} from "@/components/basic";
import { Avatar, CImage } from "@/components/list";
import { helpSite, hotline } from "@/core/config/sites";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { callNumber } from "@/platform/link";
import { restartApp } from "@/platform/updates";
import myInfoStore from "./MyInfoStore";
import { recommend } from "./recommend";

/**
 * Milliseconds between the press on the update row and the restart.
 */
const RESTART_PAUSE = 500;

/**
 * What one row of the page can show. The rows below give either a picture or an icon; with both,
 * the two would stand side by side.
 */
interface RowProps {
  picture?: ImageSourcePropType;
  icon?: GlyphName;
  label: string;
  /**
   * Text at the right end, cut to one line.
   */
  value?: string;
  /**
   * Puts the "New" badge right after the label.
   */
  isNew?: boolean;
  /**
   * For a row that doesn't lead to another screen, like the one that calls the hotline.
   */
  hideArrow?: boolean;
  onPress: () => void;
}

/**
 * The value's text is rendered even when there is no value: it takes the free width and so keeps
 * the arrow at the right edge. Without it, the arrow would move up to the label.
 */
const Row = ({ picture, icon, label, value, isNew, hideArrow, onPress }: RowProps) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
  >
    {picture && <Image source={picture} style={styles.picture} />}
    {icon && <FontIcon name={icon} size={getPixel(20)} color={colors.icon} />}
    <CustomText style={styles.label}>{label}</CustomText>
    {isNew && <CustomText style={styles.badge}>New</CustomText>}
    <CustomText style={styles.value} numberOfLines={1}>
      {value}
    </CustomText>
    {!hideArrow && <FontIcon name="jinru" size={getPixel(14)} color={colors.placeholder} />}
  </Pressable>
);

/** The user's own corner: profile, companies, help and settings. */
export default observer(({ navigation }: ScreenProps<"Index">) => {
  const { top } = useSafeAreaInsets();
  // Read inside the observer, so a change of company or project shows at once, and the update row
  // appears as soon as updateMode is set.
  const { user, company, project, updateMode } = appStore;
  // Runs once, on mounting. The page doesn't wait for it: name and number are drawn from appStore
  // meanwhile, and a failure goes to dealSysError.
  useEffect(() => {
    myInfoStore.pullUser().catch(dealSysError);
  }, []);

  // The help centre has no screen of its own; CommonPage shows the site as a web view under the
  // given title.
  const openHelp = () =>
    navigation.navigate("CommonPage", { type: "webview", title: "帮助中心", link: helpSite });

  // The top inset is added to the card's padding rather than to the page, so the blue reaches the
  // upper edge while the content keeps clear of the status bar. With an inset of 44 the content
  // starts at 44 + getPixel(30). The background picture comes first in the card, so the person and
  // the code are painted over it.
  return (
    <View style={styles.page}>
      <ScrollView>
        <View style={[styles.card, { paddingTop: top + getPixel(30) }]}>
          <CImage.MineHeadBg style={styles.ground} />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="我的信息"
            style={styles.person}
            onPress={() => navigation.navigate("UserInfo", { pageType: "info" })}
          >
            <Avatar
              uri={myInfoStore.currentUser.avatar}
              name={user?.name}
              size={61}
              fontSize={18}
              style={styles.avatar}
            />
            <View style={styles.texts}>
              <CustomText style={styles.name} numberOfLines={1}>
                {user?.name}
              </CustomText>
              <CustomText style={styles.mobile}>{user?.mobile}</CustomText>
            </View>
          </Pressable>
          <SmallPressable
            accessibilityLabel="我的二维码"
            room={roomAfter}
            onPress={() => navigation.navigate("Qrcode", { codeType: "user" })}
          >
            <Image
              source={require("@/assets/brl/images/mine/icon_QRcode.png")}
              style={styles.code}
            />
          </SmallPressable>
        </View>
        <Row
          picture={require("@/assets/brl/images/mine/selectCom.png")}
          label="我的企业"
          value={company.name}
          onPress={() => navigation.navigate("MyCompany")}
        />
        <Row
          picture={require("@/assets/brl/images/mine/selectPro.png")}
          label="我的项目"
          value={project.name || "请添加"}
          onPress={() => navigation.navigate("MyProject")}
        />
        <View style={styles.divider} />
        <Row
          picture={require("@/assets/brl/images/mine/share.png")}
          label="推荐"
          onPress={recommend}
        />
        <Row
          picture={require("@/assets/brl/images/mine/help.png")}
          label="帮助中心"
          onPress={openHelp}
        />
        <Row
          icon="wode_jianyi"
          label="意见反馈"
          onPress={() => navigation.navigate("AdviseScreen")}
        />
        <Row
          picture={require("@/assets/brl/images/mine/customer.png")}
          label="客服中心"
          value={hotline}
          hideArrow
          onPress={() => callNumber(hotline, { ask: "确定拨打客服电话？", askOnIos: false })}
        />
        <View style={styles.divider} />
        <Row
          picture={require("@/assets/brl/images/mine/setting.png")}
          label="设置"
          onPress={() => navigation.navigate("Settings")}
        />
        {updateMode && (
          <Row
            icon="gengxinbanben"
            label="更新版本"
            isNew
            value="发现新资源包，点击应用更新"
            onPress={() => setTimeout(() => void restartApp(), RESTART_PAUSE)}
          />
        )}
      </ScrollView>
    </View>
  );
});

/**
 * The card hides its overflow, and the background picture depends on that: it hangs getPixel(68)
 * below the card's edge, and that part is cut off. The large bottom padding of the card keeps the
 * texts above what remains. In the person's row the texts take the free width, which holds the QR
 * code at the right. The badge's radius is half its line height, 8 to 16, which makes its ends
 * round.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  card: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(20),
    paddingBottom: getPixel(56),
    marginBottom: getPixel(8),
    overflow: "hidden",
    backgroundColor: "#1f9cf0",
  },
  // The town stands below the name and the number.
  ground: {
    position: "absolute",
    bottom: getPixel(-68),
    left: 0,
    width: "100%",
    height: getPixel(220),
  },
  person: { flex: 1, flexDirection: "row", alignItems: "center" },
  avatar: { borderWidth: 2, borderColor: colors.white },
  texts: { flex: 1, marginLeft: getPixel(14) },
  name: { fontSize: getPixel(20), fontWeight: "bold", color: colors.white },
  mobile: { marginTop: getPixel(6), fontSize: getPixel(14), color: colors.white },
  code: { width: getPixel(24), height: getPixel(24) },
  row: {
    height: getPixel(54),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(16),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.page },
  picture: { width: getPixel(20), height: getPixel(20), resizeMode: "contain" },
  label: { marginLeft: getPixel(12), fontSize: getPixel(15), color: colors.text },
  badge: {
    marginLeft: getPixel(8),
    paddingHorizontal: getPixel(5),
    borderRadius: getPixel(8),
    fontSize: getPixel(10),
    lineHeight: getPixel(16),
    color: colors.white,
    backgroundColor: colors.badge,
  },
  value: {
    flex: 1,
    marginHorizontal: getPixel(8),
    fontSize: getPixel(13),
    textAlign: "right",
    color: colors.textSecond,
  },
  divider: { height: getPixel(8) },
});
