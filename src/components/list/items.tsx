/*
 * Draws the rows of record lists and what a search without results shows. `NormalItem` takes its
 * texts and state ready to show, while `ProblemItem` works them out from the record: `coverOf`
 * picks the picture, `problemTag` the words of the tag, and the maps give labels and colours.
 * Nothing here keeps state; presses go back to the caller through optional callbacks.
 */
import type { ReactNode } from "react";
import {
  Image,
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { CustomText, StateOf, StateText } from "@/components/basic";
import { ProblemStatusListMap, ProblemTypeMap, qualityTypeMap } from "@/components/maps";
import type { UploadItem } from "@/components/media";
import { colors } from "@/core/utils/colors";
import { type DateLike, formatDate } from "@/core/utils/dates";
import { getFileParams } from "@/core/utils/files";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { CImage } from "./avatars";

type Text = string | null | undefined;

interface NormalItemProps {
  title?: Text;
  /**
   * Its element is drawn even without a text, because its `flex: 1` is what pushes the state to
   * the end of the line.
   */
  user?: Text;
  /**
   * Shown as it comes, so the caller formats it; an empty one is left out together with its gap.
   */
  date?: Text;
  status?: string;
  /**
   * Without it the state has the colour `textHint`.
   */
  statusColor?: string;
  /** Stands at the end of the title's line. */
  beside?: ReactNode;
  /** What kind of record it is, before all else of the second line. */
  tag?: ReactNode;
  /**
   * Called without the press event. The row keeps the role of a button even where this is missing.
   */
  press?: () => void;
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A record in a list: its title, who and when, and its state. */
export const NormalItem = ({ title, user, date, status = "", ...props }: NormalItemProps) => (
  <Pressable
    accessibilityRole="button"
    style={[styles.item, props.containerStyle]}
    onPress={() => props.press?.()}
  >
    <View style={styles.head}>
      <CustomText numberOfLines={1} selectable={false} style={[styles.title, styles.free]}>
        {title}
      </CustomText>
      {props.beside}
    </View>
    <View style={styles.line}>
      {props.tag}
      {date ? (
        <CustomText selectable={false} style={styles.note}>
          {date}
        </CustomText>
      ) : null}
      <CustomText numberOfLines={1} selectable={false} style={[styles.note, styles.free]}>
        {user}
      </CustomText>
      <StateText color={props.statusColor ?? colors.textHint}>{status}</StateText>
    </View>
    {props.children}
  </Pressable>
);

/**
 * The fields of a problem's record together with how its row looks and reacts. `problemTag` takes
 * the same shape, so a bare record can be passed to it, as nothing here is required.
 */
interface ProblemItemProps {
  title?: Text;
  /**
   * The first one alone serves as the cover.
   */
  pics?: readonly (UploadItem & { imgResize?: Text })[] | null;
  content?: Text;
  type?: Text;
  qualityType?: Text;
  status?: Text;
  time?: DateLike | null;
  press?: () => void;
  hiddenTypeName?: Text;
  hiddenDangerLevelName?: Text;
  dangerousEngineer?: { dangerousEngineerType?: { name?: Text } | null } | null;
  discoverPerson?: Text;
  /**
   * Goes before the colour that the map has for `type`.
   */
  typeColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What kind of problem it is, as exactly as the record says. */
export function problemTag(problem: ProblemItemProps): string {
  const { type, hiddenTypeName } = problem;
  // The hidden type's name wins over all else, but at the level "General" alone: with
  // `hiddenTypeName` "临时用电" the tag is "临时用电", whatever `type` says.
  if (problem.hiddenDangerLevelName === "General" && hiddenTypeName) return hiddenTypeName;
  // Next comes the kind of dangerous work. Either object may be null, and an empty name falls
  // through to the type.
  const dangerous = problem.dangerousEngineer?.dangerousEngineerType?.name;
  if (dangerous) return dangerous;
  // Where the map has no label the tag becomes an empty text, so that the function still returns a
  // string.
  const label = getListLabel(type, ProblemTypeMap) ?? "";
  // A problem that was one of quality first still has its kind.
  const kind = type === "Quality" && getListLabel(problem.qualityType, qualityTypeMap);
  // The word "问题" is already in the label, so its first occurrence is taken out of the kind: type
  // "Quality" with "Material" gives "质量问题-材料". Without a kind the label stands alone.
  return kind ? `${label}-${kind.replace("问题", "")}` : label;
}

/**
 * Gives `Image` one of the two forms of source it takes: the bundled placeholder where there are
 * no pictures, or an object with an address.
 */
function coverOf(pics: ProblemItemProps["pics"]) {
  const first = pics?.[0];
  if (!first) return require("@/assets/brl/images/work/issue/issue_holder.png");
  // The kind of file is worked out from its address, as the entry itself isn't asked for it.
  const isVideo = getFileParams(first.uri).type === "Video";
  // `Image` can't draw a video file, so a video is shown by `processUri` and its own address is
  // not tried. For a picture `processedUri` comes first, a different field in spite of the similar
  // name. `||` passes over empty texts as well as null: with `processedUri` "" and `imgResize`
  // "a.jpg" the cover is "a.jpg".
  const address = isVideo ? first.processUri : first.processedUri || first.imgResize || first.uri;
  // A source takes no null, so a missing address becomes undefined.
  return { uri: address ?? undefined };
}

/** A problem in a list. */
export function ProblemItem(props: ProblemItemProps) {
  const { title, pics, content, type, status, time, discoverPerson, typeColor } = props;
  // Tints the box behind the tag in each case, but colours the tag's text only where the record
  // has a `type`; otherwise the text keeps the grey of `tagText`.
  const color = typeColor ?? getListColor(type, ProblemTypeMap);
  // A record with none of these gets no box, and its state stands alone at the end of the line.
  const hasTag = type || props.hiddenTypeName || props.dangerousEngineer;
  return (
    <Pressable
      accessibilityRole="button"
      style={[styles.item, styles.problem, props.containerStyle]}
      onPress={() => props.press?.()}
    >
      <Image source={coverOf(pics)} style={styles.cover} />
      <View style={styles.texts}>
        <CustomText numberOfLines={1} selectable={false} style={styles.name}>
          {title}
        </CustomText>
        {content ? (
          <CustomText numberOfLines={1} selectable={false} style={styles.content}>
            {content}
          </CustomText>
        ) : null}
        <View style={styles.when}>
          {discoverPerson ? (
            <CustomText numberOfLines={1} selectable={false} style={[styles.found, styles.finder]}>
              发现人:{discoverPerson}
            </CustomText>
          ) : null}
          <CustomText selectable={false} style={styles.found}>
            {formatDate(time, "yyyy-MM-dd")}
          </CustomText>
        </View>
        <View style={styles.tags}>
          {hasTag ? (
            <View style={styles.tag}>
              <View style={[StyleSheet.absoluteFill, styles.tint, { backgroundColor: color }]} />
              <CustomText
                numberOfLines={1}
                selectable={false}
                style={[styles.tagText, Boolean(type) && { color }]}
              >
                {problemTag(props)}
              </CustomText>
            </View>
          ) : null}
          <StateOf value={status} map={ProblemStatusListMap} />
        </View>
      </View>
    </Pressable>
  );
}

/**
 * The whole area is a `Pressable` just to put the keyboard away on a tap. It is therefore kept out
 * of the focus order, and not being `accessible` it doesn't swallow its children: a screen reader
 * can still reach the "确定" inside.
 */
interface TipProps {
  /**
   * Put into the sentence shown and handed to `confirm` unchanged.
   */
  text?: string;
  /** Takes the searched text itself as the choice. */
  confirm?: (text: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What a search shows that has found nothing. */
export const AuxiliaryTip = ({ text = "", confirm, containerStyle }: TipProps) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    style={[styles.tip, containerStyle]}
    onPress={Keyboard.dismiss}
  >
    <CImage.Empty style={styles.tipPicture} />
    <CustomText style={styles.tipText}>搜索 {text} 无相关结果</CustomText>
    {confirm && (
      <CustomText style={styles.tipText}>
        点击"
        <CustomText
          accessibilityRole="button"
          style={{ color: colors.accent }}
          onPress={() => confirm(text)}
        >
          确定
        </CustomText>
        "添加
      </CustomText>
    )}
  </Pressable>
);

/**
 * The tag's colour lies on a layer of its own, `tint`, because an opacity of 0.1 on the tag itself
 * would fade its text too. `finder` comes after `found` and turns shrinking back on, so a long
 * name is cut while the date beside it stays whole.
 */
const styles = StyleSheet.create({
  item: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  head: { flexDirection: "row", alignItems: "baseline", gap: getPixel(12) },
  title: { fontSize: getPixel(16), color: "#232323" },
  line: {
    flexDirection: "row",
    alignItems: "baseline",
    gap: getPixel(17),
    marginTop: getPixel(8),
  },
  note: { fontSize: getPixel(13), color: colors.note },
  free: { flex: 1 },
  problem: { flexDirection: "row" },
  cover: { width: getPixel(80), height: getPixel(68), borderRadius: getPixel(4) },
  texts: { flex: 1, minWidth: 0, marginLeft: getPixel(12), gap: getPixel(4) },
  name: { fontSize: getPixel(15), color: "#111111" },
  content: { fontSize: getPixel(13), color: colors.textSecond },
  when: { flexDirection: "row", alignItems: "baseline", gap: getPixel(4) },
  found: { flexShrink: 0, fontSize: getPixel(13), color: colors.textHint },
  finder: { flexShrink: 1 },
  tags: {
    flexDirection: "row",
    justifyContent: "flex-end",
    alignItems: "center",
    gap: getPixel(15),
  },
  tag: { flexShrink: 1, paddingHorizontal: getPixel(6), paddingVertical: getPixel(2) },
  tint: { opacity: 0.1, borderRadius: getPixel(2) },
  tagText: { fontSize: getPixel(12), color: colors.textSecond },
  tip: { flex: 1, alignItems: "center", paddingTop: getPixel(100), backgroundColor: colors.page },
  tipPicture: { width: getPixel(101), height: getPixel(93), resizeMode: "contain" },
  tipText: { marginTop: getPixel(12), fontSize: getPixel(15), color: colors.note },
});
