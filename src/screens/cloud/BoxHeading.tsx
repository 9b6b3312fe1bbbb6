import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Search } from "@/components/chrome";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { BoxPlace } from "./boxes";

interface Props {
  navigation: Navigation;
  place: BoxPlace;
  /** The company's or the project's. */
  name?: string;
  /** The folder below which to search; the whole box when left out. */
  parentId?: string;
}

/** Whose files these are, and the way to search them. */
export const BoxHeading = ({ navigation, place, name, parentId }: Props) => (
  <View style={styles.heading}>
    {name ? (
      <CustomText numberOfLines={2} style={styles.name}>
        {name}
      </CustomText>
    ) : null}
    <Search onPress={() => navigation.navigate("SearchFile", { ...place, parentId })} />
  </View>
);

const styles = StyleSheet.create({
  heading: { borderBottomWidth: 1, borderColor: colors.line, backgroundColor: colors.white },
  name: {
    paddingTop: getPixel(12),
    paddingHorizontal: getPixel(16),
    fontSize: getPixel(17),
    fontWeight: "bold",
    color: colors.title,
  },
});
