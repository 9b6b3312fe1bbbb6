/*
 * Turns a work notice into a card and links it to the screen it is about. The message's content is
 * parsed into a Notice, whose type picks a clock card, a file card or a work card; the work card
 * in turn draws a list of rows or falls back on a plain card. They share one frame, which reacts
 * to a press only when it is given an action. Plain cards and to-do rows get their actions from
 * the targets module, while the other cards name their screens here.
 */
import type { ReactNode } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";
import { makeUpValues } from "@/components/attendance/makeUpValues";
import { CustomText, FontIcon } from "@/components/basic";
import { useNavigation } from "@/core/navigation/context";
import { openCopy } from "@/core/screen/openCopy";
import { colors } from "@/core/utils/colors";
import { getDayTime } from "@/core/utils/dates";
import { getFileImage } from "@/core/utils/fileIcons";
import { getPixel } from "@/core/utils/metrics";
import { formatFileSize } from "@/core/utils/numbers";
import { fetchFileOf } from "@/messaging/core/localFiles";
import messageStore from "@/messaging/core/MessageStore";
import type { IMMessage } from "@/platform/messaging/types";
import { noticeLabels } from "./labels";
import { type Notice, type NoticeRow, noticeOf, rowsOf } from "./notice";
import { actionOf, todoActionOf } from "./targets";

/**
 * Both heading and onPress may be left out: an empty heading takes no room, and a missing onPress
 * makes the card a plain view.
 */
interface FrameProps {
  heading?: string;
  onPress?: () => void;
  children: ReactNode;
}

/** Only a card that leads somewhere is a button: what lies in a disabled one counts as disabled too. */
function Frame({ heading, onPress, children }: FrameProps) {
  // Built once and used by both branches below, so a card looks the same whether or not it can be
  // pressed.
  const content = (
    <>
      {heading ? (
        <CustomText style={styles.heading} numberOfLines={1}>
          {heading}
        </CustomText>
      ) : null}
      {children}
    </>
  );
  if (!onPress) return <View style={styles.card}>{content}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={onPress}
    >
      {content}
    </Pressable>
  );
}

/**
 * The card for one subject. When actionOf knows no target for the notice, it returns undefined and
 * the frame is no button.
 */
function PlainCard({ notice }: { notice: Notice }) {
  const navigation = useNavigation();
  const { type, msgName, title, content, floor } = notice;
  // Undefined for a type that has no label; the foot then has no icon and no words for the kind,
  // but can still show the floor.
  const label = noticeLabels[type];
  const isBare = type === "NoContractPlan" || type === "UpdateLogTemplate";
  // With a heading the foot depends on the floor alone; without one it is there unless the type is
  // bare. So a "DayLog" without msgName has a foot even when its floor is "", but with msgName and
  // no floor it has none.
  const hasFoot = msgName ? Boolean(floor) : !isBare;
  // The title is cut at two lines only when there is no heading; undefined sets no limit.
  return (
    <Frame heading={msgName} onPress={actionOf(navigation, notice)}>
      <CustomText style={styles.title} numberOfLines={msgName ? undefined : 2}>
        {title}
      </CustomText>
      {content ? <CustomText style={styles.content}>{content}</CustomText> : null}
      {hasFoot && (
        <View style={styles.foot}>
          {label && <FontIcon name={label.icon} size={getPixel(16)} color={label.color} />}
          <CustomText style={styles.kind}>{label?.text}</CustomText>
          <CustomText style={styles.floor} numberOfLines={1}>
            {floor}
          </CustomText>
          <FontIcon name="l_next" size={getPixel(14)} color={colors.placeholder} />
        </View>
      )}
    </Frame>
  );
}

/**
 * What differs between the list cards. The caller decides how many rows to pass, and the card
 * draws them all.
 */
interface ListProps {
  notice: Notice;
  rows: NoticeRow[];
  /** Rows of one line in the middle. */
  isCentred?: boolean;
  /**
   * Gives the action of a row, or undefined for a row that leads nowhere; that row is then
   * disabled.
   */
  press: (row: NoticeRow) => (() => void) | undefined;
  more?: { text: string; press: () => void };
}

/**
 * The frame gets no onPress here: the rows and the link below them are the buttons, and each leads
 * to its own place.
 */
