/*
 * Puts together the form for goods arriving on site, whether new, reopened or copied from an
 * earlier sheet. The GoodsForm object holds the values, and the rows read from it and write back
 * through record.set; as an observer, the component renders again when the values it has read
 * change. RecordPage wraps the rows and is told whether the sheet is stored, committed or
 * deletable.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { useTitle } from "@/components/chrome";
import {
  PanelCaption,
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelSelect,
  PanelTextArea,
  ProjectWeather,
} from "@/components/form";
import { mergeAnnex, PanelAnnex, PanelMultiImage, photoList } from "@/components/media";
import { MembersRow, RecordPage } from "@/components/record";
import { textsOf } from "@/components/record/useForm";
import { usePlacePickers } from "@/components/record/usePlacePickers";
import type { ScreenProps } from "@/core/navigation/navigation";
import { arrivalOf } from "../goodsModel";
import { GoodsForm } from "./GoodsForm";
import { GoodsRows } from "./GoodsRows";
import { InspectionRows } from "./InspectionRows";

/** Goods that come to the site: what they are, who accepted them, and how they are inspected. */
const AcceptMaterialCreate = observer(({ params }: ScreenProps<"AcceptMaterialCreate">) => {
  // The kind of goods is given when a new sheet is begun; a draft opened from the list comes with
  // its sheetId alone.
  const { copySiteAcceptId: copyId, acceptType: goodsType } = params;
  // Two parameter names can carry the id, and sheetId goes first.
  const id = params.sheetId ?? params.id;
  // The initialiser runs on the first render only, so the form and what was typed into it outlive
  // later renders. New params on a mounted screen do not build another form.
  const [record] = useState(() => new GoodsForm({ id, copyId, goodsType }));
  const { form, scope } = record;
  // Gives the plain text rows their value and handler by field name, as in text("remark").
  const text = textsOf(form, record.set);
  // The builder is picked within the project of the form's scope, not the one that happens to be
  // open elsewhere.
  const { chooseBuilder } = usePlacePickers(form, record.set, scope.projectId);

  // Follows the form rather than the route parameter, so the title is also right for a sheet whose
  // kind is known only from its own data.
  useTitle(arrivalOf(form.goodsType));

  return (
    <RecordPage
      record={record}
      isStored={(copyId ?? id) !== undefined}
      isCommitted={form.isCommit}
      mayDelete={!copyId && !form.isCommit}
      onSaved={params.onSaved}
    >
      <ProjectWeather id={scope.projectId} date={form.enterTime} />
      <PanelDivider />
      <PanelCaption title="基本信息" />
      <PanelSelect
        title="施工单位"
        required
        value={form.backupName.buildOrgName}
        onPress={chooseBuilder}
      />
      <PanelDatetime
        title="进场时间"
        required
        mode="datetime"
        value={form.enterTime}
        onSelect={(enterTime) => enterTime && record.set({ enterTime })}
      />
      <MembersRow
        title="验收人（监理）"
        projectId={scope.projectId}
        people={form.people}
        shown={3}
        change={(people) => record.set({ people })}
      />
      <PanelInput title="验收人（其他）" placeholder="请输入" {...text("otherAcceptPerson")} />
      <PanelDivider />
      <GoodsRows record={record} />
      <PanelDivider />
      <PanelCaption title="图片及合格证明文件" />
      <PanelMultiImage
        hideTitle
        hideInput
        {...photoList(form.files, (next) => record.set(({ files }) => ({ files: next(files) })))}
      />
      <PanelAnnex
        fileList={form.attaches}
        pushFile={(list, removed) =>
          record.set(({ attaches }) => ({ attaches: mergeAnnex(list, attaches, removed) }))
        }
      />
      <PanelDivider />
      <PanelCaption title="验收结果" />
      <InspectionRows record={record} />
      <PanelDivider />
      <PanelCaption title="备注" />
      <PanelTextArea placeholder="请输入" {...text("remark")} />
    </RecordPage>
  );
});

/**
 * Photos and annexes above hand record.set a function instead of a value, so an upload that ends
 * late is merged into the files of that moment and does not overwrite newer ones.
 */
export default AcceptMaterialCreate;
