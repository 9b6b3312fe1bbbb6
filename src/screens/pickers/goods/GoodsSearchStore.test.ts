/*
 * Checks which variables a store sends for its recommended texts, and that answers arriving out of
 * order leave the newer search on show. Both tests replace queryWrap on the shared client, so
 * nothing goes over the network.
 */
import graphClient from "@/core/data/GraphqlClient";
import { GoodsSearchStore } from "./GoodsSearchStore";

const query = jest.spyOn(graphClient, "queryWrap");
const page = (items: string[]) => ({ page: { totalElements: items.length }, items });

test.each([
  ["MN", "钢筋", undefined],
  ["MB", "钢筋", "钢筋"],
  ["BM", "钢筋", "钢筋"],
  ["BS", "钢筋", undefined],
  ["MB", "", undefined],
])("field %s of %s sends the goods' name %s", async (type, goodsName, sent) => {
  query.mockResolvedValue({ searchOften: page([]) });
  // Page 1, counted from 0, goes out as page 2 because the store adds one.
  await new GoodsSearchStore(type, goodsName).searchOften(1);
  expect(query).toHaveBeenLastCalledWith(
    expect.objectContaining({ variables: { type, goodsName: sent, page: { page: 2, size: 10 } } }),
  );
});

test("what an older search finds comes too late", async () => {
  const store = new GoodsSearchStore("MB");
  const answers: ((answer: object) => void)[] = [];
  query.mockImplementation(() => new Promise((resolve) => answers.push(resolve as never)));
  const search = (searchValue: string) => {
    store.setState({ searchValue });
    return store.searchByKey();
  };
  const older = search("宝");
  const newer = search("宝钢");
  // The newer search is answered first; the older answer with its two items must then change
  // neither field.
  answers[1]?.({ searchByKey: page(["宝钢"]) });
  await newer;
  answers[0]?.({ searchByKey: page(["宝马", "宝钢"]) });
  await older;
  expect([store.resStringArray, store.searchedValue]).toEqual([["宝钢"], "宝钢"]);
});
