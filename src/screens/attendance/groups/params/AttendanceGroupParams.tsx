/*
 * Picks the editor for one part of an attendance group by params.type, so that a single route
 * serves them all. Narrowing on type also gives each editor the params that belong to it. The
 * editors hand results to the caller through the cb in their params, except EditShift, which saves
 * by itself.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { CardRange } from "./CardRange";
import { EditShift } from "./EditShift";
import { MemberList } from "./MemberList";
import { SelectDayShift } from "./SelectDayShift";
import { SetDayShiftTime } from "./SetDayShiftTime";
import { WorkDays } from "./WorkDays";

/** One part of an attendance group; the deeper parts open further ones. */
export default function AttendanceGroupParams({
  navigation,
  params,
}: ScreenProps<"AttendanceGroupParams">) {
  // MemberList gets the whole navigation instead, as it also opens a picker.
  const back = () => navigation.goBack();
  switch (params.type) {
    case "staffIds":
    case "departments":
    case "excludeStaffIds":
      return <MemberList {...params} navigation={navigation} />;
    case "workDays":
      return <WorkDays {...params} back={back} />;
    case "selectDayShift":
      return <SelectDayShift {...params} back={back} />;
    case "editShift":
    case "createShift":
      return <EditShift {...params} back={back} />;
    case "setDayShiftTime":
      return <SetDayShiftTime {...params} back={back} />;
    case "cardRange":
      return <CardRange {...params} back={back} />;
    // An unknown type renders nothing rather than throwing.
    default:
      return null;
  }
}
