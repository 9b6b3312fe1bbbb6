/*
 * Edits a company's details as one form and saves them together from the header action. Loading
 * opens the form with the company's values, rows change only the local copy, and saving sends the
 * whole form before returning to the company page. Required texts are guarded while typing,
 * whereas the email is checked on saving, since a half-typed address would always fail.
 */
import { useHeaderAction } from "@/components/chrome";
import { PanelInput } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { FormScroll, passes, useRequest } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { validateEmail } from "@/core/utils/validators";
import { showToast } from "@/platform/toast";
import { CompanyRows } from "./CompanyRows";
import companyStore from "./CompanyStore";
import { type CompanyText, companyFormOf, emptyCompany } from "./companyForm";

/** What a company can't do without. */
const needed: Partial<Record<CompanyText, string>> = {
  name: "企业名称有误",
  address: "请填写详细地址",
};

/** A company's basic information, saved as a whole. */
export default function CompanyInfo({ navigation, params }: ScreenProps<"CompanyInfo">) {
  const { companyId } = params;
  const [form, change, open] = useForm(navigation, emptyCompany);
  const request = useRequest();
  const write = useWrite();
  const { data, frame } = useLoad(async () => {
    const company = await companyStore.getCompany(companyId);
    open(companyFormOf(company));
    return company;
  });

  const save = async () => {
    // Nothing is sent before the company has loaded, or the empty starting form would overwrite
    // its details. The email may be left empty, but otherwise must be valid.
    if (!data || !passes([[form.email && !validateEmail(form.email), "邮箱格式有误"]])) return;
    // The route's id comes last and wins over any id in the form.
    const send = () => companyStore.updateCompany({ ...form, id: companyId });
    if (!(await write(send))) return;
    showToast("保存成功");
    navigation.navigate("MyCompany");
  };
  useHeaderAction(navigation, "确定", save);

  // Blank text in a needed field is refused with its warning and never reaches the form: deleting
  // the last letter of the name leaves that letter in place. Other fields take any text.
  const changeText = (field: CompanyText, text: string) => {
    const warning = needed[field];
    if (!warning || passes([[text.trim() === "", warning]])) change({ [field]: text });
  };
  return (
    <TimeLoadingForPage {...frame}>
      <FormScroll>
        <CompanyRows
          navigation={navigation}
          form={form}
          renderText={(title, field) => (
            <PanelInput
              title={title}
              placeholder={field === "name" ? "请填写企业名称" : "请输入"}
              value={form[field]}
              onChangeText={(text) => changeText(field, text)}
            />
          )}
          onChange={change}
          onLogo={async (upload) => {
            // The logo is uploaded at once, but only its URL enters the form; the company itself
            // changes with the next save. A failed upload leaves the old logo.
            const stored = await request.ask(upload);
            if (stored) change({ logo: stored.url });
          }}
        />
      </FormScroll>
    </TimeLoadingForPage>
  );
}
