import { parseJson } from "@/core/utils/json";

/** A catalogue of courses, or one of the two sources that they come from. */
export interface CatalogNode {
  /** "0" for a source. */
  id: string;
  name: string;
  isRecommend: boolean;
  children?: readonly CatalogNode[] | null;
}

export const companySource: CatalogNode = { id: "0", name: "企业资源", isRecommend: false };
const recommendSource: CatalogNode = { id: "0", name: "推荐资源", isRecommend: true };

const nodesOf = (text: string | null) => {
  const nodes = parseJson(text);
  return Array.isArray(nodes) ? (nodes as CatalogNode[]) : [];
};

/** Both sources with the trees of their catalogues, which arrive as JSON texts. */
export const catalogRoots = (company: string | null, recommended: string | null): CatalogNode[] => [
  { ...companySource, children: nodesOf(company) },
  { ...recommendSource, children: nodesOf(recommended) },
];
