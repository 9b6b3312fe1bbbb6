import { Alert } from "@/platform/alert";

/** Does something that can't be taken back, once the user has said so. */
export const askFirst = (question: string, action: () => void, yes = "确认") =>
  Alert.alert("提示", question, [{ text: "取消" }, { text: yes, onPress: action }]);

export const askToLeave = (leave: () => void) => askFirst("当前内容未提交，确定离开？", leave);

export const askToDelete = (action: () => void) => askFirst("是否删除？", action);
