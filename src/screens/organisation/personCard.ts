import appStore from "@/core/session/AppStore";
import type { Found } from "./pickers/searchEverybody";

export type PersonCardParams = Found & { companyName?: string; projectName?: string };

interface PersonCard {
  name: string;
  avatar?: string | null;
  isActive: boolean;
  /** The user's own card offers nothing. */
  isOwn: boolean;
  imAccount?: string | null;
  /** Absent when the person keeps it to themselves. */
  mobile?: string;
  rows: readonly (readonly [title: string, value: string])[];
  /** The account that may be added to the friends. */
  newFriend?: string;
  /** The friend who may be removed. */
  friend?: string;
}

/** What the card shows of somebody, and offers: it depends on how the user knows them. */
export function personCard({ companyName, projectName, ...found }: PersonCardParams): PersonCard {
  const { user } = found;
  const account = found.pageType === "friend" ? found.user : found.user.user;
  const isShown = found.pageType === "friend" || found.user.isShowMobile === true;
  const mobile = (isShown && (user.mobile || account?.mobile)) || undefined;
  const department = found.pageType === "company" && found.user.department?.name;
  const unit = found.pageType === "friend" ? found.user.companies?.join("、") : companyName;
  const rows: [title: string, value?: string | null | false][] = [
    ["企业/组织", found.pageType !== "project" && unit],
    ["姓名", user.name],
    ["电话", mobile],
    ["项目", found.pageType === "project" && projectName],
    ["部门", department],
  ];
  return {
    name: user.name ?? "",
    avatar: account?.avatar,
    isActive: user.isActive === true,
    isOwn: account?.id === appStore.userId,
    imAccount: account?.imAccount,
    mobile,
    rows: rows.flatMap(([title, value]) => (value ? [[title, value] as const] : [])),
    newFriend: (found.pageType !== "friend" && mobile && account?.id) || undefined,
    friend: (found.pageType === "friend" && user.id) || undefined,
  };
}
