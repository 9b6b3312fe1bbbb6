/*
 * Loads the danger sources of a project or its dangerous works into `pStore`, depending on the
 * level asked for, and shows them as one list. The loader's own result isn't used: the rows come
 * from the store, and the observer draws them again when the store changes. The choice goes to the
 * callback that the caller gave.
 */
import { observer } from "mobx-react";
import { SingleChoiceList } from "@/components/list";
import { LocalLoading, useLoad } from "@/components/loading";
import pStore from "@/components/record/PStore";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import type { PickedDanger } from "./issueParams";

/** Chooses a danger source of the project's library, or one of its dangerous works. */
function IssueDangerSource({ navigation, params }: ScreenProps<"IssueDangerSource">) {
  // A missing level counts as General, which selects the danger sources rather than the works.
  const { hiddenDangerLevel = "General", onPress, jump } = params;
  const projectId = params.projectId ?? appStore.projectId;
  const isGeneral = hiddenDangerLevel === "General";
  const { data: _, frame } = useLoad(async () => {
    if (isGeneral) await pStore.haveHiddenDangers(projectId);
    else await pStore.needDangerousEngineers(projectId);
    return true;
  });
  // Both kinds get the same shape. The spread comes first, so a work's own `id` is replaced by its
  // `hiddenDangerId`, and callers receive the id of a danger source either way.
  const dangers: PickedDanger[] = isGeneral
    ? pStore.hiddenDangers.map((danger) => ({ ...danger, hiddenDangerLevel }))
    : pStore.dangerousEngineers.map((work) => ({
        ...work,
        id: work.hiddenDangerId,
        hiddenDangerLevel,
      }));
  const choose = (danger: PickedDanger) => {
    // The caller opens more pages above this one, and closes all of them at the end.
    if (jump) jump(danger, () => navigation.goBack());
    else {
      onPress?.(danger);
      navigation.goBack();
    }
  };
  return (
    <LocalLoading {...frame} empty={dangers.length === 0}>
      <SingleChoiceList datasource={dangers} idField="id" label="name" onPress={choose} />
    </LocalLoading>
  );
}

export default observer(IssueDangerSource);
