import { observer } from "mobx-react";
import { Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import homeStore from "./HomeStore";
import type { Cover } from "./homeGql";
import { Pager } from "./Pager";

const HEIGHT = getPixel(111);
const TURN_TIME = 4000;

function pressCover(navigation: Navigation, cover: Cover) {
  const { coverType, docId, customLinkUrl, coverTitle } = cover;
  if (coverType === "CompanyText" && docId) {
    navigation.navigate("ViewAnnouncement", { id: docId });
  } else if (customLinkUrl) {
    const title = coverTitle ?? "";
    navigation.navigate("CommonPage", { type: "webview", title, link: customLinkUrl });
  }
}

/** A cover's picture, or the app's own one. */
export const CoverPicture = ({ uri }: { uri?: string | null }) => (
  <Image
    source={uri ? { uri } : require("@/assets/brl/images/home/default1.png")}
    style={styles.picture}
  />
);

/** The company's covers. Its owner can change them. */
export const CoverCarousel = observer(() => {
  const navigation = useNavigation();
  const pages = homeStore.coverList.map((cover) => (
    <Pressable
      key={cover.id}
      accessibilityRole="button"
      accessibilityLabel={cover.coverTitle ?? "封面"}
      style={styles.page}
      onPress={() => pressCover(navigation, cover)}
    >
      <CoverPicture uri={cover.file?.uri} />
      <CustomText style={styles.title} numberOfLines={2}>
        {cover.coverTitle}
      </CustomText>
    </Pressable>
  ));
  return (
    <View style={styles.area}>
      {pages.length > 0 ? (
        <Pager pages={pages} height={HEIGHT} turnsAfter={TURN_TIME} dotsInside />
      ) : (
        <Image source={require("@/assets/brl/images/home/banner.png")} style={styles.picture} />
      )}
      {appStore.company.myPose === "Owner" && (
        <Pressable
          accessibilityRole="button"
          hitSlop={getPixel(10)}
          style={styles.edit}
          onPress={() => navigation.navigate("CoverList")}
        >
          <FontIcon name="wode_shezhi" size={getPixel(12)} color={colors.white} />
          <CustomText style={styles.editText}>封面</CustomText>
        </Pressable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  area: {
    height: HEIGHT,
    marginHorizontal: getPixel(16),
    borderRadius: getPixel(10),
    overflow: "hidden",
  },
  page: { flex: 1, justifyContent: "center" },
  picture: { position: "absolute", width: "100%", height: HEIGHT, resizeMode: "cover" },
  title: {
    width: "62%",
    marginLeft: getPixel(18),
    fontSize: getPixel(18),
    fontWeight: "bold",
    color: colors.white,
  },
  edit: {
    position: "absolute",
    top: getPixel(8),
    right: getPixel(8),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(4),
    paddingHorizontal: getPixel(8),
    paddingVertical: getPixel(4),
    borderRadius: getPixel(11),
    backgroundColor: "rgba(0, 0, 0, 0.4)",
  },
  editText: { fontSize: getPixel(12), color: colors.white },
});
