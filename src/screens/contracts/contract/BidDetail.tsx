/*
 * Shows the tender behind a contract, loaded by the id in the route, as three sections of labelled
 * rows with the files below them. Each section is given as a list of pairs, which Section turns
 * into rows, so a further row takes only a further pair. Coded values are translated by lists of
 * labels first. The rows are drawn once the tender has arrived; until then the frame of the loader
 * stands alone.
 */
import { ScrollView } from "react-native";
import { WideLabelRow } from "@/components/detail";
import { PanelTitle } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { BidTypeMap, depositStatusMap } from "@/components/maps";
import { PanelFileRow } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getListLabel } from "@/core/utils/lists";
import contractDetail from "./ContractDetailStore";

/**
 * The label is found by its value, so the values have to be spelled as the server sends them in
 * resultType.
 */
const results = [
  { value: "Bidding", label: "投标中" },
  { value: "Scrapped", label: "已废标" },
  { value: "Won", label: "已中标" },
  { value: "NotWon", label: "未中标" },
];

type Row = readonly [label: string, value: string | number | null | undefined];

/**
 * The label is also the React key, so it must be unique within its section, though another section
 * may use it again.
 */
const Section = ({ title, rows }: { title: string; rows: readonly Row[] }) => (
  <>
    <PanelTitle text={title} />
    {rows.map(([label, value]) => (
      <WideLabelRow key={label} label={label} value={value} />
    ))}
  </>
);

/** The tender that a contract came from. */
export default function BidDetail({ params }: ScreenProps<"BidDetail">) {
  const { data: bid, frame } = useLoad(() => contractDetail.getCompanyBid(params.id), params.id);
  // This runs on the first render too, before there is a tender, and so has to put up with a
  // missing one.
  const files = itemsOf(bid?.files);
  // Empty parts are dropped before joining, so an address without an area gets no leading space.
  const place = [bid?.projectArea?.fullName, bid?.projectAddress].filter(Boolean).join(" ");
  // Some gaps are filled in for the reader: a missing winMoney reads 0元 and an empty remark 未填写.
  // The caption 附件 is drawn only if there is at least one file.
  return (
    <TimeLoadingForPage {...frame}>
      {bid && (
        <ScrollView>
          <Section
            title="基本信息"
            rows={[
              ["招标类型", getListLabel(bid.bidType, BidTypeMap)],
              ["客户名称", bid.employer?.name],
              ["项目名称", bid.projectName],
              ["项目地址", place],
              ["招标时间", bid.publicDate],
              ["开标时间", bid.openDate],
              ["开标地点", bid.openAddress],
              ["中标公示时间", bid.winDate],
              ["招标代理机构", bid.agency],
              ["投标负责人", bid.chargeStaff?.name],
              ["投标保证金(元)", bid.deposit],
              ["保证金状态", getListLabel(bid.depositStatus, depositStatusMap)],
            ]}
          />
          <Section
            title="中标结果"
            rows={[
              ["中标结果", getListLabel(bid.resultType, results)],
              ["投标金额", `${bid.winMoney ?? 0}元`],
            ]}
          />
          <Section
            title="其他信息"
            rows={[
              ["招标负责人", bid.chargeStaff?.name],
              ["招标负责部门", bid.chargeDepartment?.name],
              ["备注", bid.remark || "未填写"],
            ]}
          />
          {files.length > 0 && <WideLabelRow label="附件" />}
          {files.map((file) => (
            <PanelFileRow key={file.uri} file={file} />
          ))}
        </ScrollView>
      )}
    </TimeLoadingForPage>
  );
}
