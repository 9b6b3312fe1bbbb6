/*
 * Leads the user through photographing a face, uploading it and waiting for the caller's verdict.
 * The status runs from "normal" over "taken" and "uploading" to "success" or "error", and `retake`
 * brings it back to "normal". The caller's `send` judges the stored picture, within the time that
 * `patience` allows. `busy` names the attempt under way, so that an answer and a timeout can't
 * both end it.
 */
import { useEffect, useRef, useState } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelButton } from "@/components/form";
import { commonApi, type LocalFile } from "@/core/data/upload";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { CameraView, photograph } from "@/platform/CameraView";
import { askForCamera } from "@/platform/mediaPicker";
import { showToast } from "@/platform/toast";

type Status = "" | "normal" | "taken" | "uploading" | "error" | "success";

interface Props {
  intro?: string;
  shootText: string;
  flash?: "auto" | "off";
  /** What the user sees once it has gone well, or hasn't. */
  texts: { success: string; error: string };
  /** Over the screen while it works. */
  busyText: string;
  /** How long an answer may take, in milliseconds, and where that leaves the user. */
  patience: { time: number; leaves: "error" | "normal" };
  /** Takes the stored picture's address; resolves with whether it is what was wanted. */
  send: (uri: string) => Promise<boolean>;
}

const QUALITY = 0.3;

/** Takes a picture of somebody's face and has it dealt with. */
export function FaceCamera({ intro, shootText, flash = "off", texts, busyText, ...props }: Props) {
  const { patience, send } = props;
  const camera = useRef<CameraView>(null);
  const [status, setStatus] = useState<Status>("");
  const [cameraError, setCameraError] = useState(false);
  // Its presence also decides what the ring shows: the picture when there is one, otherwise the
  // live camera.
  const [photo, setPhoto] = useState<LocalFile>();
  /** The attempt under way; 0 while there is none. */
  const busy = useRef(0);

  useEffect(() => {
    // A refusal and a failed request end alike, with the hint to check the permission in place of
    // the camera.
    askForCamera().then(
      (granted) => setCameraError(!granted),
      () => setCameraError(true),
    );
    return () => {
      // The loading overlay isn't part of this component, so leaving in mid-attempt has to take it
      // down here.
      if (busy.current) LoadingUtil.hideLoading();
    };
  }, []);

  const retake = () => {
    // Clearing the photo brings the camera back into the frame.
    setPhoto(undefined);
    setStatus("normal");
  };
  const shoot = async () => {
    if (!camera.current) return;
    try {
      setPhoto(await photograph(camera.current, QUALITY));
      // Set only after the photo is there. When taking it fails, the status stays as it was and
      // the user can shoot again.
      setStatus("taken");
    } catch {
      showToast("拍照失败");
    }
  };

  /** Frees the screen; false when another attempt has begun, or this one was given up. */
  const end = (attempt: number) => {
    // The first to come, answer or timeout, sets `busy` to 0; the other then finds no match and
    // leaves the screen alone.
    if (busy.current !== attempt) return false;
    busy.current = 0;
    LoadingUtil.hideLoading();
    return true;
  };
  const giveUp = (attempt: number) => {
    if (!end(attempt)) return;
    showToast("系统繁忙,请稍后重试");
    if (patience.leaves === "error") setStatus("error");
    else retake();
  };
  const submit = async () => {
    // `busy` is a ref and changes at once, so a second press is stopped even before the new status
    // has been rendered.
    if (!photo || busy.current) return;
    // The time serves as the attempt's name: it is never 0, and a later attempt gets another.
    const attempt = Date.now();
    busy.current = attempt;
    setStatus("uploading");
    LoadingUtil.showLoading(busyText, 60_000);
    try {
      const { url } = await commonApi.File.uploadFile(photo);
      // The wait begins after the upload. With a patience of 5000, an upload of 3 seconds leaves
      // `send` its full 5 seconds. The timer isn't cleared, as `giveUp` does nothing for an
      // attempt that has ended.
      setTimeout(() => giveUp(attempt), patience.time);
      const isWanted = await send(url);
      // `end` has to stand first: were `isWanted` true and tested before it, `end` would be
      // skipped and the overlay would stay. After a timeout, a late true still shows success,
      // while a late false leaves the status that `giveUp` chose.
      if (end(attempt) || isWanted) setStatus(isWanted ? "success" : "error");
    } catch (failure) {
      // A failure after the timeout no longer changes the status, but is still passed on to
      // `dealSysError`.
      if (end(attempt)) setStatus("error");
      dealSysError(failure);
    }
  };

  // The caller's `texts` supply the captions for "success" and "error".
  const captions: Record<Status, string> = {
    "": "",
    normal: "请将脸部放入摄像区域，不要用手或物体遮挡",
    taken: "已拍照",
    uploading: "检测中",
    ...texts,
  };
  const frame = photo ? (
    <Image source={{ uri: photo.uri }} style={styles.picture} />
  ) : (
    <CameraView
      ref={camera}
      style={styles.picture}
      facing="front"
      flash={flash}
      onCameraReady={() => setStatus("normal")}
      onMountError={() => setCameraError(true)}
    />
  );
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {intro && <CustomText style={styles.intro}>{intro}</CustomText>}
      <View style={styles.ring}>
        <View style={styles.frame}>
          {cameraError ? <CustomText style={styles.caption}>请检查摄像权限</CustomText> : frame}
        </View>
      </View>
      <CustomText style={styles.caption}>{cameraError ? "" : captions[status]}</CustomText>
      {!cameraError && status === "normal" && (
        <PanelButton btnText={shootText} containerStyles={styles.button} onSubmit={shoot} />
      )}
      {status === "taken" && (
        <>
          <PanelButton
            isEmpty
            btnText="重新录入"
            containerStyles={styles.button}
            onSubmit={retake}
          />
          <PanelButton btnText="提交" containerStyles={styles.button} onSubmit={submit} />
        </>
      )}
      {status === "error" && (
        <PanelButton btnText="重试" containerStyles={styles.button} onSubmit={retake} />
      )}
    </ScrollView>
  );
}

/**
 * The frame is `SIZE` less the padding on both sides, 247 − 2 × 7 = 233 before scaling, so ring
 * and frame together come to `SIZE` inside the border.
 */
const SIZE = getPixel(247);
const RING = getPixel(7);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { alignItems: "center", paddingVertical: getPixel(36) },
  intro: {
    marginBottom: getPixel(28),
    fontSize: getPixel(20),
    fontWeight: "bold",
    color: colors.title,
  },
  ring: {
    padding: RING,
    borderWidth: 1,
    borderColor: "#D8D8D8",
    borderRadius: SIZE,
    backgroundColor: colors.white,
  },
  frame: {
    width: SIZE - 2 * RING,
    height: SIZE - 2 * RING,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: SIZE / 2,
    backgroundColor: colors.page,
  },
  picture: { width: "100%", height: "100%" },
  caption: {
    minHeight: getPixel(20),
    marginVertical: getPixel(24),
    textAlign: "center",
    fontSize: getPixel(14),
    color: colors.textSecond,
  },
  button: { alignSelf: "stretch", paddingHorizontal: getPixel(40) },
});
