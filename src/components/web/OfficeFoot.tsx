import { type RefObject, useState } from "react";
import { CustomButton, CustomButtonBorder, FootButtons } from "@/components/basic";
import { PanelSelect } from "@/components/form";
import { loadChoices } from "@/components/record/loadChoices";
import { useRequest } from "@/components/record/singleRequest";
import { useNavigation } from "@/core/navigation/context";
import { showToast } from "@/platform/toast";
import type { OfficePageRef } from "./OfficePage";

export interface Auditor {
  id: string;
  name: string;
}

interface Props {
  /** The page on which the document stands. */
  page: RefObject<OfficePageRef | null>;
  /** Hands the document on. */
  commit?: (auditorId?: string) => unknown;
  /** Opens the choice of who is to judge the document; without it nobody does. */
  chooseAuditor?: (chosen: Auditor | undefined, take: (auditor: Auditor) => void) => void;
  /** Who is proposed. */
  auditor?: Auditor;
  /** What is said while nobody is chosen. */
  missing?: string;
  /** Judges the document. */
  audit?: (isPass: boolean, signatureUrl?: string) => unknown;
  /** Whether the auditor signs by hand what passes. */
  needsSignature?: () => Promise<boolean>;
}

/**
 * The last steps of a document that is written in the app. What was typed into it has to be there
 * before it goes on to anybody, the words of who refuses it too.
 */
export function OfficeFoot({
  page,
  commit,
  chooseAuditor,
  missing = "请选择审批人",
  audit,
  needsSignature,
  ...start
}: Props) {
  const navigation = useNavigation();
  const [auditor, setAuditor] = useState(start.auditor);
  const request = useRequest();
  const save = async () => {
    const opened = page.current;
    return !opened || (await request(() => opened.save(), "保存中"));
  };

  const submit = async () => {
    if (chooseAuditor && !auditor) showToast(missing);
    else if (await save()) commit?.(auditor?.id);
  };
  const pass = async () => {
    if (!(await save())) return;
    let isSigned = false;
    const ask = async () => {
      isSigned = (await needsSignature?.()) === true;
    };
    if (needsSignature && !(await loadChoices(ask))) return;
    if (isSigned) {
      navigation.navigate("JournalSignature", { cb: (address: string) => audit?.(true, address) });
    } else audit?.(true);
  };
  const refuse = async () => {
    if (!page.current?.isWritten() || (await save())) audit?.(false);
  };

  if (audit) {
    return (
      <FootButtons>
        <CustomButtonBorder text="不通过" onPress={refuse} />
        <CustomButton text="通过" onPress={pass} />
      </FootButtons>
    );
  }
  if (!commit) return null;
  return (
    <>
      {chooseAuditor && (
        <PanelSelect
          title="审核人"
          value={auditor?.name}
          onPress={() => chooseAuditor(auditor, setAuditor)}
        />
      )}
      <FootButtons>
        <CustomButton text="提交" onPress={submit} />
      </FootButtons>
    </>
  );
}
