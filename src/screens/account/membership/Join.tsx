/*
 * Offers two ways to what the user wants to join: the scanner, and for companies a search by name.
 * Each change of the text sends a query, and answers may overtake one another, so an answer is
 * kept only if its text is still the newest. A tap on a company found opens ApplyJoin with its id.
 */
import { useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { KeyboardScrollView, Search } from "@/components/chrome";
import { RowArrow } from "@/components/form/FormRow";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { companyPicture, MembershipRow } from "./MembershipRow";
import membershipStore, { type FoundCompany } from "./MembershipStore";

const certified = { label: "已认证", color: colors.accent };
/**
 * Puts the parent region's full name before the region's own, so "浙江省" and "杭州市" give "浙江省杭州市". A
 * missing half is left out, and the fallback text appears only if there is no region at all.
 */
const placeOf = ({ region }: FoundCompany) =>
  region ? `${region.parent?.fullName ?? ""}${region.name ?? ""}` : "暂无详细地址";

/** Finds the company or project to join: by its code, or a company by its name. */
export default function Join({ navigation, params }: ScreenProps<"Join">) {
  const isProject = params.type === "project";
  const [name, setName] = useState("");
  // The list is stored with the text it answers. While a newer search is under way the old rows
  // stay on screen, but the notice of no results waits until `found.name` equals the text in the
  // box.
  const [found, setFound] = useState<{ name: string; list: FoundCompany[] }>();
  // A ref, because each running search sees the state of the render it started in; the ref gives
  // them all the current text.
  const newest = useRef("");
  const search = async (text: string) => {
    setName(text);
    newest.current = text;
    // The catch reports the failure and yields undefined, which the test below tells apart from an
    // empty list. If "ab" is typed while "a" is still being asked for, the late answer to "a" is
    // dropped, as `newest` already holds "ab".
    const list = await membershipStore
      .getCompanyListByName(text)
      .catch((failure) => void dealSysError(failure));
    // Without an answer the last one stays.
    if (list && newest.current === text) setFound({ name: text, list });
  };
  return (
    <>
      <Pressable
        accessibilityRole="button"
        style={styles.scan}
        onPress={() => navigation.navigate("Sweep")}
      >
        <FontIcon name="erweima" size={getPixel(28)} color={colors.accent} />
        <View style={styles.texts}>
          <CustomText selectable={false} style={styles.title}>
            扫一扫
          </CustomText>
          <CustomText selectable={false} style={styles.note}>
            扫描管理员分享的{isProject ? "项目" : "企业"}二维码
          </CustomText>
        </View>
        <RowArrow />
      </Pressable>
      {!isProject && (
        <>
          <Search clear={false} placeholder="请输入企业名称" value={name} onChangeText={search} />
          <KeyboardScrollView>
            {found?.list.map((company) => (
              <MembershipRow
                key={company.id}
                picture={companyPicture(company.logo)}
                title={company.name}
                tag={company.isAuth ? certified : undefined}
                notes={[placeOf(company)]}
                onPress={() => navigation.navigate("ApplyJoin", { companyId: company.id ?? "" })}
              />
            ))}
            {name !== "" && found?.name === name && found.list.length === 0 && (
              <CustomText style={styles.none}>搜索无结果，请重新输入</CustomText>
            )}
          </KeyboardScrollView>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  scan: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(14),
    padding: getPixel(20),
    marginBottom: getPixel(10),
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: getPixel(4) },
  title: { fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  none: { padding: getPixel(24), textAlign: "center", color: colors.textSecond },
});
