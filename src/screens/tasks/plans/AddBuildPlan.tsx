/*
 * Loads the starting fields of a plan, blank ones or those of the plan under id, then lets them be
 * edited and sent. The outer component settles the project, the maker and the initial fields, and
 * PlanForm is mounted once these are there. The title and the dates are not typed but follow from
 * type, year, month and week, so a change of year or month goes through changeMonth to keep the
 * week valid. On submit the fields are checked, shaped by toInput and sent as a create or a
 * modify, and the screen goes back after success.
 */
import { useEffect, useRef } from "react";
import { ActionSheet, type ActionSheetRef } from "@/components/chrome";
import { PanelFormRow } from "@/components/detail";
import {
  PanelButton,
  PanelDivider,
  PanelInput,
  PanelSelect,
  PanelTextArea,
} from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { FileRows } from "@/components/media";
import { AddLine, FormScroll, passes } from "@/components/record";
import { DeletedView } from "@/components/record/DeletedView";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { AppError } from "@/core/config/ErrorCode";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { readMemberId } from "@/core/session/scope";
import { getListLabel } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import plansStore, { type PlanInput } from "./BuildPlansStore";
import { fromPlan, newPlan, type PlanFields, toInput } from "./planFields";
import { isCount, PlanType, planTitle, weekName, weeksOf } from "./planPeriod";
import { UnitTaskRows } from "./UnitTaskRows";

/** Sets out what a builder is to do in a week or a month. */
export default function AddBuildPlan({ navigation, params }: ScreenProps<"AddBuildPlan">) {
  const { id, projectId = "", planType = "Week", title = "新建计划" } = params;
  // Either one is enough: a plan read by id brings its own project, while a new plan needs
  // projectId from the caller.
  const isKnown = Boolean(id || projectId);
  const { data, frame } = useLoad(async () => {
    if (!id) {
      // With neither id nor projectId nothing is thrown below, because the effect shows its own
      // toast and leaves the screen.
      const buildPersonId = projectId ? await readMemberId(projectId) : undefined;
      // Before the whole plan is written in vain.
      if (isKnown && !buildPersonId) throw new AppError("您不在当前项目中，无法进行此操作");
      return { projectId, buildPersonId, initial: newPlan(planType) };
    }
    const plan = await plansStore.getProjectBuildPlan(id);
    // Null data is what brings up DeletedView instead of the form.
    if (!plan) return null;
    // An edit sends the maker stored with the plan again, not the member who is editing now.
    const buildPersonId = plan.buildPerson?.memberId ?? undefined;
    // The plan's own project comes before the param, which may be empty when the screen is opened
    // by id.
    return { projectId: plan.project?.id ?? projectId, buildPersonId, initial: fromPlan(plan) };
  });
  useEffect(() => {
    // Writes the title back into the params, so that the default above also counts there when the
    // caller gave none.
    navigation.setParams({ title });
    if (isKnown) return;
    showToast("项目参数错误");
    navigation.goBack();
  }, [navigation, title, isKnown]);
  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <PlanForm navigation={navigation} id={id} {...data} />
      ) : (
        <DeletedView text="该计划已被删除" />
      )}
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  id?: string;
  projectId: string;
  /** The member who makes the plan. */
  buildPersonId?: string;
  initial: PlanFields;
}

