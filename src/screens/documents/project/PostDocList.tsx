/*
 * Lists the documents a project has sent, with a search by number and filters for period, type and
 * status. A board can preset the filters and hides documents still waiting for their auditor.
 * Tapping a row leads to the step that is the user's own to take, or else to the details. The
 * search text reaches the list as a prop and the query through the page loader.
 */
import { useState } from "react";
import { AddBtn } from "@/components/basic";
import { Search } from "@/components/chrome";
import {
  chosenIn,
  optionsOf,
  periodTab,
  singleTab,
  wholePeriod,
} from "@/components/filter/filterTabs";
import { FilteredList, RecordNote, RecordRow } from "@/components/list";
import { itemsOf } from "@/core/data/graphql";
import { generateName, getListColor, getListLabel } from "@/core/utils/lists";
import type { DocListProps } from "./docBoard";
import { docTitle, ProjectPostDocStatus } from "./docStatus";
import postDocStore, { type PostDocSummary } from "./PostDocStore";

/** What a project has sent. */
export function PostDocList({ navigation, projectId, board }: DocListProps) {
  const [key, setKey] = useState("");
  // Uncommitted documents may still appear as rows; their status just isn't offered as a filter
  // choice.
  const states = ProjectPostDocStatus.filter(({ value }) => value !== "WaitCommit");
  /** Whoever comes from a dashboard doesn't see what still waits for its auditor. */
  const isListed = ({ status }: PostDocSummary) => !board || status !== "WaitAudit";
  const open = ({ id, status, project, auditor, submitter }: PostDocSummary) => {
    const me = project?.myMember?.id;
    const document = { id: id ?? "" };
    // The checks on `me` keep a missing member id from matching a missing auditor or submitter. An
    // auditor goes to the file to approve it, a submitter back to the form to finish it.
    if (me && auditor?.id === me && status === "WaitAudit") {
      navigation.navigate("PostDocFile", document);
    } else if (me && submitter?.id === me && status === "WaitCommit") {
      navigation.navigate("CreatePostDoc", document);
    } else navigation.push("PostDocDetail", { ...document, board });
  };
  return (
    <>
      <Search placeholder="请输入发文编号" value={key} onChangeText={setKey} />
      <FilteredList
        search={key}
        emptyText="暂无发文记录"
        filters={[
          periodTab(board, "beforeToday"),
          singleTab("类型", "postTypeId", undefined, board?.postTypeId),
          singleTab("状态", "status", states, board?.status),
        ]}
        loadChoices={async () => ({
          postTypeId: optionsOf(await postDocStore.getProjectPostDocumentTypeList(projectId)),
        })}
        loadPage={async (page, tabs) => {
          const { startDate = "", endDate = "" } = wholePeriod(tabs);
          const answer = await postDocStore.getProjectPostDocuments(page, {
            projectId,
            key,
            postTypeId: chosenIn(tabs, "postTypeId"),
            status: chosenIn(tabs, "status"),
            startDate,
            endDate,
          });
          // Pages are told apart by their length: only a single one may lose rows.
          const isWhole = answer.total <= answer.size;
          // With a size of 15, a total of 12 is filtered here. With a total of 40 each page keeps
          // its full length, and renderItem leaves the hidden rows blank instead. The total stays
          // unfiltered in both cases.
          return isWhole ? { ...answer, list: answer.list?.filter(isListed) } : answer;
        }}
        renderItem={({ item }) =>
          isListed(item) ? (
            <RecordRow
              title={docTitle(item)}
              people={`发文对象: ${generateName(itemsOf(item.toOrgs), 2)}`}
              state={getListLabel(item.status, ProjectPostDocStatus)}
              stateColor={getListColor(item.status, ProjectPostDocStatus)}
              onPress={() => open(item)}
            >
              <RecordNote
                text={`${item.postTime?.slice(0, 16) ?? ""}  提交人: ${item.submitter?.name ?? ""}`}
              />
            </RecordRow>
          ) : null
        }
      />
      {!board && <AddBtn offsetY={140} onPress={() => navigation.navigate("CreatePostDoc")} />}
    </>
  );
}
