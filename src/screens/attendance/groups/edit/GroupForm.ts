/*
 * Holds the fields of one attendance group and supplies the loading, checking, saving and deleting
 * steps that RecordForm asks for. The fields start from newGroup, and changes go through set, also
 * from the row components and pickers.
 */
import { type Check, RecordForm } from "@/components/record";
import attendanceGroupStore from "../AttendanceGroupStore";
import { type AttendancePlace, type GroupFields, newGroup } from "../groupFields";

/** An attendance group while it is created or changed. */
export class GroupForm extends RecordForm<GroupFields> {
  constructor(private readonly groupId?: string) {
    super(newGroup());
  }

  override get isOfCompany() {
    return true;
  }

  protected override async read(): Promise<Partial<GroupFields>> {
    return this.groupId ? attendanceGroupStore.getGroupInfo(this.groupId) : {};
  }

  /**
   * The order matters, as the first true flag names what is missing. For a company group one
   * department without staff is enough: 0 + 1 is not 0.
   */
  override checks(): Check[] {
    const { name, groupObject, staffs, departments, coordinates, project } = this.form;
    const isCompany = groupObject === "Company";
    return [
      [!name.trim(), "请输入考勤组名称"],
      [isCompany && staffs.length + departments.length === 0, "请选择参与考勤人员或部门"],
      [coordinates.length === 0, "请选择考勤地点"],
      [!isCompany && !project, "请选择参与考勤项目"],
    ];
  }

  protected override send(form: GroupFields) {
    return attendanceGroupStore.saveOrUpdate(form);
  }

  /**
   * Keeps only groups whose name equals the sent one exactly.
   */
  protected override async findSent({ name }: GroupFields) {
    const { list } = await attendanceGroupStore.getCompanyAttendanceGroups(0, name);
    return list.filter((group) => group.name === name);
  }

  protected override delete(id: string) {
    return attendanceGroupStore.deleteGroup(id);
  }

  /** Whoever was chosen belongs to the other kind of group. */
  setGroupObject(groupObject: GroupFields["groupObject"]) {
    // Choosing the current kind again must not empty the staff lists.
    if (groupObject === this.form.groupObject) return;
    this.set({ groupObject, staffs: [], excludeStaffs: [] });
  }

  /** Each address once. */
  addPlace(place: AttendancePlace) {
    // PlaceRows uses the address as its React key, so it must stay unique.
    const { coordinates } = this.form;
    if (coordinates.some(({ address }) => address === place.address)) return;
    this.set({ coordinates: [...coordinates, place] });
  }

  deleteCoordinates(index: number) {
    this.set({ coordinates: this.form.coordinates.filter((_, at) => at !== index) });
  }
}
