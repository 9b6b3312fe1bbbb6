/*
 * Answers queries and mutations about the managers and certified workers whom building firms have
 * on a project, and about the daily checks of whether a manager is present. Lists come from
 * peopleOf and single people from personOf, both of which ask mustBelong about the project;
 * checkOf gets there through the manager whom a check is about. Days are compared as text, which
 * works because "yyyy-MM-dd" sorts by date. Whether a certificate has run out is worked out from
 * its date when somebody asks.
 */
import { BuildChiefPositionType } from "../../src/components/maps/builders";
import { type Context, defineArea } from "../core/area";
import { inDays, now, today } from "../core/days";
import { notFound, Refusal } from "../core/errors";
import { given } from "../core/given";
import { store } from "../files/store";
import type { WorkFace } from "../patrol/records";
import { memberRef } from "../people/memberRef";
import { mustBelong } from "../people/rights";
import {
  type BuildChiefRow,
  type BuilderRow,
  type DutyRow,
  type SpecialPersonRow,
  seedBuilders,
} from "./records";

type Kind = "buildChiefs" | "specialPersons";

/**
 * Only projectId is needed. A filter that is null, left out or, for a text, empty doesn't narrow
 * the list.
 */
interface Query {
  projectId: string;
  name?: string | null;
  buildOrgId?: string | null;
  isDuty?: boolean | null;
}

/** The people of one kind whom a query asks for; only the project's members may see them. */
function peopleOf<K extends Kind>(kind: K, query: Query, context: Context) {
  const { projectId, name, buildOrgId, isDuty } = query;
  mustBelong(projectId, context);
  // For isDuty, false is a filter like true, hence the test of its type. Rows without the field
  // count as false and are found along with those that say so.
  return context.db
    .of(kind)
    .filter(
      (row) =>
        row.projectId === projectId &&
        (!name || row.name.includes(name)) &&
        (!buildOrgId || row.buildOrgId === buildOrgId) &&
        (typeof isDuty !== "boolean" || (row.isDuty ?? false) === isDuty),
    );
}

/**
 * The project to check comes from the row, so an unknown id is refused before any right is looked
 * at.
 */
function personOf<K extends Kind>(kind: K, id: string, context: Context) {
  const row = context.db.of(kind).get(id);
  if (!row) throw notFound("人员");
  mustBelong(row.projectId, context);
  return row;
}

/**
 * Looks at the form alone and not at the stored row, so a change has to send name and buildOrgId
 * again even if they stay the same.
 */
function checkForm({ name, buildOrgId }: { name?: string | null; buildOrgId?: string | null }) {
  if (!name?.trim()) throw new Refusal("NAME_MISSING", "请输入姓名");
  if (!buildOrgId) throw new Refusal("ORG_MISSING", "请选择施工单位");
}

/** What the app types as somebody's post is one of the known ones, or none of them. */
const positionOf = (text?: string | null) =>
  BuildChiefPositionType.find(({ label }) => label === text)?.value ?? "";

/**
 * A function, so that each person gets the time at which they were added.
 */
const newPerson = () => ({ createTime: now(), inDate: "", outDate: "" });

/**
 * Gives the message for a certificate that has run out, and "" for one that holds or has no date.
 * If today is 2026-03-01, then 2026-02-28 has run out and 2026-03-01 has not.
 */
const validity = (certificateDate?: string | null) =>
  certificateDate && certificateDate < today() ? "证书已过期" : "";

/**
 * Makes one entry for each certificate, so somebody with two is listed twice under the same id,
 * and somebody without one not at all. The id and name stand after the spread and are the
 * person's.
 */
function certificatesOf(personType: string, { id, name, certificates }: BuilderRow) {
  return certificates.map((certificate) => {
    const effectiveMsg = validity(certificate.certificateDate);
    return { ...certificate, id, name, personType, isEffective: !effectiveMsg, effectiveMsg };
  });
}

/** A certificate holds on its last day, too: within no days it is one that has run out. */
const runsOutWithin = (days: number, certificateDate?: string | null) =>
  Boolean(certificateDate) &&
  (days > 0 ? String(certificateDate) <= inDays(days) : validity(certificateDate) !== "");

/**
 * Creating a check refuses a second one for the same manager and day, so the first that is found
 * is the one that counts.
 */
const dutyOf = ({ db }: Context, chiefId: string, day: string) =>
  db.of("chiefDuties").find((duty) => duty.chiefId === chiefId && duty.checkDate === day) ?? null;

/**
 * The rights hang on the manager's project, so the manager's row must still be there; deleting a
 * manager whom a check names is refused for that reason, too.
 */
