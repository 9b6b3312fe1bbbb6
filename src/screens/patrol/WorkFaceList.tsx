/*
 * Lists the work faces of a patrol and opens the page where one is added or edited. Nothing is
 * written to the list here: the page gets patrol.putFace as its callback, and removal goes through
 * patrol after askToDelete.
 */
import { observer } from "mobx-react";
import { PanelCaption, PanelNothing } from "@/components/form";
import { askToDelete, PartRow } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import type { PatrolForm } from "./PatrolForm";
import { newWorkFace, type WorkFace } from "./workFace";

const BLANK = "\u00a0";
/**
 * Joined by non-breaking spaces: unit A, location B and operation C read "【A】 B C". A missing
 * location or operation leaves an empty part, not the word undefined.
 */
const nameOf = ({ backupName, location, operation }: WorkFace) =>
  [`【${backupName.unitEngineerName}】`, location, operation].join(BLANK);

/** The work faces of a patrol that has several; each is filled in on a page of its own. */
export const WorkFaceList = observer(({ patrol }: { patrol: PatrolForm }) => {
  const navigation = useNavigation();
  const { workFace: faces } = patrol.form;
  // A new face comes without an index, an existing one with its position in the list, as faces
  // have no id to be found by.
  const edit = (itemForm: WorkFace, itemIndex?: number) =>
    navigation.navigate("MultiScope", {
      itemForm,
      itemIndex,
      scope: patrol.scope,
      quickPic: patrol.form.photos,
      cb: patrol.putFace,
    });
  return (
    <>
      <PanelCaption title="作业面" add onPress={() => edit(newWorkFace(patrol.faceDefaults))} />
      {faces.length === 0 && <PanelNothing />}
      {faces.map((face, index) => (
        <PartRow
          // biome-ignore lint/suspicious/noArrayIndexKey: work faces have no id
          key={index}
          removeLabel="删除作业面"
          text={nameOf(face)}
          onPress={() => edit(face, index)}
          onDelete={() => askToDelete(() => patrol.removeFace(index))}
        />
      ))}
    </>
  );
});
