import type { AreaRoutes } from "@/core/navigation/routeEntry";
import type { PickedWork } from "./works/DangerousWorksStore";

/** A chosen dangerous work, what it is called, and the works of its kind. */
export interface ChosenWork {
  engineer: PickedWork;
  label: string;
  dangerType: { typeName: string; engineers: readonly PickedWork[] };
}

declare module "@/core/navigation/navigation" {
  interface RouteParams {
    SelectEngineer: {
      /** The work chosen before. */
      value?: string | null;
      projectId?: string;
      /** "DangerousPatrol" has each work bring its latest patrol along. */
      source?: string;
      /** Takes the choice and goes back to its own page. */
      confirm: (choice: ChosenWork) => void;
    };
  }
}

export const routes: AreaRoutes<"dangerous"> = {
  SelectEngineer: { screen: () => import("./works/SelectEngineer"), title: "选择危大工程" },
};