function checkOf(id: string, context: Context) {
  const duty = context.db.of("chiefDuties").get(id);
  if (!duty) throw notFound("到岗检查");
  personOf("buildChiefs", duty.chiefId, context);
  return duty;
}

const buildOrg = ({ buildOrgId }: BuilderRow, _: unknown, { db }: Context) =>
  db.of("projectOrgs").get(buildOrgId) ?? null;

const effectiveMsg = ({ certificateDate }: { certificateDate?: string }) =>
  validity(certificateDate);

/**
 * Both uri and processUri of a picture use this, and so lead to the same address. A missing uri is
 * passed on as it is.
 */
const address = ({ uri }: { uri?: string }, _: unknown, { origin }: Context) =>
  uri && store.signedAddressOf(uri, origin);

export default defineArea({
  after: ["project"],
  seed: seedBuilders,
  behindIds: { chief: "buildChiefs" },

  query: {
    // isThree and positionStr are taken out of the query because peopleOf doesn't know them; the
    // rest is handed on.
    getProjectBuildChiefList: ({ isThree, positionStr, ...query }, context) =>
      peopleOf("buildChiefs", query, context)
        .filter((chief) => typeof isThree !== "boolean" || chief.isThree === isThree)
        .filter((chief) => !positionStr || chief.positionStr === positionStr),
    getProjectBuildChief: ({ id }, context) => personOf("buildChiefs", id, context),
    getProjectChiefPositionList: ({ projectId }, context) => {
      const chiefs = peopleOf("buildChiefs", { projectId }, context);
      // The set leaves each post once, in the order of the managers, and the filter drops those
      // without a text.
      return [...new Set(chiefs.map(({ positionStr }) => positionStr))].filter(Boolean);
    },
    getProjectSpecialPersonList: (query, context) => peopleOf("specialPersons", query, context),
    getProjectSpecialPerson: ({ id }, context) => personOf("specialPersons", id, context),
    getSpecialPersonAndBuildChief: ({ day, isExpire, ...query }, context) => {
      const certificates = [
        ...peopleOf("buildChiefs", query, context).flatMap((row) =>
          certificatesOf("BuildChief", row),
        ),
        ...peopleOf("specialPersons", query, context).flatMap((row) =>
          certificatesOf("SpecialPerson", row),
        ),
      ];
      // Without isExpire and day every certificate is returned. isExpire alone counts as day 0 and
      // gives those that have run out; a day that is given decides by itself. With day 3 on
      // 2026-03-01, all dated up to 2026-03-04 are returned, including those already past.
      if (!isExpire && typeof day !== "number") return certificates;
      return certificates.filter((row) => runsOutWithin(day ?? 0, row.certificateDate));
    },
    // Lists a manager for a day if they hadn't left before it, or if they were checked on it all
    // the same, so that a check on record doesn't vanish. The day is put on a copy of each
    // manager, where the duty resolver reads it; without it, today's check would be shown.
    getProjectBuildChiefDutyList: ({ projectId, checkDate }, context) =>
      peopleOf("buildChiefs", { projectId }, context)
        .filter(
          ({ id, outDate }) =>
            !outDate || outDate >= checkDate || dutyOf(context, id, checkDate) !== null,
        )
        .map((chief) => ({ ...chief, checkDate })),
    getProjectBuildChiefDuty: ({ id }, context) => checkOf(id, context),
  },

  mutation: {
    projectQualityBuildChiefCreate: ({ form }, context) => {
      mustBelong(form.projectId, context);
      checkForm(form);
      const empty = { positionStr: "", mobile: "", title: "", certificates: [] };
      const position = positionOf(form.positionStr);
      // The form wins over the empty values, but position comes last and is worked out from the
      // typed post, whatever the form says.
      const row = { ...newPerson(), ...empty, ...form, position };
      return context.db.of("buildChiefs").insert(row as unknown as BuildChiefRow);
    },
    projectQualityBuildChiefModify: ({ form }, context) => {
      const chief = personOf("buildChiefs", form.id, context);
      checkForm(form);
      Object.assign(chief, form);
      // Taken from the stored row after the form is assigned, so it also fits when the form leaves
      // the post out.
      return Object.assign(chief, { position: positionOf(chief.positionStr) });
    },
    projectQualityBuildChiefDelete: ({ id }, context) => {
      const chief = personOf("buildChiefs", id, context);
      // The search isn't limited to one kind of row, and a row may lack conManagerIds, hence the
      // optional call.
      const isNamed = context.db.has<DutyRow & WorkFace>(
        ({ chiefId, conManagerIds }) => chiefId === id || conManagerIds?.includes(id),
      );
      // The message asks for the day of leaving to be filled in instead, which keeps the manager's
      // row for the records that name it.
      if (isNamed) throw new Refusal("CHIEF_IN_USE", "该人员已有记录，请改为填写退场时间");
      return context.db.of("buildChiefs").delete(chief.id);
    },
    projectQualitySpecialPersonCreate: ({ form }, context) => {
      mustBelong(form.projectId, context);
      checkForm(form);
      const empty = { type: "", position: "", mobile: "", location: "", certificates: [] };
      const row = { ...newPerson(), ...empty, ...form } as unknown as SpecialPersonRow;
      return context.db.of("specialPersons").insert(row);
    },
    projectQualitySpecialPersonModify: ({ form }, context) => {
      const person = personOf("specialPersons", form.id, context);
      checkForm(form);
      return Object.assign(person, form);
    },
    // personOf runs before delete does, so an unknown id or somebody outside the project is
    // refused while the row is still there.
    projectQualitySpecialPersonDelete: ({ id }, context) =>
      context.db.of("specialPersons").delete(personOf("specialPersons", id, context).id),

    // The form's projectId is dropped: the manager's own project decides who may check and as
    // which member.
    projectQualityBuildChiefDutyCreate: ({ form: { projectId: _, ...form } }, context) => {
      const chief = personOf("buildChiefs", form.chiefId, context);
      const me = mustBelong(chief.projectId, context);
      // false is a result, namely that the manager was absent; only a missing or null one is
      // refused.
      if (typeof form.isDuty !== "boolean") throw new Refusal("NO_RESULT", "请选择到岗情况");
      if (form.checkDate > today()) throw new Refusal("DAY_TO_COME", "不能检查以后的日期");
      if (dutyOf(context, form.chiefId, form.checkDate)) {
        throw new Refusal("CHECKED", "当天已检查过该人员");
      }
      // Spread after the form in the next line, so neither the time nor the verifier can come from
      // the sender.
      const checked = { createTime: now(), verifierId: me.id };
      const fields = { remark: "", ...form, ...checked };
      return context.db.of("chiefDuties").insert(fields as unknown as DutyRow);
    },
    // Whoever changes a check doesn't become the one who made it, nor does its manager change.
    projectQualityBuildChiefDutyModify: ({ form: { dutyId, isDuty, remark } }, context) =>
      Object.assign(checkOf(dutyId, context), given({ isDuty, remark })),
  },

  types: {
    BuildChief: {
      buildOrg,
      // Only the duty list sets checkDate; a manager from any other query shows today's check.
      duty: ({ id, checkDate = today() }: BuildChiefRow & { checkDate?: string }, _, context) =>
        dutyOf(context, id, checkDate),
      // The day of leaving itself counts as out, and so does each day after it.
      isOut: ({ outDate }: BuildChiefRow) => Boolean(outDate) && outDate <= today(),
      // A manager without certificates counts as effective, since every holds for an empty list;
      // one that has run out is enough to change that.
      isEffective: ({ certificates }: BuildChiefRow) =>
        (certificates ?? []).every(({ certificateDate }) => !validity(certificateDate)),
    },
    SpecialPerson: {
      buildOrg,
      // A worker shows the first certificate only, here and in the fields below, and nothing where
      // there is none. The other certificates appear in getSpecialPersonAndBuildChief.
      certificateName: ({ certificates: [first] }: SpecialPersonRow) => first?.certificateName,
      certificateCode: ({ certificates: [first] }: SpecialPersonRow) => first?.certificateCode,
      certificateDate: ({ certificates: [first] }: SpecialPersonRow) => first?.certificateDate,
      certificatePics: ({ certificates: [first] }: SpecialPersonRow) => first?.certificatePics,
      remark: ({ certificates: [first] }: SpecialPersonRow) => first?.remark,
      effective: ({ certificates: [first] }: SpecialPersonRow) => validity(first?.certificateDate),
    },
    ChiefCertificate: { effectiveMsg },
    WorkerCertificate: { effectiveMsg },
    CertificatePicture: { uri: address, processUri: address },
    BuildChiefDuty: {
      // The check holds only the id of a project member, so the name is looked up on each request;
      // if memberRef finds nobody, that empty result is passed on.
      verifier: ({ verifierId }: DutyRow, _, { db }) => {
        const member = memberRef(db, verifierId);
        return member && { id: member.memberId, name: member.name };
      },
    },
  },
});
