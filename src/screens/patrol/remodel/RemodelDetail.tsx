/*
 * Reads one installation together with the user's rights and the weather of its day, and shows it
 * as rows. The load yields null for a deleted record, and the page then shows a notice in place of
 * Details. The same data decides whether the header offers editing, which opens RemodelAdd on the
 * same sheetId.
 */
import { ScrollView, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { PanelDetailRow, PanelImageList } from "@/components/detail";
import { PanelDivider, PanelProjectTitle } from "@/components/form";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { DeletedNotice } from "@/components/record/DeletedView";
import { projectWeather, type RecordWeather } from "@/components/record/projectWeather";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import remodelStore, { type Install } from "./RemodelStore";

/** A committed installation to be read; whoever committed it, and managers, can change it. */
export default function RemodelDetail({ navigation, params }: ScreenProps<"RemodelDetail">) {
  const { sheetId, board, pageType } = params;
  const { data, frame } = useFreshLoad(async () => {
    const install = await remodelStore.getInstall(sheetId);
    // The other two reads are skipped here, since without a record there is no project to ask
    // about.
    if (!install) return null;
    const projectId = install.project?.id ?? "";
    // Both reads depend only on the record, so they run side by side. A failed weather read
    // becomes an empty object and costs just that row, whereas a failed manager check rejects the
    // whole load.
    const [isManager, weather] = await Promise.all([
      remodelStore.checkUserIsProjectManager(projectId),
      projectWeather(projectId, install.installTime ?? "").catch(() => ({})),
    ]);
    return { install, isManager, weather };
  }, sheetId);

  const me = data?.install.project?.myMember?.id;
  // Without the Boolean test, a missing member id and a missing commitUserId would both be
  // undefined and count as a match.
  const isMine = Boolean(me) && me === data?.install.commitUserId;
  // Until the data has arrived neither right holds, so the action is absent at first. A board or
  // the page type "viewCheckItem" withholds it even from a manager.
  const mayEdit = pageType !== "viewCheckItem" && !board && (isMine || data?.isManager === true);
  useHeaderAction(navigation, mayEdit ? "编辑" : null, () =>
    navigation.navigate("RemodelAdd", {
      sheetId,
      // Once the form has deleted the record, this page would show something that is gone, so it
      // closes too.
      onDeleted: () => navigation.goBack(),
    }),
  );

  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <ScrollView>
          <Details install={data.install} weather={data.weather} />
        </ScrollView>
      ) : (
        <DeletedNotice text="该记录已删除" />
      )}
    </TimeLoadingForPage>
  );
}

function Details({ install, weather }: { install: Install; weather: RecordWeather }) {
  const { project, installType, remark } = install;
  const { desc, temperature, wind } = weather;
  // Without desc the weather value stays empty instead of printing "undefined" for the missing
  // parts. The time is cut to 16 characters, so "2026-05-04 09:30:00" reads "2026-05-04 09:30".
  return (
    <>
      <PanelProjectTitle name={project?.name ?? ""} />
      <PanelDetailRow label="天气情况" value={desc && `${desc}${temperature}风力${wind}级`} />
      <PanelDetailRow label="村庄社区" value={install.village?.name} />
      {installType === "Device" && (
        <PanelDetailRow label="住户编号" value={install.resident?.number} />
      )}
      <PanelDetailRow label="安装时间" value={install.installTime?.slice(0, 16)} />
      <PanelDetailRow label="安装人员" value={install.installUser} />
      <PanelDetailRow label="安装单位" value={install.buildOrg?.companyName} />
      {installType === "Pipe" && (
        <PanelDetailRow label="安装长度" value={`${install.installLength ?? 0}米`} />
      )}
      {installType === "SurgeBox" && (
        <PanelDetailRow label="安装数量" value={`${install.installCount ?? 0}台`} />
      )}
      <PanelDetailRow label="检查人员" value={install.checkUser?.name} />
      <PanelDivider />
      <PanelDetailRow label="现场图片" />
      {remark ? (
        <CustomText selectable style={styles.remark}>
          {remark}
        </CustomText>
      ) : null}
      <PanelImageList files={itemsOf(install.photos)} />
    </>
  );
}

const styles = StyleSheet.create({
  remark: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(8),
    fontSize: getPixel(15),
    lineHeight: getPixel(22),
    color: colors.title,
    backgroundColor: colors.white,
  },
});
