/*
 * Edits a company's details field by field, sending each change as soon as it is made. A text row
 * opens a shared input page, whose result is checked against that field's rule and then saved;
 * other rows save through `onChange` directly. The loaded company fills the local form, which is
 * what the rows display. A new logo takes its own path: upload, save, load again.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { PanelSelect } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { passes } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { emit } from "@/core/utils/events";
import { validateEmail } from "@/core/utils/validators";
import { CompanyRows } from "./CompanyRows";
import companyStore from "./CompanyStore";
import { type CompanyForm, type CompanyText, companyFormOf, emptyCompany } from "./companyForm";

const isText = (text: string) => text.trim() !== "";
/**
 * Pairs a check with its warning. A field that isn't listed accepts any text, including an empty
 * one.
 */
const rules: Partial<Record<CompanyText, readonly [(text: string) => boolean, string]>> = {
  name: [isText, "企业名称有误"],
  email: [validateEmail, "邮箱格式有误"],
  address: [isText, "请填写详细地址"],
  code: [isText, "社会信用代码格式有误"],
  desc: [isText, "企业简介格式有误"],
};

/** A company's basic information with a page for each field, which is saved by itself. */
export default function CompanyBaseInfo({ navigation, params }: ScreenProps<"CompanyBaseInfo">) {
  const { companyId } = params;
  const [form, setForm] = useState(emptyCompany);
  const write = useWrite();
  const { reload, frame } = useLoad(async () => {
    const company = await companyStore.getCompany(companyId);
    setForm(companyFormOf(company));
    return company;
  });

  // Only the changed fields go out, so saving an email sends just `email` and `id`. The id is
  // spread last, so no field can replace it.
  const send = (fields: Partial<CompanyForm>) =>
    companyStore.updateCompany({ ...fields, id: companyId });
  const save = (fields: Partial<CompanyForm>) => {
    // The row shows the new value at once, before the server has answered.
    setForm((now) => ({ ...now, ...fields }));
    // `refreshList` is emitted after the request settles, whether it succeeded or failed, so
    // listeners don't reload ahead of the write.
    send(fields)
      .catch(dealSysError)
      .finally(() => emit("refreshList"));
  };
  const enter = (title: string, field: CompanyText) =>
    navigation.navigate("CommonPage", {
      type: "inputSingleType",
      title,
      value: form[field],
      placeholder: "请输入",
      onPress: (text) => {
        // `passes` expects the failing condition, hence the negation. A text of blanks for the
        // name fails `isText` and is never sent.
        const [isRight, warning] = rules[field] ?? [() => true, ""];
        if (passes([[!isRight(text), warning]])) save({ [field]: text });
      },
    });
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        <CompanyRows
          navigation={navigation}
          form={form}
          renderText={(title, field) => (
            <PanelSelect
              title={title}
              placeholder={field === "name" ? "请填写企业名称" : "请输入"}
              value={form[field]}
              onPress={() => enter(title, field)}
            />
          )}
          onChange={save}
          onLogo={async (upload) => {
            // The upload runs inside the write, so both are covered by it. The server is given the
            // storage key; the reload then brings the form the logo as the server returns it.
            await write(async () => send({ logo: (await upload()).key }));
            reload();
          }}
        />
      </ScrollView>
    </TimeLoadingForPage>
  );
}
