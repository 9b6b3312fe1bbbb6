/*
 * Loads a stored type, or begins an empty one when there is no id, and lets the user edit its name
 * and spot checks. The outer component loads and offers deletion, while TypeForm holds the
 * entries. Spot checks are edited on a screen of their own that reports back through callbacks,
 * and those changes stay in the form until it is submitted.
 */
import { useHeaderMenu, useTitle } from "@/components/chrome";
import { PanelInput, PanelSelect, PanelTitle } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { AddLine, FormPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useDeletion } from "@/components/record/useDeletion";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import siteTypeStore, { type SpotCheck } from "./SiteTypeStore";

/** Names a kind of watched work, and says what is spot-checked in it. */
export default function BaseDataAddSiteStationType({
  navigation,
  params,
}: ScreenProps<"BaseDataAddSiteStationType">) {
  const { id, projectId = appStore.projectId } = params;
  // A new type resolves to null without a request. A stored one that is gone makes getType throw,
  // so it never passes for a new one.
  const { data, frame } = useLoad(async () => (id ? siteTypeStore.getType(id) : null));

  useTitle(id ? "编辑旁站类型" : "新增旁站类型");
  // The fallback only satisfies the type: the menu below offers deletion just when there is an id
  // and its data has loaded.
  const remove = useDeletion(() => siteTypeStore.deletSiteType(id ?? ""), { toast: "删除成功" });
  useHeaderMenu(navigation, id && data ? { 删除: remove } : null);

  // Nulls become empty strings for the inputs, and only the two fields that saveType expects are
  // kept.
  const checkPoints = itemsOf(data?.checkPoints).map(({ name, desc }) => ({
    name: name ?? "",
    desc: desc ?? "",
  }));
  return (
    <TimeLoadingForPage {...frame}>
      <TypeForm
        navigation={navigation}
        initial={{ id, projectId, name: data?.name ?? "", checkPoints }}
      />
    </TimeLoadingForPage>
  );
}

type SiteType = Parameters<typeof siteTypeStore.saveType>[0];

function TypeForm({ navigation, initial }: { navigation: Navigation; initial: SiteType }) {
  const [type, change] = useForm(navigation, initial);
  // Looks for what was sent among the project's types, with the name as the field to compare.
  const store = useSendOnce<SiteType>(async ({ sent }) =>
    alike(await siteTypeStore.getTypes(sent.projectId), sent, ["name"]),
  );
  // Works from the form's current value, because the callbacks below run later, when `type` from
  // this render may be out of date.
  const changePoints = (next: (points: SpotCheck[]) => SpotCheck[]) =>
    change((now) => ({ checkPoints: next(now.checkPoints) }));

  const edit = (checkPoint: SpotCheck, index: number) =>
    navigation.navigate("BaseDataAddSpotCheck", {
      checkPoint,
      // Points have no id, so the position identifies them. `with` copies the array and throws if
      // the index is out of range.
      cb: (changed) => changePoints((points) => points.with(index, changed)),
      del: () => changePoints((points) => points.filter((_, at) => at !== index)),
    });
  const add = () =>
    navigation.navigate("BaseDataAddSpotCheck", {
      cb: (added) => changePoints((points) => [...points, added]),
    });

  const submit = async () => {
    const isComplete = passes([
      [!type.name, "请输入旁站名称"],
      [type.checkPoints.length === 0, "请至少添加一项抽检数据项"],
    ]);
    if (!isComplete) return;
    // `id` comes after the spread and so replaces the form's own; without one, saveType creates.
    const send = (id?: string): Promise<object> => siteTypeStore.saveType({ ...type, id });
    // A falsy result leaves the form open with its entries.
    if (!(await store(type, send, type.id))) return;
    navigation.goBack();
  };

  return (
    <FormPage btnText="提交" onSubmit={submit}>
      <PanelInput
        title="类型名称"
        required
        placeholder="请输入类型名称"
        value={type.name}
        onChangeText={(name) => change({ name })}
      />
      <PanelTitle text="抽检数据项" />
      {type.checkPoints.map((point, index) => (
        <PanelSelect
          key={String(index)}
          title={point.name}
          placeholder=""
          onPress={() => edit(point, index)}
        />
      ))}
      <AddLine text="新建抽检数据项" onPress={add} />
    </FormPage>
  );
}
