/*
 * Lists the certificates of the people on site, opens one at a time for checking and gathers the
 * results. A result either joins the list here, so that the next certificate can be checked, or
 * ends the round at once. Leaving through the bar or through the detail's submit ends in the same
 * `finish`, which hands all results to the caller and goes back.
 */
import { useHeaderMenu } from "@/components/chrome";
import { SelectionConfirmBar } from "@/components/contacts";
import contactBaseStore, { type PersonCertificate } from "@/components/contacts/ContactBaseStore";
import { useForm } from "@/components/record/useForm";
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
  // The certificate is counted too, so more than one means that the person has another of the same
  // name. Two "电工" with codes A1 and A2 become "电工 A1" and "电工 A2"; a single one stays "电工", and
  // one without a name shows its code.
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
  const [results, change] = useForm<readonly CertificateCheckResult[]>(navigation, []);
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

  // The results come as an argument because submit has one more than the state holds. The spread
  // gives the caller a mutable array of its own.
  const finish = (all: readonly CertificateCheckResult[]) => {
    confirm?.([...all]);
    navigation.goBack();
  };
  const check = (certificate: PersonCertificate) =>
    navigation.push("DetailCertificate", {
      items: certificate,
      // Builds on the current list, not on the one captured when the detail was opened. Results
      // are appended and not matched by person, so the bar counts checks made.
      cb: (result: CertificateCheckResult) => change((now) => [...now, result]),
      submit: (result: CertificateCheckResult) => finish([...results, result]),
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
      {results.length > 0 && (
        <SelectionConfirmBar text={`已检查: ${results.length}项`} confirm={() => finish(results)} />
      )}
    </>
  );
}
