import { StyleSheet, View } from "react-native";
import { AddBtn } from "@/components/basic";
import { Search } from "@/components/chrome";
import { type FilterTab, FiltrateModal } from "@/components/filter";
import { RefreshListViewWrap } from "@/components/list";
import { ContractMap, ContractStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { useNarrowing } from "../useNarrowing";
import contractList from "./ContractListStore";
import { ContractRow } from "./ContractRow";

const filters: readonly FilterTab[] = [
  { name: "时间", key: "date", type: "date", value: "" },
  { name: "合同类型", key: "type", type: "single", value: "", data: ContractMap },
  { name: "合同状态", key: "status", type: "single", value: "", data: ContractStatusMap },
];

/** The company's contracts. */
export default function ProjectContract({ navigation }: ScreenProps<"ProjectContract">) {
  const { list, text, search, filter, load } = useNarrowing(filters, (page, narrowing) =>
    contractList.getCompanyContractList(page, narrowing),
  );
  return (
    <View style={styles.page}>
      <FiltrateModal dataSource={filters} submit={filter} />
      <Search
        placeholder="项目名称/客户/编号/总监"
        value={text}
        onChangeText={search}
        onClear={() => search("")}
      />
      <RefreshListViewWrap
        ref={list}
        loadDataList={load}
        emptyText="当前合同列表无数据"
        renderItem={({ item }) => (
          <ContractRow
            contract={item}
            onPress={() => navigation.navigate("ProjectLookContract", { id: item.id ?? "" })}
          />
        )}
      />
      <AddBtn onPress={() => navigation.navigate("ProjectAddContract", { cb: () => search("") })} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