const ListCard = ({ notice, rows, isCentred = false, press, more }: ListProps) => (
  <Frame heading={notice.msgName}>
    <CustomText style={styles.title}>{notice.title}</CustomText>
    {rows.map((row, at) => {
      // Asked while drawing, not upon the press, because the role and the disabled state of the
      // row depend on whether there is an action.
      const onPress = press(row);
      return (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: rows may lack an id
          key={at}
          accessibilityRole={onPress && "button"}
          disabled={!onPress}
          style={styles.item}
          onPress={onPress}
        >
          <View style={styles.itemTexts}>
            {row.content ? (
              <CustomText
                numberOfLines={1}
                style={[styles.itemContent, isCentred && styles.centred]}
              >
                {row.content}
              </CustomText>
            ) : null}
            {!isCentred && (
              <CustomText style={styles.itemNote} numberOfLines={1}>
                {row.desc}
              </CustomText>
            )}
          </View>
          {!isCentred && <FontIcon name="jinru" size={getPixel(13)} color={colors.placeholder} />}
        </Pressable>
      );
    })}
    {more && (
      <CustomText accessibilityRole="button" style={styles.more} onPress={more.press}>
        {more.text}
      </CustomText>
    )}
  </Frame>
);

/**
 * How many rows a shortened list card shows; to-do cards don't use it.
 */
const SHOWN = 3;

/**
 * Picks the layout by type. Each list case says how many rows it shows, where a row leads and what
 * the link at the bottom opens.
 */
function WorkNoticeCard({ notice }: { notice: Notice }) {
  const navigation = useNavigation();
  const { workAppId, type } = notice;
  // An absent id arrives as "" and is passed on as undefined, so that a screen sees no id instead
  // of an empty one.
  const companyId = notice.companyId || undefined;
  const projectId = notice.projectId || undefined;
  // Rows that can't be read come back as an empty list, so the cards below need no check of their
  // own.
  const rows = rowsOf(notice);
  const first = rows.slice(0, SHOWN);
  // The link appears as soon as there is one row, not only when some are hidden: two rows show it,
  // five rows show three and the link, and no rows show none.
  const all = (press: () => void) => (rows.length > 0 ? { text: "查看全部", press } : undefined);
  // Every list card needs a heading, so a notice without msgName is drawn plain whatever its type.
  // This check comes after useNavigation, since a hook mustn't be skipped in some renders.
  if (!notice.msgName) return <PlainCard notice={notice} />;
  switch (type) {
    // A row's id is the audit that it opens; the link leads to the company's whole list.
    case "CompanyWorkflowPending":
      return (
        <ListCard
          notice={notice}
          rows={first}
          press={({ id }) =>
            () =>
              navigation.navigate("AuditSheet", { audit_id: id, title: "详情" })
            }
          more={all(() => navigation.navigate("MineAudit", { companyId, title: "我的审批" }))}
        />
      );
    // Here a row's id is that of the document, and the link opens the documents of the project.
    case "ProjectPostDocPending":
      return (
        <ListCard
          notice={notice}
          rows={first}
          press={({ id }) =>
            () =>
              navigation.navigate("PostDocFile", { id })
            }
          more={all(() =>
            navigation.navigate("ProjectDocs", {
              projectId,
              byType: true,
              title: "项目发文",
            }),
          )}
        />
      );
    // Two ids go to the form: the row's own as recordId, and the notice's workAppId as id. The
    // form starts with values made from the row's startFlag and cardTime. The link doesn't depend
    // on the rows and is there even when the list is empty.
    case "CompanyUnCardNotice":
      return (
        <ListCard
          notice={notice}
          rows={first}
          isCentred
          press={({ id, startFlag, cardTime }) =>
            () =>
              navigation.navigate("CompanyAuditForm", {
                title: "补卡",
                companyId,
                recordId: id,
                id: workAppId,
                initialValue: makeUpValues(startFlag, cardTime),
              })
            }
          more={{
            text: "更多打卡记录",
            // The search runs over all rows, not just the three shown, and skips an empty
            // cardTime: with "", "" and a filled third, the third sets the day. When no row has
            // one, getDayTime(0) is used.
            press: () =>
              navigation.navigate("AttendanceCalendar", {
                day: rows.find(({ cardTime }) => cardTime)?.cardTime ?? getDayTime(0),
                companyId,
              }),
          }}
        />
      );
    // Shows every row, without a cut or a link, since nothing else on the card would lead to the
    // hidden ones. A row of an unknown bizType gets no action and can't be pressed.
    case "ProjectTodoListRemind":
      return (
        <ListCard
          notice={notice}
          rows={rows}
          press={(row) => todoActionOf(navigation, notice, row)}
        />
      );
    // Types without a list of their own land here, including an empty type.
    default:
      return <PlainCard notice={notice} />;
  }
}

/**
 * The whole card is one button that opens the clock of the notice's company.
 */
