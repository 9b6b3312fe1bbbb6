/*
 * Shows the photos of the quick camera and offers the ways on from there: save them as a draft, go
 * back to the camera, or open a patrol sheet with them. The photos live in quickAddStore, which
 * the camera screen shares, so emptying them here empties them there. They are dropped after a
 * save has succeeded or when the user chooses to start anew without saving.
 */
import { observer } from "mobx-react";
import { useEffect, useState } from "react";
import { ScrollView } from "react-native";
import { CustomButton, CustomButtonBorder, FootButtons } from "@/components/basic";
import { PanelMultiImage, photoList } from "@/components/media";
import { passes, singleRequest } from "@/components/record";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { emit } from "@/core/utils/events";
import { Alert } from "@/platform/alert";
import quickAddStore from "./QuickAddStore";

function waysOn(navigation: Navigation) {
  const request = singleRequest();

  const save = async () => {
    if (!passes([[quickAddStore.pics.length === 0, "请添加巡视照片"]])) return;
    // A failed request ends here, with the photos still in the store for another try.
    if (!(await request(() => quickAddStore.saveDraft(), "操作中"))) return;
    quickAddStore.resetPics();
    emit("refreshList");
    navigation.goBack();
  };
  // The cancel button doesn't stay on the screen: it leaves without saving, in the way the caller
  // passes in.
  const askToSave = (leave: () => void) =>
    Alert.alert("提示", "当前内容未提交，是否保存？", [
      { text: "取消", onPress: leave },
      { text: "保存", onPress: save },
    ]);

  return {
    /** The photos stay, so that the camera goes on with them. */
    back() {
      if (quickAddStore.pics.length === 0) navigation.goBack();
      else askToSave(() => navigation.goBack());
    },
    startAnew: () =>
      askToSave(() => {
        quickAddStore.resetPics();
        navigation.goBack();
      }),
    complete() {
      if (!passes()) return;
      // Once the patrol is saved there is nothing left here: the camera is next.
      const cb = () => {
        // Runs when the sheet calls it, not on navigating, so photos survive if the user returns
        // from an unfinished sheet.
        quickAddStore.resetPics();
        navigation.goBack();
      };
      navigation.navigate("PatrolSheet", { quickPic: quickAddStore.pics, cb });
    },
  };
}

/** The photos just taken: kept as a draft, or made into a patrol at once. */
function ContinueAdd({ navigation }: ScreenProps<"ContinueAdd">) {
  // The initializer runs once, so the handlers and their single request function last as long as
  // the screen, and the effect below doesn't set the params again on each render.
  const [{ back, startAnew, complete }] = useState(() => waysOn(navigation));
  const { pics } = quickAddStore;
  useEffect(() => navigation.setParams({ back }), [navigation, back]);
  return (
    <>
      <ScrollView>
        <PanelMultiImage
          type="photo"
          hideTitle
          hideInput
          {...photoList(pics, (next) => quickAddStore.setPics(next(quickAddStore.pics)))}
        />
      </ScrollView>
      <FootButtons>
        <CustomButtonBorder text="继续拍照" onPress={startAnew} />
        <CustomButton text="去完善" onPress={complete} />
      </FootButtons>
    </>
  );
}

export default observer(ContinueAdd);
