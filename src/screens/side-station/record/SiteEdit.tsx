/*
 * Shows the form of one side-station record and leads from it to the record sheet. A SiteForm made
 * once per screen holds all the values: inputs and pickers write to it through site.set, and the
 * observer draws the result. The next step saves the form and opens the sheet, which gets a submit
 * callback that commits through this same SiteForm. So this screen's form has to live on while the
 * sheet is being read.
 */
import { observer } from "mobx-react";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { IconButton } from "@/components/basic";
import {
  PanelCaption,
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelSelect,
  PanelTextArea,
  ProjectWeather,
} from "@/components/form";
import { PanelMultiImage, photoList } from "@/components/media";
import { MembersRow, RecordPage } from "@/components/record";
import { CrewRows } from "@/components/record/CrewRows";
import { textsOf } from "@/components/record/useForm";
import { usePlacePickers } from "@/components/record/usePlacePickers";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import { Alert } from "@/platform/alert";
import { SiteForm } from "./SiteForm";
import { SitePoints } from "./SitePoints";
import { SiteProblems } from "./SiteProblems";
import { shareSite } from "./shareSite";
import { weatherText } from "./siteFields";
import { siteRights } from "./siteRights";

/** The record of a critical work that supervisors stay beside. */
const SiteEdit = observer(({ navigation, params }: ScreenProps<"SiteEdit">) => {
  // Without an id the record is new. The two callbacks differ: onSaved is given the record's id,
  // cb gets nothing and follows once the record is committed.
  const { id, workSupervise, cb, onSaved } = params;
  // The initializer runs on the first render only. A SiteForm built on each render would lose what
  // the user has typed.
  const [site] = useState(() => new SiteForm(id, workSupervise));
  // Reading these during render is what makes the observer draw again, for example when SiteForm
  // puts the loaded record into stored.
  const { form, scope, stored } = site;
  const { chooseUnit, chooseNode, chooseBuilder } = usePlacePickers(
    form,
    site.set,
    scope.projectId,
  );

  // Saves by way of site.finish, then opens the sheet that the save has left. The flag says
  // whether the back end has to write the sheet anew or may keep the present one.
  const openSheet = async (recreateLog: boolean) => {
    const sheet = await site.finish(recreateLog);
    // Null means that the save didn't get through or that the user still has something to fill in,
    // so the form stays in front.
    if (!sheet) return;
    // The save alone may have changed what lists show, so they are told now and again after the
    // commit.
    emit("refreshList");
    navigation.push("EditSiteLog", {
      id: sheet.id,
      uri: sheet.uri,
      type: sheet.needsAuditor ? "waitSubmit" : "submit",
      projectId: scope.projectId,
      title: `${form.startTime.slice(0, 10)}旁站记录`,
      // Runs later, from the sheet's screen, with the chosen auditor if the project needs one. It
      // closes over the sheet of this save, so onSaved gets an id even for a record that was new
      // when the form opened.
      submit: async (auditMemberId) => {
        // When the commit isn't confirmed, no callback runs and no screen closes, so the user can
        // try again.
        if (!(await site.commit(auditMemberId))) return;
        onSaved?.(sheet.id);
        emit("refreshList");
        cb?.();
        navigation.goBack();
      },
    });
  };
  // With no sheet address yet there is nothing to keep, so the sheet is written without a
  // question. Otherwise the user decides.
  const next = () => {
    if (!site.sheet?.uri) return void openSheet(true);
    // Asked before the dialog, so that nobody has to decide about the sheet while the form still
    // lacks something.
    if (!site.isComplete()) return;
    // Both answers save the form. "否" only sends recreateLog as false.
    Alert.alert("提示", "记录表已存在，是否重新生成?", [
      { text: "否", onPress: () => openSheet(false) },
      { text: "是", onPress: () => openSheet(true) },
    ]);
  };

  // A task or a list may have opened it before its auditor got it: now it is only read.
  const isAudited = stored?.status === "WaitAudit";
  // The stored record is known only after loading, so the switch can't be made on the first
  // render. The form is replaced, not covered, so that going back doesn't lead into it again.
  useEffect(() => {
    if (isAudited && id) navigation.replace("SiteDetail", { id });
  }, [navigation, isAudited, id]);

  // Gives an input the props that tie it to the form field of that name.
  const text = textsOf(form, site.set);
  return (
    <RecordPage
      record={site}
      isStored={id !== undefined}
      isCommitted={form.isCommit}
      onSaved={onSaved}
      onSent={cb}
      onDeleted={params.onDeleted}
      onNext={next}
      mayDelete={stored !== null && siteRights(stored, scope).mayDelete}
      onShare={stored?.status === "Rejected" ? () => void shareSite(stored) : undefined}
    >
      <ProjectWeather
        id={scope.projectId}
        date={form.startTime}
        weather={weatherText(form.weather)}
      />
      <PanelDivider />
      <PanelInput
        title="旁站类型"
        required
        placeholder="请输入旁站类型"
        {...text("workSuperviseType")}
      />
      <PanelSelect
        title="单位工程"
        required
        value={form.backupName.unitEngineerName}
        onPress={chooseUnit}
      />
      <PanelInput
        title="工程部位"
        required
        placeholder="请输入旁站部位信息"
        {...text("location")}
      />
      <PanelInput
        title="分部分项"
        placeholder="请输入"
        {...text("operation")}
        afterEle={
          <IconButton
            name="search"
            label="选择分部分项"
            size={getPixel(18)}
            color={colors.accent}
            style={styles.search}
            onPress={() => chooseNode("分部分项")}
          />
        }
      />
      <PanelSelect
        title="施工单位"
        required
        value={form.backupName.buildOrgName}
        onPress={chooseBuilder}
      />
      <PanelDatetime
        title="旁站开始时间"
        required
        mode="datetime"
        value={form.startTime}
        onSelect={(startTime) => startTime && site.setStart(startTime)}
      />
      <PanelDatetime
        title="旁站结束时间"
        required
        mode="datetime"
        value={form.endTime}
        lowerLimit={form.startTime}
        onSelect={(endTime) => endTime && site.set({ endTime })}
      />
      <MembersRow
        title="监理人员"
        required
        projectId={scope.projectId}
        people={form.supervisors}
        change={(supervisors) => site.set({ supervisors })}
      />
      <PanelMultiImage
        title="现场图片"
        required
        hideInput
        {...photoList(form.attaches, (next) => site.set({ attaches: next(site.form.attaches) }))}
      />
      <PanelDivider />
      <PanelCaption title="人员及机械" />
      <CrewRows required crew={form} change={site.set} projectId={scope.projectId} />
      <PanelDivider />
      <SitePoints points={form} change={site.set} />
      <PanelDivider />
      <SiteProblems site={site} />
      <PanelDivider />
      <PanelCaption title="备注" />
      <PanelTextArea placeholder="请输入备注" {...text("remark")} />
      <PanelDivider />
    </RecordPage>
  );
});

export default SiteEdit;

const styles = StyleSheet.create({ search: { marginLeft: getPixel(10) } });
