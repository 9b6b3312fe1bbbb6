/*
 * Draws the page on which one patrol is edited, around a single `PatrolForm` that the sections
 * read and change. `RecordPage` gets that form as its record, together with the callbacks for
 * saving, sending and deleting. `isDangerous` and `isSingle` decide which sections appear and
 * where the times stand; weather, problems and the remark are there in each layout. `observer`
 * draws the page again when observable values read here change.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { useTitle } from "@/components/chrome";
import {
  PanelCaption,
  PanelDatetime,
  PanelDivider,
  PanelTextArea,
  PanelTitle,
  ProjectWeather,
} from "@/components/form";
import { RecordPage } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import { DangerousRows } from "./DangerousRows";
import { PatrolForm } from "./PatrolForm";
import { mayChangePatrol } from "./PatrolStore";
import { SheetProblems } from "./SheetProblems";
import { WorkFaceForm } from "./WorkFaceForm";
import { WorkFaceList } from "./WorkFaceList";

/** One patrol: of a work face, of several, or of a dangerous work. */
const PatrolSheet = observer(({ params }: ScreenProps<"PatrolSheet">) => {
  // The initializer runs on the first render alone, so what was entered survives later renders;
  // new `params` don't rebuild the form.
  const [patrol] = useState(() => new PatrolForm(params));
  const { form, isDangerous, scope } = patrol;
  const { weather, isSingle } = form;
  // Undefined while there is no work face, which is why the face's form below tests `face` as well
  // as `isSingle`.
  const [face] = form.workFace;

  useTitle(isDangerous ? "危大巡视" : "巡视记录");

  // Made once and placed in one of two spots: under the basic information for several faces, at
  // the end otherwise. An empty answer from a picker is dropped, so a time can be replaced but not
  // cleared here. The start goes through `setStart`, the end through the plain `set`.
  const times = (
    <>
      <PanelDatetime
        title={isDangerous ? "开始时间" : "巡视开始时间"}
        required
        mode="datetime"
        value={form.startDate}
        onSelect={(startDate) => startDate && patrol.setStart(startDate)}
      />
      <PanelDatetime
        title={isDangerous ? "结束时间" : "巡视结束时间"}
        required
        mode="datetime"
        value={form.endDate}
        onSelect={(endDate) => endDate && patrol.set({ endDate })}
      />
    </>
  );
  // A dangerous patrol never counts as several, whatever `isSingle` says, so it gets no list of
  // faces and its times come last.
  const hasSeveral = !isDangerous && !isSingle;

  return (
    <RecordPage
      record={patrol}
      isStored={patrol.sheetId !== undefined}
      isCommitted={form.isCommit}
      mayDelete={mayChangePatrol(form.patrolManId, scope.memberId)}
      onSaved={params.onSaved}
      onSent={params.cb}
      onDeleted={params.onDeleted}
    >
      <ProjectWeather
        id={scope.projectId}
        date={form.startDate}
        weather={[weather.temperature, weather.wind, weather.desc].filter(Boolean).join(" ")}
      />
      <PanelDivider />
      {isDangerous && <DangerousRows patrol={patrol} />}
      {hasSeveral && (
        <>
          <PanelTitle text="基本信息" />
          {times}
          <PanelDivider />
          <WorkFaceList patrol={patrol} />
        </>
      )}
      {isSingle && face && (
        <WorkFaceForm face={face} change={patrol.changeFace} scope={scope} quickPic={form.photos} />
      )}
      <PanelDivider />
      <SheetProblems patrol={patrol} />
      <PanelDivider />
      <PanelCaption title="备注" />
      <PanelTextArea
        placeholder="请输入备注"
        value={form.desc}
        onChangeText={(desc) => patrol.set({ desc })}
      />
      {!hasSeveral && (
        <>
          <PanelDivider />
          {times}
        </>
      )}
      <PanelDivider />
    </RecordPage>
  );
});

export default PatrolSheet;
