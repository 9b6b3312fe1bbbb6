import type { Navigation } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import inspectStore from "./InspectStore";
import { formRouteOf } from "./inspectEnums";

/** Goes on with a draft; only the sheet itself says in which form. */
export async function openInspectDraft(navigation: Navigation, id: string) {
  try {
    const sheet = await inspectStore.getProjectInspectSheet(id);
    navigation.navigate(formRouteOf(sheet?.inspectType), { id });
  } catch (failure) {
    dealSysError(failure);
  }
}
