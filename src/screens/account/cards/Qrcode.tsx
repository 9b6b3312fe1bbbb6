/*
 * Shows the code card of the user, a company or a project, chosen by the `codeType` param. The
 * user's card is drawn straight from the session, while the other two load their record first and
 * show an empty view when there is none. Both add links for managing and leaving around the shared
 * `CodeCard`. Leaving runs through one hook: confirm, write, toast, then go back.
 */
import { Image, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { Avatar } from "@/components/list";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { ProjectTypesMap, StaffSizeMap } from "@/components/maps";
import { askFirst } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import { consoleBaseUrl, downloadPage } from "@/core/config/sites";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { companyPicture } from "../membership/MembershipRow";
import cardStore from "./CardStore";
import { CodeCard } from "./CodeCard";

/**
 * The hint on company and project cards; the user's card has its own.
 */
const JOIN = "通过Brellin(专业版)扫一扫，快速加入团队";

interface CardProps {
  id: string;
  navigation: Navigation;
}

/**
 * `isOut` only changes the look, from the accent link above the card to the red one below it.
 * Asking for confirmation is up to the caller's `onPress`.
 */
const Link = ({ text, isOut, onPress }: { text: string; isOut?: boolean; onPress: () => void }) => (
  <CustomText
    accessibilityRole="button"
    style={isOut ? styles.out : styles.manage}
    onPress={onPress}
  >
    {text}
  </CustomText>
);

/** Runs once the user has left, which closes the card. */
function useLeave(navigation: Navigation) {
  const write = useWrite();
  return async (leave: () => Promise<void>) => {
    // A write that didn't succeed keeps the card open, without the success toast.
    if (!(await write(leave))) return;
    showToast("操作成功");
    navigation.goBack();
  };
}

function CompanyCard({ id, navigation }: CardProps) {
  const { data: company, frame } = useLoad(() => cardStore.pullCompany(id), id);
  const leave = useLeave(navigation);
  const isOwner = company?.myPose === "Owner";
  // The same link serves everybody, but an owner can't simply walk out: for them it asks about
  // dissolving the company and opens that page, and nothing is written here. Anybody else confirms
  // and leaves at once.
  const ask = () => {
    if (isOwner) {
      // The owner's number comes from the loaded record and goes along to the dissolving page.
      const params = { companyId: id, ownerMobile: company.owner?.mobile };
      askFirst("确定解散企业吗？", () => navigation.push("DissolveCompany", params), "确定");
      return;
    }
    // Staff leave by their own staff record, which came with the company. `out` is only built here
    // and runs after the confirmation.
    const out = () => leave(() => cardStore.leaveCompany(company?.myStaff?.id ?? ""));
    askFirst("确定退出当前企业吗？", out, "确定");
  };
  // Turns the stored size into its label. A label of "50" would read "50人" on the card, and
  // without a label the card shows "-" with no unit.
  const size = getListLabel(company?.staffSize, StaffSizeMap);
  return (
    <TimeLoadingForPage {...frame}>
      {company ? (
        <CodeCard
          top={
            isOwner && (
              <Link
                text="管理"
                onPress={() => navigation.push("ManagementCompany", { companyId: id })}
              />
            )
          }
          picture={<Image source={companyPicture(company.logo)} style={styles.picture} />}
          name={company.name}
          notes={[
            `所在地区: ${company.region?.fullName ?? ""}`,
            `企业规模: ${size ? `${size}人` : "-"}`,
            `企业电话: ${company.telephone || "无"}`,
          ]}
          code={`${consoleBaseUrl}/code?qrType=company&id=${id}`}
          hint={JOIN}
        >
          <Link text="退出企业" isOut onPress={ask} />
        </CodeCard>
      ) : (
        <EmptyView text="暂无企业数据" />
      )}
    </TimeLoadingForPage>
  );
}

/**
 * Unlike the company card, this one hides the way out from whoever has no member record, for
 * instance somebody who only looks at the project. Managing depends on `isManager`, which the
 * store works out apart from membership.
 */
function ProjectCard({ id, navigation }: CardProps) {
  const { data: project, frame } = useLoad(() => cardStore.pullProject(id), id);
  const leave = useLeave(navigation);
  // The link that leads here is only drawn when `myMember` exists, so the empty fallback just
  // satisfies the type.
  const out = () => leave(() => cardStore.leaveProject(project?.myMember?.id ?? ""));
  // The menu gets the id from the route and the name from the loaded project, which may not be
  // there yet; the link that uses it waits for the project.
  const menu = { project: { id, name: project?.name } };
  return (
    <TimeLoadingForPage {...frame}>
      {project ? (
        <CodeCard
          top={
            project.isManager && (
              <Link text="管理" onPress={() => navigation.navigate("ProjectMenu", menu)} />
            )
          }
          picture={<Image source={require("@/assets/images/project.png")} style={styles.picture} />}
          name={project.name}
          notes={[
            `所在地区: ${project.region?.fullName ?? ""}`,
            `项目类型: ${getListLabel(project.funType, ProjectTypesMap) ?? ""}`,
            `项目时间: ${project.planStart || "未设置"} 至 ${project.planEnd || "未设置"}`,
          ]}
          code={`${downloadPage}/qrcode?qrType=project&id=${id}`}
          hint={JOIN}
        >
          {project.myMember && (
            <Link
              text="退出项目"
              isOut
              onPress={() => askFirst("确定退出当前项目吗", out, "确定")}
            />
          )}
        </CodeCard>
      ) : (
        <EmptyView />
      )}
    </TimeLoadingForPage>
  );
}

/** A code for others to scan: to become a friend, or to join a company or project. */
export default function Qrcode({ navigation, params }: ScreenProps<"Qrcode">) {
  // Without a type the user's own card is shown, and the two ids are ignored.
  const { codeType = "user", companyId, projectId } = params;
  const { user } = appStore;
  if (codeType === "user") {
    return (
      <CodeCard
        isPersonal
        picture={<Avatar uri={user?.avatar} name={user?.name} size={50} />}
        name={user?.name}
        code={`${consoleBaseUrl}/code?qrType=user&id=${appStore.userId}`}
        hint="通过Brellin(专业版)扫一扫，快速加为好友"
      />
    );
  }
  // Any type besides "user" and "company" ends at the project card. A missing id is passed on as
  // an empty string.
  return codeType === "company" ? (
    <CompanyCard id={companyId ?? ""} navigation={navigation} />
  ) : (
    <ProjectCard id={projectId ?? ""} navigation={navigation} />
  );
}

const styles = StyleSheet.create({
  picture: { width: getPixel(56), height: getPixel(56), borderRadius: getPixel(28) },
  manage: {
    alignSelf: "flex-end",
    paddingBottom: getPixel(14),
    fontSize: getPixel(15),
    color: colors.accent,
  },
  out: {
    paddingVertical: getPixel(20),
    textAlign: "center",
    fontSize: getPixel(14),
    color: colors.red,
  },
});
