import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomInput, CustomText } from "@/components/basic";
import { HeaderRightMore } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import SessionStore from "@/messaging/core/SessionStore";
import { showToast } from "@/platform/toast";

const names = { name: "群名称", intro: "群介绍", nickInTeam: "群昵称", announcement: "群公告" };
const LONGEST = 500;

/** One of a team's texts; only who manages the team changes more than the own nickname. */
export default function UpdateTeam({ navigation, params }: ScreenProps<"UpdateTeam">) {
  const { attr, value = "", isManager, teamId, cb } = params;
  const [text, setText] = useState(value);
  const mayEdit = isManager || attr === "nickInTeam";
  const title = (isManager ? "修改" : "") + names[attr];

  useEffect(() => {
    const save = () => {
      navigation.goBack();
      if (attr === "nickInTeam") {
        const isMute = SessionStore.teamOf(teamId)?.muteTeam ?? false;
        SessionStore.updateInTeam(teamId, isMute, text, cb);
        return;
      }
      SessionStore.updateTeam({
        teamId,
        [attr]: text,
        done: (error) => {
          if (error) showToast("修改失败，请稍后重试");
          else cb?.();
        },
      });
    };
    navigation.setParams({
      title,
      headerRight: mayEdit && <HeaderRightMore text="完成" isSingle singleEvent={save} />,
    });
  }, [navigation, title, mayEdit, attr, teamId, text, cb]);

  return (
    <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
      <View style={styles.panel}>
        {mayEdit ? (
          <CustomInput
            autoFocus
            accessibilityLabel={names[attr]}
            placeholder="请输入"
            value={text}
            maxLength={LONGEST}
            multiline={attr === "announcement"}
            style={[styles.input, attr === "announcement" && styles.high]}
            onChangeText={setText}
          />
        ) : (
          <CustomText selectable style={styles.text}>
            {value || "暂未设置"}
          </CustomText>
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  panel: { marginTop: getPixel(12), backgroundColor: colors.white },
  input: {
    minHeight: getPixel(54),
    paddingHorizontal: getPixel(16),
    fontSize: getPixel(16),
    color: colors.title,
  },
  high: { minHeight: getPixel(160), paddingVertical: getPixel(14), textAlignVertical: "top" },
  text: { padding: getPixel(16), fontSize: getPixel(15), lineHeight: getPixel(24) },
});
