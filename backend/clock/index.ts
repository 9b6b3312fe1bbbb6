import { defineArea } from "../core/area";
import { store } from "../files/store";
import type { StaffRow } from "../people/records";
import { cardConfigOf, ownOrManaged } from "./cardConfig";
import { compareFace } from "./faces";
import type { StaffCardConfigRow } from "./records";

export default defineArea({
  after: ["people", "approval"],

  query: {
    getStaffCardConfig: ({ staffId }, context) =>
      cardConfigOf(context.db, ownOrManaged(staffId, context).id),
    compareFace: ({ staffId, uri }, context) =>
      compareFace(ownOrManaged(staffId, context).id, uri, context),
    getWorkFlowApps: ({ companyId, isEnabled }, { db, userId }) => {
      const isStaff = db
        .of("staffs")
        .find((staff) => staff.companyId === companyId && staff.userId === userId);
      if (!isStaff) return [];
      return db
        .of("flowApps")
        .filter((app) => app.companyId === companyId && (!isEnabled || app.isEnabled));
    },
  },

  mutation: {
    companyStaffCardConfigModify: ({ form: { staffId, ...fields } }, context) => {
      const { db } = context;
      const { id } = cardConfigOf(db, ownOrManaged(staffId, context).id);
      return db.of("staffCardConfigs").update(id, fields);
    },
  },

  types: {
    StaffCardConfig: {
      staff: (config: StaffCardConfigRow, _, { db }) => db.of("staffs").get(config.id),
      faceUrl: (config: StaffCardConfigRow, _, { origin }) =>
        store.addressOf(config.faceUrl, origin),
    },
    Staff: {
      faceUrl: (staff: StaffRow, _, { db, origin }) =>
        store.addressOf(db.of("staffCardConfigs").get(staff.id)?.faceUrl ?? "", origin),
    },
  },
});
