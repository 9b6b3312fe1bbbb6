/*
 * Shows the adviser's contact code from the site config on a personal `CodeCard`, at 211 instead
 * of the default size; it loads nothing, and saving is left to the card.
 */
import { Image, StyleSheet } from "react-native";
import { adviserCode } from "@/core/config/sites";
import { getPixel } from "@/core/utils/metrics";
import { CodeCard } from "./CodeCard";

/** How to reach the adviser who helps new companies. */
export default function CompanyWeWhat() {
  return (
    <CodeCard
      isPersonal
      picture={<Image source={require("@/assets/images/icon.png")} style={styles.icon} />}
      name="Brellin·产品顾问"
      code={adviserCode}
      codeSize={211}
      hint="微信扫描，添加企业微信"
    />
  );
}

const styles = StyleSheet.create({
  icon: { width: getPixel(50), height: getPixel(50), borderRadius: getPixel(25) },
});
