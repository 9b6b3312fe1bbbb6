/*
 * Fetches the user's applications to companies and draws one row for each, with the company's
 * picture and name, the state of the application and the time it was made.
 */
import { ScrollView } from "react-native";
import { LocalLoading, useLoad } from "@/components/loading";
import { ApplyStatusMap } from "@/components/maps";
import { companyPicture, MembershipRow } from "./MembershipRow";
import membershipStore from "./MembershipStore";

/** What became of the user's applications to companies. */
export default function CompanyApplyHistory() {
  // `data` is undefined until the answer is there, so the empty text needs a list that has really
  // come back with no entries. The auditor's opinion gets a line of its own only if there is one,
  // and the time is cut to its first 16 characters.
  const { data, frame } = useLoad(() => membershipStore.getApplyList());
  return (
    <LocalLoading {...frame} empty={data?.length === 0} text="暂无数据">
      <ScrollView>
        {data?.map(({ id, company, status, applyTime, auditOpinion }) => (
          <MembershipRow
            key={id}
            picture={companyPicture(company?.logo)}
            title={company?.name}
            tag={ApplyStatusMap.find(({ value }) => value === status)}
            notes={[
              `申请时间: ${applyTime?.slice(0, 16) ?? ""}`,
              ...(auditOpinion ? [`审核意见: ${auditOpinion}`] : []),
            ]}
          />
        ))}
      </ScrollView>
    </LocalLoading>
  );
}
