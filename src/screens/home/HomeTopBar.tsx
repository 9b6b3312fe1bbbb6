/*
 * Draws the bar at the top of the home page: the names of the current company and project, a badge
 * for a certified company, and a button to the screen for switching. The names come from appStore
 * and the badge from homeStore; as an observer the bar follows both.
 */
import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CustomText, FontIcon, IconButton } from "@/components/basic";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import homeStore from "./HomeStore";

/** The current company and project, and the way to others. */
export const HomeTopBar = observer(() => {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const { company, project } = appStore;
  // With a company and a project, the company is the title and the project stands below. With a
  // project alone, its name moves up and the second line is left out; with neither, the fixed name
  // is shown.
  const title = company.name || project.name || "Brellin·专业版";
  // The project line uses a ternary because the names may be empty strings, and React Native
  // doesn't allow a string outside a Text.
  return (
    <View style={[styles.bar, { marginTop: top }]}>
      <View style={styles.names}>
        <View style={styles.line}>
          {homeStore.companyAuth && (
            <FontIcon
              name="renzheng"
              size={getPixel(17)}
              color={colors.amber}
              accessibilityLabel="已认证"
            />
          )}
          <CustomText style={styles.title} numberOfLines={1}>
            {title}
          </CustomText>
        </View>
        {company.name && project.name ? (
          <CustomText style={styles.project} numberOfLines={1}>
            {project.name}
          </CustomText>
        ) : null}
      </View>
      <IconButton
        name="s_qiehuan"
        label="切换企业项目"
        size={getPixel(22)}
        color={colors.icon}
        onPress={() => navigation.navigate("ToggleCompany")}
      />
    </View>
  );
});

/**
 * The names take the free width and push the button to the right edge. The title may shrink, so a
 * long one is cut to its line and leaves room for the badge.
 */
const styles = StyleSheet.create({
  bar: {
    height: getPixel(52),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(16),
    gap: getPixel(12),
  },
  names: { flex: 1 },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(5) },
  title: { flexShrink: 1, fontSize: getPixel(17), fontWeight: "bold", color: colors.title },
  project: { marginTop: getPixel(2), fontSize: getPixel(12), color: colors.textSecond },
});
