/*
 * Edits one certificate and hands it back through params.onOk, without a mutation of its own. The
 * form starts from blanks overlaid with the certificate passed in, and inputs, type choice and
 * pictures all write to it through change. Submitting checks the required fields, calls onOk and
 * then goes back. With isSpecial the page also asks for a certificate type and a kind of work.
 */
import { useTitle } from "@/components/chrome";
import { PanelDatetime, PanelInput, PanelSelect } from "@/components/form";
import { SpecialPersonCertificateTypeMap } from "@/components/maps";
import { PanelInputImage, type UploadItem } from "@/components/media";
import { EditorPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getListLabel } from "@/core/utils/lists";
import type { Certificate } from "./personForms";

const newCertificate: Certificate = {
  certificateName: "",
  certificateCode: "",
  certificateDate: null,
  certificatePics: [],
  remark: "",
};

interface Props {
  screen: ScreenProps<"CreateSpecialCertificate" | "CreateBuildCertificate">;
  /** Certificates for dangerous work also say for which. */
  isSpecial?: boolean;
}

/** One certificate, handed back to the form of the person who holds it. */
export function CertificatePage({ screen, isSpecial = false }: Props) {
  const { navigation, params } = screen;
  // Any certificate in the params means editing, even one with blank fields. The flag sets the
  // title and is passed on to onOk.
  const isEdit = params.cer !== undefined;
  // Later spreads win, so a passed certificate overrides the blanks, including with fields that
  // are null. Spreading false adds nothing, so a new ordinary certificate gets no certificateType
  // or taskType key at all.
  const [cer, change] = useForm<Certificate>(navigation, {
    ...newCertificate,
    ...(isSpecial && { certificateType: "", taskType: "" }),
    ...params.cer,
  });
  useTitle(isEdit ? "编辑证书" : "新增证书");
  // Works from the form as it is when the change is applied and not from the rendered one, so
  // photos that arrive shortly after each other do not overwrite one another. A null list counts
  // as empty.
  const changePictures = (next: (all: UploadItem[]) => UploadItem[]) =>
    change((now) => ({ certificatePics: next(now.certificatePics ?? []) }));

  const chooseType = () =>
    navigation.navigate("CommonPage", {
      title: "证书类型",
      type: "selectSingleType",
      datasource: SpecialPersonCertificateTypeMap,
      // Only the value is kept; the label shown in the row is looked up from it again.
      onPress: ({ value }: { value: string }) => change({ certificateType: value }),
    });
  const submit = () => {
    // Each pair holds a condition that must not be true and the message for it. Without isSpecial
    // the first two are false and cannot block. A code or name made of spaces fails because of
    // trim, but what is handed back is not trimmed.
    const isComplete = passes([
      [isSpecial && !cer.certificateType, "请选择证书类型"],
      [isSpecial && !cer.taskType, "请输入作业种类"],
      [!cer.certificateCode?.trim(), "请输入证书编号"],
      [!cer.certificateName?.trim(), "请输入证书名称"],
    ]);
    if (!isComplete) return;
    // Called before going back, so the person's form has the certificate when it shows again.
    params.onOk({ cer, isEdit });
    navigation.goBack();
  };
  const text = textsOf(cer, change);
  return (
    <EditorPage text="确定" onSubmit={submit}>
      {isSpecial && (
        <>
          <PanelSelect
            title="证书类型"
            required
            value={getListLabel(cer.certificateType, SpecialPersonCertificateTypeMap)}
            onPress={chooseType}
          />
          <PanelInput title="作业种类" required placeholder="请输入" {...text("taskType")} />
        </>
      )}
      <PanelInput title="证书编号" required placeholder="请输入" {...text("certificateCode")} />
      <PanelInput title="证书名称" required placeholder="请输入" {...text("certificateName")} />
      <PanelDatetime
        title="证书有效期"
        mode="date"
        value={cer.certificateDate}
        onSelect={(certificateDate) => change({ certificateDate })}
      />
      <PanelInputImage
        title="其他说明"
        placeholder="请输入"
        inputValue={cer.remark}
        inputChange={(remark) => change({ remark })}
        imageList={cer.certificatePics}
        pushPhoto={(photo) => changePictures((all) => [...all, photo])}
        deletePhoto={(index) => changePictures((all) => all.filter((_, at) => at !== index))}
      />
    </EditorPage>
  );
}
