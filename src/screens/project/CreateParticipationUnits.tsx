/*
 * Creates, edits and deletes an organisation that takes part in a project. A builder, type CON,
 * also carries scopes, each pairing a contract section with a contracting type. Scopes are edited
 * on the CreateConType screen, which reports back through a callback, and they stay in the form
 * until save sends them with the organisation. The payload differs between builders and other
 * types, and between creating and editing.
 */
import { useHeaderMenu, useTitle } from "@/components/chrome";
import { PanelCaption, PanelInput, PanelOption } from "@/components/form";
import { OrganizationTypeMap } from "@/components/maps";
import { FormPage, PartRow, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useDeletion } from "@/components/record/useDeletion";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import { contractingLabel } from "./contractingTypes";
import { putScope, type Scope } from "./contractScopes";
import participationUnits from "./ParticipationUnitsStore";

/** A unit's sections are its scopes; the server's older fields for a single one stay empty. */
const noContract = { conType: null, unitEngineerIds: [] };
/**
 * For a builder the object has no key at all, so spreading it adds nothing and reading sectionId
 * from it gives undefined.
 */
const sectionOf = (type: string) => (type === "CON" ? {} : { sectionId: "" });
/**
 * Sent with each creation, but on an edit only for organisations that are not builders.
 */
const noSection = { sectionName: "", status: "Build" };

/** One organisation that takes part in a project; a builder with what it has contracted for. */
export default function CreateParticipationUnits({
  navigation,
  params,
}: ScreenProps<"CreateParticipationUnits">) {
  // Renamed because the store imported above already uses the name participationUnits.
  const { projectId, participationUnits: unit } = params;
  // Flattens each nested section into a plain scope. The name is kept for display only, since save
  // sends just the ids and types.
  const [{ companyName, type, scopes }, change] = useForm(navigation, {
    companyName: unit?.companyName ?? "",
    type: unit?.type ?? "",
    scopes: (unit?.orgSections ?? []).map((scope) => ({
      sectionId: scope?.section?.id ?? "",
      sectionName: scope?.section?.sectionName ?? "",
      conType: scope?.conType ?? "",
    })),
  });
  // Works on the scopes held at the moment of the change. The callback of editScope runs later,
  // after another screen has been used, and a list captured beforehand could be out of date by
  // then.
  const setScopes = (next: (now: Scope[]) => Scope[]) =>
    change((now) => ({ scopes: next(now.scopes) }));
  // The read fills organizationsList on the store, so it must finish before the comparison. Name
  // and type are both compared, so a builder and another kind of unit may share a name without
  // matching.
  const store = useSendOnce<{ companyName: string; type: string }>(async ({ sent }) => {
    await participationUnits.getProjecOrganizations(projectId);
    return alike(participationUnits.organizationsList, sent, ["companyName", "type"]);
  });
  // Its presence separates editing from creating in the title, the delete menu, the type field,
  // the button text and save.
  const orgId = unit?.id;

  useTitle(orgId ? "参建单位信息" : "新增参建单位");
  const remove = useDeletion(() =>
    participationUnits.deleteOrganizations(projectId, orgId ?? "", sectionOf(type).sectionId),
  );
  useHeaderMenu(navigation, orgId ? { 删除: remove } : null);

  // Called without a scope to add one and with a scope to change it. The old scope is passed on to
  // putScope, which has no other way to tell which entry was being edited.
  const editScope = (scope?: Scope) =>
    navigation.navigate("CreateConType", {
      projectId,
      sectionId: scope?.sectionId ?? "",
      sectionName: scope?.sectionName ?? "",
      conType: scope?.conType ?? "",
      cb: (sectionId, conType, sectionName) =>
        setScopes((now) => putScope(now, { sectionId, sectionName, conType }, scope)),
    });

  const save = async () => {
    const isReady = passes([
      [!companyName.trim(), "请填写单位名称"],
      [!type, "请选择单位类型"],
      [type === "CON" && scopes.length === 0, "请选择承包范围"],
    ]);
    if (!isReady) return;
    const isBuilder = type === "CON";
    // Other types send an empty list even if scopes are still in the form. Adding two scopes as a
    // builder and then switching the type sends none of them.
    const orgSections = (isBuilder ? scopes : []).map(({ sectionId, conType }) => ({
      sectionId,
      conType,
    }));
    const form = { projectId, companyName, type, orgSections, ...noContract };
    // An edited builder leaves these section fields out of the payload altogether, while other
    // types send them with their fixed values.
    const kept = isBuilder ? {} : { ...sectionOf(type), ...noSection };
    const send = (stored?: string): Promise<object> =>
      stored
        ? participationUnits.editOrganizations({ ...form, ...kept, id: stored })
        : participationUnits.createOrganizations({ ...form, ...noSection });
    if (!(await store(form, send, orgId))) return;
    navigation.goBack();
  };

  // The type is locked once the organisation exists. Scope rows are keyed by sectionId, so the
  // list should hold a section no more than once. Removing a row compares object identity, which
  // works because the row and the form share the same scope object.
  return (
    <FormPage btnText={orgId ? "保存" : "新建"} onSubmit={save}>
      <PanelInput
        title="单位名称"
        required
        placeholder="请输入单位名称"
        value={companyName}
        onChangeText={(name) => change({ companyName: name })}
      />
      <PanelOption
        title="单位类型"
        required
        disabled={orgId !== undefined}
        options={OrganizationTypeMap}
        value={type}
        onChoose={(chosen) => change({ type: chosen })}
      />
      {type === "CON" && (
        <>
          <PanelCaption title="承包范围" required add onPress={() => editScope()} />
          {scopes.map((scope) => (
            <PartRow
              key={scope.sectionId}
              removeLabel={`移除${scope.sectionName}`}
              text={`${scope.sectionName} (${contractingLabel(scope.conType)})`}
              onPress={() => editScope(scope)}
              onDelete={() => setScopes((now) => now.filter((other) => other !== scope))}
            />
          ))}
        </>
      )}
    </FormPage>
  );
}
