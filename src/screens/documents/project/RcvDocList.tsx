/*
 * Lists the documents a project has received, searched by title and filtered by period and type.
 * Without a period it loads page by page; with one it asks the store for the whole period at once.
 * Adding a document is offered only outside a board and with the permission for it.
 */
import { useState } from "react";
import { AddBtn } from "@/components/basic";
import { Search } from "@/components/chrome";
import { chosenIn, periodTab, singleTab, wholePeriod } from "@/components/filter/filterTabs";
import { FilteredList, RecordNote, RecordRow } from "@/components/list";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import type { DocListProps } from "./docBoard";
import rcvDocStore from "./RcvDocStore";

/** What a project has received. */
export function RcvDocList({ navigation, projectId, board }: DocListProps) {
  const [key, setKey] = useState("");
  const loadChoices = async () => {
    const types = await rcvDocStore.getProjectRcvDocumentTypes();
    // The key must equal the filter's name, receiveType, as the choices are matched to the filter
    // by it. The type's code is what goes into the query.
    return {
      receiveType: types.map(({ code, name }) => ({ value: code ?? "", label: name ?? "" })),
    };
  };
  return (
    <>
      <Search placeholder="请输入标题名称" value={key} onChangeText={setKey} />
      <FilteredList
        search={key}
        emptyText="暂无收文记录"
        filters={[
          periodTab(board, "beforeToday"),
          singleTab("类型", "receiveType", undefined, board?.receiveType),
        ]}
        loadChoices={loadChoices}
        loadPage={async (page, tabs) => {
          const { startDate, endDate } = wholePeriod(tabs);
          const query = { projectId, key, receiveType: chosenIn(tabs, "receiveType") };
          // Both ends must be set for a period to count. That branch takes no page number, because
          // its answer already holds every match and gives a total equal to its size.
          return startDate && endDate
            ? rcvDocStore.getReceivedWithin(startDate, endDate, query)
            : rcvDocStore.getProjectRcvDocuments(page, query);
        }}
        renderItem={({ item }) => (
          <RecordRow
            title={item.title}
            people={`发文单位: ${item.fromOrg ?? ""}`}
            state={item.receiveType?.name ?? ""}
            stateColor={colors.orange}
            onPress={() => navigation.push("ReceiveDocDetail", { id: item.id ?? "", board })}
          >
            <RecordNote
              text={`${item.receiveTime?.slice(0, 16) ?? ""}  登记人: ${item.receivePerson?.name ?? ""}`}
            />
          </RecordRow>
        )}
      />
      {!board && appStore.getAuth("P_1900") && (
        <AddBtn offsetY={140} onPress={() => navigation.navigate("CreateReceiveDoc")} />
      )}
    </>
  );
}
