/*
 * Fills in one project: a new one, or, when the route carries a `projectId`, one that is loaded
 * first and copied into the form. Fields and pickers write back through `change`; the place,
 * manager and tag pickers do so from the callback they are opened with. On submit the form is
 * checked, turned into what the server takes and sent as a create or an edit. Only then does the
 * page leave itself.
 */
import { useTitle } from "@/components/chrome";
import {
  PanelDatetime,
  PanelInput,
  PanelOption,
  PanelSelect,
  PanelTextArea,
  PanelTitle,
} from "@/components/form";
import { useLoad } from "@/components/loading";
import type { PickedPlace } from "@/components/map";
import { ProjectStatusMap, ProjectTypesMap } from "@/components/maps";
import { PanelInputImage } from "@/components/media";
import { FormPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { showToast } from "@/platform/toast";
import { DepartmentRow } from "../DepartmentRow";
import { named } from "../named";
import projectList, { type NewProject } from "./ProjectListStore";
import {
  fieldsOf,
  managesProjects,
  newProject,
  placeFields,
  projectChecks,
  toChangedProject,
  toNewProject,
} from "./projectForm";

/** Names the map, so that it closes together with the page above it. */
const PICKER = "createProjectKey";

/**
 * Each pair is a form field and its label, shown in this order. `as const` keeps the field names
 * literal, so `form[field]` is typed and a name that the form lacks won't compile.
 */
const dates = [
  ["planStart", "计划开始时间"],
  ["planEnd", "计划结束时间"],
  ["actualStart", "实际开始时间"],
  ["actualEnd", "实际结束时间"],
] as const;

/** A company's project: a new one, or the data of one that is there. */
export default function ProjectForm({
  navigation,
  params,
}: ScreenProps<"CreateProject" | "EditProject">) {
  const { projectId } = params;
  const [form, change, open] = useForm(navigation, newProject(), { isOfCompany: true });
  const text = textsOf(form, change);
  // The lookup searches the list for a project with the name, type and planned start of the one
  // that was sent.
  const store = useSendOnce<NewProject>(({ sent }) => projectList.findSent(sent));
  // Without a `projectId` the load answers null: `project` stays empty and the form keeps the
  // defaults of `newProject`.
  const { data: project, frame } = useLoad(async () => {
    if (!projectId) return null;
    const stored = await projectList.getProjectInformation(projectId);
    // Stored values enter through `open`, apart from `change`, which carries what the user edits.
    open(fieldsOf(stored));
    return stored;
  });
  useTitle(projectId ? "基本信息" : "创建项目");
  // The project's own company goes before the session's, so that an existing project is offered
  // the departments and tags of the company it belongs to.
  const companyId = project?.company?.id ?? appStore.companyId;

  const choosePlace = () => {
    // Choosing a place takes two steps: the map gives coordinates and region code, then a text
    // page on top of it asks for a short name, starting from the address that was found.
    const onSelect = (place: PickedPlace) => {
      navigation.navigate("CommonPage", {
        title: "地址简称",
        type: "inputSingleType",
        multiline: true,
        value: place.address,
        onPress: (address) => {
          // Has to name the map: a plain step back would leave it open under the text page.
          navigation.goBack(PICKER);
          change(placeFields(place, address));
        },
      });
      // The map isn't finished at this point; the text page still needs it below, and confirming
      // the name closes both.
      return false;
    };
    navigation.navigate("GetLocation", { location: form.location, onSelect }, PICKER);
  };
  const chooseManager = () =>
    navigation.navigate("RadioProjectContact", {
      projectId,
      memberValue: form.manager.id ? [form.manager] : [],
      // An empty answer becomes `named(undefined)`, so the manager can be cleared here, unlike the
      // collector of a contract.
      confirm: ([member]) => change({ manager: named(member) }),
    });
  const chooseTabs = () =>
    navigation.navigate("SelectProjectTabs", {
      companyId,
      selected: itemsOf(form.tabs),
      confirm: (tabs) => change({ tabs }),
    });

  // The order matters: nothing is sent before the checks pass, and the message and the navigation
  // wait for the send to succeed.
  const save = async () => {
    if (!passes(projectChecks(form))) return;
    const project = toNewProject(form);
    // With an id the form goes out as an edit, without one as a create. The edit builds its own
    // payload, because it also carries the id and the manager, which `toNewProject` leaves out.
    const send = (stored?: string) =>
      stored
        ? projectList.editProject(toChangedProject(stored, form))
        : projectList.createProject(project);
    // A failed send ends here, so the user stays on the form with everything still filled in.
    if (!(await store(project, send, projectId))) return;
    showToast(projectId ? "修改成功" : "创建成功");
    if (projectId) navigation.goBack();
    else navigation.navigate("ProjectManagement");
  };

  // The type is locked once a project exists. The manager row needs a loaded project and the right
  // to manage all of them, so it doesn't show while creating. The picture is a single one: a new
  // photo overwrites `aerialView`, and deleting it stores an empty text.
  return (
    <FormPage frame={frame} btnText={projectId ? "保存" : "完成并创建项目"} onSubmit={save}>
      <PanelInput title="项目名称" required placeholder="请输入项目名称" {...text("name")} />
      <PanelInput title="项目编号" placeholder="请输入项目编号" {...text("code")} />
      <PanelOption
        title="项目类型"
        required
        disabled={Boolean(projectId)}
        value={form.funType}
        options={ProjectTypesMap}
        onChoose={(funType) => change({ funType })}
      />
      <PanelSelect
        title="项目所在地"
        required
        value={form.location?.address}
        onPress={choosePlace}
      />
      <DepartmentRow
        title="所属部门"
        required
        disabled={!appStore.companyId}
        appCode="C_0300"
        companyId={companyId}
        staffId={project ? (project.company?.myStaff?.id ?? "") : undefined}
        department={form.department}
        onChoose={(department) => change({ department })}
      />
      {project && managesProjects(project) && (
        <PanelSelect title="项目管理员" value={form.manager.name} onPress={chooseManager} />
      )}
      <PanelInputImage
        title="项目鸟瞰图"
        hideInput
        limit={1}
        imageList={form.aerialView ? [{ fileType: "Pic", uri: form.aerialView }] : []}
        pushPhoto={({ uri }) => change({ aerialView: uri })}
        deletePhoto={() => change({ aerialView: "" })}
      />
      <PanelTitle text="详细介绍" />
      <PanelTextArea title="项目简介" placeholder="请输入项目简介，最多250个字" {...text("desc")} />
      <PanelInput title="项目规模" placeholder="请输入" {...text("scale")} />
      <PanelInput title="项目造价" placeholder="请输入" {...text("totalCost")} />
      <PanelSelect title="标签" value={form.tabs?.join("; ")} onPress={chooseTabs} />
      {dates.map(([field, title]) => (
        <PanelDatetime
          key={field}
          title={title}
          mode="date"
          value={form[field]}
          onSelect={(day) => change({ [field]: day })}
        />
      ))}
      <PanelOption
        title="项目状态"
        value={form.status}
        options={ProjectStatusMap}
        onChoose={(status) => change({ status })}
      />
    </FormPage>
  );
}
