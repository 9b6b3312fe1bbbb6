/*
 * Lists the current company's certificates under a search for the holder's name and two filters,
 * and opens the detail of the one pressed. For each page the typed name and the chosen filters are
 * put together into a single request.
 */
import { useState } from "react";
import { Search } from "@/components/chrome";
import { chosenIn, departmentTab, singleTab } from "@/components/filter/filterTabs";
import { FilteredList, RecordRow } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import certificateStore, { type CertificateSummary, holderOf, isInner } from "./CertificateStore";

interface RowProps {
  certificate: CertificateSummary;
  onPress: () => void;
}

/**
 * The title joins holder and certificate, as in "A: B"; if the holder's name is missing it reads
 * ": B", never "undefined: B".
 */
const CertificateRow = ({ certificate, onPress }: RowProps) => {
  const { name, staff, staffName, department } = certificate;
  const holder = holderOf(certificate);
  return (
    <RecordRow
      tag={holder.text}
      tagColor={holder.color}
      title={`${(isInner(certificate) ? staff?.name : staffName) ?? ""}: ${name ?? ""}`}
      people={`资质管理部门: ${department?.name ?? ""}`}
      onPress={onPress}
    />
  );
};

/** The certificates of a company's people, by holder, certificate and department. */
export default function CompanyCertificate({ navigation }: ScreenProps<"CompanyCertificate">) {
  // The text is used twice: the list gets it as search, and loadPage sends it as the condition.
  const [staffName, setStaffName] = useState("");
  return (
    <>
      <Search placeholder="姓名" value={staffName} onChangeText={setStaffName} />
      <FilteredList
        search={staffName}
        filters={[singleTab("证书名称", "name"), departmentTab(navigation)]}
        loadChoices={async () => {
          // The value of a choice is the certificate's name and not its id, since that is what
          // getCertList filters by. The key "name" has to be the same here, in singleTab and in
          // chosenIn.
          const types = await certificateStore.getCertiType();
          return { name: types.map(({ name }) => ({ value: name ?? "", label: name ?? "" })) };
        }}
        loadPage={(page, tabs) =>
          certificateStore.getCertList(page, {
            staffName,
            deptId: chosenIn(tabs, "dept"),
            name: chosenIn(tabs, "name"),
          })
        }
        emptyText="暂无资质证书"
        renderItem={({ item }) => (
          <CertificateRow
            certificate={item}
            onPress={() => navigation.navigate("CertificateDetail", { id: item.id ?? "" })}
          />
        )}
      />
    </>
  );
}
