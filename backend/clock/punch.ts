import { groupOf } from "../attendance/groupOf";
import type { AttendanceGroupRow, AttendancePlace } from "../attendance/records";
import type { Context } from "../core/area";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { localTime } from "../core/localTime";
import { mustWorkIn } from "../people/rights";
import { cardConfigOf } from "./cardConfig";
import { dayOf, judge, rowOf } from "./day";
import { wasRecognised } from "./faces";
import { mustBeOwnPhone } from "./phones";
import type { AttendanceDayRow, PunchCard } from "./records";

interface PunchForm {
  cardId?: string | null;
  companyId: string;
  startFlag?: boolean | null;
  staffId: string;
  location?: Partial<AttendancePlace> | null;
  isUpdateCard?: boolean | null;
  remark?: string | null;
  pics?: string[] | null;
  deviceId?: string | null;
  deviceName?: string | null;
}

const EARTH_RADIUS = 6_378_137;
const radians = (degrees: string) => (Number(degrees) * Math.PI) / 180;

/** In metres. */
function distance(a: AttendancePlace, b: AttendancePlace) {
  const [from, to] = [radians(a.latitude), radians(b.latitude)];
  const across = (radians(a.longitude) - radians(b.longitude)) * Math.cos((from + to) / 2);
  return Math.hypot(from - to, across) * EARTH_RADIUS;
}

const isOutside = (place: AttendancePlace, group?: AttendanceGroupRow) =>
  group !== undefined && !group.coordinates.some((other) => distance(place, other) < group.range);

function placeOf({ location }: PunchForm): AttendancePlace {
  const { longitude = "", latitude = "", address = "" } = location ?? {};
  if (!longitude || !latitude || Number.isNaN(Number(longitude) + Number(latitude))) {
    throw new Refusal("NO_POSITION", "定位失败，禁止打卡");
  }
  return { longitude, latitude, address };
}

/** Outside its places a group may ask for more, or for nothing at all. */
function checkGroup(group: AttendanceGroupRow, { remark, pics }: PunchForm, isOut: boolean) {
  const hasPhoto = (pics ?? []).length > 0;
  if (group.mustPic && !hasPhoto) throw new Refusal("NO_PHOTO", "请拍照后打卡");
  if (!isOut) return;
  if (!group.allowOutWork) {
    throw new Refusal("OUT_OF_RANGE", "无法打卡，管理员设置了不允许外勤打卡！");
  }
  if (group.mustRemarkForOutWork && !remark?.trim()) {
    throw new Refusal("NO_REMARK", "外勤打卡时，备注信息必填！");
  }
  if (group.mustPicForOutWork && !hasPhoto) {
    throw new Refusal("NO_PHOTO", "外勤打卡时，拍照信息必填！");
  }
}

/** The card that is punched: the one named, or a new one on a free day. */
function findCard(row: AttendanceDayRow, { cardId, startFlag }: PunchForm): number {
  if (cardId) {
    const at = row.cards.findIndex((_, index) => `${row.id}-${index}` === cardId);
    if (at < 0) throw notFound("打卡记录");
    return at;
  }
  // Without a card of its own, a punch on a working day would count for nothing.
  if (row.cards.some((card) => card.requireTime)) throw notFound("打卡记录");
  // Starts and ends take turns: the same again is the last one, whose answer got lost.
  const isStart = startFlag !== false;
  if (row.cards.at(-1)?.startFlag === isStart) return row.cards.length - 1;
  const free = { requireTime: "", opensAt: 0, closesAt: Number.POSITIVE_INFINITY, flexMinutes: 0 };
  const card: PunchCard = { startFlag: isStart, punchTime: "", statuses: [], ...free };
  return row.cards.push(card) - 1;
}

/** Punches a card. A repeated request, whose first answer got lost, changes nothing. */
export function punch(form: PunchForm, context: Context, isFaceCard = false) {
  const { db, userId } = context;
  const staff = mustWorkIn(form.companyId, context);
  if (staff.id !== form.staffId || staff.userId !== userId) throw notAllowed();

  const now = Date.now();
  const today = localTime(now).slice(0, 10);
  // The end of a night shift belongs to the day on which it began.
  const date = form.cardId?.match(/\d{4}-\d\d-\d\d/)?.[0] ?? today;
  const row = structuredClone(rowOf(db, staff.id, date));
  const at = findCard(row, form);
  const card = row.cards[at] as PunchCard;
  if (!card.punchTime || form.isUpdateCard) {
    if (now < card.opensAt || now >= card.closesAt) {
      throw new Refusal("NOT_NOW", "当前时间段暂不能打卡");
    }
    const location = placeOf(form);
    const group = groupOf(db, staff.id, date);
    const isOut = isOutside(location, group);
    if (group) checkGroup(group, form, isOut);
    if (!isFaceCard) mustBeOwnPhone(staff, form, context);
    else if (!wasRecognised(db, staff.id)) {
      throw new Refusal("FACE_NOT_RECOGNISED", "请先完成人脸比对");
    }

    const statuses = judge(date, card, now, group);
    row.cards[at] = {
      ...card,
      hisPunchTime: card.punchTime,
      hisLocation: card.location,
      punchTime: localTime(now),
      statuses: isOut ? [...statuses, "Out"] : statuses,
      pics: form.pics ?? [],
      remark: form.remark ?? "",
      deviceId: form.deviceId ?? "",
      device: form.deviceName ?? "",
      isFaceCard,
      location,
    };
    db.of("attendanceDays").insert(row);
    const config = cardConfigOf(db, staff.id);
    // Whoever had to show their face punched with somebody else's.
    if (!config.deviceId && form.deviceId && !isFaceCard) {
      Object.assign(config, { deviceId: form.deviceId, deviceName: form.deviceName ?? "" });
    }
  }
  return dayOf(db, staff.id, date).cards[at];
}
