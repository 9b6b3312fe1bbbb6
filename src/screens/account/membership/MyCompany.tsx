/*
 * Lists the user's companies in two groups, those they own and those they joined, and opens a
 * company's QR code on a tap. The header menu leads to founding a company, joining one and the
 * applications made so far. All rows come from a single request and are split here by `myPose`.
 */
import { ScrollView, View } from "react-native";
import { useHeaderMenu } from "@/components/chrome";
import { PanelTitle } from "@/components/form";
import { EmptyView, TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { companyPicture, MembershipRow } from "./MembershipRow";
import membershipStore from "./MembershipStore";

/** The companies that the user owns or works for. */
export default function MyCompany({ navigation }: ScreenProps<"MyCompany">) {
  const { data, frame } = useFreshLoad(() => membershipStore.getMyCompanies());
  useHeaderMenu(
    navigation,
    {
      申请创建企业: () => navigation.push("CreateCompany"),
      加入企业: () => navigation.navigate("Join", { title: "加入企业" }),
      我的申请记录: () => navigation.navigate("CompanyApplyHistory"),
    },
    { icon: "more" },
  );

  const companies = data ?? [];
  // Anything but "Owner", a missing pose included, counts as joined, so no company drops out
  // between the groups. Empty groups are removed with their titles: two joined companies and no
  // owned one leave a single group, and no companies at all leave none, which brings up the empty
  // view.
  const groups = [
    { title: "我管理的企业", list: companies.filter(({ myPose }) => myPose === "Owner") },
    { title: "我加入的企业", list: companies.filter(({ myPose }) => myPose !== "Owner") },
  ].filter(({ list }) => list.length > 0);
  return (
    <TimeLoadingForPage {...frame}>
      {groups.length === 0 ? (
        <EmptyView text="暂无企业数据" />
      ) : (
        <ScrollView>
          {groups.map(({ title, list }) => (
            <View key={title}>
              <PanelTitle text={title} />
              {list.map(({ id, name, logo, owner }) => (
                <MembershipRow
                  key={id}
                  picture={companyPicture(logo)}
                  title={name}
                  notes={[`管理员: ${owner?.name ?? ""} ${owner?.mobile ?? ""}`]}
                  onPress={() =>
                    navigation.navigate("Qrcode", { companyId: id, codeType: "company" })
                  }
                />
              ))}
            </View>
          ))}
        </ScrollView>
      )}
    </TimeLoadingForPage>
  );
}
