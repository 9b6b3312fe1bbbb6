/*
 * Lists the certificates on a project and narrows them by name, builder and remaining days. The
 * name lives in this component while the other two conditions come from the list's filter tabs;
 * loadPage joins them into one request. The first load also asks whether the user may change the
 * reminder, which decides if the header leads to its settings.
 */
import { useState } from "react";
import { Search, useHeaderAction } from "@/components/chrome";
import type { FilterTab } from "@/components/filter";
import { chosenIn } from "@/components/filter/filterTabs";
import { FilteredList } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { builderTab } from "../people/personFilter";
import specialWorkerStore from "../people/SpecialWorkerStore";
import { CertiFicateItem } from "./CertiFicateItem";
import certificateStore from "./ProjectCertificateStore";

const dayTab: FilterTab = { name: "过期时间", key: "day", type: "day", value: "", data: [] };

/** The certificates of everybody on a project, by name, builder and time left. */
export default function BuildCertificate({ navigation, params }: ScreenProps<"BuildCertificate">) {
  // An empty id in the params also falls back to the current project.
  const projectId = params?.projectId || appStore.projectId;
  const [name, setName] = useState("");

  // Undefined means not known yet, which is different from false: only then does a load ask for
  // it. After a failure it stays undefined, so the next load tries again.
  const [mayRemind, setMayRemind] = useState<boolean>();
  useHeaderAction(navigation, mayRemind ? "提醒设置" : null, () =>
    navigation.navigate("BuildCertificateTip", { projectId }),
  );

  const loadPage = async (_: number, tabs: readonly FilterTab[]) => {
    if (mayRemind === undefined) {
      // The certificates are shown whether or not this arrives.
      certificateStore.getReminder(projectId).then(
        ({ mayChange }) => setMayRemind(mayChange),
        () => {},
      );
    }
    // An empty choice has to become null, because Number("") is 0 and would ask for certificates
    // with zero days left.
    const day = chosenIn(tabs, "day");
    const certificates = await certificateStore.getCertificates(projectId, {
      name,
      buildOrgId: chosenIn(tabs, "buildOrgId"),
      day: day === "" ? null : Number(day),
      isExpire: false,
    });
    // The store returns everything at once, so the page number is ignored and the total equals
    // what was loaded.
    return { list: certificates, total: certificates.length, size: certificates.length };
  };
  return (
    <>
      <Search placeholder="请输入姓名" onChangeText={setName} />
      <FilteredList
        search={name}
        hidesBar
        filters={[builderTab, dayTab]}
        loadChoices={() => specialWorkerStore.getFilterChoices(projectId)}
        loadPage={loadPage}
        emptyText="暂无人员"
        renderItem={({ item }) => <CertiFicateItem item={item} projectId={projectId} />}
      />
    </>
  );
}