function ClockCard({ notice }: { notice: Notice }) {
  const navigation = useNavigation();
  // startFlag is false when the notice leaves it out, so such a notice gets the end picture. Each
  // require stands with a literal path because the bundler has to find the images when it builds.
  const picture = notice.startFlag
    ? require("@/assets/brl/images/chat/startCard.png")
    : require("@/assets/brl/images/chat/endCard.png");
  return (
    <Frame
      heading={notice.msgName}
      onPress={() => navigation.navigate("Clock", { companyId: notice.companyId || undefined })}
    >
      <Image source={picture} style={styles.clock} />
      <CustomText style={styles.clockText}>立即打卡</CustomText>
    </Frame>
  );
}

/** A document that the back end sends; its address is asked for when it is opened. */
function FileCard({ notice, msg }: { notice: Notice; msg: IMMessage }) {
  // The notice carries a key, not an address, which is why the message's own file can't be used as
  // it is.
  const { fileName: name, fileKey } = notice;
  // A size of 0 stands for one that wasn't given and is passed on as undefined.
  const size = notice.fileSize || undefined;
  const open = () =>
    openCopy(async () => {
      // The address has to come first, since the fetch works on a copy of the message whose file
      // holds it. The message itself isn't changed. A failure of either step rejects the promise,
      // which openCopy receives.
      const url = await messageStore.getDownloadUrl(fileKey);
      return fetchFileOf({ ...msg, file: { name, size, url } });
    });
  return (
    <Frame heading={notice.msgName} onPress={open}>
      <View style={styles.file}>
        <Image source={getFileImage({ fileName: name })} style={styles.fileIcon} />
        <View style={styles.itemTexts}>
          <CustomText style={styles.fileName} numberOfLines={2}>
            {name}
          </CustomText>
          <CustomText style={styles.itemNote}>{formatFileSize(size)}</CustomText>
        </View>
      </View>
    </Frame>
  );
}

/** What the back end tells the user about their work; a press opens what it is about. */
export function NoticeCard({ msg }: { msg: IMMessage }) {
  // Content that can't be read gives an empty type and no msgName, so it passes both checks below
  // and ends as a plain card without an action.
  const notice = noticeOf(msg);
  if (notice.type === "CompanyCardNotice") return <ClockCard notice={notice} />;
  if (notice.type === "File") return <FileCard notice={notice} msg={msg} />;
  return <WorkNoticeCard notice={notice} />;
}

/**
 * The card's overflow "hidden" keeps the tinted heading inside the rounded corners. The file row
 * has no padding below, as the card already adds its own.
 */
const styles = StyleSheet.create({
  card: {
    width: "100%",
    paddingBottom: getPixel(12),
    borderRadius: getPixel(8),
    overflow: "hidden",
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.7 },
  heading: {
    paddingHorizontal: getPixel(14),
    paddingVertical: getPixel(8),
    fontSize: getPixel(13),
    color: colors.textSecond,
    backgroundColor: "#F1F9FF",
  },
  title: {
    marginTop: getPixel(12),
    paddingHorizontal: getPixel(14),
    fontSize: getPixel(16),
    fontWeight: "bold",
    color: colors.title,
  },
  content: {
    marginTop: getPixel(8),
    paddingHorizontal: getPixel(14),
    fontSize: getPixel(14),
    lineHeight: getPixel(21),
    color: colors.textSecond,
  },
  foot: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(6),
    marginTop: getPixel(12),
    paddingTop: getPixel(10),
    paddingHorizontal: getPixel(14),
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  kind: { fontSize: getPixel(13), color: colors.textSecond },
  floor: { flex: 1, fontSize: getPixel(13), textAlign: "right", color: colors.accent },
  item: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
    marginTop: getPixel(10),
    paddingTop: getPixel(10),
    paddingHorizontal: getPixel(14),
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  itemTexts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  itemContent: { fontSize: getPixel(14), color: colors.accent },
  centred: { textAlign: "center" },
  itemNote: { fontSize: getPixel(13), color: colors.textSecond },
  more: {
    marginTop: getPixel(12),
    paddingTop: getPixel(12),
    fontSize: getPixel(14),
    textAlign: "center",
    color: colors.accent,
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  clock: { width: "100%", height: getPixel(82), resizeMode: "cover" },
  clockText: {
    paddingTop: getPixel(12),
    fontSize: getPixel(14),
    textAlign: "center",
    color: colors.accent,
  },
  file: { flexDirection: "row", gap: getPixel(12), padding: getPixel(14), paddingBottom: 0 },
  fileIcon: { width: getPixel(38), height: getPixel(38), resizeMode: "contain" },
  fileName: { fontSize: getPixel(15), color: colors.title },
});
