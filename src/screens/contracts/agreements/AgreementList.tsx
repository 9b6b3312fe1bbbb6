/*
 * Lists a contract's supplementary agreements as rows, or says that there are none, and opens the
 * one that is tapped.
 */
import { RecordRow } from "@/components/list";
import { EmptyView } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import type { Agreement } from "./AgreementStore";

interface Props {
  contractId: string;
  agreements: readonly Agreement[];
}

/** What has been agreed upon since a contract was signed. */
export function AgreementList({ contractId, agreements }: Props) {
  const navigation = useNavigation();
  if (agreements.length === 0) return <EmptyView text="暂无补充协议" />;
  // The whole agreement goes into the route because the detail page shows it without reading it
  // again; the contract's id is needed there for editing and deleting.
  const open = (agreement: Agreement) =>
    navigation.push("ContractAgreeDetail", { id: contractId, agreement });
  return agreements.map((agreement) => (
    <RecordRow
      key={agreement.id}
      title={agreement.name}
      time={agreement.signDate}
      people={[agreement.code, agreement.signStaffName].filter(Boolean).join("  ")}
      onPress={() => open(agreement)}
    />
  ));
}
