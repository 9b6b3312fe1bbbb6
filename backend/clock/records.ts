import type { AttendancePlace } from "../attendance/records";

/** One required punch of a working day, or one made on a free day. */
export interface PunchCard {
  startFlag: boolean;
  /** "HH:mm+N", N days after the card's own; "" for a free punch. */
  requireTime: string;
  /** From then on, in milliseconds, an open card counts as missed. */
  closesAt: number;
  /** Before then it can't be punched. */
  opensAt: number;
  flexMinutes: number;
  /** "yyyy-MM-dd hh:mm:ss", "" until it is punched. */
  punchTime: string;
  statuses: readonly string[];
  location?: AttendancePlace;
  pics?: string[];
  remark?: string;
  isFaceCard?: boolean;
  deviceId?: string;
  device?: string;
  /** The punch that a later one replaced. */
  hisPunchTime?: string;
  hisLocation?: AttendancePlace;
}

/** The cards of one staff member on one day, kept from its first punch on. */
export interface AttendanceDayRow {
  id: string;
  staffId: string;
  /** "yyyy-MM-dd". */
  date: string;
  isDayOff: boolean;
  cards: PunchCard[];
}

/** What one staff member has set for their punches; the id is the staff member's. */
export interface StaffCardConfigRow {
  id: string;
  startNotice: boolean;
  startMinute: number;
  endNotice: boolean;
  endMinute: number;
  /** "" until a face is enrolled. */
  faceUrl: string;
  /** The common phone: "" until the first punch. */
  deviceId: string;
  deviceName: string;
  /** When the staff member's face was last recognised, in milliseconds. */
  recognisedAt?: number;
}

declare module "../core/database" {
  interface Records {
    attendanceDays: AttendanceDayRow;
    staffCardConfigs: StaffCardConfigRow;
  }
}
