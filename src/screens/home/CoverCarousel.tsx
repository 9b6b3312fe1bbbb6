/*
 * Shows the company's covers as pages that turn by themselves, or a fixed banner while there are
 * none. The covers come from homeStore.coverList, which the home page and the cover list both
 * load, so a change there shows here too. A press opens what the cover points to, and the owner
 * gets a corner button to the list of covers.
 */
import { observer } from "mobx-react";
import { Image, Pressable, StyleSheet, View } from "react-native";
import { openPage } from "@/components/web/openPage";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { getPixel } from "@/core/utils/metrics";
import { COVER_HEIGHT, CornerButton, CoverPicture } from "./CoverPicture";
import homeStore from "./HomeStore";
import type { Cover } from "./homeGql";
import { Pager } from "./Pager";

const TURN_TIME = 4000;

/**
 * The document goes before the link. A "CompanyText" cover without a docId falls through to its
 * customLinkUrl, and a cover with neither ignores the press.
 */
function pressCover(navigation: Navigation, cover: Cover) {
  const { coverType, docId, customLinkUrl, coverTitle } = cover;
  if (coverType === "CompanyText" && docId) {
    navigation.navigate("ViewAnnouncement", { id: docId });
  } else if (customLinkUrl) openPage(navigation, coverTitle ?? "", customLinkUrl);
}

/** The company's covers. Its owner can change them. */
export const CoverCarousel = observer(() => {
  const navigation = useNavigation();
  const pages = homeStore.coverList.map((cover) => (
    <Pressable
      key={cover.id}
      accessibilityRole="button"
      accessibilityLabel={cover.coverTitle ?? "封面"}
      onPress={() => pressCover(navigation, cover)}
    >
      <CoverPicture uri={cover.file?.uri} title={cover.coverTitle} />
    </Pressable>
  ));
  // Pager, banner and area share COVER_HEIGHT, so what stands below doesn't jump when the first
  // covers arrive. The corner button comes last and so lies over the picture.
  return (
    <View style={styles.area}>
      {pages.length > 0 ? (
        <Pager pages={pages} height={COVER_HEIGHT} turnsAfter={TURN_TIME} dotsInside />
      ) : (
        <Image source={require("@/assets/brl/images/home/banner.png")} style={styles.banner} />
      )}
      {appStore.company.myPose === "Owner" && (
        <CornerButton
          icon="wode_shezhi"
          text="封面"
          onPress={() => navigation.navigate("CoverList")}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  area: {
    height: COVER_HEIGHT,
    marginTop: getPixel(4),
    marginHorizontal: getPixel(16),
    borderRadius: getPixel(10),
    overflow: "hidden",
  },
  banner: { width: "100%", height: COVER_HEIGHT, resizeMode: "cover" },
});
