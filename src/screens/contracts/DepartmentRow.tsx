import { PanelSelect } from "@/components/form";
import { useRequest } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import CommonFetch from "@/core/screen/CommonFetch";
import { type Named, named } from "./named";

interface Props {
  title: string;
  department: Named;
  /** Gets nobody's id when the one that is chosen is tapped again. */
  onChoose: (department: Named) => void;
  /** Offers only what the user manages in this application. */
  appCode?: string;
  companyId?: string;
  /** Whom the user is in that company; left out, in the current one. */
  staffId?: string;
  required?: boolean;
  disabled?: boolean;
}

/** A department of the company. */
export function DepartmentRow({ department, onChoose, appCode, companyId, ...props }: Props) {
  const { staffId, ...row } = props;
  const navigation = useNavigation();
  const request = useRequest();
  const choose = async () => {
    const managed = appCode
      ? await request.ask(() => CommonFetch.getManagerDeptIds(appCode, staffId))
      : { ids: [] };
    if (!managed) return;
    navigation.navigate("RadioCompanyContact", {
      type: "dept",
      companyId,
      ...(appCode && { manageDeptIds: managed.ids.filter((id) => id !== null) }),
      deptValue: department.id ? [department] : [],
      confirm: ([chosen]) => onChoose(named(chosen)),
    });
  };
  return <PanelSelect {...row} value={department.name} onPress={choose} />;
}
