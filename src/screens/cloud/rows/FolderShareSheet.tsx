/*
 * Lets the user choose how long a share link lasts, then makes the link and copies it or sends it
 * to WeChat. Both ways go through createLink, which asks the server anew on each call and keeps
 * nothing, so two taps ask for two links. The parent opens the sheet through the ref that the
 * cancel button uses to close it.
 */
import { type RefObject, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { PopMenu, type PopMenuRef } from "@/components/chrome";
import { RadioOptions } from "@/components/form/RadioOptions";
import { useRequest } from "@/components/record";
import { AppError } from "@/core/config/ErrorCode";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Alert } from "@/platform/alert";
import { copyText } from "@/platform/clipboard";
import { showToast } from "@/platform/toast";
import { wechat } from "@/platform/wechat";
import cloudStore, { type ShareTime } from "../CloudStore";

interface Props {
  projectId: string;
  folderId: string;
  /**
   * Handed on to PopMenu, so the parent's show and the hide below act on the same menu.
   */
  ref: RefObject<PopMenuRef | null>;
}

/**
 * The values go to the server as they are; the labels are only shown.
 */
const times: { value: ShareTime; label: string }[] = [
  { value: "One", label: "1天过期" },
  { value: "Seven", label: "7天过期" },
  { value: "Never", label: "永久有效" },
];

/** Makes a link to a folder that opens for whoever has its password. */
export function FolderShareSheet({ projectId, folderId, ref }: Props) {
  // Kept while the row stays mounted, so a sheet that is opened again still has the last choice.
  const [expireType, setExpireType] = useState<ShareTime>("One");
  const request = useRequest();

  const createLink = () =>
    request.ask(async () => {
      // A failed request becomes null and so ends in the same AppError as an answer without a url.
      const share = await cloudStore
        .projectBoxDirShareCreate(projectId, folderId, expireType)
        .catch(() => null);
      if (!share?.url) throw new AppError("生成分享链接失败");
      return `分享地址: ${share.url}\n密码: ${share.password}`;
    });
  const copy = async () => {
    const text = await createLink();
    // No text means that no link was made, so there is nothing to copy.
    if (!text) return;
    // When copying fails the link already exists, so its text is shown for copying by hand instead
    // of being lost.
    await copyText(text).then(
      () => showToast("已复制到剪贴板"),
      () => Alert.alert("请复制分享链接", text),
    );
  };
  const sendToWechat = async () => {
    // Asked before the link is made, so that none is created without an app to send it to. A
    // failing check counts as not installed.
    if (!(await wechat.isInstalled().catch(() => false))) return Alert.alert("请安装微信");
    const text = await createLink();
    if (!text) return;
    // The link isn't withdrawn when sending fails; another try makes a new one.
    await wechat.shareText(text).catch(() => showToast("分享失败"));
  };
  return (
    <PopMenu ref={ref} height={276}>
      <CustomText style={styles.title}>文件分享有效期</CustomText>
      <RadioOptions
        label="文件分享有效期"
        radioOptions={times}
        value={expireType}
        change={setExpireType}
        style={styles.times}
      />
      <View style={styles.ways}>
        <Way icon="weixin2" color="#3CB035" label="微信" onPress={sendToWechat} />
        <Way icon="link" color={colors.accent} label="复制私密链接" onPress={copy} />
      </View>
      <Pressable accessibilityRole="button" style={styles.last} onPress={() => ref.current?.hide()}>
        <CustomText selectable={false} style={styles.lastText}>
          取消
        </CustomText>
      </Pressable>
    </PopMenu>
  );
}

interface WayProps {
  icon: GlyphName;
  color: string;
  label: string;
  onPress: () => void;
}

const Way = ({ icon, color, label, onPress }: WayProps) => (
  <Pressable accessibilityRole="button" style={styles.way} onPress={onPress}>
    <FontIcon name={icon} size={getPixel(40)} color={color} />
    <CustomText selectable={false} style={styles.label}>
      {label}
    </CustomText>
  </Pressable>
);

const styles = StyleSheet.create({
  title: {
    paddingVertical: getPixel(16),
    fontSize: getPixel(16),
    fontWeight: "bold",
    color: colors.title,
    textAlign: "center",
  },
  times: { justifyContent: "center", gap: getPixel(16) },
  ways: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "space-evenly" },
  way: { minWidth: getPixel(100), alignItems: "center", gap: getPixel(8) },
  label: { fontSize: getPixel(13), color: colors.textSecond },
  last: {
    height: getPixel(50),
    alignItems: "center",
    justifyContent: "center",
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  lastText: { fontSize: getPixel(16), color: colors.text },
});
