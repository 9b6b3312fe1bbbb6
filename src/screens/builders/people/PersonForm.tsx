/*
 * Loads one person by id, or nobody when there is no id, and lets the user fill in the form for
 * them. PersonForm reads the person and sets the title, then hands the result to Fields, which
 * holds the form, checks it on submit, saves it and goes back. What differs between kinds of
 * people comes in through the props: how to read, find and save, further checks, and the rows
 * placed between the common ones. SiteDates is a pair of date rows that callers can put among
 * those.
 */
import type { ReactNode } from "react";
import { useTitle } from "@/components/chrome";
import { PanelDatetime, PanelInput, PanelSelect } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { FormPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { Navigation } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { isBackwards } from "@/core/utils/periods";
import type { Certificate } from "./personForms";

/** What the forms of both kinds of people hold alike. */
interface PersonFields {
  name?: string | null;
  /**
   * Typing keeps digits only, so "12-3 4" is held as "1234".
   */
  mobile?: string | null;
  buildOrgId?: string | null;
  /**
   * Only shown in the builder row; the check on submit looks at buildOrgId.
   */
  builderName?: string | null;
  inDate?: string | null;
  outDate?: string | null;
  certificates?: Certificate[];
}

interface Listed {
  id: string | null;
  name: string | null;
}

interface Props<P, F> {
  navigation: Navigation;
  /** Somebody with an id is changed. */
  params: { id?: string; projectId?: string; cb?: () => void };
  /** What people of the kind are called. */
  kind: string;
  read: (id: string) => Promise<P | null>;
  /** What the form begins with; nobody is read for somebody new. */
  toForm: (person?: P | null) => F;
  /**
   * Looks people up by project and name. Fields compares the outcome with the form that was sent,
   * by name alone.
   */
  find: (query: { projectId: string; name?: string | null }) => Promise<readonly Listed[]>;
  /**
   * The id comes through the callback given to the sender, not straight from the route params, and
   * is undefined for somebody new.
   */
  save: (form: F, projectId: string, id?: string) => Promise<object>;
  mobileRequired?: boolean;
  /** What must hold beyond a name and a builder. */
  checks?: (form: F) => readonly [missing: unknown, message: string][];
  /**
   * A function rather than elements: it gets the current form and its setter on each render, and
   * returns the rows for two fixed places.
   */
  children: (form: F, change: (fields: Partial<F>) => void) => PersonRows;
}

interface PersonRows {
  afterMobile?: ReactNode;
  afterBuilder: ReactNode;
}

/** Enters or changes somebody of the builders' people. */
export function PersonForm<P extends object, F extends PersonFields>(props: Props<P, F>) {
  const { kind, read } = props;
  const { id } = props.params;
  // Without an id no request is made and the data is null, which toForm must turn into an empty
  // form.
  const { data, frame } = useLoad(async () => (id ? read(id) : null));
  useTitle(`${id ? "编辑" : "新增"}${kind}`);
  return (
    <TimeLoadingForPage {...frame}>
      <Fields {...props} person={data} />
    </TimeLoadingForPage>
  );
}

function Fields<P extends object, F extends PersonFields>(
  props: Props<P, F> & { person?: P | null },
) {
  const { navigation, person, children, find, save } = props;
  // The default applies only when projectId is undefined; an empty string would be kept.
  const { id, projectId = appStore.projectId, cb } = props.params;
  const [form, change] = useForm(navigation, props.toForm(person));
  const store = useSendOnce<F>(
    async ({ sent }) => alike(await find({ projectId, name: sent.name }), sent, ["name"]),
    { reload: cb },
  );
  // Merges into the form as it stands when the update runs, not the one this render saw. Other
  // fields therefore survive when a builder is confirmed later, from another screen.
  const changeCommon = (fields: PersonFields) => change((now) => ({ ...now, ...fields }));

  const chooseBuilder = () =>
    navigation.push("SelectOrganization", {
      projectId,
      orgType: "CON",
      orgIds: form.buildOrgId ? [form.buildOrgId] : [],
      // Takes the first organization only, and an empty choice leaves the form alone. Id and name
      // are set together so that the row shows the builder whose id is sent.
      confirm: ([builder]) => {
        if (!builder) return;
        changeCommon({ buildOrgId: builder.id, builderName: builder.companyName });
      },
    });
  const submit = async () => {
    // Each pair is a condition that is truthy when something is wrong, and its message. A name of
    // nothing but spaces is trimmed to "" and counts as missing. The caller's own checks come
    // after name and builder and before the dates.
    const isComplete = passes([
      [!form.name?.trim(), "请输入姓名"],
      [!form.buildOrgId, "请选择施工单位"],
      ...(props.checks?.(form) ?? []),
      [isBackwards(form.inDate, form.outDate), "退场时间不能早于进场时间"],
    ]);
    // The order matters: nothing is sent while a check fails, and the page closes only after the
    // sender reports success, so a failed save keeps what was entered.
    if (!isComplete || !(await store(form, (stored) => save(form, projectId, stored), id))) return;
    navigation.goBack();
  };
  const { afterMobile, afterBuilder } = children(form, change);
  return (
    <FormPage btnText="提交" onSubmit={submit}>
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
      <PanelSelect title="施工单位" required value={form.builderName} onPress={chooseBuilder} />
      {afterBuilder}
    </FormPage>
  );
}

/**
 * The second date row takes inDate as its lower limit; an empty or null inDate becomes undefined,
 * which means no limit. Submit checks the order again, because inDate can be moved past an outDate
 * chosen earlier.
 */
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
