import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomInput, IconButton } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import type { HeaderParams, Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import type { TextInputPage } from "./commonPageParams";
import { isMailAddress } from "./mailAddress";

interface Props {
  navigation: Navigation;
  params: TextInputPage & HeaderParams;
}

/** One text, handed back as it was typed. */
export function InputPage({ navigation, params }: Props) {
  const { title, value, placeholder, multiline = false, onPress } = params;
  const [text, setText] = useState(value ?? "");
  useHeaderAction(navigation, "确定", () => {
    if (text === "") showToast("输入不能为空");
    else if (title === "邮箱" && !isMailAddress(text)) showToast("邮箱格式不正确");
    else {
      onPress(text);
      navigation.goBack();
    }
  });
  return (
    <View style={styles.page}>
      <View style={styles.field}>
        <CustomInput
          autoFocus
          accessibilityLabel={title}
          value={text}
          placeholder={placeholder || "请输入"}
          multiline={multiline}
          style={[styles.input, multiline && styles.high]}
          onChangeText={setText}
        />
        {!multiline && text !== "" && (
          <IconButton
            name="guanbi"
            label="清空"
            size={getPixel(18)}
            color={colors.placeholder}
            onPress={() => setText("")}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: getPixel(12), backgroundColor: colors.page },
  field: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(20),
    backgroundColor: colors.white,
  },
  input: { flex: 1, minHeight: getPixel(54), fontSize: getPixel(16), color: colors.text },
  high: { minHeight: getPixel(140), paddingVertical: getPixel(14), textAlignVertical: "top" },
});
