import { StyleSheet } from "react-native";
import { CustomText, FontIcon, SmallPressable } from "@/components/basic";
import { useHeaderAction, useTitle } from "@/components/chrome";
import contacts from "@/components/contacts/ContactBaseStore";
import {
  PanelDatetime,
  PanelInput,
  PanelOption,
  PanelSelect,
  PanelSwitch,
  PanelTextArea,
  PanelTitle,
} from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { useLoad } from "@/components/loading";
import { fireTypeMap, promotionTypeMap } from "@/components/maps";
import { Professional } from "@/components/maps/staff";
import { FormPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useDeletion } from "@/components/record/useDeletion";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import createStaff from "./CreateStaffStore";
import { newStaffOf, plannedPromotion, type StaffForm, staffChecks } from "./staffForm";

interface Form extends StaffForm {
  departmentName: string;
}

const isPending = ({ promotionType }: StaffForm) => promotionType === "NotYetPromotion";

/** With the end of the probation worked out anew. */
const withPlan = (form: StaffForm): StaffForm => ({
  ...form,
  planPromotionDate: form.entryDate && plannedPromotion(form.entryDate, form.trialPeriod),
});

/** One person of a company's staff. */
export default function CreateCompanyStaff({
  navigation,
  params,
}: ScreenProps<"CreateCompanyStaff">) {
  const { staff, department, manageDeptIds } = params;
  const staffId = staff?.id;
  const [{ departmentName, ...form }, change, open] = useForm<Form>(
    navigation,
    {
      companyId: appStore.companyId,
      deptId: department?.id ?? "",
      departmentName: department?.name ?? "",
      name: "",
      mobile: "",
      isShowMobile: true,
    },
    { isOfCompany: true },
  );
  const text = textsOf<StaffForm>(form, change);
  const store = useSendOnce<StaffForm>(
    async ({ sent }) =>
      alike(await contacts.searchCompanyStaffs(sent.name ?? "", {}), sent, ["mobile"]),
    { text: "操作中" },
  );

  const { data, frame } = useLoad(async () => {
    if (!staffId) return true;
    const { department: own, ...record } = await createStaff.getCompanyStaff(staffId);
    const promotionType = record.promotionType || "NotYetPromotion";
    const place = { deptId: own?.id ?? "", departmentName: own?.name ?? "" };
    open({ ...record, id: staffId, promotionType, ...place });
    return true;
  });

  useTitle(staffId ? "编辑员工" : "添加员工");
  const remove = useDeletion(() => createStaff.staffDelete(staffId ?? ""), {
    question: "确定删除该员工吗？",
    toast: "删除成功",
  });
  useHeaderAction(navigation, staffId && data ? "删除" : null, remove);

  const chooseDepartment = () =>
    navigation.navigate("RadioCompanyContact", {
      type: "dept",
      companyId: form.companyId ?? undefined,
      manageDeptIds,
      deptValue: form.deptId ? [{ id: form.deptId }] : [],
      confirm: ([chosen]) => {
        if (chosen) change({ deptId: chosen.id, departmentName: chosen.name ?? "" });
      },
    });
  const openPhoneBook = () =>
    navigation.navigate("ContactForSystem", {
      selected: (number, name) => {
        change({ mobile: number.replace(/\D/g, ""), name });
      },
    });

  const save = async () => {
    if (!passes(staffChecks(form))) return;
    const send = (stored?: string): Promise<object> =>
      stored
        ? createStaff.staffEdit({ ...form, id: stored })
        : createStaff.staffCreate(newStaffOf(form));
    if (!(await store(form, send, staffId))) return;
    showToast(staffId ? "编辑成功" : "操作成功");
    navigation.goBack();
  };

  const probation = !staffId && (
    <>
      <PanelInput
        title="试用期(月)"
        placeholder="请输入"
        numeric="int"
        maxLength={3}
        value={form.trialPeriod}
        onChangeText={(text) => {
          const next = { ...form, trialPeriod: text ? Number(text) : null };
          change(next.entryDate ? withPlan(next) : next);
        }}
      />
      <PanelOption
        title="转正状态"
        pageTitle="选择转正状态"
        required
        options={promotionTypeMap}
        value={form.promotionType}
        onChoose={(promotionType) =>
          change((now) => {
            const next = { ...now, promotionType };
            return isPending(next) && next.entryDate ? withPlan(next) : next;
          })
        }
      />
      {form.promotionType !== "NoPromotion" && (
        <>
          <PanelDatetime
            title="计划转正日期"
            mode="date"
            allowClear
            value={form.planPromotionDate}
            onSelect={(planPromotionDate) => change({ planPromotionDate })}
          />
          <PanelDatetime
            title="实际转正日期"
            mode="date"
            allowClear
            required={form.promotionType === "Promotion"}
            value={form.promotionDate}
            onSelect={(promotionDate) => change({ promotionDate })}
          />
        </>
      )}
    </>
  );

  return (
    <FormPage frame={frame} btnText="保存" onSubmit={save}>
      <PanelTitle text="基本信息" />
      <PanelInput
        title="姓名"
        required
        placeholder="请输入"
        {...text("name")}
        afterEle={
          !staffId && (
            <SmallPressable style={styles.phoneBook} onPress={openPhoneBook}>
              <FontIcon name="tongxunlu" size={getPixel(16)} color={colors.accent} />
              <CustomText selectable={false} style={rowStyles.link}>
                通讯录
              </CustomText>
            </SmallPressable>
          )
        }
      />
      <PanelInput title="员工编号" placeholder="请输入员工编号" {...text("code")} />
      <PanelInput
        title="手机号码"
        required
        placeholder="请输入"
        numeric
        editable={!staffId}
        value={form.mobile}
        onChangeText={(text) => change({ mobile: text.replace(/\D/g, "") })}
      />
      <PanelSwitch
        label="号码隐藏"
        value={form.isShowMobile === false}
        onPress={(isHidden) => change({ isShowMobile: !isHidden })}
      />
      <PanelTitle text="在职信息" />
      <PanelOption
        title="员工类型"
        pageTitle="选择员工类型"
        options={fireTypeMap}
        value={form.fireType}
        onChoose={(fireType) => change({ fireType })}
      />
      <PanelDatetime
        title="入职时间"
        required
        mode="date"
        placeholder="请选择入职时间"
        value={form.entryDate}
        onSelect={(entryDate) => {
          const next = { ...form, entryDate };
          change(isPending(next) && entryDate ? withPlan(next) : next);
        }}
      />
      {probation}
      <PanelSelect title="部门" required value={departmentName} onPress={chooseDepartment} />
      <PanelInput title="职位" placeholder="请输入员工职位" {...text("position")} />
      <PanelOption
        title="职称"
        pageTitle="选择职称"
        placeholder="请选择职称"
        options={Professional}
        value={form.professional}
        onChoose={(professional) => change({ professional })}
      />
      <PanelInput title="工作地点" placeholder="请输入" {...text("workSite")} />
      <PanelTextArea title="备注" placeholder="请输入" {...text("remark")} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  phoneBook: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(4),
    marginLeft: getPixel(12),
  },
});
