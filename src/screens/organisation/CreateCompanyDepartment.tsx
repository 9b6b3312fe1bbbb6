/*
 * Creates a department, branch or office, or edits one when the params carry a deptId. Editing
 * first loads the record into the form; creating starts from the given parent. Saving checks the
 * input, sends the main fields through useSendOnce and then, for an existing department whose
 * manager changed, sends the manager in a second request. Because those two can succeed
 * separately, the manager known to the back end is kept in its own state beside the form.
 */
import { useState } from "react";
import { useTitle } from "@/components/chrome";
import contacts from "@/components/contacts/ContactBaseStore";
import { PanelInput, PanelOption, PanelRadio, PanelSelect, yesOrNo } from "@/components/form";
import { useLoad } from "@/components/loading";
import { FormPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { useWrite } from "@/components/record/useWrite";
import { AppError, toSystemError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { showToast } from "@/platform/toast";
import createDepartment from "./CreateDepartmentStore";

const departmentTypes = [
  { value: "Dept", label: "部门" },
  { value: "Branch", label: "分公司" },
  { value: "Office", label: "办事处" },
];

/**
 * The pair that the pickers and the form exchange: the id is sent, the name is displayed. An empty
 * id means nothing is chosen.
 */
interface Named {
  id: string;
  name: string;
}

/**
 * Coordinates are held as text, in the form in which the loaded record fills them.
 */
interface Place {
  address: string;
  latitude: string;
  longitude: string;
  remark: string;
}

/**
 * The type and the location are optional and stay undefined until chosen, whereas the named pairs
 * always exist and use an empty id instead.
 */
interface Form {
  name: string;
  parent: Named;
  /** Whoever heads the department. */
  manager: Named;
  isIndependent: boolean;
  deptType?: string;
  location?: Place;
}

const nobody: Named = { id: "", name: "" };
/**
 * Accepts a missing record or null fields and always gives strings, so callers can test the id for
 * emptiness and bind the name to an input.
 */
const named = (record?: { id?: string | null; name?: string | null } | null): Named => ({
  id: record?.id ?? "",
  name: record?.name ?? "",
});

/** One department, branch or office of a company. */
export default function CreateCompanyDepartment({
  navigation,
  params,
}: ScreenProps<"CreateCompanyDepartment">) {
  const { deptId, parent, manageDeptIds } = params;
  const { companyId } = appStore;
  const companyName = appStore.company.name ?? "";
  // A parent handed over in the params is filled in from the start; without one the empty id makes
  // save ask for it.
  const [form, change, open] = useForm<Form>(
    navigation,
    {
      name: "",
      parent: named(parent),
      manager: nobody,
      isIndependent: false,
    },
    { isOfCompany: true },
  );
  /** Whoever heads it as far as the back end knows. */
  const [manager, setManager] = useState(nobody);
  const store = useSendOnce<{ name: string; parentId: string }>(
    async ({ sent }) => {
      // Looks below the parent that was sent, not the one now in the form, which may have changed
      // since. The name is the only field compared.
      const [above] = await contacts.getCompanyDepartments({ companyId, deptId: sent.parentId });
      return alike(itemsOf(above?.directChildren), sent, ["name"]);
    },
    { text: "操作中" },
  );
  const write = useWrite();

  const { data: _, frame } = useLoad(async () => {
    // A new department has nothing to read, so the initial form stands.
    if (!deptId) return true;
    const own = await createDepartment.getDeptById(deptId, companyId);
    const place = own.location;
    const read: Form = {
      name: own.name ?? "",
      // "0" stands for the company itself, which isn't a department with a name of its own.
      parent: own.parentId === "0" ? { id: "0", name: companyName } : named(own.parent),
      manager: named(own.manager),
      isIndependent: own.isIndependent ?? false,
      deptType: own.deptType ?? undefined,
      location: place
        ? {
            address: place.address ?? "",
            latitude: place.latitude ?? "",
            longitude: place.longitude ?? "",
            remark: place.remark ?? "",
          }
        : undefined,
    };
    // Form and manager are filled from the same record, so their manager ids are equal until the
    // user picks another, and an untouched manager causes no second request.
    open(read);
    setManager(read.manager);
    return true;
  });

  useTitle(deptId ? "编辑组织" : "添加组织");

  // The current parent is preselected only while editing. The department's own id goes along as
  // disabledNextIds, and confirm still turns that id down, since a department can't be its own
  // parent. Confirming nothing keeps the old parent, as one is required.
  const chooseParent = () =>
    navigation.navigate("RadioCompanyContact", {
      type: "dept",
      companyId,
      manageDeptIds,
      deptValue: deptId && form.parent.id ? [form.parent] : [],
      disabledNextIds: deptId ? [deptId] : [],
      confirm: ([chosen]) => {
        if (!chosen) showToast("必须选择一个部门");
        else if (chosen.id === deptId) showToast("上级部门不能选择当前部门");
        else change({ parent: named(chosen) });
      },
    });
  const chooseManager = () =>
    navigation.navigate("RadioCompanyContact", {
      type: "staff",
      companyId,
      staffValue: form.manager.id ? [form.manager] : [],
      // Unlike the parent, the manager may be cleared: confirming without a choice gives an empty
      // id, which save then sends if somebody headed the department before.
      confirm: ([chosen]) => change({ manager: named(chosen) }),
    });
  const choosePlace = () =>
    navigation.navigate("GetLocation", {
      location: form.location,
      // The picker gives numbers, which are turned into text to match Place; latitude 30.5 becomes
      // "30.5".
      onSelect: (place) =>
        change({
          location: {
            address: place.address,
            latitude: String(place.latitude),
            longitude: String(place.longitude),
            remark: place.remark ?? "",
          },
        }),
    });

  /** Alone, so that nothing else is lost when the back end won't have it. */
  const saveManager = async (id: string) => {
    // The department is addressed by the parent just saved, so this has to run after the main
    // fields have been stored.
    const at = { companyId, deptId: id, parentId: form.parent.id };
    const isSaved = await write(() => createDepartment.managerEdit(at, form.manager.id));
    if (!isSaved) {
      // The other fields are stored by now, so the form is reopened with them and the manager that
      // the back end still has, and the user's choice is then laid over it. In the reverse order,
      // reopening would wipe out that choice.
      open({ ...form, manager }, true);
      change(form);
    }
    return isSaved;
  };
  const save = async () => {
    // Each pair holds a condition that blocks the save and its message. A name made of blanks
    // counts as missing.
    if (
      !passes([
        [!form.name.trim(), "请填写完整信息"],
        [!form.parent.id, "请选择上级部门"],
      ])
    )
      return;
    const { name, isIndependent, deptType, location } = form;
    // The manager is left out here because it has a request of its own.
    const sent = { companyId, name, parentId: form.parent.id, isIndependent, deptType, location };
    // An id means that the record exists and is edited; without one it is created. The id is
    // handed in by the caller instead of read from deptId, so one function serves both cases.
    const send = (stored?: string): Promise<object> =>
      stored
        ? createDepartment.departmentEdit({ ...sent, deptId: stored })
        : createDepartment.departmentCreate(sent);
    const sendNamed = (stored?: string) =>
      send(stored).catch((failure) => {
        // Only a duplicate name gets a clearer message, with its code kept; other failures are
        // thrown on unchanged.
        const { code } = toSystemError(failure);
        throw code === "NAME_DUPLICATE" ? new AppError("名称重复", code) : failure;
      });
    // The order matters: the main fields go first, and a failure there leaves the manager
    // untouched and the page open.
    if (!(await store(sent, sendNamed, deptId))) return;
    // A new department skips this, as its form shows no manager. If the manager fails, the page
    // stays open with no success toast, though the other fields are already stored.
    if (deptId && form.manager.id !== manager.id && !(await saveManager(deptId))) return;
    showToast(deptId ? "更新成功" : "创建成功");
    navigation.goBack();
  };

  // The manager row appears only while editing, which matches save: a manager is sent only for a
  // department that already has an id.
  return (
    <FormPage frame={frame} btnText="保存" onSubmit={save}>
      <PanelInput
        title="组织名称"
        required
        placeholder="必填"
        value={form.name}
        onChangeText={(name) => change({ name })}
      />
      <PanelSelect title="上级部门" required value={form.parent.name} onPress={chooseParent} />
      {deptId && (
        <PanelSelect title="部门负责人" value={form.manager.name} onPress={chooseManager} />
      )}
      <PanelOption
        title="组织类型"
        options={departmentTypes}
        value={form.deptType}
        onChoose={(deptType) => change({ deptType })}
      />
      <PanelRadio
        title="独立经营单位"
        radioOptions={yesOrNo}
        value={form.isIndependent}
        change={(isIndependent) => change({ isIndependent })}
      />
      <PanelSelect title="所在地" value={form.location?.address} onPress={choosePlace} />
    </FormPage>
  );
}
