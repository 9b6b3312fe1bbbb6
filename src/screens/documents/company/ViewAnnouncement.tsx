/*
 * Loads a company document, records that the user has read it, and shows it with its preview and
 * files. The function read gathers all that the screen needs: the document, the user's scope in
 * the company, the preview address and the new count of readers. The screen derives from that
 * scope whether the menu with 编辑 and 撤销 appears and whether the user is the publisher, and Letter
 * draws the result. When no document is found, a notice that it was revoked takes its place.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { DeletedView } from "@/components/record/DeletedView";
import { useDeletion } from "@/components/record/useDeletion";
import { WebPage } from "@/components/web";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readCompanyScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import { FileBlocks } from "../FileBlocks";
import officailStore, { type CompanyDocument } from "./OfficailStore";

/** Reads a document; whoever opens it has read it. */
async function read(id: string, companyId?: string) {
  // Neither request needs the other's answer, so they run together. Both must succeed before the
  // next step, which takes contentUrl from one and staffId from the other.
  const [document, scope] = await Promise.all([
    officailStore.getDocumentDetail(id),
    readCompanyScope(companyId),
  ]);
  // Leaves before the reading is recorded, and the null makes the screen show DeletedView.
  if (!document) return null;
  // A preview that fails becomes null and merely leaves out the web page. A failure of
  // officialDocRead isn't caught here, so it makes the whole load fail.
  const [address, havaReadNum] = await Promise.all([
    document.contentUrl ? officailStore.getPreviewUrl(document.contentUrl).catch(() => null) : null,
    officailStore.officialDocRead(id, scope.staffId),
  ]);
  // Comes after the reading was recorded, so that a list which loads again on this event can get
  // the new state.
  emit("refreshList");
  // The count in document was fetched before this reading, so the one from officialDocRead goes
  // first: with 3 in the document and 4 in the answer, 4 is shown. If the answer has none, the 3
  // stays.
  return { ...document, havaReadNum: havaReadNum ?? document.havaReadNum, address, scope };
}

/** A company document. */
export default function ViewAnnouncement({ navigation, params }: ScreenProps<"ViewAnnouncement">) {
  // Without a type the document counts as a post, for which the menu is possible.
  const { type = "post", companyId } = params;
  const id = params.id ?? "";
  const { data, frame } = useLoad(() => read(id, companyId), id);
  // False as long as data is missing, so no menu shows during loading or for a revoked document. A
  // document opened as "receive" gets none either, whatever rights the user has.
  const mayChange = type !== "receive" && data?.scope.getAuth("C_0400") === true;

  // Replaces this screen, so going back from the editor doesn't lead to the old contents.
  const edit = () => navigation.replace("CreateAnnouncement", { pageType: "edit", id });
  const revoke = useDeletion(() => officailStore.officialDocDelete(id), { question: "是否撤销？" });
  useHeaderMenu(navigation, mayChange ? { 编辑: edit, 撤销: revoke } : null);

  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <Letter
          document={data}
          address={data.address}
          isOwn={data.publisher?.id === data.scope.staffId}
          onReaders={() => navigation.push("AnnouncementReciveList", { documentId: id })}
        />
      ) : (
        <DeletedView text="发文已撤销" />
      )}
    </TimeLoadingForPage>
  );
}

interface Props {
  document: CompanyDocument;
  /** Where its text can be read. */
  address?: string | null;
  /** The user has published it. */
  isOwn: boolean;
  onReaders: () => void;
}

/**
 * Draws what it is given and loads nothing itself. The code, the outline and the preview each take
 * up room just when they have a value.
 */
function Letter({ document, address, isOwn, onReaders }: Props) {
  // The time is cut to 16 characters, which turns "2024-05-06 07:08:09" into "2024-05-06 07:08".
  const { title, code, author, publishTime, outLine } = document;
  // The publisher sees unread out of total: with 12 receivers of whom 5 have read it, the line
  // says 7/12. A missing count is taken as 0.
  const total = document.totalNum ?? 0;
  return (
    <ScrollView style={styles.letter}>
      <CustomText selectable style={styles.title}>
        {title}
      </CustomText>
      <View style={styles.line}>
        <CustomText style={styles.note}>{publishTime?.slice(0, 16)}</CustomText>
        <CustomText numberOfLines={1} style={[styles.note, styles.author]}>
          {author}
        </CustomText>
        {isOwn && (
          <CustomText accessibilityRole="button" style={styles.readers} onPress={onReaders}>
            未读: {total - (document.havaReadNum ?? 0)}/{total}
          </CustomText>
        )}
      </View>
      {code ? <CustomText style={[styles.note, styles.code]}>{code}</CustomText> : null}
      {outLine ? (
        <CustomText selectable style={styles.outLine}>
          {outLine}
        </CustomText>
      ) : null}
      {address ? (
        <View style={styles.text}>
          <WebPage uri={`${address}#toolbar=0`} />
        </View>
      ) : null}
      <FileBlocks files={itemsOf(document.files)} />
    </ScrollView>
  );
}

/**
 * The preview has a fixed height because a web page inside a ScrollView can't take its height from
 * flex: 1 the way it would on a page of its own.
 */
const styles = StyleSheet.create({
  letter: { flex: 1, backgroundColor: colors.white },
  title: {
    paddingHorizontal: getPixel(20),
    paddingTop: getPixel(20),
    fontSize: getPixel(20),
    lineHeight: getPixel(28),
    fontWeight: "bold",
    color: colors.title,
  },
  line: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(10),
  },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  author: { flex: 1 },
  readers: { fontSize: getPixel(13), color: colors.accent },
  code: { paddingHorizontal: getPixel(20), paddingBottom: getPixel(10) },
  outLine: {
    marginHorizontal: getPixel(20),
    marginBottom: getPixel(10),
    padding: getPixel(12),
    borderRadius: getPixel(4),
    fontSize: getPixel(14),
    lineHeight: getPixel(21),
    color: colors.textSecond,
    backgroundColor: colors.page,
  },
  text: { height: getPixel(450) },
});
