import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { type FilterTab, FiltrateModal } from "@/components/filter";
import { type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { InstallItem } from "./InstallItem";
import remodelStore from "./RemodelStore";

/** Every committed installation of the project under a filter. */
export default function RemodelList({ params }: ScreenProps<"RemodelList">) {
  const tabs = useRef<readonly FilterTab[]>([]);
  const list = useRef<RefreshListRef>(null);
  const { data, reload, ...state } = useLoad(async (): Promise<FilterTab[]> => {
    const checkers = await remodelStore.getCheckers();
    return [
      { name: "时间", key: "date", type: "date", value: "", data: [] },
      { name: "检查人员", key: "checkUserId", type: "single", value: "", data: checkers },
    ];
  });
  const loadPage = async (page = 0) => {
    try {
      return await remodelStore.getInstallPage(page, tabs.current);
    } catch (failure) {
      dealSysError(failure);
    }
  };
  return (
    <View style={styles.page}>
      <TimeLoadingForPage timeFirstLoad {...state} reload={reload}>
        <FiltrateModal
          dataSource={data ?? []}
          submit={(chosen) => {
            tabs.current = chosen;
            list.current?.onHeaderRefresh();
          }}
        />
        <RefreshListViewWrap
          ref={list}
          loadDataList={loadPage}
          emptyText="当前巡视记录为空"
          renderItem={({ item }) => <InstallItem install={item} board={params.board} />}
        />
      </TimeLoadingForPage>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
