/*
 * Edits one text in local state and hands it back through onPress when "确定" in the header is
 * pressed.
 */
import { useState } from "react";
import { useHeaderAction } from "@/components/chrome";
import { InputCustom } from "@/components/form";
import type { HeaderParams, Navigation } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import type { TextInputPage } from "./commonPageParams";
import { isMailAddress } from "./mailAddress";

interface Props {
  navigation: Navigation;
  params: TextInputPage & HeaderParams;
}

/** One text, handed back as it was typed. */
export function InputPage({ navigation, params }: Props) {
  const { title, value, placeholder, multiline, onPress } = params;
  const [text, setText] = useState(value ?? "");
  useHeaderAction(navigation, "确定", () => {
    // Trimming serves this test only: blanks alone are refused, but " a " is handed back with its
    // blanks.
    if (!text.trim()) showToast("输入不能为空");
    else if (title === "邮箱" && !isMailAddress(text)) showToast("邮箱格式不正确");
    else {
      // The text is handed over before the page closes; a refused text keeps the page open.
      onPress(text);
      navigation.goBack();
    }
  });
  const field = { label: title, value: text, placeholder, multiline, hideRightIcon: multiline };
  return <InputCustom params={{ ...field, maxLength: null, onChangeText: setText }} />;
}
