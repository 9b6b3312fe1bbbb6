/*
 * Writes down the acceptance of a lot, or shows a stored one. All fields live in a WorksForm: the
 * rows read from its `form` and write through `record.set`, and the observer draws them again. The
 * pickers for unit, division and builder write into the same form, and the check items are edited
 * on a page of their own that returns them through a callback. Once the sheet is committed it can
 * no longer be deleted from here.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import {
  PanelCaption,
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelInputSelect,
  PanelRadio,
  PanelSelect,
  PanelTextArea,
  ProjectWeather,
  qualifiedOrNot,
} from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { PanelMultiImage, photoList } from "@/components/media";
import { MembersRow, RecordPage } from "@/components/record";
import { textsOf } from "@/components/record/useForm";
import { usePlacePickers } from "@/components/record/usePlacePickers";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { WorksForm } from "../works/WorksForm";

/** The acceptance of a lot of works, filed under its division. */
const AcceptLotCreate = observer(({ navigation, params }: ScreenProps<"AcceptLotCreate">) => {
  // Either name may bring the id, and `sheetId` wins. With neither, the page starts a new sheet.
  const id = params.sheetId ?? params.id;
  // Built once for the life of the page, so later renders keep what was entered.
  const [record] = useState(() => new WorksForm({ id, isLot: true }));
  const { form, scope } = record;
  const text = textsOf(form, record.set);
  // Gets the same setter as the inputs, so a picked place lands in the form like typed text.
  const pickers = usePlacePickers(form, record.set, scope.projectId);
  const openChecks = () =>
    navigation.navigate("CheckItem", {
      checkItems: form.checkItems,
      // CheckItem returns the complete list, so it replaces the old one instead of being merged;
      // items removed there would otherwise come back.
      cb: (checkItems) => record.set({ checkItems }),
    });

  // The division row appears once a unit is chosen, since `unitEngineerId` is an empty string
  // until then. An empty choice of time is ignored, so the old time stays. Photos are set through
  // a function that starts from the files held at that moment, not those of the last render, so
  // changes that follow each other closely don't overwrite one another.
  return (
    <RecordPage
      record={record}
      isStored={id !== undefined}
      isCommitted={form.isCommit}
      mayDelete={!form.isCommit}
    >
      <ProjectWeather id={scope.projectId} date={form.acceptTime} />
      <PanelDivider />
      <PanelCaption title="基本信息" />
      <PanelSelect
        title="单位工程"
        required
        value={form.backupName.unitEngineerName}
        onPress={pickers.chooseUnit}
      />
      {form.unitEngineerId !== "" && (
        <PanelInputSelect
          title="分部/分项"
          required
          placeholder="请输入分部/分项"
          {...text("operation")}
          selectValue={() => pickers.chooseNode("选择分部分项")}
        />
      )}
      <PanelInput title="验收部位" required placeholder="请输入验收部位" {...text("location")} />
      <PanelCaption
        title="是否隐蔽验收"
        unBold
        switch
        value={form.isHidden ?? false}
        onValueChange={(isHidden) => record.set({ isHidden })}
        containerStyle={[rowStyles.line, { paddingTop: 0 }]}
      />
      <PanelSelect
        title="施工单位"
        required
        value={form.backupName.buildOrgName}
        onPress={pickers.chooseBuilder}
      />
      <MembersRow
        title="验收人"
        projectId={scope.projectId}
        people={form.people}
        change={(people) => record.set({ people })}
      />
      <PanelDivider />
      <PanelSelect
        title="检查项"
        value={`${form.checkItems.length}项检查内容`}
        textColor={colors.deepOrange}
        onPress={openChecks}
      />
      <PanelRadio
        title="验收结果"
        radioOptions={qualifiedOrNot}
        value={form.isPass}
        change={(isPass) => record.set({ isPass })}
      />
      <PanelDatetime
        title="验收时间"
        mode="datetime"
        value={form.acceptTime}
        onSelect={(acceptTime) => acceptTime && record.set({ acceptTime })}
      />
      <PanelTextArea title="备注" placeholder="请输入描述信息" {...text("remark")} />
      <PanelMultiImage
        hideTitle
        hideInput
        {...photoList(form.files, (next) => record.set(({ files }) => ({ files: next(files) })))}
      />
    </RecordPage>
  );
});

export default AcceptLotCreate;
