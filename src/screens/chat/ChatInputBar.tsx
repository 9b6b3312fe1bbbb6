/*
 * Lets the user write a message, add emojis or choose media, and hands the result to the submit
 * callbacks. The draft text and the open panel are its only state. Keyboard and panel take turns:
 * opening a panel dismisses the keyboard, and focusing the field closes the panel. Text goes out
 * by the send button, the return key or Enter in a browser, which all end in the same function,
 * while media goes straight from the picker to its callback.
 */
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import {
  Image,
  Keyboard,
  type NativeSyntheticEvent,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  type TextInput,
  type TextInputKeyPressEventData,
  useWindowDimensions,
  View,
} from "react-native";
import { CustomInput, CustomText, FontIcon, type GlyphName, IconButton } from "@/components/basic";
import { ExpoApi } from "@/core/device/ExpoApi";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { PickedFile, PickedPicture, PickedVideo } from "@/messaging/core/pending";
import { pickFromLibrary } from "@/platform/mediaPicker";
import { showToast } from "@/platform/toast";
import { chatEmojiTable } from "./chatEmojiTable";

export interface ChatInputBarRef {
  /** Hides the keyboard and the panels. */
  close(): void;
}

interface Props {
  submitText: (text: string) => void;
  /**
   * Gets at least one picture: an empty choice from the library is held back, and a photo from the
   * camera comes as a list of one.
   */
  submitImage: (pictures: PickedPicture[]) => void;
  submitVideo: (video: PickedVideo) => void;
  submitFile: (file: PickedFile) => void;
  ref?: Ref<ChatInputBarRef>;
}

/**
 * One value serves both panels, so they can't be open together; null shows neither.
 */
type Panel = "emoji" | "media" | null;

const emojis = Object.entries(chatEmojiTable.emojiList.emoji);

function EmojiPanel({ onChoose }: { onChoose: (token: string) => void }) {
  // Sizes follow the window so that a row holds seven. At a width of 400, a cell is 56 and its
  // picture 32; the 1% padding on both sides leaves 392, which is 7 times 56.
  const { width } = useWindowDimensions();
  return (
    <ScrollView style={styles.panel} contentContainerStyle={styles.emojis}>
      {emojis.map(([token, entry]) => (
        <Pressable
          key={token}
          accessibilityRole="button"
          accessibilityLabel={token}
          style={[styles.emoji, { width: width * 0.14, height: width * 0.14 }]}
          onPress={() => onChoose(token)}
        >
          {entry && (
            <Image source={entry.img} style={{ width: width * 0.08, height: width * 0.08 }} />
          )}
        </Pressable>
      ))}
    </ScrollView>
  );
}

const Tile = ({
  label,
  icon,
  onPress,
}: {
  label: string;
  icon: GlyphName;
  onPress: () => void;
}) => (
  <Pressable accessibilityRole="button" style={styles.tile} onPress={onPress}>
    <View style={styles.tileIcon}>
      <FontIcon name={icon} size={getPixel(26)} color={colors.textSecond} />
    </View>
    <CustomText selectable={false} style={styles.tileLabel}>
      {label}
    </CustomText>
  </Pressable>
);

type Senders = Pick<Props, "submitImage" | "submitVideo" | "submitFile">;

/** What the user lets be sent; a cancelled choice sends nothing. */
function MediaPanel({ submitImage, submitVideo, submitFile }: Senders) {
  // Wraps a picker into a press handler that deals with its failure in one place. A rejection with
  // the status cancel stays silent; any other, even one without a value, shows the toast. An error
  // thrown by a submit callback inside the async function ends up here as well.
  const pick = (choose: () => Promise<void>) => () => {
    choose().catch((failure?: { status?: string }) => {
      if (failure?.status !== "cancel") showToast("选择失败");
    });
  };
  const pictures = pick(async () => {
    const chosen = await pickFromLibrary({ kind: "photo", quality: 0.5, multiple: true });
    if (chosen.length > 0) submitImage(chosen);
  });
  const photo = pick(async () => {
    submitImage([await ExpoApi.chooseImageFromCamera()]);
  });
  const video = pick(async () => {
    const chosen = await ExpoApi.chooseVideoFromCamera();
    // A cancel can also arrive as a normal result with its flag set, so it is checked here besides
    // the rejection that pick handles.
    if (chosen && !chosen.cancelled) submitVideo(chosen);
  });
  const file = pick(async () => {
    const chosen = await ExpoApi.chooseLocalFile();
    if (chosen) submitFile(chosen);
  });
  return (
    <View style={[styles.panel, styles.media]}>
      <Tile label="图片库" icon="xiaoxi_pic" onPress={pictures} />
      <Tile label="拍照" icon="xiaoxi_camera" onPress={photo} />
      <Tile label="视频库" icon="s_shipin" onPress={video} />
      <Tile label="文件" icon="xiaoxi_file" onPress={file} />
    </View>
  );
}

