/*
 * Draws the row for one input of a template and writes its answer into the ReportForm. Most types
 * share InputRow, while an online document gets a row that opens an editor page. Both read the
 * answer from the form again on each render and keep no copy.
 */
import { observer } from "mobx-react";
import { InputRow } from "@/components/customForm/InputRow";
import { rowOf } from "@/components/customForm/input";
import { PanelSelect } from "@/components/form";
import { useRequest } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import type { ReportForm } from "./ReportForm";
import reportStore, { type TemplateInput } from "./ReportStore";

interface Props {
  report: ReportForm;
  input: TemplateInput;
}

/** The row in which one input of a report's template is answered. */
export const ReportInput = observer(({ report, input }: Props) => {
  // Stands in a component of its own because its hooks are of no use to the other types.
  if (input.inputType === "DocumentOnline") return <DocumentInput report={report} input={input} />;
  return (
    <InputRow
      input={input}
      answer={report.answerTo(input)}
      onChange={(answer) => report.answer(input, answer)}
    />
  );
});

/** A document that is written on a page of its own. */
const DocumentInput = observer(({ report, input }: Props) => {
  const navigation = useNavigation();
  const request = useRequest();
  const { text } = report.answerTo(input);
  /** The first press makes the report's own document. */
  const open = async () => {
    // The template's document is the source for the new one; a missing address is passed as "".
    const make = () => reportStore.createWorkReportDocumentOnline(input.uri ?? "");
    // A document that is there is opened again, so the second press makes no other one.
    const uri = text || (await request.ask(make));
    if (!uri) return;
    // The address is stored before the editor is asked for. If that request gives nothing, the
    // next press goes on with this document.
    if (!text) report.answer(input, { text: uri });
    // The editor's address is asked for at each press and is not kept in the answer.
    const page = await request.ask(() => reportStore.getWebOfficeUrl(uri));
    if (!page) return;
    navigation.push("CommonPage", {
      title: "在线编辑",
      type: "onlineEdit",
      uri: page,
      transform: false,
    });
  };
  // An unanswered row has "" as its value, and the placeholder is the template's tip or a general
  // text.
  return (
    <PanelSelect
      {...rowOf(input)}
      placeholder={input.tip || "填写文档"}
      value={text && "打开文档"}
      onPress={open}
    />
  );
});
