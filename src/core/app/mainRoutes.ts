import type { MainRoute } from "@/core/navigation/navigation";
import type { RouteEntries } from "@/core/navigation/routeEntry";
import { routes as account } from "@/screens/account/routes";
import { routes as approval } from "@/screens/approval/routes";
import { routes as attendance } from "@/screens/attendance/routes";
import { routes as builders } from "@/screens/builders/routes";
import { routes as calendar } from "@/screens/calendar/routes";
import { routes as chat } from "@/screens/chat/routes";
import { routes as cloud } from "@/screens/cloud/routes";
import { routes as college } from "@/screens/college/routes";
import { routes as contracts } from "@/screens/contracts/routes";
import { routes as dangerous } from "@/screens/dangerous/routes";
import { routes as dashboard } from "@/screens/dashboard/routes";
import { routes as documents } from "@/screens/documents/routes";
import { routes as gallery } from "@/screens/gallery/routes";
import { routes as home } from "@/screens/home/routes";
import { routes as inspection } from "@/screens/inspection/routes";
import { routes as journal } from "@/screens/journal/routes";
import { routes as organisation } from "@/screens/organisation/routes";
import { routes as patrol } from "@/screens/patrol/routes";
import { routes as pickers } from "@/screens/pickers/routes";
import { routes as problems } from "@/screens/problems/routes";
import { routes as project } from "@/screens/project/routes";
import { routes as reports } from "@/screens/reports/routes";
import { routes as safety } from "@/screens/safety/routes";
import { routes as sideStation } from "@/screens/side-station/routes";
import { routes as specialInspection } from "@/screens/special-inspection/routes";
import { routes as tasks } from "@/screens/tasks/routes";

/** Every screen that opens above the tabs. */
export const mainRoutes: RouteEntries<MainRoute> = {
  ...home,
  ...organisation,
  ...pickers,
  ...project,
  ...patrol,
  ...sideStation,
  ...problems,
  ...inspection,
  ...journal,
  ...tasks,
  ...safety,
  ...dangerous,
  ...specialInspection,
  ...calendar,
  ...dashboard,
  ...documents,
  ...cloud,
  ...attendance,
  ...approval,
  ...chat,
  ...account,
  ...contracts,
  ...college,
  ...builders,
  ...gallery,
  ...reports,
};
