/*
 * Lets the user pick a template to write a report from. The templates are loaded through
 * reportStore and laid out as tiles, and pressing one opens "CreateReport" with that template's
 * id.
 */
import { Pressable, ScrollView, StyleSheet } from "react-native";
import { CustomText, FontIcon, isGlyph } from "@/components/basic";
import { LocalLoading, useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { reportApplicationLogo } from "@/core/utils/iconColors";
import { getPixel } from "@/core/utils/metrics";
import reportStore from "./ReportStore";

/** The templates that reports are written from. */
export function WriteReport() {
  const navigation = useNavigation();
  // Until there is data the list is empty, so the code below can read its length and map over it
  // without a check.
  const { data = [], frame } = useLoad(() => reportStore.getWorkReportApps());
  // An icon that is missing or not a known glyph falls back to "jinru", and one without an entry
  // in `reportApplicationLogo` is drawn in black.
  return (
    <LocalLoading {...frame} empty={data.length === 0} text="暂无汇报应用">
      <ScrollView contentContainerStyle={styles.templates}>
        {data.map(({ id, name, icon }) => (
          <Pressable
            key={id}
            accessibilityRole="button"
            style={({ pressed }) => [styles.template, pressed && styles.pressed]}
            onPress={() => navigation.navigate("CreateReport", { appId: id ?? "" })}
          >
            <FontIcon
              name={icon && isGlyph(icon) ? icon : "jinru"}
              size={getPixel(36)}
              color={reportApplicationLogo[icon ?? ""]?.color ?? "#000"}
            />
            <CustomText numberOfLines={2} selectable={false} style={styles.name}>
              {name}
            </CustomText>
          </Pressable>
        ))}
      </ScrollView>
    </LocalLoading>
  );
}

/**
 * Three tiles of 33.33% make 99.99%, so they fit one line and the fourth wraps. A column gap on
 * `templates` would push the third down as well.
 */
const styles = StyleSheet.create({
  templates: { flexDirection: "row", flexWrap: "wrap", backgroundColor: colors.white },
  template: {
    width: "33.33%",
    alignItems: "center",
    gap: getPixel(10),
    paddingHorizontal: getPixel(10),
    paddingVertical: getPixel(20),
  },
  pressed: { backgroundColor: colors.field },
  name: { textAlign: "center", fontSize: getPixel(14), color: colors.title },
});
