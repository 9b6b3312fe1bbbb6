/*
 * Draws the form in which an installation is written down, changed or deleted. One InstallForm
 * holds the fields: the controls show its values and send changes back through install.set, and
 * the observer redraws the page. Villages, houses and building units are chosen through pickers
 * that report back by callback. A village has to be chosen before a house, and installType decides
 * whether a house, a length or a count is asked for.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import {
  PanelDatetime,
  PanelInput,
  PanelSelect,
  PanelTitle,
  ProjectWeather,
} from "@/components/form";
import { PanelMultiImage, photoList } from "@/components/media";
import { MemberRow, RecordPage } from "@/components/record";
import { countOf, shownCount } from "@/components/record/crew";
import { loadChoices } from "@/components/record/loadChoices";
import { offerBuilders } from "@/components/record/usePlacePickers";
import type { ScreenProps } from "@/core/navigation/navigation";
import { formatDate } from "@/core/utils/dates";
import { showToast } from "@/platform/toast";
import { InstallForm } from "./InstallForm";
import { lengthText } from "./installFields";
import remodelStore from "./RemodelStore";

interface Named {
  id?: string | null;
  name?: string | null;
}

/** One retrofit installation: equipment in a house, pipe, or pressure-regulating boxes. */
const RemodelAdd = observer(({ navigation, params }: ScreenProps<"RemodelAdd">) => {
  // Openers may name the record by sheetId or by id; id counts only while sheetId is undefined.
  // With neither, isStored below is false.
  const { sheetId = params.id, installType } = params;
  // The initializer runs on the first render only. Building the form directly in the body would
  // replace it, and what was typed, on every redraw.
  const [install] = useState(() => new InstallForm(installType, sheetId));
  const { form, scope } = install;
  const { projectId } = scope;

  const chooseVillage = async () => {
    // The picker receives the list as a plain value when it opens, so the load has to be finished
    // first. A false result ends the step here, before the toast about an empty list.
    if (!(await loadChoices(() => remodelStore.needTownVillage(projectId)))) return;
    if (remodelStore.townVillage.length === 0) {
      showToast("暂无村庄/社区");
      return;
    }
    navigation.navigate("CommonPage", {
      title: "选择村庄/社区",
      type: "selectSingleType",
      label: "name",
      idField: "id",
      value: form.villageId,
      datasource: remodelStore.townVillage,
      onPress: ({ id, name }: Named) => {
        // Choosing the same village again must not reach the reset below, or the house already
        // chosen would be lost.
        if (id === form.villageId) return;
        // The house was chosen from the former village, so its id and name are emptied in the same
        // call that changes the village.
        install.set({
          villageId: id ?? "",
          villageName: name ?? "",
          residentId: "",
          residentName: "",
        });
      },
    });
  };

  const chooseHouse = () => {
    // RemodelSearch reads houses by village id, so it cannot be opened usefully before one is set.
    if (!form.villageId) {
      showToast("请先选择村庄/社区");
      return;
    }
    navigation.navigate("RemodelSearch", {
      title: "选择房屋信息",
      projectId,
      villageId: form.villageId,
      value: form.residentId,
      onPress: ({ id, name }) => install.set({ residentId: id ?? "", residentName: name ?? "" }),
    });
  };

  const chooseBuilder = () =>
    offerBuilders(navigation, projectId, form.buildOrgId, ({ value, label }) =>
      install.set({ buildOrgId: value, buildOrgName: label }),
    );

  // An empty time from the wheel is ignored and the last one stays. A count for which countOf
  // gives nothing becomes 0, which installChecks reports as missing. The next photos are worked
  // out from install.form.photos at the moment of the change, not from the list last drawn, so a
  // late change builds on the current photos.
  return (
    <RecordPage
      record={install}
      isStored={sheetId !== undefined}
      isCommitted={form.isCommit}
      deletedText="删除成功"
      onDeleted={params.onDeleted}
    >
      <ProjectWeather id={projectId} date={form.installTime} />
      <PanelTitle text="基本信息" />
      <PanelSelect title="村庄/社区" required value={form.villageName} onPress={chooseVillage} />
      {form.installType === "Device" && (
        <PanelSelect title="房屋信息" required value={form.residentName} onPress={chooseHouse} />
      )}
      <PanelDatetime
        title="安装时间"
        required
        mode="datetime"
        value={form.installTime}
        upperLimit={formatDate(new Date(), "yyyy-MM-dd hh:mm")}
        onSelect={(installTime) => installTime && install.set({ installTime })}
      />
      <PanelInput
        title="安装人员"
        required
        placeholder="请输入人员姓名"
        value={form.installUser}
        onChangeText={(installUser) => install.set({ installUser })}
      />
      <PanelSelect title="安装单位" required value={form.buildOrgName} onPress={chooseBuilder} />
      {form.installType === "Pipe" && (
        <PanelInput
          title="安装长度(米)"
          required
          numeric="float"
          placeholder="请输入数字"
          value={form.installLength}
          onChangeText={(text) => install.set({ installLength: lengthText(text) })}
        />
      )}
      {form.installType === "SurgeBox" && (
        <PanelInput
          title="安装数量(台)"
          required
          numeric="int"
          placeholder="请输入数字"
          value={shownCount(form.installCount)}
          onChangeText={(text) => install.set({ installCount: countOf(text) ?? 0 })}
        />
      )}
      <MemberRow
        title="检查人"
        required
        projectId={projectId}
        person={{ id: form.checkUserId, name: form.checkUserName }}
        change={({ id, name }) => install.set({ checkUserId: id, checkUserName: name })}
      />
      <PanelMultiImage
        title="备注"
        type="photo"
        inputValue={form.remark}
        inputChange={(remark) => install.set({ remark })}
        {...photoList(form.photos, (next) => install.set({ photos: next(install.form.photos) }))}
      />
    </RecordPage>
  );
});

export default RemodelAdd;
