/*
 * Draws the rows of a dangerous work's patrol from a PatrolForm and writes each change back to it.
 * Changes to photos and points are applied to patrol.form as it is at that moment, not to the
 * values captured during render, so an upload that ends late doesn't undo what was changed
 * meanwhile.
 */
import { observer } from "mobx-react";
import { PanelSelect } from "@/components/form";
import { PanelMultiImage, photoList } from "@/components/media";
import { useNavigation } from "@/core/navigation/context";
import { showToast } from "@/platform/toast";
import { DangerPoints } from "./DangerPoints";
import type { PatrolForm } from "./PatrolForm";

/** What a dangerous work's patrol records: the work, photos and its check points. */
export const DangerousRows = observer(({ patrol }: { patrol: PatrolForm }) => {
  const navigation = useNavigation();
  const { photos, point: points, danger } = patrol.form;
  // Undefined until a work is chosen. Until then the link to the library only shows a message,
  // because there is no work whose points could be looked up.
  const workId = danger?.engineer.id;

  const chooseWork = () =>
    navigation.push("SelectEngineer", {
      value: workId,
      source: "DangerousPatrol",
      projectId: patrol.scope.projectId,
      confirm: patrol.chooseWork,
    });

  return (
    <>
      <PanelSelect title="危大工程" required value={danger?.label} onPress={chooseWork} />
      <PanelMultiImage
        title="现场图片"
        required
        hideInput
        {...photoList(photos, (next) => patrol.set({ photos: next(patrol.form.photos) }))}
      />
      <DangerPoints
        points={points}
        onChange={(next) => patrol.setPoints(next(patrol.form.point))}
        danger={{ hiddenDangerLevel: "SeveGreatre", hiddenTypeId: workId }}
        scope={patrol.scope}
        linkText="从隐患库选择"
        addText="自定义"
        onMissing={workId ? undefined : () => showToast("请选择危大工程")}
      />
    </>
  );
});
