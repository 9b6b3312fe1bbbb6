/*
 * Loads the company or project that the route points at, shows its picture and name, and sends the
 * user's application to join it. The type param, company unless stated, picks the query, the
 * mutation and the wording of the first rule. A tap on the button checks the rules, then hands the
 * form and `send` to `store`, whose answer carries the text to show and whether the user is
 * already in. That flag decides which screen comes next.
 */
import { Image, StyleSheet, View } from "react-native";
import { CustomButton, CustomText } from "@/components/basic";
import { PanelInput } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { FormScroll, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { toSystemError } from "@/core/config/ErrorCode";
import type { ScreenProps } from "@/core/navigation/navigation";
import CommonFetch from "@/core/screen/CommonFetch";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { companyPicture } from "./MembershipRow";
import membershipStore from "./MembershipStore";

/** Asks to become a member of a company or project. */
export default function ApplyJoin({ navigation, params }: ScreenProps<"ApplyJoin">) {
  const { type = "company", companyId = "", projectId = "" } = params;
  const isCompany = type === "company";
  const { user } = appStore;
  const [{ name, reason }, change] = useForm(navigation, { name: user?.name ?? "", reason: "" });
  // The callback lists what the user has already sent to this company, narrowed by its id because
  // `getApplyList` isn't limited to one company. For a project it resolves to an empty list
  // without a request.
  const store = useSendOnce(async () => {
    // Nobody but its managers sees who wants to join a project.
    const applies = isCompany ? await membershipStore.getApplyList() : [];
    return applies.filter(({ company }) => company?.id === companyId);
  });
  const { data, frame } = useLoad(() =>
    isCompany ? membershipStore.getCompanyById(companyId) : membershipStore.getProject(projectId),
  );

  const form = { name, reason, mobile: user?.mobile };
  // With `arrived` set, neither mutation runs and the result is the ordinary notice, so an
  // application that is already there isn't made again. Without it, exactly one of the two runs,
  // chosen by `isCompany`.
  const send = async (arrived?: string) => {
    try {
      if (!arrived && isCompany)
        await membershipStore.companyJoinApplyCreate({ ...form, companyId: data?.id });
      if (!arrived && !isCompany)
        await membershipStore.projectJoinApplyCreate({ ...form, projectId: data?.id });
      return { text: "已发送申请", isTaken: false };
    } catch (failure) {
      // For a company, a failure with the code JOIN_SUCCESS becomes an answer with `isTaken:
      // true`, and its message becomes the toast. Other codes, and failures for a project, go on
      // to the caller.
      const { code, message: text } = toSystemError(failure);
      // Some companies take people on at once, and say so in this way.
      if (!isCompany || code !== "JOIN_SUCCESS") throw failure;
      // Awaited before the answer is given, so that `submit` opens MyCompany only after the
      // refresh. An error here leaves `send` as well, since a catch block doesn't catch its own.
      await CommonFetch.refreshSelection();
      return { text, isTaken: true };
    }
  };
  const submit = async () => {
    const rules = [
      [!data?.id, isCompany ? "企业信息有误" : "项目信息有误"],
      [reason.trim() === "", "请输入申请理由"],
    ] as const;
    // Broken rules, or no answer from the store, end in a falsy value: the screen then stays open
    // with what was typed.
    const answer = passes(rules) && (await store.ask(form, send));
    if (!answer) return;
    showToast(answer.text);
    if (answer.isTaken) navigation.navigate("MyCompany");
    else navigation.goBack();
  };
  return (
    <TimeLoadingForPage {...frame}>
      <FormScroll>
        <View style={styles.card}>
          <Image
            source={
              isCompany ? companyPicture(data?.logoUrl) : require("@/assets/images/project.png")
            }
            style={styles.picture}
          />
          <CustomText numberOfLines={2} style={styles.name}>
            {data?.name}
          </CustomText>
        </View>
        <PanelInput
          title="真实姓名"
          required={isCompany}
          placeholder="请输入真实姓名"
          value={name}
          onChangeText={(text) => change({ name: text })}
        />
        <PanelInput
          title="申请理由"
          required
          placeholder="请输入申请理由"
          value={reason}
          onChangeText={(text) => change({ reason: text })}
        />
        <CustomButton text="提交申请" containerStyle={styles.button} onPress={submit} />
      </FormScroll>
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: "center",
    gap: getPixel(12),
    padding: getPixel(28),
    marginBottom: getPixel(10),
    backgroundColor: colors.white,
  },
  picture: { width: getPixel(64), height: getPixel(64), borderRadius: getPixel(32) },
  name: { fontSize: getPixel(18), textAlign: "center", color: colors.title },
  button: { width: "auto", margin: getPixel(16) },
});
