import { useState } from "react";
import { FlatList } from "react-native";
import { CustomBreadCrumb } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { RefreshControl } from "@/platform/RefreshControl";
import { showToast } from "@/platform/toast";
import { PackageCard } from "./PackageCard";
import { SectionDocItem, SectionItem } from "./SectionItem";
import sectionWorkStore, { type PackageDoc, type PhaseWork } from "./SectionWorkStore";

interface Level {
  works: PhaseWork[];
  docs: PackageDoc[];
}

/** One level of a project's phase work: its phases, or the documents of a work package. */
export default function SectionWork({ navigation, params }: ScreenProps<"SectionWork">) {
  const { parentItem, above = [], board } = params;
  const parentId = parentItem?.id ?? params.parentId ?? "0";
  const projectId = board?.projectId || appStore.projectId;
  const [isRefreshing, setRefreshing] = useState(false);
  const levels = [...above, { name: parentItem?.name ?? "阶段工作", key: navigation.key }];

  const { data, reload, frame } = useLoad(async (): Promise<Level> => {
    if (parentItem?.isWorkPackage) {
      const docs = await sectionWorkStore.getProjectPhaseWorkDocFileList(parentId, projectId);
      return { works: [], docs };
    }
    const works = await sectionWorkStore.getProjectPhaseWorkList(parentId, projectId);
    if (parentItem && works.length === 0) showToast("当前是最后一级");
    return { works, docs: [] };
  }, `${projectId} ${parentId}`);
  const { works = [], docs = [] } = data ?? {};

  const openWork = (work: PhaseWork) =>
    navigation.push("SectionWork", {
      parentItem: work,
      title: work.name ?? "",
      above: levels,
      board,
    });
  const refresh = async () => {
    setRefreshing(true);
    await reload();
    setRefreshing(false);
  };
  const refreshControl = <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />;
  return (
    <>
      {levels.length > 1 && (
        <CustomBreadCrumb
          breadData={levels}
          onPress={(_, index) => navigation.goBack(levels[index + 1]?.key)}
        />
      )}
      {parentItem?.isWorkPackage && <PackageCard work={parentItem} />}
      <LocalLoading {...frame} empty={works.length + docs.length === 0} text="暂无阶段">
        {parentItem?.isWorkPackage ? (
          <FlatList
            data={docs}
            keyExtractor={({ id }) => id ?? ""}
            refreshControl={refreshControl}
            renderItem={({ item }) => (
              <SectionDocItem
                doc={item}
                onPress={() => navigation.navigate("SectionWorkLog", { id: item.id ?? "" })}
              />
            )}
          />
        ) : (
          <FlatList
            data={works}
            keyExtractor={({ id }) => id ?? ""}
            refreshControl={refreshControl}
            renderItem={({ item }) => <SectionItem work={item} onPress={() => openWork(item)} />}
          />
        )}
      </LocalLoading>
    </>
  );
}
