import type { UploadItem } from "@/components/media";
import type { AreaRoutes } from "@/core/navigation/routeEntry";
import type { ProjectScope } from "@/core/session/scope";
import type { PatrolParams } from "./patrolFields";
import type { PatrolBoard } from "./patrolFilter";
import type { CheckPoint, WorkFace } from "./workFace";

declare module "@/core/navigation/navigation" {
  interface RouteParams {
    Patrol: undefined;
    PatrolSheet:
      | (PatrolParams & {
          /** Both run after a save or a submit. */
          cb?: () => void;
          refreshDetail?: () => void;
        })
      | undefined;
    AllPatrolRecord:
      | {
          board?: PatrolBoard;
          isDangerous?: boolean;
          /** Runs after a dangerous work's patrol that was begun here has been saved. */
          cb?: () => void;
        }
      | undefined;
    MultiScope: {
      itemForm: WorkFace;
      /** Its place in the patrol's list; none for a new one. */
      itemIndex?: number;
      scope: ProjectScope;
      quickPic?: readonly UploadItem[];
      cb: (face: WorkFace, index?: number) => void;
    };
    AddPoint: {
      checkItem: CheckPoint;
      /** Its place in the list; -1 for a new one. */
      checkIndex: number;
      /** Given for quality points: the kinds that they may be of. */
      typeList?: readonly { value: string; label: string }[];
      source?: "safe";
      cb: (point: CheckPoint, index: number) => void;
    };
    EditPhotos: { item: UploadItem; cb: (photo: UploadItem) => void };
  }
}

export const routes: AreaRoutes<"patrol"> = {
  Patrol: { screen: () => import("./Patrol"), title: "巡视" },
  PatrolSheet: { screen: () => import("./PatrolSheet") },
  AllPatrolRecord: { screen: () => import("./AllPatrolRecord"), title: "更多巡视记录" },
  MultiScope: { screen: () => import("./MultiScope"), title: "作业面" },
  AddPoint: { screen: () => import("./AddPoint"), title: "添加检查点" },
  EditPhotos: { screen: () => import("./EditPhotos"), title: "编辑信息" },
};
