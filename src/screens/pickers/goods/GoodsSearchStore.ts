import { computed, observable, observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, itemsOf, type ResultOf } from "@/core/data/graphql";

const SearchOftenGql = graphql(`
  query searchOften($type: String!, $goodsName: String, $page: EsPage) {
    searchOften(type: $type, goodsName: $goodsName, page: $page) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items
    }
  }
`);

const SearchByKeyGql = graphql(`
  query searchByKey($key: String!, $type: String!, $goodsName: String, $page: EsPage) {
    searchByKey(key: $key, type: $type, goodsName: $goodsName, page: $page) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items
    }
  }
`);

const SIZE = 10;

/** Brands, models and suppliers depend on what the goods are; names don't. */
const codesWithName = ["MB", "EB", "CB", "BB", "MM", "EM", "CM", "BM", "MS", "ES", "CS"];

/** What may be entered in one field of goods: two letters say of which goods and which field. */
export class GoodsSearchStore extends BaseStore {
  searchValue = "";
  /** The recommended texts as last received. */
  often: string[] = [];
  /** Those of every page received. */
  oftenList: string[] = [];
  /** What the last search has found; null before the first. */
  resStringArray: string[] | null = null;
  /** The words that it looked for. */
  searchedValue = "";

  constructor(
    readonly type: string,
    readonly goodsName = "",
  ) {
    super();
    this.track({
      searchValue: observable,
      often: observableRef,
      oftenList: observableRef,
      resStringArray: observableRef,
      searchedValue: observable,
      needGoodsName: computed,
    });
  }

  get needGoodsName() {
    return codesWithName.includes(this.type);
  }

  /** Pages count from 0; resolves as a paged list wants it. */
  async searchOften(page = 0) {
    const variables = this.variables(page);
    const searchOften = await this.graphClient.ask(SearchOftenGql, variables);
    const often = itemsOf(searchOften?.items);
    this.setState({ often, oftenList: [...this.oftenList, ...often] });
    return { list: often, total: searchOften?.page?.totalElements ?? 0, size: SIZE };
  }

  /** Searches for what the box holds. What an earlier search has found stays until then. */
  searchByKey() {
    const key = this.searchValue;
    const show = ({ searchByKey }: ResultOf<typeof SearchByKeyGql>) => ({
      resStringArray: itemsOf(searchByKey?.items),
      searchedValue: key,
    });
    return this.load({
      name: "search",
      subject: this.type,
      fields: ["resStringArray", "searchedValue"],
      read: () =>
        this.graphClient.queryWrap({
          query: SearchByKeyGql,
          variables: { key, ...this.variables(0) },
        }),
      show,
    });
  }

  private variables(page: number) {
    const goodsName = this.needGoodsName && this.goodsName ? this.goodsName : undefined;
    return { type: this.type, goodsName, page: { page: page + 1, size: SIZE } };
  }
}
