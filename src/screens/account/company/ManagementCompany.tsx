/*
 * Loads one company and shows it as a card above a menu of actions. `useLoad` splits the result in
 * two: `frame` drives the loading wrapper, and `company` fills the rows. It may still be undefined
 * while they are built, hence the optional chaining. Editing the basic information and changing
 * the owner appear when `myPose` is "Owner". The page changes nothing itself but passes
 * `companyId` on to the screen that does the work.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, IconButton } from "@/components/basic";
import { PanelDivider } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { StaffSizeMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { IconRow } from "../IconRow";
import companyStore from "./CompanyStore";

/** What the owner can do with a company. */
export default function ManagementCompany({
  navigation,
  params,
}: ScreenProps<"ManagementCompany">) {
  // Taken from the route, not from the loaded record, so the targets of the rows don't depend on
  // the load. The phone number given to `DissolveCompany` does, and may be undefined.
  const { companyId } = params;
  const { data: company, frame } = useLoad(() => companyStore.getCompany(companyId));
  // The card adds "人" after this itself, so the label must come without it. A size with no label
  // reads "企业规模: -人".
  const size = getListLabel(company?.staffSize, StaffSizeMap) ?? "-";
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        <View style={styles.card}>
          <View style={styles.line}>
            <CustomText numberOfLines={2} style={styles.name}>
              {company?.name}
            </CustomText>
            {company?.isAuth && (
              <FontIcon
                name="renzheng"
                size={getPixel(16)}
                color={colors.amber}
                accessibilityLabel="已认证"
              />
            )}
            <IconButton
              name="erweima-2"
              label="企业二维码"
              size={getPixel(20)}
              color={colors.accent}
              onPress={() => navigation.navigate("Qrcode", { companyId, codeType: "company" })}
            />
          </View>
          <CustomText style={styles.size}>企业规模: {size}人</CustomText>
        </View>
        {company?.myPose === "Owner" && (
          <>
            <IconRow
              icon="s_xiangmushezhi5"
              title="基本信息"
              onPress={() => navigation.navigate("CompanyInfo", { companyId })}
            />
            <PanelDivider />
            <IconRow
              icon="s_xiangmuchengyuan"
              title="更换拥有者"
              onPress={() => navigation.push("ChangeOwner", { companyId })}
            />
          </>
        )}
        <IconRow
          icon="s_xiangmuguanli_huishou"
          color={colors.red}
          title="解散企业"
          onPress={() =>
            navigation.navigate("DissolveCompany", {
              companyId,
              ownerMobile: company?.owner?.mobile,
            })
          }
        />
      </ScrollView>
    </TimeLoadingForPage>
  );
}

/**
 * `flexShrink` on the name matters for long ones: React Native doesn't shrink items by default, so
 * a long name could push the badge and the QR button out of the line. With it the name gives way
 * and is cut after two lines.
 */
const styles = StyleSheet.create({
  card: {
    gap: getPixel(10),
    padding: getPixel(20),
    marginBottom: getPixel(10),
    backgroundColor: colors.white,
  },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(12) },
  name: { flexShrink: 1, fontSize: getPixel(18), fontWeight: "bold", color: colors.title },
  size: { fontSize: getPixel(13), color: colors.textSecond },
});
