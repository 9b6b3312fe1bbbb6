/*
 * Shows one acceptance read-only, with its checks, files and problems. The page loads the
 * acceptance together with the right to change it, then derives from that result both the header
 * menu and the choice between the details and a notice of deletion. Changes are made elsewhere:
 * editing opens the form screen with the same id, and deleting goes through the store.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, StateText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { PanelDetailProblems, PanelDetailRow, PanelImageList } from "@/components/detail";
import { PanelDivider, PanelSection, ProjectWeather } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { PanelFileRow } from "@/components/media";
import { DeletedView } from "@/components/record/DeletedView";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { generateName } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { placeOf } from "../works/workGroups";
import type { CheckItem } from "./acceptFields";
import acceptStore, { type Accept, mayChangeAcceptance } from "./DangerousAcceptStore";

/** One acceptance of a dangerous work; those who accepted it may change it. */
export default function DangerousAcceptDetail({
  navigation,
  params,
}: ScreenProps<"DangerousAcceptDetail">) {
  const { id } = params;
  const { data, frame } = useFreshLoad(async () => {
    // The acceptance has to come first, because its project decides in which scope the right is
    // judged. This may differ from the project that is open at the moment.
    const accept = await acceptStore.getDangerousEngineerAccept(id);
    const scope = await readProjectScope(accept?.projectId);
    // A missing acceptance gives false here, so the menu stays away along with the details.
    return { accept, mayChange: accept !== null && mayChangeAcceptance(accept, scope) };
  }, id);

  const remove = useDeletion(() => acceptStore.dangerousEngineerAcceptDelete(id), {
    toast: "删除成功",
  });
  const edit = () => navigation.navigate("CreateDangerousAccept", { id });
  // The menu is null until the data is in, and stays null for anyone who isn't among the
  // supervisors.
  useHeaderMenu(navigation, data?.mayChange ? { 编辑: edit, 删除: remove } : null);

  // An answer without an id is treated like none at all.
  return (
    <TimeLoadingForPage {...frame}>
      {data?.accept?.id ? <Details accept={data.accept} /> : <DeletedView text="验收已删除" />}
    </TimeLoadingForPage>
  );
}

function Details({ accept }: { accept: Accept }) {
  const people = itemsOf(accept.supervisors).map(({ name }) => name ?? "");
  const checkItems = itemsOf(accept.checkItems);
  // Files are split in two: those of type "Pic" go into the image list, the rest become rows. Of
  // three files with two pictures, one row remains. The test with includes works because filter
  // hands on the same objects.
  const files = itemsOf(accept.files);
  const pictures = files.filter(({ fileType }) => fileType === "Pic");
  const problems = itemsOf(accept.problems);
  // Sections without entries are left out with their titles. The time is cut to 16 characters, so
  // "2026-12-22 08:00:00" shows as "2026-12-22 08:00". Checks are keyed by position, since their
  // names may be absent or alike.
  return (
    <ScrollView>
      <ProjectWeather id={accept.projectId} date={accept.acceptTime} />
      <PanelDivider />
      <PanelDetailRow label="危大类型" value={accept.dangerEngineerType?.name} />
      <PanelDetailRow label="位置" value={placeOf(accept)} />
      <PanelDetailRow label="验收内容" value={accept.content} />
      <PanelDetailRow label="施工单位" value={accept.buildOrg?.companyName} />
      <PanelDetailRow label={"验收人\n(监理)"} value={generateName(people, 3)} />
      <PanelDetailRow label={"验收人\n(其他)"} value={accept.otherAcceptPerson} />
      <PanelDetailRow label="验收时间" value={accept.acceptTime?.slice(0, 16)} />
      <PanelDetailRow
        label="结论"
        value={accept.isPass ? "合格" : "不合格"}
        stateColor={accept.isPass ? colors.green : colors.red}
      />
      <PanelDetailRow label="意见" value={accept.remark} />
      {checkItems.length > 0 && (
        <PanelSection title="检查项">
          {checkItems.map((item, index) => (
            <CheckedRow key={String(index)} item={item} />
          ))}
        </PanelSection>
      )}
      {files.length > 0 && (
        <PanelSection title="图片及附件">
          {pictures.length > 0 && <PanelImageList files={pictures} />}
          {files
            .filter((file) => !pictures.includes(file))
            .map((file) => (
              <PanelFileRow key={file.uri} file={file} />
            ))}
        </PanelSection>
      )}
      {problems.length > 0 && (
        <>
          <PanelDivider />
          <PanelDetailProblems title="发现问题" list={problems} />
        </>
      )}
    </ScrollView>
  );
}

/**
 * Three outcomes are told apart here, unlike in the form's hasFailure, where an item without a
 * verdict counts as failed.
 */
function verdictOf({ isPass }: CheckItem) {
  if (isPass === true) return { text: "通过", color: colors.green };
  // The strict comparison keeps null and undefined out of the failed case; they show as not
  // checked.
  return isPass === false
    ? { text: "不通过", color: colors.red }
    : { text: "未检查", color: colors.textHint };
}

const CheckedRow = ({ item }: { item: CheckItem }) => {
  const { text, color } = verdictOf(item);
  return (
    <View style={[rowStyles.frame, styles.check]}>
      <CustomText style={styles.name}>{item.name}</CustomText>
      <StateText color={color} style={styles.verdict}>
        {text}
      </StateText>
    </View>
  );
};

/**
 * The name takes the width that the verdict leaves, so a long name has its own column to wrap in.
 * Both use the same line height.
 */
const styles = StyleSheet.create({
  check: { flexDirection: "row", gap: getPixel(12), paddingVertical: getPixel(12) },
  name: { flex: 1, fontSize: getPixel(15), lineHeight: getPixel(21), color: colors.title },
  verdict: { lineHeight: getPixel(21) },
});
