/*
 * Lists the attachments of one dangerous work and offers members of the project the means to add,
 * rename and delete them. New files come from a media source or the document picker and go into an
 * upload queue under the work's id. Once a file is stored, the queue's place attaches it to the
 * work. The list itself is read from the work's detail.
 */
import { observer } from "mobx-react";
import { useRef } from "react";
import { FlatList } from "react-native";
import { AddBtn, Foot } from "@/components/basic";
import type { PopMenuRef } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import { PanelFileRow, type UploadItem } from "@/components/media";
import { SourceSheet } from "@/components/media/SourceSheet";
import { pickItems, sourcesOf } from "@/components/media/sources";
import { type Place, UploadQueue } from "@/components/media/UploadQueue";
import { UploadQueueLines } from "@/components/media/UploadQueueLines";
import { askToDelete } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import { itemsOf } from "@/core/data/graphql";
import { documentRecord } from "@/core/device/documentRecord";
import { useNavigation } from "@/core/navigation/context";
import { getFileParams } from "@/core/utils/files";
import { pickDocument } from "@/platform/documentPicker";
import { showToast } from "@/platform/toast";
import workStore from "./WorkDetailStore";
import type { WorkTabProps } from "./workTab";

/**
 * A missing work is treated like one without attachments.
 */
const filesOf = async (id: string) =>
  itemsOf((await workStore.getDangerousEngineerDetail(id))?.attaches);

const placeOf = (id: string): Place => ({
  take: (stored, { name }) =>
    workStore.uploadDangerousAttach({ id, attaches: [documentRecord(name, stored)] }),
  // Looks for the storage key inside each attachment's URI; file names play no part, so two files
  // called the same are not mistaken for each other.
  holds: async ({ key }) => (await filesOf(id)).some(({ uri }) => getFileParams(uri).key === key),
});

/**
 * Made once for the module, so it outlives the screen. Works share it and are told apart by the id
 * given to `send`.
 */
const queue = new UploadQueue("dangerousWorks", placeOf);

/** The documents, photos and videos of a dangerous work. */
export const WorkFiles = observer(({ id, scope }: WorkTabProps) => {
  const navigation = useNavigation();
  const sheet = useRef<PopMenuRef>(null);
  const write = useWrite({ isShown: true });
  // Without a member id the rows get an empty menu and the add button is left out.
  const isMember = scope.memberId !== "";
  const { data, frame } = useLoad(() => filesOf(id));

  // Picked items may lack fields that the queue needs as strings: an item with only the uri "x"
  // goes in as type "Other", uri "x" and name "". Nothing here waits for the upload.
  const add = (files: readonly UploadItem[]) =>
    void queue.send(
      files.map(({ fileType, uri, fileName }) => ({
        fileType: fileType ?? "Other",
        uri: uri ?? "",
        name: fileName ?? "",
      })),
      id,
    );
  const addDocument = async () => {
    try {
      const document = await pickDocument();
      if (document) add([{ fileType: "Other", fileName: document.name, uri: document.uri }]);
      else showToast("取消选择");
    } catch {
      // Reached when picking fails. A rejected upload does not end up here, because `add` does not
      // wait for it.
      showToast("选择失败");
    }
  };
  const media = sourcesOf().map((source) => ({
    ...source,
    press: async () => add(await pickItems(source)),
  }));
  // Shaped like the media entries so that it can follow them in the same sheet.
  const document = { label: "文件", icon: "xiaoxi_file" as const, press: addDocument };

  // The write starts only when the input page calls back with the new name.
  const rename = (attachId: string, value: string | null) =>
    navigation.navigate("CommonPage", {
      title: "重命名",
      type: "inputSingleType",
      placeholder: "请输入",
      value,
      onPress: (name) =>
        void write(() => workStore.modifyDangerousEngineerAttach({ id, attachId, name })),
    });
  // Deletes only once askToDelete runs the callback.
  const erase = (attachId: string) =>
    askToDelete(() => void write(() => workStore.deleteDangerousEngineerAttach({ id, attachId })));

  const open = () => sheet.current?.show();
  return (
    <>
      <UploadQueueLines queue={queue} placeId={id} onAdd={open} />
      <LocalLoading {...frame} empty={data?.length === 0} text="当前列表为空">
        <FlatList
          data={data}
          ListFooterComponent={Foot}
          keyExtractor={(file) => file.id ?? ""}
          renderItem={({ item }) => (
            <PanelFileRow
              file={{ ...item, date: item.createTime }}
              menu={
                isMember
                  ? [
                      { menu: "重命名", press: () => rename(item.id ?? "", item.fileName) },
                      { menu: "删除", press: () => erase(item.id ?? "") },
                    ]
                  : []
              }
            />
          )}
        />
      </LocalLoading>
      {isMember && <AddBtn onPress={open} />}
      <SourceSheet ref={sheet} height={260} actions={[...media, document]} />
    </>
  );
});
