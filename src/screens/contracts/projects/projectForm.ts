import type { PickedPlace } from "@/components/map";
import { getDayTime } from "@/core/utils/dates";
import { isBackwards } from "@/core/utils/periods";
import { type Named, named } from "../named";
import type { NewProject, StoredProject } from "./ProjectListStore";

type Fields = Omit<NewProject, "companyId" | "departmentId">;

/** A project while it is filled in; what nobody has set is left out. */
interface ProjectFields extends Fields {
  department: Named;
  manager: Named;
  cityCreditFlag?: boolean | null;
}

export const newProject = (): ProjectFields => ({
  planStart: getDayTime(0),
  status: "ready",
  department: named(),
  manager: named(),
});

export const fieldsOf = (project: StoredProject): ProjectFields => ({
  name: project.name,
  code: project.code,
  funType: project.funType,
  regionCode: project.regionCode,
  location: project.location,
  aerialView: project.aerialView,
  desc: project.desc,
  scale: project.scale,
  totalCost: project.totalCost,
  tabs: project.tabs,
  planStart: project.planStart,
  planEnd: project.planEnd,
  actualStart: project.actualStart,
  actualEnd: project.actualEnd,
  status: project.status,
  cityCreditFlag: project.cityCreditFlag,
  department: named(project.department),
  manager: named(project.managerMember),
});

/** Places go as texts, however they were read; days that nobody chose stay out. */
const toSend = ({ department, manager: _, location, ...fields }: ProjectFields) => ({
  ...fields,
  location: location && {
    ...location,
    latitude: String(location.latitude),
    longitude: String(location.longitude),
  },
  departmentId: department.id,
  planStart: fields.planStart || undefined,
  planEnd: fields.planEnd || undefined,
  actualStart: fields.actualStart || undefined,
  actualEnd: fields.actualEnd || undefined,
});

export const toNewProject = (project: ProjectFields): NewProject => toSend(project);

export const toChangedProject = (id: string, project: ProjectFields) => ({
  ...toSend(project),
  id,
  managerMemberId: project.manager.id,
});

/** A place on the map under the short name that the user gives it. */
export const placeFields = (place: PickedPlace, address: string) => ({
  regionCode: place.adcode,
  location: {
    latitude: String(place.latitude),
    longitude: String(place.longitude),
    remark: place.remark,
    address,
  },
});

/** In the order in which they are reported. */
export const projectChecks = ({ name, department, funType, location, ...dates }: ProjectFields) =>
  [
    [!name?.trim(), "请先填写项目名称"],
    [!department.id, "请选择项目所属部门"],
    [!funType, "请先选择项目类型"],
    [!location?.latitude, "请选择项目所在地区"],
    [isBackwards(dates.planStart, dates.planEnd), "计划开始时间不能大于计划结束时间"],
    [isBackwards(dates.actualStart, dates.actualEnd), "实际开始时间不能大于实际结束时间"],
  ] as const;

/** Whether the user looks after all of the company's projects, and so says who runs this one. */
export const managesProjects = ({ company }: StoredProject) =>
  company?.myPose === "Owner" ||
  company?.myStaff?.myCompanyApps?.some(
    (right) => right?.application?.code === "C_0300" && right.isVisible && right.isManager,
  ) === true;
