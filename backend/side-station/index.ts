import { type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import { isWithin } from "../core/days";
import { notFound } from "../core/errors";
import { escapeHtml, sendPage } from "../core/http";
import { address } from "../files";
import { store } from "../files/store";
import { projectFields } from "../people/fields";
import { memberRef } from "../people/memberRef";
import { mustBelong, seen } from "../people/rights";
import { problemsOf } from "../problems/records";
import { type SiteLog, type SiteRow, type SiteTypeRow, siteTitle } from "./records";
import { auditSite, commitSite, deleteSite, recreateSheet, saveSite, siteOf } from "./save";
import { seedSites } from "./seed";

interface Query {
  projectId?: string;
  startDate?: string;
  endDate?: string;
  supervisorId?: string;
  unitEngineerId?: string;
  isCommit?: boolean;
  pageable?: Pageable;
}

function listSites({ db }: Context, query: Query) {
  const { supervisorId, unitEngineerId, isCommit } = query;
  const rows = db
    .of("sites")
    .filter(
      (site) =>
        site.projectId === query.projectId &&
        (!supervisorId || site.supervisorList.includes(supervisorId)) &&
        (!unitEngineerId || site.unitEngineerId === unitEngineerId) &&
        (typeof isCommit !== "boolean" || site.isCommit === isCommit) &&
        isWithin(site.startTime, query),
    );
  return pageOf(rows, query.pageable);
}

function ownType(id: string, context: Context) {
  const type = context.db.of("siteTypes").get(id);
  if (!type?.projectId) throw notFound("旁站类型");
  mustBelong(type.projectId, context);
  return type;
}

export default defineArea({
  after: ["project", "builders", "problems"],
  seed: seedSites,

  http: ({ db }) => ({
    "/share/site": (_, response, url) => {
      const key = url.pathname.split("/").at(-1);
      const site = db.of("sites").find((row) => row.shareKey === key);
      const text = site ? `${siteTitle(db, site)} ${site.startTime}` : "该旁站记录已删除";
      sendPage(response, "旁站记录", `<p>${escapeHtml(text)}</p>`);
    },
  }),

  query: {
    getProjectWorkSupervise: ({ id }, context) => seen(context.db.of("sites").get(id), context),
    getProjectWorkSuperviseList: ({ query }, context) => listSites(context, query ?? {}),
    checkSiteExists: ({ id, projectId, ...like }, { db }) =>
      Boolean(like.location && like.unitEngineerId) &&
      db
        .of("sites")
        .filter((site) => site.projectId === projectId && site.id !== id && !site.isCommit)
        .some(
          (site) =>
            site.unitEngineerId === like.unitEngineerId &&
            site.workSuperviseType === like.workSuperviseType &&
            site.location === like.location,
        ),
    shareSite: ({ id }, context) => `${context.origin}/share/site/${siteOf(id, context).shareKey}`,
    getProjectUnitEngineers: ({ projectId }, { db }) =>
      db
        .of("breakdown")
        .filter((node) => node.projectId === projectId && node.breakType === "Unit"),
    getProjectWorkSuperviseTypeList: ({ projectId, projectType, categoryIds }, { db }) =>
      db
        .of("siteTypes")
        .filter((type) => type.projectId !== "" && type.projectId === projectId)
        .filter((type) => !projectType || type.projectType === projectType)
        .filter(
          ({ unitEngineerIds: units }) =>
            !categoryIds?.length || !units.length || units.some((id) => categoryIds.includes(id)),
        ),
    getProjectWorkSuperviseType: ({ id }, { db }) => db.of("siteTypes").get(id),
    getWorkSuperviseTypeList: ({ projectId, projectType }, { db }) => {
      const own = db.of("siteTypes").filter((type) => type.projectId === projectId);
      return db
        .of("siteTypes")
        .filter((type) => type.projectId === "")
        .filter((type) => !projectType || type.projectType === projectType)
        .map((type) => ({ ...type, isImport: own.some(({ name }) => name === type.name) }));
    },
  },

  mutation: {
    projectWorkSuperviseCreate: ({ site }, context) => saveSite(site, context),
    projectWorkSuperviseModify: ({ site }, context) => saveSite(site, context),
    projectWorkSuperviseCommit: ({ site, auditMemberId }, context) =>
      commitSite(site, auditMemberId, context),
    projectWorkSuperviseDelete: ({ id }, context) => deleteSite(id, context),
    projectWorkSuperviseLogAudit: (audit, context) => auditSite(audit, context),
    recreateWorkSuperviseLog: ({ workSuperviseId }, context) =>
      recreateSheet(workSuperviseId, context),
    projectWorkSuperviseTypeCreate: ({ siteType }, context) => {
      mustBelong(siteType.projectId, context);
      const empty = { desc: "", readyCheckPoints: [], processCheckPoints: [], unitEngineerIds: [] };
      return context.db.of("siteTypes").insert({ ...empty, ...siteType });
    },
    projectWorkSuperviseTypeModify: ({ siteType: { id, name, checkPoints } }, context) =>
      Object.assign(ownType(id, context), { name, checkPoints }),
    projectWorkSuperviseTypeDelete: ({ id }, context) => {
      context.db.of("siteTypes").delete(ownType(id, context).id);
      return id;
    },
    projectWorkSuperviseTypeImport: ({ ids, projectId }, context) => {
      mustBelong(projectId, context);
      const types = context.db.of("siteTypes");
      return ids.split("|").flatMap((id: string): SiteTypeRow[] => {
        const type = types.get(id);
        return type ? [types.insert({ ...type, id: undefined, projectId })] : [];
      });
    },
  },

  types: {
    SiteProject: {
      myMember: projectFields.myMember,
      projectConfig: ({ id }: { id: string }, _, { db }) => db.of("projectConfigs").get(id),
    },
    WorkSupervise: {
      conManager: (site: SiteRow, _, { db }) => db.of("buildChiefs").getAll(site.conManagerIds),
      supervisorList: (site: SiteRow, _, { db }) =>
        site.supervisorList.flatMap((id) => memberRef(db, id) ?? []),
      commitPerson: (site: SiteRow, _, { db }) => memberRef(db, site.commitPersonId),
      problems: ({ id, projectId }: SiteRow, _, { db }) =>
        problemsOf(db, { projectId, sourceType: "WorkSupervise", sourceId: id }),
      log: ({ log, auditMemberId }: SiteRow) => log && { ...log, auditMemberId },
    },
    SiteLogFile: { uri: address },
    SiteLog: {
      file: ({ key, fileName }: SiteLog, _, { origin }) => ({
        uri: key,
        fileType: "Other",
        previewUri: `${origin}/console/preview?file=${encodeURIComponent(store.urlOf(key))}`,
        fileName,
      }),
    },
  },
});
