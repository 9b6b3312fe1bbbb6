import type { PunchTarget } from "./clockInGql";
import { latenessOf } from "./clockTime";

export type TipState = "warn" | "setting" | "success" | "error" | "getting";
export type Colour = "blue" | "green" | "orange" | "grey";

interface Look {
  label: string;
  colour: Colour;
  tip: TipState;
  disabled: boolean;
}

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

/** What a punch made now would be. */
function punchLabel(state: ButtonState): [label: string, colour: Colour] {
  const { card, startFlag, isWorkDay, countDownTime, inRange } = state;
  const out = inRange ? "" : "外勤";
  // Work is over only when its last moment has passed.
  const now = startFlag ? countDownTime : countDownTime - 1;
  const isInTime = !isWorkDay || latenessOf({ ...card, startFlag }, now) === "Normal";
  if (!isInTime) return [out + (startFlag ? "迟到" : "早退"), "orange"];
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
