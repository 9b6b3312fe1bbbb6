/*
 * Lists the applications to join a company or a project, page by page. The route params decide
 * which query the loader asks and how the rows behave: a reviewer's row opens the application and
 * can approve it on the spot, while with `fromStart` a row has no handlers and only shows its
 * state. Approving goes through `useDecision`, which sends the decision and then navigates on by
 * itself.
 */
import { StateOf } from "@/components/basic";
import { useTitle } from "@/components/chrome";
import { PanelButtonCell } from "@/components/form";
import { DefaultAvatar, PictureRow, RefreshListViewWrap } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import applyStore, { type Apply } from "./ApplyStore";
import { useDecision } from "./useDecision";

/**
 * Each value must equal a status string as the server sends it; the row below compares with the
 * same "Unprocessed".
 */
const states = [
  { value: "Unprocessed", label: "未处理", color: colors.deepOrange },
  { value: "Approved", label: "已同意", color: colors.green },
  { value: "Rejected", label: "已拒绝", color: colors.red },
];

interface RowProps {
  apply: Apply;
  /** None for one's own application. */
  onPress?: () => void;
  onApprove?: () => void;
}

/**
 * The button needs both an "Unprocessed" status and a handler. An "Approved" row shows 已同意 in
 * green even when `onApprove` is passed, and one's own unprocessed application shows 未处理 instead
 * of a button.
 */
const ApplyRow = ({ apply, onPress, onApprove }: RowProps) => (
  <PictureRow
    picture={<DefaultAvatar label={apply.name} size={40} />}
    title={apply.name}
    notes={[
      `申请时间: ${formatDate(apply.applyTime, "yyyy-MM-dd")}`,
      `${apply.isProject ? "加入项目" : "加入企业"}: ${apply.placeName}`,
      apply.reason,
    ]}
    isWhole
    end={
      apply.status === "Unprocessed" && onApprove ? (
        <PanelButtonCell
          text="同意"
          isSolid
          color={colors.accent}
          width={60}
          height={30}
          isRadius={getPixel(4)}
          onPress={onApprove}
        />
      ) : (
        <StateOf value={apply.status} map={states} />
      )
    }
    onPress={onPress}
    presses={{ 同意: apply.status === "Unprocessed" && onApprove }}
  />
);

/** Who wants to join the company or project, the latest first. */
export default function ApplyList({ navigation, params }: ScreenProps<"ApplyList">) {
  // `projectId` only counts when the type is "project"; without params the page lists the current
  // company's applications.
  const { type = "company", projectId = appStore.projectId, fromStart = false } = params;
  const isProject = type === "project";
  const { approve } = useDecision(navigation);
  useTitle(isProject ? "新成员审核" : "申请列表");

  const load = (page: number) =>
    isProject
      ? applyStore.getProjectApplies(page, projectId)
      : applyStore.getCompanyApplies(page, fromStart ? appStore.user?.mobile : "");
  return (
    <RefreshListViewWrap
      loadDataList={load}
      emptyText="暂无数据"
      renderItem={({ item }) =>
        fromStart ? (
          <ApplyRow apply={item} />
        ) : (
          <ApplyRow
            apply={item}
            onPress={() => navigation.push("ApplyDetail", { id: item.id, type })}
            onApprove={() => void approve(item)}
          />
        )
      }
    />
  );
}
