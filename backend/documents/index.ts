import { defineArea } from "../core/area";
import { companyDocs } from "./companyDocs";
import { seedCompanyDocs } from "./seed";

const properties = ["事由", "内容"].map((name, at) => ({
  id: String(at + 1),
  name,
  defaultValue: "",
  isSystem: true,
}));

const types = [
  { id: "1", name: "监理通知单", prefix: "TZ-", extPropList: properties },
  { id: "2", name: "工作联系单", prefix: "LX-", extPropList: properties },
].map((type) => ({ ...type, digit: 3, startValue: 1, docAutoCode: `${type.prefix}001` }));

export default defineArea({
  after: ["people", "organisation"],
  seed: seedCompanyDocs,
  query: { ...companyDocs.query, getProjectPostDocumentTypeList: () => types },
  mutation: companyDocs.mutation,
  types: companyDocs.types,
});
