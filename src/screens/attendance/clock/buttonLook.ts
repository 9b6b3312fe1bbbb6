import { momentOf } from "./clockTime";
import type { PunchTarget } from "./PunchFlow";

export type TipState = "warn" | "setting" | "success" | "error" | "getting";
export type Colour = "blue" | "green" | "orange" | "grey";

interface Look {
  label: string;
  colour: Colour;
  tip: TipState;
  disabled: boolean;
}

const MINUTE = 60_000;

/** What the button is worked out from. */
export interface ButtonState {
  card?: PunchTarget;
  startFlag: boolean;
  isWorkDay: boolean;
  countDownTime: number;
  /** Without one nothing is out of range. */
  hasGroup: boolean;
  allowOutWork?: boolean | null;
  inRange: boolean;
  getLocationSuccess: boolean | null;
  getLocationPermissions: boolean | null;
  reqPermissionsType: string;
  fetchDisable: boolean;
}

/** Work is over only when its last second has passed. */
function isOffTime({ card, startFlag, isWorkDay, countDownTime }: ButtonState) {
  if (!isWorkDay || !card?.requireTime) return false;
  const required = momentOf(card.date ?? countDownTime, card.requireTime);
  const flex = (card.flexMinutes ?? 0) * MINUTE;
  return startFlag ? countDownTime > required + flex : countDownTime <= required;
}

/** What a punch made now would be. */
function punchLabel(state: ButtonState): [label: string, colour: Colour] {
  const { startFlag, inRange } = state;
  const out = inRange ? "" : "外勤";
  if (isOffTime(state)) return [out + (startFlag ? "迟到" : "早退"), "orange"];
  return [out + (startFlag ? "上班" : "下班"), inRange ? "blue" : "green"];
}

function lookOf(state: ButtonState): Look {
  const { inRange, hasGroup, allowOutWork, getLocationSuccess: found } = state;
  // Without a position nobody can say that it is the wrong one.
  const isTold = found || (found === false && state.getLocationPermissions === false);
  if (hasGroup && !allowOutWork && !inRange && isTold) {
    return { label: "无法打卡", colour: "grey", tip: "warn", disabled: true };
  }
  if (state.getLocationPermissions === false) {
    const label = state.reqPermissionsType === "services" ? "未开启定位" : "无定位权限";
    return { label, colour: "grey", tip: "setting", disabled: true };
  }
  if (found === null) return { label: "定位中", colour: "blue", tip: "getting", disabled: false };
  if (!found) return { label: "无法打卡", colour: "orange", tip: "error", disabled: true };
  const [label, colour] = punchLabel(state);
  return { label, colour, tip: inRange ? "success" : "warn", disabled: false };
}

/** How the punch button looks this second, and whether it can be pressed. */
export function buttonLook(state: ButtonState): Look {
  const look = lookOf(state);
  return state.fetchDisable ? { ...look, label: "打卡中", colour: "blue" } : look;
}
