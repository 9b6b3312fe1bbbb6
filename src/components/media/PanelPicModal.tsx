/*
 * Shows one file of a list over the whole screen, with its labels, notes and action buttons laid
 * above a zoom viewer. The position on show is state held here: the viewer reports a new one
 * through `onChange`, and the caller's `curIdx` replaces it when the modal opens or the caller
 * names another. Labels, notes, buttons and the item handed to `onPress` are all read from `data`
 * at that position. A video keeps its place in the list of urls, so positions match `data`, and is
 * played by a player laid over the viewer.
 */
import { useState } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import type { GlyphName } from "@/core/utils/glyphs";
import { deviceHeight, getPixel } from "@/core/utils/metrics";
import { VideoPlayer } from "@/platform/VideoPlayer";
import { addressOf, type UploadItem } from "./uploadItem";
import { ZoomViewer } from "./ZoomViewer";

/**
 * These are also the keys of `buttons`, so a new action doesn't compile until it has an icon and a
 * label there.
 */
export type PictureAction = "edit" | "share" | "download" | "restore" | "delete";

interface Props<T extends UploadItem> {
  visible?: boolean;
  data: readonly T[];
  /**
   * Counts from zero. Outside the list there is no item, so no labels, notes or buttons appear.
   */
  curIdx?: number;
  onClose?: () => void;
  /** Called after `onClose`. */
  onPress?: (item: T, index: number, action: PictureAction) => void;
  /** What can be done with the one on show. */
  actionsOf?: (item: T) => readonly PictureAction[];
}

const buttons: Record<PictureAction, { icon: GlyphName; label: string }> = {
  edit: { icon: "tuku_edit", label: "编辑" },
  share: { icon: "tuku_share", label: "分享" },
  download: { icon: "tuku_download", label: "下载" },
  restore: { icon: "tuku_back", label: "恢复" },
  delete: { icon: "tuku_delete", label: "删除" },
};

/** Attached pictures and videos over the whole screen, with what was noted on them. */
export function PanelPicModal<T extends UploadItem>({ data, curIdx = 0, ...props }: Props<T>) {
  const { visible = false, onClose, onPress } = props;
  // `curIdx` counts here only at the first mount; later values come in through the comparison
  // below.
  const [current, setCurrent] = useState(curIdx);
  // Only when it opens, or its owner names another picture: an edit must meet the one on show.
  const [asked, setAsked] = useState({ curIdx, visible });
  // Setting state while rendering makes React render again before it draws the children, so the
  // former picture doesn't flash up. `asked` must take over both values at each difference, or the
  // comparison would stay true and the rendering would loop.
  if (asked.curIdx !== curIdx || asked.visible !== visible) {
    setAsked({ curIdx, visible });
    // Opened at 2 and moved on to 4, a new render with 2 and true differs in nothing and leaves 4.
    // Closed and opened again with 2, `visible` differs and 2 is set. Closing alone leaves the
    // position.
    if (visible) setCurrent(curIdx);
  }

  // Undefined when `data` is empty or has become shorter than the position, so what follows checks
  // for it.
  const item = data[current];
  const act = (action: PictureAction) => {
    // The modal is closed first, so that `onPress` can open something of its own. `item` and
    // `current` belong to this render, and closing doesn't change what `onPress` gets.
    onClose?.();
    if (item) onPress?.(item, current, action);
  };
  const actions = (item && props.actionsOf?.(item)) ?? [];
  return (
    <ZoomViewer
      visible={visible}
      urls={data.map((file) => (file.fileType === "Video" ? "" : addressOf(file)))}
      index={current}
      onChange={setCurrent}
      onClose={() => onClose?.()}
    >
      {visible && item?.fileType === "Video" && (
        <VideoPlayer key={addressOf(item)} uri={addressOf(item)} style={styles.video} />
      )}
      <View style={styles.labels}>
        {item?.kind ? <Tag text={item.kind} style={styles.kind} /> : null}
        {item?.label?.map((label) => (
          <Tag key={label} text={label ?? ""} />
        ))}
      </View>
      <View style={styles.caption}>
        {item?.info ? <CustomText style={styles.captionText}>{item.info}</CustomText> : null}
        {item?.remark ? (
          <CustomText style={styles.captionText}>备注:{item.remark}</CustomText>
        ) : null}
      </View>
      <View style={styles.actions}>
        {actions.map((action) => (
          <IconButton
            key={action}
            name={buttons[action].icon}
            label={buttons[action].label}
            size={getPixel(20)}
            color={colors.white}
            style={styles.action}
            onPress={() => act(action)}
          />
        ))}
      </View>
    </ZoomViewer>
  );
}

/**
 * A text that contains 问题 turns red even with a `style` of its own, because the last style in the
 * array wins.
 */
const Tag = ({ text, style }: { text: string; style?: ViewStyle }) => (
  <View style={[styles.label, style, text.includes("问题") && styles.problem]}>
    <CustomText style={styles.labelText}>{text}</CustomText>
  </View>
);

const styles = StyleSheet.create({
  video: {
    position: "absolute",
    top: deviceHeight * 0.3,
    width: "100%",
    aspectRatio: 16 / 9,
    backgroundColor: "#000",
  },
  labels: {
    position: "absolute",
    top: getPixel(100),
    left: getPixel(20),
    right: getPixel(20),
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "flex-end",
    gap: getPixel(8),
    pointerEvents: "none",
  },
  label: {
    paddingHorizontal: getPixel(8),
    paddingVertical: getPixel(4),
    borderWidth: 1,
    borderColor: colors.amber,
    borderRadius: getPixel(3),
    backgroundColor: "rgba(255, 176, 12, 0.5)",
  },
  kind: { borderColor: colors.accent, backgroundColor: "rgba(53, 178, 255, 0.5)" },
  problem: { borderColor: colors.red, backgroundColor: "rgba(249, 100, 82, 0.5)" },
  labelText: { fontSize: getPixel(13), fontWeight: "bold", color: colors.white },
  caption: {
    position: "absolute",
    left: getPixel(20),
    right: getPixel(20),
    bottom: getPixel(100),
    pointerEvents: "none",
  },
  captionText: {
    fontSize: getPixel(15),
    lineHeight: getPixel(22),
    color: colors.white,
    textShadowColor: colors.textSecond,
    textShadowRadius: 4,
  },
  actions: {
    position: "absolute",
    right: getPixel(20),
    bottom: getPixel(30),
    flexDirection: "row",
    gap: getPixel(16),
  },
  action: {
    width: getPixel(40),
    height: getPixel(40),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(20),
    backgroundColor: "rgba(120, 120, 120, 0.6)",
  },
});
