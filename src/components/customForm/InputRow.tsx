/*
 * Chooses the control for an input by its `inputType` and keeps nothing itself: it draws `answer`
 * and reports a change through `onChange` as just the part that changed, `text` or `files`. Kinds
 * answered by choosing are handed on with all the props.
 */
import { PanelDatetime, PanelInput, PanelTextArea } from "@/components/form";
import { PanelAnnex, PanelMultiImage, withUpload } from "@/components/media";
import { ChoiceInput, PeopleInput, ProjectsInput } from "./chosenInputs";
import { type InputRowProps, rowOf } from "./input";

/** The row in which an input is answered, by its kind. */
export function InputRow(props: InputRowProps) {
  const { input, answer, onChange } = props;
  const row = rowOf(input);
  const typed = {
    ...row,
    placeholder: input.tip || "请输入",
    value: answer.text,
    onChangeText: (text: string) => onChange({ text }),
  };
  const { files } = answer;
  switch (input.inputType) {
    case "SingleText":
      return <PanelInput {...typed} />;
    case "Digital":
      return <PanelInput {...typed} numeric />;
    case "MultiText":
      return <PanelTextArea {...typed} />;
    // `text &&` drops an empty result, so a date once set isn't wiped by it.
    case "Date":
      return (
        <PanelDatetime
          {...row}
          mode={input.isDateTime ? "datetime" : "date"}
          value={answer.text}
          onSelect={(text) => text && onChange({ text })}
        />
      );
    // Deleting and updating go by position and build a new array: an update at 1 of three files
    // replaces the second and keeps the others as they are. `addPhotos` passes its list on as it
    // comes, not joined to `files`.
    case "Picture":
      return (
        <PanelMultiImage
          {...row}
          hideInput
          type="photo"
          imageList={files}
          addPhotos={(list) => onChange({ files: list })}
          deletePhoto={(index) => onChange({ files: files.filter((_, at) => at !== index) })}
          updatePhoto={(index, ...stored) =>
            onChange({
              files: files.map((file, at) => (at === index ? withUpload(file, ...stored) : file)),
            })
          }
        />
      );
    case "File":
      return (
        <PanelAnnex
          caption={row.title}
          required={row.required}
          fileList={files}
          pushFile={(list) => onChange({ files: list })}
        />
      );
    case "SingleSelect":
    case "MultiSelect":
      return <ChoiceInput {...props} />;
    case "StaffSelect":
    case "ReportStaff":
    case "DepartSelect":
      return <PeopleInput {...props} />;
    case "ProjectSelect":
      return <ProjectsInput {...props} />;
    // An unknown kind draws nothing instead of failing.
    default:
      return null;
  }
}
