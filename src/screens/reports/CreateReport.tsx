/*
 * Shows the page on which a report is written, with its period on top and a row for each input of
 * its template below. A ReportForm holds the state: it loads the template, takes the changes from
 * the rows and does the sending, while RecordPage drives it. The page is an observer, so it is
 * drawn again when the form or the template changes.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { useTitle } from "@/components/chrome";
import { PanelCaption, PanelDivider } from "@/components/form";
import { RecordPage } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import { PeriodRow } from "./PeriodRow";
import { ReportForm } from "./ReportForm";
import { ReportInput } from "./ReportInput";

/** Writes a report from a template, or goes on with one. */
const CreateReport = observer(({ params }: ScreenProps<"CreateReport">) => {
  // Made once for as long as the page is mounted, so a redraw does not lose what was typed;
  // changed params do not make another form.
  const [report] = useState(() => new ReportForm(params));
  const { form, template, inputs } = report;
  // Only the id tells a change from a new report, and it picks the title and the toast.
  const isChange = params.id !== undefined;
  useTitle(isChange ? "编辑汇报" : "创建汇报");

  return (
    <RecordPage
      record={report}
      isStored
      isCommitted={form.isCommit}
      mayDelete={false}
      onSent={() => showToast(isChange ? "编辑成功" : "创建成功")}
    >
      <PanelCaption title={template?.name ?? ""} />
      <PeriodRow
        cycle={template?.cycleSetting}
        value={form.submitTime}
        disabled={form.isCommit}
        onChange={(submitTime) => report.set({ submitTime })}
      />
      <PanelDivider />
      {inputs.map((input) => (
        <ReportInput key={input.title} report={report} input={input} />
      ))}
      <PanelDivider />
    </RecordPage>
  );
});

export default CreateReport;
