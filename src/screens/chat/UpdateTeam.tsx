/*
 * Edits or shows one text of a team, chosen by attr. Who may edit gets an input and a header
 * action that saves; anybody else gets the text to read and select. Saving goes through
 * SessionStore, and only its success calls the opener's cb and leaves the page.
 */
import { ScrollView, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderAction, useTitle } from "@/components/chrome";
import { InputCustom } from "@/components/form";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import SessionStore from "@/messaging/core/SessionStore";
import type { IMError } from "@/platform/messaging/types";
import { showToast } from "@/platform/toast";

/**
 * The keys are the values that attr can take, and the same word serves as page title and input
 * label.
 */
const names = { name: "群名称", intro: "群介绍", nickInTeam: "群昵称", announcement: "群公告" };

/** One of a team's texts; only who manages the team changes more than the own nickname. */
export default function UpdateTeam({ navigation, params }: ScreenProps<"UpdateTeam">) {
  const { attr, value = "", isManager, teamId, cb } = params;
  const [text, setText] = useForm(navigation, value);
  const mayEdit = isManager || attr === "nickInTeam";
  const title = (isManager ? "修改" : "") + names[attr];

  useTitle(title);
  const save = () => {
    // Only the name must not be blank; the other texts may be emptied. Trimming is for this check,
    // and the text is saved as typed.
    if (attr === "name" && !text.trim()) return showToast("群名称不能为空");
    // Nothing has changed, so the page closes without a request and without calling cb.
    if (text === value) return navigation.goBack();
    // The text stays until the service has taken it: it may be long, and the line weak.
    const done = (error: IMError | null) => {
      LoadingUtil.hideLoading();
      if (error) return;
      // cb comes before goBack, so the opener starts its reload before this page goes.
      cb?.();
      navigation.goBack();
    };
    LoadingUtil.showLoading("提交中", 30_000);
    if (attr === "nickInTeam") {
      // updateInTeam takes mute state and nickname together, so the present mute state is passed
      // along to keep a new nickname from changing it. For a team that the store does not hold it
      // is false.
      const isMute = SessionStore.teamOf(teamId)?.muteTeam ?? false;
      SessionStore.updateInTeam(teamId, isMute, text, done);
    } else SessionStore.updateTeam({ teamId, [attr]: text, done });
  };
  useHeaderAction(navigation, mayEdit ? "完成" : null, save);

  if (mayEdit) {
    // The announcement alone gets an input of several lines.
    const isLong = attr === "announcement";
    return (
      <InputCustom
        params={{ label: names[attr], value: text, onChangeText: setText, multiline: isLong }}
      />
    );
  }
  return (
    <ScrollView>
      <CustomText selectable style={styles.text}>
        {value || "暂未设置"}
      </CustomText>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  text: {
    marginTop: getPixel(12),
    padding: getPixel(16),
    fontSize: getPixel(15),
    lineHeight: getPixel(24),
    backgroundColor: colors.white,
  },
});
