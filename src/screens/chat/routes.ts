/*
 * Lists the screens of the chat with their params, loaders and titles. The params are merged into
 * the app's RouteParams, which gives navigate calls to these screens their types, and the same
 * names are the keys of the route table. A new screen therefore needs an entry in both.
 */
import type { RouteEntries } from "@/core/navigation/routeEntry";
import { colors } from "@/core/utils/colors";
import type { Scene } from "@/platform/messaging/types";

/**
 * A route of type undefined takes no params; a param with a question mark may be left out by the
 * caller.
 */
interface ChatRoutes {
  /** `sessionId` is "p2p-" and an account, or "team-" and a team's id. */
  P2PChatroom: {
    sessionId: string;
    scene?: Scene;
    title?: string;
    unread?: number;
    isDismissed?: boolean;
  };
  WorkNotice: { sessionId: string; unread?: number; scene?: Scene };
  AddFriends: undefined;
  AddByPhone: undefined;
  TeamMembers: { teamId: string };
  RemoveMembers: { teamId: string };
  TeamDetail: { sessionId: string; teamId: string };
  UpdateTeam: {
    /**
     * Names the one field that the screen edits; value is optional.
     */
    attr: "name" | "intro" | "nickInTeam" | "announcement";
    value?: string;
    isManager: boolean;
    teamId: string;
    /**
     * A function can't be written out as JSON, so this param exists only while the app runs.
     */
    cb?: () => void;
  };
  MsgSetting: { sessionId: string; account: string; scene: Scene; accountName?: string };
  ComplaintTypes: { from: "p2p" | "group"; accountId: string; accountName?: string };
  ComplaintContent: { accountId: string; accountName?: string; complaintType: string };
}

/**
 * Merges with the interface declared in that module. The import of its types isn't needed, but
 * this file has to stay a module for the merge to work.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends ChatRoutes {}
}

/**
 * Each screen is imported by a function, so its module is loaded when the loader is called and not
 * with this table.
 */
export const routes: RouteEntries<keyof ChatRoutes> = {
  P2PChatroom: { screen: () => import("./P2PChatroom"), edge: "#F8F8F8" },
  WorkNotice: { screen: () => import("./WorkNotice"), title: "工作通知", edge: colors.page },
  AddFriends: { screen: () => import("./AddFriends"), title: "添加好友" },
  AddByPhone: { screen: () => import("./AddByPhone"), title: "添加好友" },
  TeamMembers: { screen: () => import("./TeamMembers") },
  RemoveMembers: { screen: () => import("./RemoveMembers"), title: "删除成员" },
  TeamDetail: { screen: () => import("./TeamDetail") },
  UpdateTeam: { screen: () => import("./UpdateTeam") },
  MsgSetting: { screen: () => import("./MsgSetting"), title: "消息设置" },
  ComplaintTypes: { screen: () => import("./ComplaintTypes"), title: "投诉" },
  ComplaintContent: { screen: () => import("./ComplaintContent"), title: "投诉" },
};
