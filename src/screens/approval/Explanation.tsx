/*
 * Shows a text that can be pressed only when it has an address. The address decides the target: a
 * file in the company's bucket opens in the preview, anything else as a web page.
 */
import { StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { openPage } from "@/components/web/openPage";
import { AppConfig } from "@/core/config/AppConfig";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  title: string | null;
  /** A file of the company's, or any page. */
  address?: string | null;
}

/** A text that explains a form, and opens what it speaks of. */
export function Explanation({ title, address }: Props) {
  const navigation = useNavigation();
  const open = () => {
    if (!address) return;
    const bucket = AppConfig.getValue("fileBucket");
    // The bucket's name may stand anywhere in the address. An unset bucket has to be ruled out
    // first, as an empty one would be found in every address.
    if (bucket && address.includes(bucket)) {
      navigation.navigate("CommonPage", {
        title: "文件预览",
        type: "preview",
        uri: address,
        isPublic: true,
      });
    } else openPage(navigation, "查看", address);
  };
  // Without an address the text has neither the link role nor a press handler.
  return (
    <CustomText
      accessibilityRole={address ? "link" : undefined}
      style={styles.text}
      onPress={address ? open : undefined}
    >
      {title}
    </CustomText>
  );
}

const styles = StyleSheet.create({
  text: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    fontSize: getPixel(13),
    lineHeight: getPixel(18),
    color: colors.link,
    backgroundColor: colors.page,
  },
});
