import { type Answer, writeAnswer } from "@/components/customForm/answers";

/** What a sheet keeps of an answer. */
export const sheetValue = (inputType: string | null, answer: Answer) =>
  writeAnswer(inputType, answer, {
    picture: ({ fileName, uri }) => ({ fileType: "Pic", fileName, uri }),
    file: ({ fileName, uri, fileType }) => ({ name: fileName, uri, fileType }),
    department: ({ id }) => id,
  });
