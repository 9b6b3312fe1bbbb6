/*
 * Lists the applications to join the current company page by page and opens one on a press.
 * RefreshListViewWrap asks load for a page number, and the store adds the company and the status
 * filter.
 */
import { StateOf } from "@/components/basic";
import { DefaultAvatar, PictureRow, RefreshListViewWrap } from "@/components/list";
import { ApplyStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { formatDate } from "@/core/utils/dates";
import companyOrg from "./CompanyOrgStore";

/** Who wants to join the company. */
export default function AuditApplyList({ navigation, params }: ScreenProps<"AuditApplyList">) {
  const onlyUnprocessed = params.board?.type === "todo";
  const load = (page: number) => companyOrg.getAuditApplyList(page, onlyUnprocessed);
  return (
    <RefreshListViewWrap
      loadDataList={load}
      emptyText="暂无申请"
      renderItem={({ item: { id, name, mobile, applyTime, reason, status } }) => (
        <PictureRow
          picture={<DefaultAvatar label={name} size={40} />}
          title={name}
          notes={[
            `手机号码: ${mobile ?? ""}`,
            `申请时间: ${formatDate(applyTime, "yyyy-MM-dd hh:mm")}`,
            reason,
          ]}
          isWhole
          end={<StateOf value={status} map={ApplyStatusMap} />}
          onPress={() => navigation.navigate("AuditApplyDetail", { id: id ?? "" })}
        />
      )}
    />
  );
}
