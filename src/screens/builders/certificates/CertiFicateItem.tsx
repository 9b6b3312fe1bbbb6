/*
 * Draws one row of a certificate list and opens the holder's page when pressed. Two different
 * detail pages exist, and the item's personType picks between them. The warning text comes
 * ready-made with the item and isn't worked out from the date here.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, StateText } from "@/components/basic";
import type { PersonCertificate } from "@/components/contacts/ContactBaseStore";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/**
 * The project is handed in by the list, since the detail page needs it along with the person's id.
 */
interface Props {
  item: PersonCertificate;
  projectId: string;
}

/** One person's certificate and when it runs out; it leads to the person. */
export function CertiFicateItem({ item, projectId }: Props) {
  const navigation = useNavigation();
  const { name, certificateName, certificateDate, effectiveMsg, personType } = item;
  const open = () => {
    // Anything but SpecialPerson, a missing type included, leads to the manager's page.
    const route =
      personType === "SpecialPerson" ? "SpecialPersonDetail" : "BuildManagerPersonDetail";
    // This id is the person's, not the certificate's, so two certificates of one person open the
    // same page.
    navigation.navigate(route, { id: item.id ?? "", projectId });
  };
  return (
    <Pressable accessibilityRole="button" style={styles.row} onPress={open}>
      <CustomText numberOfLines={1} selectable={false} style={styles.title}>
        {name} {certificateName}
      </CustomText>
      <View style={styles.line}>
        <CustomText selectable={false} style={styles.date}>
          过期时间：{certificateDate || "无"}
        </CustomText>
        <StateText color={colors.red}>{effectiveMsg}</StateText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  title: { fontSize: getPixel(16), color: colors.title },
  line: { flexDirection: "row", alignItems: "baseline", justifyContent: "space-between" },
  date: { fontSize: getPixel(13), color: colors.textSecond },
});
