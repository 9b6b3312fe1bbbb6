/*
 * Connects the queries and mutations for company storage and project boxes to the functions that
 * work on the rows. The resolvers mostly choose the box or split the arguments, and leave the
 * checking of rights to those functions. The stored url never goes out as it is: the type's fields
 * turn it into a signed address when asked.
 */
import { type Context, defineArea } from "../core/area";
import { store } from "../files/store";
import {
  addBlank,
  addItem,
  allBelow,
  childrenOf,
  deleteItem,
  itemOf,
  listItems,
  moveItem,
} from "./boxes";
import type { BoxRow } from "./records";
import { seedBoxes } from "./seed";
import { shareFolder, showShared } from "./share";

const addressOf = ({ url }: BoxRow, _: object, { origin }: Context) =>
  store.signedAddressOf(url, origin);

const isFile = (row: BoxRow) => row.isFile;

/**
 * The seed comes after the project area's because it plants nothing when there is no company or
 * project yet.
 */
export default defineArea({
  after: ["project"],
  seed: seedBoxes,

  http: ({ db }) => ({
    "/share/folder": (_, response, url) => showShared(db, response, url),
  }),

  query: {
    // The companyId becomes the box, which decides the rights, and the other arguments only narrow
    // the list.
    getCompanyStorageFiles: ({ companyId, ...query }, context) =>
      listItems({ companyId }, query, context),
    // The flag is fixed here and in the next query, so a caller can't mix a project's two spaces.
    getProjectBoxFiles: ({ projectId, ...query }, context) =>
      listItems({ projectId, isPublicStore: false }, query, context),
    getProjectPublicBoxFiles: ({ projectId, ...query }, context) =>
      listItems({ projectId, isPublicStore: true }, query, context),
  },

  mutation: {
    companyStorageFileCreate: ({ form }, context) => addItem(form, context),
    // What remains after the type is the place, whose fields end up in the new row.
    companyStorageFileCreateFast: ({ type, ...place }, context) => addBlank(type, place, context),
    companyStorageFileRename: ({ id, name, isPrivate }, context) => {
      const item = itemOf(id, context);
      // Without isPrivate a rename leaves the item as hidden or visible as it was.
      return Object.assign(item, { name, isPrivate: isPrivate ?? item.isPrivate });
    },
    companyStorageFileMove: ({ id, toParentId }, context) => moveItem(id, toParentId, context),
    companyStorageFileDelete: ({ id }, context) => deleteItem(id, context),

    projectBoxFileCreate: ({ form }, context) => addItem(form, context),
    projectBoxFileCreateFast: ({ type, ...place }, context) => addBlank(type, place, context),
    projectBoxFileRename: ({ id, name }, context) => Object.assign(itemOf(id, context), { name }),
    projectBoxFileMove: ({ id, toParentId }, context) => moveItem(id, toParentId, context),
    projectBoxFileDelete: ({ id }, context) => deleteItem(id, context),
    projectBoxFileCheck: ({ id, isCheck }, context) =>
      Object.assign(itemOf(id, context), { isCheck }),
    projectBoxFileCompanyCheck: ({ id, isCheck }, context) =>
      Object.assign(itemOf(id, context), { companyCheck: isCheck }),
    projectBoxDirShareCreate: ({ form }, context) =>
      shareFolder(form.boxDirId, form.expireType, context),
  },

  types: {
    BoxFile: {
      url: addressOf,
      previewUrl: addressOf,
      // Counts the files directly inside, without folders; the next field counts those on all
      // levels.
      fileNum: (row: BoxRow, _, { db }) => childrenOf(row, db).filter(isFile).length,
      allChildFileNum: (row: BoxRow, _, { db }) => allBelow(row, db).filter(isFile).length,
    },
  },
});
