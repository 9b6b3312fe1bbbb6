import { observer } from "mobx-react";
import { CustomText } from "@/components/basic";
import { PanelSelect, PanelSlot } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { PanelMultiImage, withUpload } from "@/components/media";
import pStore from "@/components/record/PStore";
import { useNavigation } from "@/core/navigation/context";
import { deepClone } from "@/core/utils/deepClone";
import { showToast } from "@/platform/toast";
import { AddLine } from "./AddLine";
import { CheckPointRow } from "./CheckPointRow";
import type { ChosenWork } from "./dangerousWork";
import type { PatrolForm } from "./PatrolForm";
import type { CheckPoint } from "./workFace";

interface PickedPoints {
  checkPoint: readonly { name: string; point: readonly CheckPoint[] }[];
}

/** What a dangerous work's patrol records: the work, photos and its check points. */
export const DangerousRows = observer(({ patrol }: { patrol: PatrolForm }) => {
  const navigation = useNavigation();
  const { photos, point: points, danger } = patrol.form;
  const workId = danger?.engineer.id;

  const chooseWork = () =>
    navigation.push("SelectEngineer", {
      value: workId,
      source: "DangerousPatrol",
      projectId: patrol.scope.projectId,
      confirm: (work: ChosenWork) => {
        patrol.chooseWork(work);
        navigation.navigate("PatrolSheet", undefined, navigation.key);
      },
    });

  const openLibrary = () => {
    if (!workId) {
      showToast("请选择危大工程");
      return;
    }
    const work = pStore.dangerousEngineers.find((entry) => entry.hiddenDangerId === workId);
    navigation.navigate("CheckPointAddMore", {
      type: "check",
      isDangerous: true,
      goCheckPoint: false,
      hiddenDangers: deepClone(work),
      cb: ({ checkPoint }: PickedPoints) => {
        const picked = checkPoint.flatMap((group) =>
          group.point.map(({ name, isPass }) => ({ item: group.name, name, isPass })),
        );
        patrol.setPoints([...patrol.form.point, ...picked]);
      },
    });
  };

  const edit = (checkItem: CheckPoint, checkIndex: number) =>
    navigation.navigate("AddPoint", {
      checkItem,
      checkIndex,
      source: "safe",
      cb: (point) => {
        const { point: list } = patrol.form;
        patrol.setPoints(checkIndex < 0 ? [...list, point] : list.with(checkIndex, point));
      },
    });

  return (
    <>
      <PanelSelect title="危大工程" required value={danger?.label} onPress={chooseWork} />
      <PanelMultiImage
        title="现场图片"
        required
        hideInput
        imageList={photos}
        addPhotos={(list) => patrol.set({ photos: list })}
        deletePhoto={(index) =>
          patrol.set({ photos: patrol.form.photos.filter((_, at) => at !== index) })
        }
        updatePhoto={(index, url, cover, size) => {
          const photo = photos[index];
          if (photo)
            patrol.set({ photos: photos.with(index, withUpload(photo, url, cover, size)) });
        }}
      />
      <PanelSlot title="检查点" required>
        <CustomText accessibilityRole="button" style={rowStyles.link} onPress={openLibrary}>
          从隐患库选择
        </CustomText>
      </PanelSlot>
      {points.map((point, index) => (
        <CheckPointRow
          // biome-ignore lint/suspicious/noArrayIndexKey: points have no id and may repeat
          key={index}
          point={point}
          group={point.item}
          onPress={() => edit(point, index)}
          onDelete={() => patrol.setPoints(patrol.form.point.filter((_, at) => at !== index))}
        />
      ))}
      <AddLine text="自定义" onPress={() => edit({ name: "", isPass: false }, -1)} />
    </>
  );
});
