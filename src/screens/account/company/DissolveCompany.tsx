/*
 * Leads the owner through two steps on one page before a company is dissolved. First a
 * verification code is entered beneath the owner's phone number; then `isWarned` swaps in the list
 * of losses and the red button that sends the request. `code` and `isWarned` are reset together
 * when the write doesn't succeed, which brings the user back to the first step. Nothing is loaded
 * here: the company's id and the phone number arrive as route params.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomButton, CustomText, FootButtons } from "@/components/basic";
import { PanelSelect } from "@/components/form";
import { FormScroll, passes } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { CodeField } from "./CodeField";
import companyStore from "./CompanyStore";
import { PictureCard } from "./PictureCard";

/**
 * Each text is also the React key of its line, so no two may be alike.
 */
const losses = ["1、组织架构及所有人员信息", "2、企业资料及工作信息", "3、项目资料及项目工作信息"];

/** Ends a company, once its owner has shown who they are and read what will be lost. */
export default function DissolveCompany({ navigation, params }: ScreenProps<"DissolveCompany">) {
  // `ownerMobile` can be undefined, as the opening screen reads it from an optional owner; the
  // code field then gets an empty text.
  const { companyId, ownerMobile } = params;
  const [code, setCode] = useState("");
  const [isWarned, setWarned] = useState(false);
  const write = useWrite();

  // Run by the red button, which is rendered while `isWarned` is true. That needs `passes` to have
  // accepted a filled `code`, so there is no second check here.
  const dissolve = async () => {
    const send = () => companyStore.dismiss(companyId, code);
    if (!(await write(send))) {
      setCode("");
      // The code field was merely hidden by style. Without this the user would stay on the warning
      // with a code that has just been emptied.
      setWarned(false);
      return;
    }
    showToast("操作成功");
    // Goes to `MyCompany` rather than one step back, because the management page would show the
    // company that was just dissolved.
    navigation.navigate("MyCompany");
  };

  return (
    <>
      <FormScroll>
        {!isWarned && <CustomText style={styles.tip}>确认解散后将不可以恢复</CustomText>}
        <PictureCard source={require("@/assets/brl/images/chuangjianqiye.png")}>
          {isWarned && (
            <>
              <CustomText style={styles.title}>确认解散企业?</CustomText>
              <CustomText style={styles.text}>
                确认后将正式进入解散流程，您企业以下 业务数据将会全部丢失:
              </CustomText>
              <View style={styles.losses}>
                {losses.map((loss) => (
                  <CustomText key={loss} style={styles.loss}>
                    {loss}
                  </CustomText>
                ))}
              </View>
            </>
          )}
        </PictureCard>
        {/* Only hidden by the warning: its countdown goes on. */}
        <View style={isWarned && styles.hidden}>
          <PanelSelect title="手机号码" value={ownerMobile} placeholder="" disabled />
          <CodeField mobile={ownerMobile ?? ""} value={code} onChangeText={setCode} />
        </View>
      </FormScroll>
      <FootButtons>
        {isWarned ? (
          <CustomButton text="确定解散" buttonStyle={styles.danger} onPress={dissolve} />
        ) : (
          <CustomButton
            text="解散企业"
            onPress={() => setWarned(passes([[!code, "请输入验证码"]]))}
          />
        )}
      </FootButtons>
    </>
  );
}

const styles = StyleSheet.create({
  tip: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    fontSize: getPixel(13),
    color: colors.textSecond,
  },
  title: { fontSize: getPixel(18), fontWeight: "bold", color: colors.title },
  text: { fontSize: getPixel(14), textAlign: "center", color: colors.textSecond },
  losses: { alignSelf: "stretch", gap: getPixel(8) },
  loss: { fontSize: getPixel(14), color: colors.textSecond },
  hidden: { display: "none" },
  danger: { backgroundColor: colors.red },
});
