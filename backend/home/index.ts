/*
 * Defines the home's queries and mutations: the to-do totals, the cards, the company's covers and
 * the user's own settings. Reading goes through counts and cards, while changes to covers pass
 * mustOwn or ownCover first, and the edits to a profile, password or avatar compare the given id
 * with the signed-in user. Stored addresses may be relative and get the request's origin when a
 * cover is read.
 */
import { type Context, defineArea } from "../core/area";
import { notAllowed, notFound } from "../core/errors";
import { store } from "../files/store";
import type { UserRow } from "../people/records";
import { cardChoicesOf, cardListOf, cards } from "./cards";
import { companyTodo, projectTodo } from "./counts";
import type { CoverRow } from "./records";
import { seedHome } from "./seed";

const coversOf = ({ db }: Context, companyId: string) =>
  db
    .of("covers")
    .filter((cover) => cover.companyId === companyId)
    .sort((a, b) => a.place - b.place);

/** Covers belong to the company's owner. */
function ownCover(context: Context, id: string) {
  // The lookup comes first, so an unknown id is answered as not found and a cover of someone
  // else's company as not allowed.
  const cover = context.db.of("covers").get(id);
  if (!cover) throw notFound("封面");
  mustOwn(context, cover.companyId);
  return cover;
}

function mustOwn({ db, userId }: Context, companyId: string) {
  // An unknown company is refused too, since its missing owner differs from the user id.
  if (db.of("companies").get(companyId)?.ownerUserId !== userId) throw notAllowed();
}

/**
 * A stored "/help/start" gets the origin in front; a full address passes unchanged.
 */
const absolute = (uri: string, origin: string) => (uri.startsWith("/") ? origin + uri : uri);

/**
 * Adds up every value of the object, so it fits only counts that don't overlap. companyTodo is
 * such a set; projectTodo returns sums beside their parts, which is why the home adds just its two
 * totals.
 */
const total = (counts: object) =>
  Object.values(counts).reduce((sum: number, count: number) => sum + count, 0);

/** How long a confirmed code stands for the old password. */
const CODE_COUNTS = 10 * 60_000;

export default defineArea({
  after: ["people", "project", "documents", "patrol", "problems", "side-station", "machinery"],
  seed: seedHome,

  query: {
    getCompanyById: ({ id }, { db }) => db.of("companies").get(id),
    getAppHomePageData: ({ projectId, companyId }, { db, userId }) => {
      const { approveNum = 0, unFinishWork = 0 } = projectTodo(db, projectId, userId);
      const isOwner = db.of("companies").get(companyId)?.ownerUserId === userId;
      return {
        __typename: isOwner ? "HomeCompanyLeader" : "HomeProjectMember",
        type: isOwner ? "CompanyLeader" : "ProjectMember",
        myTodoList: {
          companyTodo: total(companyTodo(db, companyId, userId)),
          projectTodo: approveNum + unFinishWork,
        },
      };
    },
    getCardList: ({ companyId, projectId }, { db, userId }) =>
      cardListOf({ db, companyId, projectId, userId }),
    getCoverRotationTypes: ({ companyId }, context) => coversOf(context, companyId),
    getCoverRotationType: ({ id }, { db }) => db.of("covers").get(id),
    getProjectTodoList: ({ projectId }, { db, userId }) => projectTodo(db, projectId, userId),
    getCompanyTodoList: ({ companyId }, { db, userId }) => companyTodo(db, companyId, userId),
  },

  mutation: {
    userEditCommonApps: ({ appCodes }, { db, userId }) =>
      db.of("users").update(userId, { commonApps: appCodes }),
    userMyCardsModify: ({ myCards }, { db, userId }) => {
      const codes = (myCards ?? []).map(({ code }: { code: string }) => code);
      // The record takes the user's id, by which codesOf finds it again. Codes that cards doesn't
      // know are dropped, and a null myCards saves an empty list.
      db.of("homeCards").insert({ id: userId, codes: codes.filter((code: string) => cards[code]) });
      return db.of("users").get(userId);
    },
    coverEntityCreate: ({ form }, context) => {
      mustOwn(context, form.companyId);
      const place = coversOf(context, form.companyId).length;
      return context.db.of("covers").insert({ ...form, place });
    },
    // ownCover runs while the arguments are evaluated, so the update isn't reached when the cover
    // is missing or the user isn't the owner.
    coverRotationEdit: ({ form }, context) =>
      context.db.of("covers").update(ownCover(context, form.id).id, form),
    coverDelete: ({ coverId }, context) => {
      const cover = ownCover(context, coverId);
      context.db.of("covers").delete(coverId);
      return cover;
    },
    coverEditSort: ({ id, sortType }, context) => {
      const cover = ownCover(context, id);
      const covers = coversOf(context, cover.companyId);
      // Up looks one place back and any other sortType one place on. The first cover moved up
      // reads index -1 and the last moved down reads past the end; both give undefined and leave
      // the order as it is.
      const other = covers[covers.indexOf(cover) + (sortType === "Up" ? -1 : 1)];
      // Writes to the rows themselves with no update call, so it relies on the collection handing
      // out its live objects, as indexOf above does.
      if (other) [cover.place, other.place] = [other.place, cover.place];
      return cover;
    },
    userEditInfo: ({ user }, { db, userId }) => {
      if (user.id !== userId) throw notAllowed();
      return db.of("users").update(userId, user);
    },
    userEditPwd: ({ id, newPwd }, { db, userId }) => {
      const user = db.of("users").get(userId);
      // A missing provenAt counts as 0, which lies far more than ten minutes back. A code
      // confirmed 4 minutes ago gives 240,000 and passes the limit of 600,000.
      const isProven = Date.now() - (user?.provenAt ?? 0) < CODE_COUNTS;
      // A user who has no password yet may set one without a code.
      if (id !== userId || (user?.password && !isProven)) throw notAllowed();
      // Setting provenAt to 0 uses the proof up, so another change needs a newly confirmed code.
      return db.of("users").update(userId, { password: newPwd, provenAt: 0 });
    },
    userEditAvatar: ({ id, uri }, { db, userId, origin }) => {
      if (id !== userId) throw notAllowed();
      return db.of("users").update(userId, { avatar: origin + store.urlOf(uri) });
    },
  },

  types: {
    User: { myCards: (user: UserRow, _, { db }) => cardChoicesOf(db, user.id) },
    Cover: {
      // Returns a copy, so the stored address stays relative and follows whatever origin the next
      // request has.
      file: ({ file }: CoverRow, _, { origin }) =>
        file ? { ...file, uri: absolute(file.uri, origin) } : null,
      customLinkUrl: ({ customLinkUrl }: CoverRow, _, { origin }) =>
        customLinkUrl && absolute(customLinkUrl, origin),
    },
  },
});
