import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Search, useHeaderMenu } from "@/components/chrome";
import { SelectionConfirmBar } from "@/components/contacts";
import contactBaseStore, { type PersonCertificate } from "@/components/contacts/ContactBaseStore";
import { LocalLoading } from "@/components/loading";
import { useLeaveCheck } from "@/components/record/useLeaveCheck";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { ChoiceRow, Forward } from "../ChoiceRow";
import { usePeople } from "./usePeople";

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
  const { people, name, setName, showAll, reload, ...state } = usePeople(() =>
    contactBaseStore.getSpecialPersonAndBuildChief({ projectId, name: "" }),
  );
  const add = (route: "CreateSpecialPerson" | "CreateBuildManagerPerson") => () =>
    navigation.navigate(route, { projectId, cb: showAll });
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
      <Search
        placeholder="请输入姓名"
        value={name}
        onChangeText={setName}
        onClear={() => setName("")}
      />
      <View style={styles.list}>
        <LocalLoading {...state} reload={reload}>
          <FlatList
            data={people}
            keyboardShouldPersistTaps="handled"
            keyExtractor={(_, index) => String(index)}
            renderItem={({ item }) => (
              <ChoiceRow text={item.name} note={noteOf(item, people)} onPress={() => check(item)}>
                <Forward />
              </ChoiceRow>
            )}
          />
        </LocalLoading>
      </View>
      {count > 0 && <SelectionConfirmBar text={`已检查: ${count}项`} confirm={finish} />}
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
});
