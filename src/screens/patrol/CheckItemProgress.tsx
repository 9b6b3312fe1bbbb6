/*
 * Edits the progress check of one place: the work and how far it is, the people and machines
 * there, and photos. useForm holds the item, the row components alter it through the shared change
 * function, and submit hands a copy to cb together with the index that the page was opened with.
 * While a check fails, submit hands nothing over and the page stays open.
 */
import { PanelInput } from "@/components/form";
import type { UploadItem } from "@/components/media";
import { type Check, EditorPage, passes, toPhotoRecords } from "@/components/record";
import { CrewRows } from "@/components/record/CrewRows";
import { type Crew, isUnfinished } from "@/components/record/crew";
import pStore from "@/components/record/PStore";
import type { Place } from "@/components/record/place";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { projectScope } from "@/core/session/scope";
import { CheckPhotos } from "./CheckPhotos";
import { PlaceRows } from "./PlaceRows";
import { newWorkFace } from "./workFace";

/** How far the work at one place is. */
export interface ProgressItem extends Place, Crew {
  type: "Progress";
  completion: string;
  conManagerIds: readonly string[];
  photos: readonly UploadItem[];
}

function newItem(): ProgressItem {
  // The starting values are those of a new work face, but they are copied by name, so a field
  // added to work faces doesn't slip into progress items.
  const { unitEngineerId, location, operation, completion, ...face } = newWorkFace();
  const { manageMan, conManager, builderMan, workPerson, conMaterial } = face;
  // With no organisations loaded, builder is undefined, and both the id and the name of the
  // builder start as empty strings.
  const [builder] = pStore.orgOptions;
  return {
    type: "Progress",
    buildOrgId: builder?.value ?? "",
    backupName: { unitEngineerName: "", buildOrgName: builder?.label ?? "" },
    conManagerIds: [],
    photos: [],
    unitEngineerId,
    location,
    operation,
    completion,
    manageMan,
    conManager,
    builderMan,
    workPerson,
    conMaterial,
  };
}

/**
 * some() is false for an empty list, so an item without workers or machines gets through. Only
 * entries that were begun and left unfinished hold it back.
 */
const checksOf = (item: ProgressItem): Check[] => [
  [item.workPerson.some(isUnfinished), "请完善作业人员"],
  [item.conMaterial.some(isUnfinished), "请完善施工机械"],
  [!item.operation, "请填写作业内容"],
  [!item.unitEngineerId, "请选择单位工程"],
  [!item.completion, "请填写完成情况"],
];

/** The progress check of one place, handed back to the record that it belongs to. */
export default function CheckItemProgress({
  navigation,
  params,
}: ScreenProps<"CheckItemProgress">) {
  const { itemForm, index, quickPic, cb } = params;
  const [item, change] = useForm(navigation, itemForm ?? newItem());
  const submit = () => {
    if (!passes(checksOf(item))) return;
    // The ids are derived from conManager at the last moment, so the two agree when they are
    // handed over. A manager without an id leaves an empty string in its place.
    const conManagerIds = item.conManager.map(({ id }) => id ?? "");
    cb?.({ ...item, conManagerIds, photos: toPhotoRecords(item.photos) }, index);
    navigation.goBack();
  };
  return (
    <EditorPage text="完成" onSubmit={submit}>
      <PlaceRows place={item} change={change} scope={projectScope()} isProgressItem />
      <PanelInput
        title="完成情况"
        required
        placeholder="请输入"
        value={item.completion}
        onChangeText={(completion) => change(() => ({ completion }))}
      />
      <CrewRows crew={item} change={change} projectId={projectScope().projectId} />
      <CheckPhotos
        required={false}
        photos={item.photos}
        quickPic={quickPic}
        onChange={(next) => change(({ photos }) => ({ photos: next(photos) }))}
      />
    </EditorPage>
  );
}
