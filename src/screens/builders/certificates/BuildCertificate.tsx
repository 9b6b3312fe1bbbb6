import { useEffect, useRef, useState } from "react";
import { Search, useHeaderAction } from "@/components/chrome";
import type { FilterTab } from "@/components/filter";
import { chosenIn } from "@/components/filter/filterTabs";
import { FilteredList, type RefreshListRef } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { useEvent } from "@/core/utils/useEvent";
import { builderTab } from "../people/personFilter";
import specialWorkerStore from "../people/SpecialWorkerStore";
import { CertiFicateItem } from "./CertiFicateItem";
import certificateStore from "./ProjectCertificateStore";

const dayTab: FilterTab = { name: "过期时间", key: "day", type: "day", value: "", data: [] };

/** The certificates of everybody on a project, by name, builder and time left. */
export default function BuildCertificate({ navigation, params }: ScreenProps<"BuildCertificate">) {
  const projectId = params?.projectId || appStore.projectId;
  const list = useRef<RefreshListRef>(null);
  const [name, setName] = useState("");

  const [mayRemind, setMayRemind] = useState(false);
  useEffect(() => {
    // The certificates are shown whether or not this arrives.
    certificateStore.getReminder(projectId).then(
      ({ mayChange }) => setMayRemind(mayChange),
      () => {},
    );
  }, [projectId]);
  useHeaderAction(navigation, mayRemind ? "提醒设置" : null, () =>
    navigation.navigate("BuildCertificateTip", { projectId }),
  );

  useEvent("refreshSpecialList", () => list.current?.onHeaderRefresh());
  useEvent("refreshBuildChiefList", () => list.current?.onHeaderRefresh());

  const loadPage = async (_: number, tabs: readonly FilterTab[]) => {
    const day = chosenIn(tabs, "day");
    const certificates = await certificateStore.getCertificates(projectId, {
      name,
      buildOrgId: chosenIn(tabs, "buildOrgId"),
      day: day === "" ? null : Number(day),
      isExpire: false,
    });
    return { list: certificates, total: certificates.length, size: certificates.length };
  };
  return (
    <>
      <Search placeholder="请输入姓名" onChangeText={setName} />
      <FilteredList
        ref={list}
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
