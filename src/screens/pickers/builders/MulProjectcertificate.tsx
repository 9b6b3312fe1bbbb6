import { useState } from "react";
import { useHeaderMenu } from "@/components/chrome";
import { SelectionConfirmBar } from "@/components/contacts";
import contactBaseStore, { type PersonCertificate } from "@/components/contacts/ContactBaseStore";
import { useLeaveCheck } from "@/components/record/useLeaveCheck";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { ChoiceRow, Forward } from "../ChoiceRow";
import { PeopleSearch, usePeople } from "./PeopleSearch";

/** What came of looking at one certificate. */
export interface CertificateCheckResult {
  /** The person's. */
  id: string;
  name: string;
  certificateName: string;
  type: "BuildChief" | "SpecialPerson";
  result: "Normal" | "Expired" | "NotBrought";
}

/** A certificate's name, with its number where that alone tells it from another of the person's. */
function noteOf(certificate: PersonCertificate, all: readonly PersonCertificate[]) {
  const { id, certificateName, certificateCode } = certificate;
  const alike = all.filter((one) => one.id === id && one.certificateName === certificateName);
  return [certificateName, (!certificateName || alike.length > 1) && certificateCode]
    .filter(Boolean)
    .join(" ");
}

/** Checks the certificates of the people on site, one after the other. */
export default function MulProjectcertificate({
  navigation,
  params,
}: ScreenProps<"MulProjectcertificate">) {
  const { projectId = appStore.projectId, confirm } = params;
  // The certificate's own page hands results back to the function that it was opened with.
  const [results] = useState<CertificateCheckResult[]>(() => []);
  const [count, setCount] = useState(0);
  useLeaveCheck(navigation, count > 0);
  const found = usePeople(() =>
    contactBaseStore.getSpecialPersonAndBuildChief({ projectId, name: "" }),
  );
  const add = (route: "CreateSpecialPerson" | "CreateBuildManagerPerson") => () =>
    navigation.navigate(route, { projectId, cb: found.showAll });
  useHeaderMenu(
    navigation,
    {
      特种作业人员: add("CreateSpecialPerson"),
      施工管理人员: add("CreateBuildManagerPerson"),
    },
    { text: "添加" },
  );

  const keep = (result: CertificateCheckResult) => setCount(results.push(result));
  const finish = () => {
    confirm?.([...results]);
    navigation.goBack();
  };
  const check = (certificate: PersonCertificate) =>
    navigation.push("DetailCertificate", {
      items: certificate,
      cb: keep,
      submit: (result: CertificateCheckResult) => {
        keep(result);
        finish();
      },
    });
  return (
    <>
      <PeopleSearch
        found={found}
        renderItem={({ item }) => (
          <ChoiceRow text={item.name} note={noteOf(item, found.people)} onPress={() => check(item)}>
            <Forward />
          </ChoiceRow>
        )}
      />
      {count > 0 && <SelectionConfirmBar text={`已检查: ${count}项`} confirm={finish} />}
    </>
  );
}
