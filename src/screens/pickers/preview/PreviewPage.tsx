/*
 * Shows one file or a row of pictures full screen and offers to share, forward or edit it.
 * fileInfoOf turns the route's params into a FileInfo, and its kind picks the viewer in
 * PreviewPage's switch. The web page and player viewers share one fail callback; once it fires,
 * the failure text replaces them for as long as the page stays mounted. The header menu works from
 * the same FileInfo and from the first address.
 */
import { useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useHeaderMenu } from "@/components/chrome";
import { EmptyView, LoadingForPage, TimeLoadingForPage } from "@/components/loading";
import { useLoad } from "@/components/loading/useLoad";
import { ZoomViewer } from "@/components/media";
import { WebPage } from "@/components/web";
import { OtherApp } from "@/components/web/OtherApp";
import { ExpoApi } from "@/core/device/ExpoApi";
import type { HeaderParams, Navigation } from "@/core/navigation/navigation";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { Alert } from "@/platform/alert";
import { showToast } from "@/platform/toast";
import { VideoPlayer } from "@/platform/VideoPlayer";
import { wechat } from "@/platform/wechat";
import type { FilePreview } from "../commonPageParams";
import filePreviewStore from "./FilePreviewStore";
import { type FileInfo, fileInfoOf } from "./fileInfo";
import { forward, targetOf } from "./forward";
import { localCopy } from "./localCopy";

interface Props {
  navigation: Navigation;
  params: FilePreview & HeaderParams;
}

/**
 * An empty address is dropped without a word, while a rejected save counts as false and ends in
 * the failure toast. The time in milliseconds names the picture, so saves started at different
 * moments get different names.
 */
async function savePicture(url: string) {
  if (!url) return;
  const saved = await ExpoApi.saveOnlineFile(url, `${Date.now()}.jpg`).catch(() => false);
  showToast(saved ? "保存成功" : "保存失败");
}

async function shareToWechat({ name }: FileInfo, address: string) {
  // A check that rejects counts as not installed, so no share is tried.
  if (!(await wechat.isInstalled().catch(() => false))) {
    Alert.alert("请先安装微信");
    return;
  }
  const page = { title: name, description: name, thumbnail: "", address };
  await wechat
    .sharePage(page)
    .catch((failure: { message?: string }) => Alert.alert(failure.message ?? "分享失败"));
}

/** The header's menu: what can be done with the file. */
function useActions({ navigation, params }: Props, info: FileInfo, address: string) {
  // Serves as the contact picker's confirm and answers true only after forward has resolved. That
  // happens once the copy is on the device and the message is handed to the chat store, so the
  // success toast doesn't wait for delivery.
  const send = async (...chosen: Parameters<typeof targetOf>) => {
    const target = targetOf(...chosen);
    // When both checks fail, the message about the missing key wins.
    if (info.key === "" || !target) {
      showToast(info.key === "" ? "文件参数有误，无法转发" : "该用户暂未激活，无法操作");
      return false;
    }
    LoadingUtil.showLoading("加载中", 60_000);
    try {
      await forward(info, params, target);
      showToast("转发成功");
      navigation.goBack();
      return true;
    } catch {
      showToast("下载失败");
      return false;
    } finally {
      // Runs after the returns above as well, so the loading sign goes away on either outcome.
      LoadingUtil.hideLoading();
    }
  };
  const edit = () =>
    navigation.replace("CommonPage", { title: "在线编辑", type: "onlineEdit", uri: address });
  // When mayEdit is false the spread adds nothing, and the menu has no edit entry.
  useHeaderMenu(navigation, {
    分享到微信: () => void shareToWechat(info, address),
    转发: () => navigation.push("RadioContact", { type: "all", confirm: send }),
    ...(info.mayEdit && { 在线编辑: edit }),
  });
}

/** A page that the back end makes of an office document. */
function MadePreview({
  info,
  file,
  onFailed,
}: {
  info: FileInfo;
  file: FilePreview;
  onFailed: () => void;
}) {
  // info.key isn't empty here: kindOf gives "made" only to a file with a key.
  const { data, frame } = useLoad(() => filePreviewStore.getPreviewUrl(info.key, file.isPublic));
  return (
    <TimeLoadingForPage {...frame}>
      {data ? <WebPage uri={data} name={info.name} onFailed={onFailed} /> : null}
    </TimeLoadingForPage>
  );
}

function Player({ uri, onFailed }: { uri: string; onFailed: () => void }) {
  // The player is mounted beneath the waiting layer from the start, as only its onReady can lift
  // that layer.
  const [isReady, setReady] = useState(false);
  const ready = useCallback(() => setReady(true), []);
  return (
    <View style={styles.black}>
      <VideoPlayer uri={uri} style={styles.player} onReady={ready} onFailed={onFailed} />
      {!isReady && (
        <View style={styles.waiting}>
          <LoadingForPage text="加载中" />
        </View>
      )}
    </View>
  );
}

/** One file, or pictures side by side, as large as the screen. */
export function PreviewPage({ navigation, params }: Props) {
  const info = fileInfoOf(params);
  // A single address becomes a list of one, and a missing uri becomes [""].
  const pictures = [params.uri ?? ""].flat();
  const [uri = ""] = pictures;
  const [failed, setFailed] = useState(false);
  const fail = useCallback(() => setFailed(true), []);
  // Must stay above the return for a failure, since React needs the same hooks in the same order
  // at every render.
  useActions({ navigation, params }, info, uri);

  if (failed) return <EmptyView text="预览失败" />;
  switch (info.kind) {
    case "pictures":
      return (
        <View style={styles.black}>
          <ZoomViewer
            visible
            urls={pictures}
            index={params.picIdx}
            onClose={() => navigation.goBack()}
            onSave={savePicture}
          />
        </View>
      );
    case "made":
      return <MadePreview info={info} file={params} onFailed={fail} />;
    case "page":
      return <WebPage uri={uri} name={info.name} onFailed={fail} />;
    case "player":
      return <Player uri={uri} onFailed={fail} />;
    case "archive":
      return (
        <OtherApp
          name={info.name}
          ext={info.ext}
          note="暂不可以打开此类文件"
          fetchCopy={() => localCopy(info, params)}
        />
      );
    // Takes the kind "none", such as a .rar file with transform left on.
    default:
      return <EmptyView text="该文件暂不支持预览" />;
  }
}

const styles = StyleSheet.create({
  black: { flex: 1, backgroundColor: "#000" },
  player: { flex: 1 },
  waiting: { ...StyleSheet.absoluteFill, opacity: 0.9 },
});
