import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { PanelButton, PanelDatetime, PanelInput, PanelSelect } from "@/components/form";
import { FormScroll, passes } from "@/components/record";
import type { FindAlike } from "@/components/record/sendOnce";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { type EventName, emit } from "@/core/utils/events";
import { isBackwards } from "@/core/utils/periods";
import type { Certificate } from "./personForms";

/** What the forms of both kinds of people hold alike. */
interface PersonFields {
  name?: string | null;
  mobile?: string | null;
  buildOrgId?: string | null;
  inDate?: string | null;
  outDate?: string | null;
  certificates?: Certificate[];
}

interface Props<F> {
  navigation: Navigation;
  projectId: string;
  initial: F;
  builderName?: string | null;
  mobileRequired?: boolean;
  /** What must hold beyond a name and a builder. */
  checks?: (form: F) => readonly [missing: unknown, message: string][];
  /** Of somebody who is changed. */
  id?: string;
  /** Those who have the name of somebody new. */
  find: (form: F) => ReturnType<FindAlike<F>>;
  save: (form: F, id?: string) => Promise<object>;
  event: EventName;
  cb?: () => void;
  children: (form: F, change: (fields: Partial<F>) => void) => PersonRows;
}

interface PersonRows {
  afterMobile?: ReactNode;
  afterBuilder: ReactNode;
}

/** Somebody of the builders' people, while they are entered or changed. */
export function PersonForm<F extends PersonFields>(props: Props<F>) {
  const { navigation, projectId, children, save, event, cb } = props;
  const [form, change] = useForm(navigation, props.initial);
  const [builderName, setBuilderName] = useState(props.builderName);
  const store = useSendOnce<F>(({ sent }) => props.find(sent), {
    reload: () => {
      emit(event);
      cb?.();
    },
  });
  const changeCommon = (fields: PersonFields) => change((now) => ({ ...now, ...fields }));

  const chooseBuilder = () =>
    navigation.push("SelectOrganization", {
      projectId,
      orgType: "CON",
      orgIds: form.buildOrgId ? [form.buildOrgId] : [],
      confirm: ([builder]) => {
        if (!builder) return;
        changeCommon({ buildOrgId: builder.id });
        setBuilderName(builder.companyName);
      },
    });
  const submit = async () => {
    const isComplete = passes([
      [!form.name, "请输入姓名"],
      [!form.buildOrgId, "请选择施工单位"],
      ...(props.checks?.(form) ?? []),
      [isBackwards(form.inDate, form.outDate), "退场时间不能早于进场时间"],
    ]);
    if (!isComplete || !(await store(form, (id) => save(form, id), props.id))) return;
    navigation.goBack();
    emit(event);
    cb?.();
  };
  const { afterMobile, afterBuilder } = children(form, change);
  return (
    <View style={styles.page}>
      <FormScroll>
        <PanelInput
          title="姓名"
          required
          placeholder="请输入"
          value={form.name}
          onChangeText={(name) => changeCommon({ name })}
        />
        <PanelInput
          title="手机号"
          required={props.mobileRequired}
          keyboardType="number-pad"
          placeholder="请输入"
          value={form.mobile}
          onChangeText={(mobile) => changeCommon({ mobile: mobile?.replace(/\D/g, "") })}
        />
        {afterMobile}
        <PanelSelect title="施工单位" required value={builderName} onPress={chooseBuilder} />
        {afterBuilder}
      </FormScroll>
      <PanelButton btnText="提交" onSubmit={submit} />
    </View>
  );
}

interface DatesProps {
  form: PersonFields;
  change: (fields: Pick<PersonFields, "inDate" | "outDate">) => void;
}

/** When somebody came to the site, and left it. */
export const SiteDates = ({ form, change }: DatesProps) => (
  <>
    <PanelDatetime
      title="进场时间"
      mode="date"
      value={form.inDate}
      onSelect={(inDate) => change({ inDate })}
    />
    <PanelDatetime
      title="退场时间"
      mode="date"
      lowerLimit={form.inDate || undefined}
      value={form.outDate}
      onSelect={(outDate) => change({ outDate })}
    />
  </>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
