import { type Answer, type Ref, writeAnswer } from "@/components/customForm/answers";

/** The title of the input that asks for the kind of a leave. */
export const LEAVE_TYPE = "请假类型";

const valueWith =
  (department: (department: Ref) => unknown) => (inputType: string | null, answer: Answer) =>
    writeAnswer(inputType, answer, {
      picture: ({ fileName, uri }) => ({ fileType: "Pic", fileName, uri }),
      file: ({ fileName, uri, fileType }) => ({ name: fileName, uri, fileType }),
      department,
    });

/** What a sheet keeps of an answer. */
export const sheetValue = valueWith(({ id }) => id);

/** What a draft does: the form shows departments by their names. */
export const draftValue = valueWith((department) => department);
