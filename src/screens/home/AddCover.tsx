import { useCallback, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { IconButton } from "@/components/basic";
import { KeyboardScrollView } from "@/components/chrome";
import { PanelButton, PanelInput, PanelRadio, PanelSelect, PanelTextArea } from "@/components/form";
import { TimeLoadingForPage } from "@/components/loading";
import type { VariablesOf } from "@/core/data/graphql";
import { File } from "@/core/data/upload";
import type { ScreenProps } from "@/core/navigation/navigation";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import { pickFromLibrary } from "@/platform/mediaPicker";
import { showToast } from "@/platform/toast";
import { CoverPicture } from "./CoverPicture";
import homeStore from "./HomeStore";
import type { CreateCoverGql } from "./homeGql";

type Form = VariablesOf<typeof CreateCoverGql>["form"];

const DEFAULTS = 5;
const DEFAULT_SIZE = 5000;

const sources = [
  { label: "企业发文", value: "CompanyText" },
  { label: "自定义链接", value: "CustomLink" },
];
const yesNo = [
  { label: "是", value: true },
  { label: "否", value: false },
];

const newForm: Form = { coverType: "CompanyText", showTitle: true, showOutLine: true };

async function defaultPicture(number: number) {
  const fileName = `default${number}.png`;
  const uri = await homeStore.getDownloadUrl(`company/cover/${fileName}`);
  return { uri, fileType: "Pic", fileName, size: DEFAULT_SIZE };
}

/** Makes or changes one cover of the company. */
export default function AddCover({ navigation, params }: ScreenProps<"AddCover" | "AddCoverItem">) {
  const { id } = params;
  const [form, setForm] = useState<Form | null>(id ? null : newForm);
  const [failed, setFailed] = useState(false);
  const [defaultIndex, setDefaultIndex] = useState(1);
  const [uploading, setUploading] = useState(false);
  const change = (fields: Partial<Form>) => setForm((now) => now && { ...now, ...fields });

  const showDefault = useCallback(async (number: number) => {
    const next = number > DEFAULTS ? 1 : number;
    const file = await defaultPicture(next).catch(() => null);
    if (!file) return;
    setDefaultIndex(next);
    setForm((now) => now && { ...now, file });
  }, []);

  const load = useCallback(async () => {
    if (!id) return showDefault(1);
    setFailed(false);
    try {
      setForm(await homeStore.getCoverDetail(id));
    } catch (failure) {
      setFailed(true);
      dealSysError(failure);
    }
  }, [id, showDefault]);
  useEffect(() => {
    navigation.setParams({ title: id ? "编辑封面" : "添加封面" });
    void load();
  }, [navigation, id, load]);

  const choosePicture = async () => {
    const [picked] = await pickFromLibrary({ kind: "photo", aspect: [340, 110] }).catch(() => []);
    if (!picked) return;
    setUploading(true);
    try {
      const { uri, fileName, size } = picked;
      const stored = await File.uploadFile({ uri, name: fileName });
      change({ file: { uri: stored.url, fileType: "Pic", fileName: fileName ?? String(size) } });
    } catch (failure) {
      dealSysError(failure);
    }
    setUploading(false);
  };

  const submit = async () => {
    if (!form) return;
    if (uploading) {
      showToast("上传中，请稍后");
      return;
    }
    LoadingUtil.showLoading("提交中");
    try {
      await (id ? homeStore.editCover({ ...form, id }) : homeStore.createCover(form));
      LoadingUtil.hideLoading();
      navigation.goBack();
      emit("refreshList");
    } catch (failure) {
      dealSysError(failure);
    }
  };

  const isDocument = form?.coverType === "CompanyText";
  return (
    <TimeLoadingForPage loading={!form && !failed} failed={failed} reload={load}>
      <View style={styles.page}>
        <KeyboardScrollView>
          <PanelRadio
            title="内容来源"
            radioOptions={sources}
            value={form?.coverType}
            change={(coverType) => change({ coverType, coverTitle: "" })}
          />
          {isDocument ? (
            <>
              <PanelSelect
                title="选择发文"
                value={form.coverTitle}
                onPress={() =>
                  navigation.navigate("DocumentList", {
                    cb: (document: { id: string; title: string }) =>
                      change({ coverTitle: document.title, docId: document.id }),
                  })
                }
              />
              <PanelRadio
                title="是否显示标题"
                required
                radioOptions={yesNo}
                value={form.showTitle}
                change={(showTitle) => change({ showTitle })}
              />
              <PanelRadio
                title="是否显示概要"
                required
                radioOptions={yesNo}
                value={form.showOutLine}
                change={(showOutLine) => change({ showOutLine })}
              />
            </>
          ) : (
            <>
              <PanelInput
                title="链接地址"
                placeholder="请输入"
                value={form?.customLinkUrl}
                onChangeText={(customLinkUrl) => change({ customLinkUrl })}
              />
              <PanelInput
                title="标题"
                placeholder="请输入"
                value={form?.coverTitle}
                onChangeText={(coverTitle) => change({ coverTitle })}
              />
              <PanelTextArea
                title="概要"
                placeholder="请输入"
                value={form?.outLine}
                onChangeText={(outLine) => change({ outLine })}
              />
            </>
          )}
          <PanelSelect title="封面图片" onPress={choosePicture} />
          <View style={styles.preview}>
            <CoverPicture uri={form?.file?.uri} title={form?.showTitle ? form.coverTitle : null}>
              <IconButton
                name="icon_shuaxin1"
                label="换一张默认图片"
                size={getPixel(20)}
                color={colors.white}
                style={styles.next}
                onPress={() => showDefault(defaultIndex + 1)}
              />
            </CoverPicture>
          </View>
        </KeyboardScrollView>
      </View>
      <PanelButton btnText="确定" onSubmit={submit} />
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  preview: { margin: getPixel(16) },
  next: { position: "absolute", top: getPixel(10), right: getPixel(10) },
});