/** Where messages are written. It sends nothing by itself. */
export function ChatInputBar({ submitText, ref, ...senders }: Props) {
  const [text, setText] = useState("");
  const [panel, setPanel] = useState<Panel>(null);
  const field = useRef<TextInput>(null);

  // Given null, it puts away both keyboard and panel, which is how close works.
  const open = (next: Panel) => {
    Keyboard.dismiss();
    setPanel(next);
  };
  useImperativeHandle(ref, () => ({ close: () => open(null) }));

  const send = () => {
    // The same test decides whether the bar shows the send button or the one for more, but the
    // return key can get here with an empty draft.
    if (text === "") return;
    submitText(text);
    setText("");
    // Blurring puts the keyboard away. The panel state isn't touched, so an open emoji panel stays
    // for the next message.
    field.current?.blur();
  };

  // Browsers take Enter in a field of several lines for a new line only.
  const sendOnEnter = (event: NativeSyntheticEvent<TextInputKeyPressEventData>) => {
    // Elsewhere submitBehavior makes the return key call onSubmitEditing, so handling it here too
    // could send the text twice.
    if (Platform.OS !== "web" || event.nativeEvent.key !== "Enter") return;
    // On the web the native event is the browser's keyboard event, which the React Native type
    // doesn't describe, hence the cast. Shift with Enter stays a new line, and an Enter that
    // confirms a word in an input method must not send a half-written text.
    const { shiftKey, isComposing } = event.nativeEvent as unknown as KeyboardEvent;
    if (shiftKey || isComposing) return;
    // Keeps the browser from adding a line break to the field that send is about to empty.
    event.preventDefault();
    send();
  };

  return (
    <>
      <View style={styles.bar}>
        <CustomInput
          ref={field}
          multiline
          accessibilityLabel="输入消息"
          value={text}
          style={styles.input}
          submitBehavior="submit"
          returnKeyType="send"
          onFocus={() => setPanel(null)}
          onChangeText={setText}
          onSubmitEditing={send}
          onKeyPress={sendOnEnter}
        />
        {panel === "emoji" ? (
          <IconButton
            name="xiaoxi_keyboard"
            label="键盘"
            size={getPixel(26)}
            color={colors.textSecond}
            style={styles.icon}
            onPress={() => field.current?.focus()}
          />
        ) : (
          <IconButton
            name="emoji"
            label="表情"
            size={getPixel(26)}
            color={colors.textSecond}
            style={styles.icon}
            onPress={() => open("emoji")}
          />
        )}
        {text === "" ? (
          <IconButton
            name="gengduocaidan"
            label="更多"
            size={getPixel(26)}
            color={colors.textSecond}
            style={styles.icon}
            onPress={() => open("media")}
          />
        ) : (
          <Pressable accessibilityRole="button" style={styles.send} onPress={send}>
            <CustomText selectable={false} style={styles.sendText}>
              发送
            </CustomText>
          </Pressable>
        )}
      </View>
      {panel === "emoji" && <EmojiPanel onChoose={(token) => setText((now) => now + token)} />}
      {panel === "media" && <MediaPanel {...senders} />}
    </>
  );
}

/**
 * Least height of the field and fixed height of the buttons, so trading the menu button for the
 * send button doesn't move the bar.
 */
const LINE = getPixel(37);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "flex-end",
    gap: getPixel(12),
    paddingHorizontal: getPixel(12),
    paddingVertical: getPixel(8),
    borderTopWidth: 1,
    borderColor: "#E6E6E6",
    backgroundColor: "#F8F8F8",
  },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: LINE,
    maxHeight: getPixel(110),
    paddingHorizontal: getPixel(10),
    paddingVertical: getPixel(8),
    borderWidth: 1,
    borderColor: colors.placeholder,
    borderRadius: getPixel(6),
    fontSize: getPixel(16),
    color: colors.title,
    backgroundColor: colors.white,
  },
  // In line with the field's last line, however many it has.
  icon: { height: LINE, justifyContent: "center" },
  send: {
    height: LINE,
    paddingHorizontal: getPixel(14),
    borderRadius: getPixel(5),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.accent,
  },
  sendText: { fontSize: getPixel(15), color: colors.white },
  panel: { height: getPixel(240), backgroundColor: "#F8F8F8" },
  emojis: { flexDirection: "row", flexWrap: "wrap", padding: "1%" },
  emoji: { alignItems: "center", justifyContent: "center" },
  media: {
    flexDirection: "row",
    justifyContent: "space-around",
    paddingTop: getPixel(24),
    paddingHorizontal: getPixel(10),
  },
  tile: { alignItems: "center", gap: getPixel(8) },
  tileIcon: {
    width: getPixel(58),
    height: getPixel(58),
    borderRadius: getPixel(10),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.white,
  },
  tileLabel: { fontSize: getPixel(12), color: colors.textSecond },
});
