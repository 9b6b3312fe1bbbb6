/*
 * Lists the projects that the user is a member of and opens a project's QR code on a tap. The
 * header action leads to joining another one.
 */
import { ScrollView } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { MembershipRow } from "./MembershipRow";
import membershipStore from "./MembershipStore";

/**
 * Marks the projects that the user manages.
 */
const manager = { label: "管", color: colors.accent };

/** The projects that the user works on. */
export default function MyProject({ navigation }: ScreenProps<"MyProject">) {
  // Until the answer arrives `data` is undefined and its length isn't 0, so the empty text can't
  // show too early.
  const { data, frame } = useLoad(() => membershipStore.getMemberProjects());
  // The type has to be passed on: Join shows its company search for anything but "project".
  useHeaderAction(navigation, "加入项目", () =>
    navigation.navigate("Join", { title: "加入项目", type: "project" }),
  );
  // The tag compares the manager's user id with the signed-in user's, since a member's own id is a
  // different one. A project without a region keeps its label with nothing after it.
  return (
    <LocalLoading {...frame} empty={data?.length === 0} text="暂无数据">
      <ScrollView>
        {data?.map(({ id, name, region, managerMember }) => (
          <MembershipRow
            key={id}
            picture={require("@/assets/images/project.png")}
            title={name}
            tag={managerMember?.user?.id === appStore.userId ? manager : undefined}
            notes={[`所在地区: ${region?.fullName ?? ""}`]}
            onPress={() => navigation.navigate("Qrcode", { projectId: id, codeType: "project" })}
          />
        ))}
      </ScrollView>
    </LocalLoading>
  );
}
