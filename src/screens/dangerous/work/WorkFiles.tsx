import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { FlatList } from "react-native";
import { AddBtn } from "@/components/basic";
import type { PopMenuRef } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import { PanelFileRow } from "@/components/media";
import { AttachmentLines } from "@/components/media/AttachmentLines";
import { SourceSheet } from "@/components/media/SourceSheet";
import { pickItems, sourcesOf } from "@/components/media/sources";
import { usePickedFiles } from "@/components/media/usePickedFiles";
import { askToDelete, singleRequest } from "@/components/record";
import { itemsOf } from "@/core/data/graphql";
import { documentRecord } from "@/core/device/documentRecord";
import { useNavigation } from "@/core/navigation/context";
import { dealSysError } from "@/core/screen/session";
import { pickDocument } from "@/platform/documentPicker";
import { showToast } from "@/platform/toast";
import workStore from "./WorkDetailStore";
import type { WorkTabProps } from "./workTab";

/** The documents, photos and videos of a dangerous work. */
export const WorkFiles = observer(({ id }: WorkTabProps) => {
  const navigation = useNavigation();
  const sheet = useRef<PopMenuRef>(null);
  const [request] = useState(singleRequest);
  const { data, reload, ...state } = useLoad(async () =>
    itemsOf((await workStore.getDangerousEngineerDetail(id))?.attaches),
  );

  const { picked, add, remove } = usePickedFiles(async (stored, { fileName }) => {
    const attaches = [documentRecord(fileName ?? "", stored)];
    try {
      await workStore.uploadDangerousAttach({ id, attaches });
      showToast("操作成功");
      reload();
    } catch (failure) {
      dealSysError(failure);
    }
  });
  const addDocument = async () => {
    const document = await pickDocument().catch(() => showToast("选择失败"));
    if (!document) return;
    const { uri, name, size } = document;
    add([{ fileType: "Other", fileName: name, uri, size }]);
  };
  const media = sourcesOf().map((source) => ({
    ...source,
    press: async () => add(await pickItems(source)),
  }));
  const document = { label: "文件", icon: "xiaoxi_file" as const, press: addDocument };

  const change = async (send: () => Promise<boolean>) => {
    if (await request(send)) reload();
  };
  const rename = (attachId: string, value: string | null) =>
    navigation.navigate("CommonPage", {
      title: "重命名",
      type: "inputSingleType",
      placeholder: "请输入",
      value,
      onPress: (name) =>
        void change(() => workStore.modifyDangerousEngineerAttach({ id, attachId, name })),
    });
  const erase = (attachId: string) =>
    askToDelete(() => void change(() => workStore.deleteDangerousEngineerAttach({ id, attachId })));

  const open = () => sheet.current?.show();
  return (
    <>
      {picked.length > 0 && (
        <AttachmentLines title="上传文件" files={picked} onAdd={open} onDelete={remove} />
      )}
      <LocalLoading {...state} reload={reload} empty={data?.length === 0} text="当前列表为空">
        <FlatList
          data={data}
          keyExtractor={(file) => file.id ?? ""}
          renderItem={({ item }) => (
            <PanelFileRow
              file={{ ...item, date: item.createTime }}
              menu={[
                { menu: "重命名", press: () => rename(item.id ?? "", item.fileName) },
                { menu: "删除", press: () => erase(item.id ?? "") },
              ]}
            />
          )}
        />
      </LocalLoading>
      <AddBtn onPress={open} />
      <SourceSheet ref={sheet} height={260} actions={[...media, document]} />
    </>
  );
});