function PlanForm({ navigation, id, projectId, buildPersonId, initial }: Props) {
  // initial must be complete by now, which is why the loading is done in the parent and not here.
  const [form, change] = useForm(navigation, initial);
  // findSent lets the store look for a plan that a former try has already made, so that a repeated
  // submit need not make a second one.
  const store = useSendOnce<PlanInput>(({ sent }) => plansStore.findSent(sent));
  const sheet = useRef<ActionSheetRef>(null);
  const isWeekly = form.type === "Week";
  // Year and month are text and may be blank while being typed. There are no weeks then, and the
  // sheet offers just the cancel option.
  const weeks = form.year && form.month ? weeksOf(Number(form.year), Number(form.month)) : [];

  /** The chosen week may be one that the new month doesn't have. */
  const changeMonth = (fields: { year?: string; month?: string }) =>
    change((now) => {
      // The new field is laid over the current ones before counting. With week 5 of April 2024
      // chosen, a change to March, which has 4 weeks, gives week 4. While year or month is blank
      // the week stays as it is.
      const { year, month } = { ...now, ...fields };
      const count = year && month ? weeksOf(Number(year), Number(month)).length : now.week;
      return { ...fields, week: Math.min(now.week, count) };
    });
  const chooseBuilder = () =>
    navigation.push("SelectOrganization", {
      projectId,
      orgType: "CON",
      orgIds: form.buildOrg ? [form.buildOrg.id] : [],
      // Confirming with nothing chosen leaves the former builder in place.
      confirm: ([org]) => {
        if (org) change({ buildOrg: { id: org.id ?? "", name: org.companyName ?? "" } });
      },
    });
  const addUnit = () => {
    // The builder comes first: no unit project can be added to the form until one is chosen.
    if (!form.buildOrg) return showToast("请先选择施工单位");
    change(({ unitTasks }) => ({ unitTasks: [...unitTasks, { itemList: [] }] }));
  };

  const submit = async () => {
    const isComplete = passes([
      // A half-typed year would be taken for one of the last century.
      [form.year.length < 4, "请输入年份"],
      [!form.month, "请输入月"],
      [!form.buildOrg, "请选择施工单位"],
      [form.unitTasks.length === 0, "请填写任务列表"],
    ]);
    if (!isComplete) return;
    // projectId is left out here because the modify call goes without it; the create call and the
    // search for a sent plan add it themselves.
    const plan = { ...toInput(form), buildPersonId };
    // Given the id of a stored plan this modifies that plan, otherwise it creates one. An edit
    // starts with the id from the params.
    const send = (stored?: string): Promise<object> =>
      stored
        ? plansStore.projectBuildPlanModify({ ...plan, id: stored })
        : plansStore.projectBuildPlanCreate({ ...plan, projectId });
    // A falsy answer keeps the screen open with the fields as typed, without a success toast.
    if (!(await store({ ...plan, projectId }, send, id))) return;
    showToast(id ? "编辑成功" : "创建成功");
    navigation.goBack();
  };

  return (
    <>
      <FormScroll>
        <PanelFormRow label="计划类型" value={getListLabel(form.type, PlanType)} />
        <PanelInput
          title="年份"
          numeric
          placeholder="请输入年份"
          value={form.year}
          onChangeText={(year) => isCount(year, 9999) && changeMonth({ year })}
        />
        <PanelInput
          title="月份"
          numeric
          placeholder="请输入月份"
          value={form.month}
          onChangeText={(month) => isCount(month, 12) && changeMonth({ month })}
        />
        {isWeekly && (
          <PanelSelect
            title="周"
            value={`第${form.week}周`}
            onPress={() => sheet.current?.show()}
          />
        )}
        <PanelFormRow label="计划标题" value={planTitle(form)} />
        <PanelSelect
          title="施工单位"
          required
          value={form.buildOrg?.name}
          onPress={chooseBuilder}
        />
        <PanelDivider />
        {form.unitTasks.map((unitTask, index) => (
          <UnitTaskRows
            key={String(index)}
            projectId={projectId}
            unitTask={unitTask}
            onChange={(next) =>
              change(({ unitTasks }) => ({
                unitTasks: unitTasks.map((now, at) =>
                  at === index ? { ...now, ...next(now) } : now,
                ),
              }))
            }
            onDelete={() =>
              change(({ unitTasks }) => ({ unitTasks: unitTasks.filter((_, at) => at !== index) }))
            }
          />
        ))}
        <AddLine text="添加单位工程" onPress={addUnit} />
        <PanelDivider />
        <PanelTextArea
          title="备注"
          placeholder="请输入计划备注信息"
          value={form.remark}
          onChangeText={(remark) => change({ remark })}
        />
        <FileRows
          files={form.files}
          change={(next) => change(({ files }) => ({ files: next(files) }))}
        />
      </FormScroll>
      <PanelButton btnText="提交" onSubmit={submit} />
      <ActionSheet
        ref={sheet}
        title="请选择"
        options={[...weeks.map(({ num }) => weekName(num)), "取消"]}
        cancelIndex={weeks.length}
        onPress={(index) => {
          // The cancel option stands after the weeks, so its index finds nothing here: with 4
          // weeks, 0 to 3 are weeks and 4 is cancel.
          const week = weeks[index]?.num;
          if (week) change({ week });
        }}
      />
    </>
  );
}
