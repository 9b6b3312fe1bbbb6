/*
 * Shows the company's contracts as a filtered list with a search box, and leads to one contract or
 * to the form for a new one. The search text is held here and passed both to the list and into
 * each page request.
 */
import { useState } from "react";
import { AddBtn } from "@/components/basic";
import { Search } from "@/components/chrome";
import type { FilterTab } from "@/components/filter";
import { FilteredList } from "@/components/list";
import { ContractMap, ContractStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import contractList from "./ContractListStore";
import { ContractRow } from "./ContractRow";

/**
 * The keys type and status are the names contractQuery looks up, so both places must change
 * together.
 */
const filters: readonly FilterTab[] = [
  { name: "时间", key: "date", type: "date", value: "" },
  { name: "合同类型", key: "type", type: "single", value: "", data: ContractMap },
  { name: "合同状态", key: "status", type: "single", value: "", data: ContractStatusMap },
];

/** The company's contracts. */
export default function ProjectContract({ navigation }: ScreenProps<"ProjectContract">) {
  const [text, setText] = useState("");
  // The form for a new contract gets a callback that empties the search text, so a former search
  // doesn't hide the new entry. The list's search prop and loadPage must use the same text.
  return (
    <>
      <FilteredList
        search={text}
        filters={filters}
        loadPage={(page, tabs) => contractList.getCompanyContractList(page, text, tabs)}
        emptyText="当前合同列表无数据"
        renderItem={({ item }) => (
          <ContractRow
            contract={item}
            onPress={() => navigation.navigate("ProjectLookContract", { id: item.id ?? "" })}
          />
        )}
      >
        <Search placeholder="项目名称/客户/编号/总监" value={text} onChangeText={setText} />
      </FilteredList>
      <AddBtn
        onPress={() => navigation.navigate("ProjectAddContract", { cb: () => setText("") })}
      />
    </>
  );
}
