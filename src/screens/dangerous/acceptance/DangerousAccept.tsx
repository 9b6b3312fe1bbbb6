import { useRef, useState } from "react";
import { AddBtn } from "@/components/basic";
import { ActionMenu, type ActionSheetRef } from "@/components/chrome";
import type { FilterTab } from "@/components/filter";
import { optionsOf } from "@/components/filter/filterTabs";
import { DraftIcon, FilteredList, RecordRow, type RefreshListRef } from "@/components/list";
import { askToDelete } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { projectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { showToast } from "@/platform/toast";
import { unitNames } from "../works/workGroups";
import { copyOf } from "./acceptFields";
import acceptStore, { type ListedAccept, mayChangeAcceptance } from "./DangerousAcceptStore";

const filters: FilterTab[] = [
  { type: "single", value: "", name: "危大类型", key: "dangerTypeId" },
  { type: "single", value: "", name: "单位工程", key: "unitEngineerId" },
];

async function readChoices(projectId: string) {
  const { types, units } = await acceptStore.getProjectInfo(projectId);
  return { dangerTypeId: optionsOf(types), unitEngineerId: optionsOf(units) };
}

/** The acceptances of the project's dangerous works. */
export default function DangerousAccept({ navigation }: ScreenProps<"DangerousAccept">) {
  const write = useWrite({ text: "删除中" });
  const scope = projectScope();
  const { projectId, memberId } = scope;
  const list = useRef<RefreshListRef>(null);
  const sheet = useRef<ActionSheetRef>(null);
  const [current, setCurrent] = useState<ListedAccept>();

  const loadPage = (page: number, tabs: readonly FilterTab[]) => {
    const [dangerTypeId = "", unitEngineerId = ""] = tabs.map(({ value }) => String(value ?? ""));
    const filter = { projectId, dangerTypeId, unitEngineerId };
    return acceptStore.getDangerousEngineerAccepts(page, filter);
  };

  const remove = async (id: string) => {
    if (await write(() => acceptStore.dangerousEngineerAcceptDelete(id))) showToast("删除成功");
    else list.current?.onHeaderRefresh();
  };
  const actionsOf = (accept: ListedAccept) => {
    const id = accept.id ?? "";
    const copy = {
      text: "复制",
      press: () => navigation.navigate("CreateDangerousAccept", copyOf(accept)),
    };
    if (!mayChangeAcceptance(accept, scope)) return [copy];
    return [
      copy,
      { text: "编辑", press: () => navigation.navigate("CreateDangerousAccept", { id }) },
      { text: "删除", press: () => askToDelete(() => void remove(id)) },
    ];
  };
  const actions = current ? actionsOf(current) : [];

  return (
    <>
      <DraftIcon
        navigation={navigation}
        projectId={projectId}
        draftType="DangerAccept"
        onPress={() =>
          navigation.navigate("Draft", {
            draftType: "DangerAccept",
          })
        }
      />
      <FilteredList
        ref={list}
        filters={filters}
        loadChoices={() => readChoices(projectId)}
        loadPage={loadPage}
        emptyText="暂无资料"
        renderItem={({ item }) => (
          <AcceptRow
            accept={item}
            onPress={() => navigation.push("DangerousAcceptDetail", { id: item.id ?? "" })}
            onMore={() => {
              setCurrent(item);
              sheet.current?.show();
            }}
          />
        )}
      />
      {memberId !== "" && <AddBtn onPress={() => navigation.navigate("CreateDangerousAccept")} />}
      <ActionMenu ref={sheet} actions={actions} />
    </>
  );
}

interface RowProps {
  accept: ListedAccept;
  onPress: () => void;
  onMore: () => void;
}

function AcceptRow({ accept, onPress, onMore }: RowProps) {
  const title = [
    accept.dangerEngineerType?.name,
    unitNames(accept, ", "),
    accept.location,
    accept.content,
  ];
  const people = itemsOf(accept.supervisors).map(({ name }) => name);
  return (
    <RecordRow
      title={title.filter(Boolean).join(" ")}
      time={accept.acceptTime}
      people={`验收人: ${people.join(",")}`}
      state={accept.isPass ? "合格" : "不合格"}
      stateColor={accept.isPass ? colors.green : colors.red}
      onPress={onPress}
      onMore={onMore}
    />
  );
}
