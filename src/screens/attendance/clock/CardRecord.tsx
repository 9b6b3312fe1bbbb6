/*
 * Draws one entry of a day's timeline: the punch with its tags, when it was due, where it was
 * made, its photo and links to what can be done about it. `type` tells the two uses apart: the
 * calendar adds the face check, the replaced punch and the remark, while the punch tab alone can
 * offer to update. The links navigate, call `applyRepair` or hand the card back through
 * `updateCard`, and the component keeps no state of its own.
 */
import { Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText, IconButton, PressableText } from "@/components/basic";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { formatDate, getDayTime } from "@/core/utils/dates";
import { cropImage } from "@/core/utils/files";
import { getPixel } from "@/core/utils/metrics";
import { CardLine, RequiredTime } from "./CardLine";
import { CardTags, tagsOf } from "./CardTags";
import type { AttendanceCard } from "./clockInGql";
import { applyRepair } from "./makeUpCard";
import { Timeline } from "./Timeline";

/** What the calendar knows beside the punch tab: the punch that a later one replaced. */
type CardRecordData = Partial<AttendanceCard> & {
  /**
   * Cut by position when shown, so it must have the day in front: "2026-05-04 08:31:00" gives
   * "08:31".
   */
  hisPunchTime?: string | null;
  hisLocation?: { address: string | null } | null;
};

interface Props {
  type: "card" | "calendar";
  card: CardRecordData;
  /** The last of the day. */
  lastCard: boolean;
  /** The last that was punched. */
  lastRecord?: boolean;
  /**
   * Used only for `applyRepair`.
   */
  companyId?: string;
  /**
   * Called by the update link alone, which a "calendar" entry never draws.
   */
  updateCard?: (card: CardRecordData) => void;
}

/**
 * Names more than one possible cause, because the entry only looks at whether `isFaceCard` is set
 * and not at why the check was asked for.
 */
const FACE_REASON =
  "打卡时使用的不是本人的考勤常用手机，或当天有其他账号使用过这部手机，需要人脸识别来确认是本人打卡。";

/**
 * A `replyStatus` that isn't listed here leaves the link as "补卡·" with nothing after it.
 */
const replyStates: Record<string, string> = {
  Approving: "审批中",
  Approved: "已通过",
  Rejected: "已拒绝",
};

/** Only today's last punch can be made again, and one for the start of work only from outside. */
export function canUpdate({ isCarded, punchTime, startFlag, statuses }: CardRecordData) {
  // Compared as text, so `punchTime` has to begin with the day just as `getDayTime` writes it. A
  // missing time gives undefined and counts as not today's.
  const isTodays = punchTime?.slice(0, 10) === getDayTime(0);
  // An end punch needs no "Out" among its statuses, a start punch does, and missing statuses count
  // as none. Whether this is the last punch isn't known here: the caller has to check `lastRecord`
  // as well.
  return isCarded === true && isTodays && (!startFlag || statuses?.includes("Out") === true);
}

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PressableText textStyle={styles.link} onPress={onPress}>
    {text}
  </PressableText>
);

/** A punch, or one that is missing: when, where and how it is judged. */
export function CardRecord({ type, card, lastCard, lastRecord = false, ...props }: Props) {
  const { companyId, updateCard } = props;
  const navigation = useNavigation();
  const { id, startFlag, punchTime, location, pics, statuses, isReplyCard, puncher } = card;
  const isCalendar = type === "calendar";
  // Only the first picture is shown. The thumbnail loads a cropped address, while the preview gets
  // the one stored with the punch.
  const photo = pics?.[0];
  // Matters in the calendar, which can be opened for another staff member.
  const isOwn = puncher?.user?.id === appStore.userId;
  // A free punch had no time at which it was due.
  const isWrong = (statuses ?? []).length > 0 && Boolean(card.requireTime);
  // Someone else's entry shows what is wrong but offers no repair. Once `isReplyCard` is set, the
  // link to the existing application takes the place of this one, so a second can't be started
  // from here.
  const mayAsk = isWrong && isOwn && !isReplyCard;
  // A card without an id has no punch behind it, so its time stays blank whatever `punchTime`
  // holds. The head is then drawn only if there are tags to show.
  const punch = id ? formatDate(punchTime, "hh:mm") : "";

  return (
    <Timeline isLast={lastCard}>
      {(punch !== "" || tagsOf(card).length > 0) && (
        <View style={styles.head}>
          {punch ? (
            <CustomText style={styles.punch}>
              {startFlag ? "上班打卡: " : "下班打卡: "}
              <CustomText style={styles.time}>{punch}</CustomText>
            </CustomText>
          ) : null}
          <CardTags card={card} />
        </View>
      )}
      <RequiredTime card={card} />
      {location?.address ? <CardLine icon="s_kaoqin_daka" text={location.address} /> : null}
      {isCalendar && card.isFaceCard && (
        <View style={styles.face}>
          <CardLine icon="shibie" text="人脸验证已通过" />
          <IconButton
            name="gantanhao-01"
            label="人脸验证打卡原因"
            size={getPixel(14)}
            color={colors.textHint}
            onPress={() =>
              navigation.navigate("CommonPage", {
                title: "人脸验证打卡原因",
                type: "textview",
                content: FACE_REASON,
              })
            }
          />
        </View>
      )}
      {isCalendar && card.hisPunchTime ? (
        <CardLine
          icon="gengxin"
          text={`${card.hisPunchTime.slice(11, 16)} 打卡无效 此记录已被更新`}
        />
      ) : null}
      {isCalendar && card.hisLocation?.address ? (
        <CardLine text={card.hisLocation.address} />
      ) : null}
      {isCalendar && card.remark ? <CardLine icon="beizhu" text={card.remark} /> : null}
      {photo ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="查看照片"
          style={styles.photo}
          onPress={() =>
            navigation.navigate("CommonPage", {
              title: "文件预览",
              type: "preview",
              uri: photo,
              fileType: "Pic",
            })
          }
        >
          <Image source={{ uri: cropImage({ u: photo }) }} style={styles.picture} />
        </Pressable>
      ) : null}
      <View style={styles.links}>
        {mayAsk && (
          <Link text="申请补卡>" onPress={() => applyRepair(navigation, card, companyId)} />
        )}
        {isReplyCard && (
          <Link
            text={`补卡·${replyStates[card.replyStatus ?? ""] ?? ""}`}
            onPress={() =>
              navigation.navigate("AuditSheet", {
                audit_id: card.sheet?.id ?? "",
                title: "补卡申请",
              })
            }
          />
        )}
        {type === "card" && lastRecord && canUpdate(card) && (
          <Link text="更新打卡>" onPress={() => updateCard?.(card)} />
        )}
      </View>
    </Timeline>
  );
}

/**
 * The side of the square thumbnail. `cropImage` isn't given it, so changing it alters the size on
 * screen but not the address that is loaded.
 */
const PHOTO = getPixel(45);

const styles = StyleSheet.create({
  head: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: getPixel(6) },
  punch: { fontSize: getPixel(15), lineHeight: getPixel(21), color: colors.title },
  time: { fontWeight: "bold" },
  face: { flexDirection: "row", alignItems: "center", gap: getPixel(6) },
  photo: { alignSelf: "flex-start", marginTop: getPixel(10), marginLeft: getPixel(20) },
  picture: { width: PHOTO, height: PHOTO, borderRadius: getPixel(2) },
  links: { flexDirection: "row", gap: getPixel(16) },
  link: { paddingTop: getPixel(10), fontSize: getPixel(14), color: colors.accent },
});
