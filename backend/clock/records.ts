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
}

declare module "../core/database" {
  interface Records {
    staffCardConfigs: StaffCardConfigRow;
  }
}
