/*
 * Renders one input of a report's template as the form row that fits its type. Text, dates and
 * files are answered in the row itself, and pictures in a row that follows their uploads. Choices
 * and online documents open another page that calls back. All changes end in `report.answer`,
 * which stores them under the input's title, and the observers then show the new answer.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { PanelDatetime, PanelInput, PanelSelect, PanelTextArea } from "@/components/form";
import { PanelAnnex, PanelMultiImage, withUpload } from "@/components/media";
import { singleRequest } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { type Answer, answerText, type Named } from "./answers";
import type { ReportForm } from "./ReportForm";
import reportStore, { type TemplateInput } from "./ReportStore";

interface Props {
  report: ReportForm;
  input: TemplateInput;
}

/**
 * Turns the template's nullable fields into what the rows expect; `required` holds only for a
 * plain true.
 */
const rowOf = ({ title, required, tip }: TemplateInput) => ({
  title: title ?? "",
  required: required === true,
  placeholder: tip ?? "",
});

/** The row in which one input of a report's template is answered. */
export const ReportInput = observer(({ report, input }: Props) => {
  const answer = report.answerTo(input);
  const row = rowOf(input);
  // For values that replace the old ones outright; what builds on the present answer has to use
  // `report.answer` with a function, as the pictures do.
  const set = (fields: Partial<Answer>) => report.answer(input, () => fields);
  switch (input.inputType) {
    case "SingleText":
    case "Digital":
      return (
        <PanelInput
          {...row}
          numeric={input.inputType === "Digital"}
          value={answer.text}
          onChangeText={(text) => set({ text })}
        />
      );
    case "MultiText":
      return <PanelTextArea {...row} value={answer.text} onChangeText={(text) => set({ text })} />;
    // An empty selection is ignored, so a date once chosen stays.
    case "Date":
      return (
        <PanelDatetime
          {...row}
          placeholder={row.placeholder || "请选择"}
          mode={input.isDateTime ? "datetime" : "date"}
          value={answer.text}
          onSelect={(text) => text && set({ text })}
        />
      );
    case "Picture":
      return <PicturesInput report={report} input={input} />;
    case "File":
      return (
        <PanelAnnex
          btnTitle={row.title}
          required={row.required}
          fileList={answer.files}
          pushFile={(files) => set({ files })}
        />
      );
    // These six share one row, which picks the page to open by type.
    case "SingleSelect":
    case "MultiSelect":
    case "ProjectSelect":
    case "StaffSelect":
    case "ReportStaff":
    case "DocumentOnline":
      return <ChosenInput report={report} input={input} />;
    // Types not listed above get no row.
    default:
      return null;
  }
});

const PicturesInput = observer(({ report, input }: Props) => {
  const { files } = report.answerTo(input);
  // Works on the files in the form at the time of the call and not on those last rendered. If two
  // uploads end one after the other, the second thus keeps what the first has set.
  const change = (next: (files: Answer["files"]) => Answer["files"]) =>
    report.answer(input, (now) => ({ files: next(now.files) }));
  return (
    <PanelMultiImage
      {...rowOf(input)}
      hideInput
      type="photo"
      imageList={files}
      addPhotos={(list) => change(() => list)}
      deletePhoto={(index) => change((list) => list.filter((_, at) => at !== index))}
      updatePhoto={(index, url, cover, size) =>
        change((list) =>
          list.map((file, at) => (at === index ? withUpload(file, url, cover, size) : file)),
        )
      }
    />
  );
});

/**
 * Reduces staff and projects to id and name, the form in which an answer keeps them.
 */
const toNamed = (list: readonly { id?: string | null; name?: string | null }[]): Named[] =>
  list.map(({ id, name }) => ({ id: id ?? "", name: name ?? "" }));

/** An answer that is given on a page of its own. */
const ChosenInput = observer(({ report, input }: Props) => {
  const navigation = useNavigation();
  // Passed as an initializer, so React calls it once and the row keeps the same `request` across
  // renders.
  const [request] = useState(singleRequest);
  const answer = report.answerTo(input);
  const { title, required, placeholder } = rowOf(input);
  const set = (fields: Partial<Answer>) => report.answer(input, () => fields);
  // Options are bare texts, so the text serves as both value and label.
  const toOption = (text: string | null) => ({ value: text ?? "", label: text ?? "" });
  const datasource = (input.options ?? []).map(toOption);

  const chooseStaff = () =>
    navigation.push(input.isSingleSelect ? "RadioCompanyContact" : "MulCompanyContact", {
      type: "staff",
      staffValue: answer.named,
      confirm: (staffs) => {
        set({ named: toNamed(staffs) });
        // Goes back to the report by the key of its own screen, whatever was pushed on top in the
        // meantime; the name alone could mean another one.
        navigation.navigate("CreateReport", undefined, navigation.key);
      },
    });
  /** The first press makes the report's own document. */
  const openDocument = async () => {
    const make = () => reportStore.createWorkReportDocumentOnline(input.uri ?? "");
    // A document made before is reused: its address is the answer's text, so `make` runs only
    // while that is empty.
    const uri = answer.text || (await request(make));
    // Without an address nothing opens and the answer stays empty, so the next press tries again.
    if (!uri) return;
    // Stored before the page opens, so that coming back and pressing again leads to the same
    // document.
    if (!answer.text) set({ text: uri });
    navigation.push("CommonPage", { title: "在线编辑", type: "onlineEdit", uri });
  };
  // Keyed by input type. Texts go to `text`, several choices to `choices`, and people and projects
  // to `named`.
  const choose: Record<string, () => void> = {
    SingleSelect: () =>
      navigation.navigate("CommonPage", {
        type: "selectSingleType",
        value: answer.text,
        onPress: ({ value }: { value: string }) => set({ text: value }),
        title,
        datasource,
      }),
    MultiSelect: () =>
      navigation.navigate("CommonPage", {
        type: "selectMultiType",
        value: answer.choices.map(toOption),
        // The whole choice is handed over each time, so it replaces the former one and an empty
        // one clears it.
        onPress: (chosen) => set({ choices: chosen.map(({ value }) => String(value)) }),
        title,
        datasource,
      }),
    ProjectSelect: () =>
      navigation.push("SearchProject", {
        initialValue: answer.named,
        isSingleSelect: input.isSingleSelect === true,
        isMy: input.projectInputType === "Submitter",
        confirm: (projects) => set({ named: toNamed(projects) }),
      }),
    StaffSelect: chooseStaff,
    ReportStaff: chooseStaff,
    DocumentOnline: openDocument,
  };
  // A document's text is its address, which is no use to the reader, so a fixed wording is shown
  // in its place.
  const isDocument = input.inputType === "DocumentOnline";
  return (
    <PanelSelect
      title={title}
      required={required}
      placeholder={placeholder || (isDocument ? "填写文档" : "请选择")}
      value={isDocument && answer.text ? "打开文档" : answerText(answer)}
      onPress={choose[input.inputType ?? ""]}
    />
  );
});
