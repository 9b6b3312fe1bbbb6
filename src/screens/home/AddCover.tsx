/*
 * Fills in, changes and sends one company cover. Loading either opens the stored cover or, without
 * an id, proposes a default picture for a new one. The form then collects edits from the inputs,
 * the document list and the picture picker, and its cover type decides which inputs are shown.
 * Submitting goes through useSendOnce, which is given a way to look for the cover in a fresh list.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { IconButton } from "@/components/basic";
import { KeyboardScrollView, useTitle } from "@/components/chrome";
import {
  PanelButton,
  PanelInput,
  PanelRadio,
  PanelSelect,
  PanelTextArea,
  yesOrNo,
} from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { AppError } from "@/core/config/ErrorCode";
import type { VariablesOf } from "@/core/data/graphql";
import { File } from "@/core/data/upload";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { pickFromLibrary } from "@/platform/mediaPicker";
import { CoverPicture } from "./CoverPicture";
import homeStore from "./HomeStore";
import type { CreateCoverGql } from "./homeGql";

type Form = VariablesOf<typeof CreateCoverGql>["form"];

/**
 * The default pictures are numbered from 1, so the files run from default1.png to default5.png.
 */
const DEFAULTS = 5;
/**
 * Stands in the form as the size of a default picture; the real size isn't looked up.
 */
const DEFAULT_SIZE = 5000;

const sources = [
  { label: "企业发文", value: "CompanyText" },
  { label: "自定义链接", value: "CustomLink" },
];
const newForm: Form = { coverType: "CompanyText", showTitle: true, showOutLine: true };

/**
 * Rejects when the address can't be fetched; findDefault turns that into null.
 */
async function defaultPicture(number: number) {
  const fileName = `default${number}.png`;
  const uri = await homeStore.getDownloadUrl(`company/cover/${fileName}`);
  return { uri, fileType: "Pic", fileName, size: DEFAULT_SIZE };
}

/** Makes or changes one cover of the company. */
export default function AddCover({ navigation, params }: ScreenProps<"AddCover" | "AddCoverItem">) {
  const { id } = params;
  const [form, change, open] = useForm(navigation, newForm, { isOfCompany: true });
  const text = textsOf(form, change);
  const [defaultIndex, setDefaultIndex] = useState(1);
  const [uploading, setUploading] = useState(false);
  // The list has to be fetched before the comparison, or a cover that has just been created would
  // be missing from it. The picture, the outline and the two switches aren't among the compared
  // fields.
  const store = useSendOnce<Form>(async ({ sent }) => {
    await homeStore.getCoversList();
    return alike(homeStore.coverList, sent, ["coverType", "coverTitle", "docId", "customLinkUrl"]);
  });

  // Wraps round after the last picture: from 5 the next number is 6, which exceeds DEFAULTS and
  // becomes 1. The index moves on only when the address was found, so after a failure the next
  // press tries the same picture again.
  const findDefault = async (number: number) => {
    const next = number > DEFAULTS ? 1 : number;
    const file = await defaultPicture(next).catch(() => null);
    if (file) setDefaultIndex(next);
    return file;
  };
  const propose = async () => {
    const file = await findDefault(1);
    if (!file) return;
    open({ ...newForm, file });
    // Works on the form as it is at that moment and leaves a picture that is already there alone.
    change((now) => (now.file ? now : { ...now, file }));
  };
  const { frame } = useLoad(async () => {
    if (!id) {
      // Not awaited, so the page doesn't wait for the picture's address; if that can't be had, the
      // form simply has no picture yet.
      void propose();
      return true;
    }
    const cover = await homeStore.getCoverDetail(id);
    // Without this error a deleted cover would open as an empty form.
    if (!cover) throw new AppError("该封面已删除");
    open(cover);
    return true;
  });
  useTitle(id ? "编辑封面" : "添加封面");

  const showNext = async () => {
    const file = await findDefault(defaultIndex + 1);
    if (file) change({ file });
  };

  const choosePicture = async () => {
    // A picker that fails and one that returns nothing end alike: the form keeps its picture.
    const [picked] = await pickFromLibrary({ kind: "photo", aspect: [340, 110] }).catch(() => []);
    if (!picked) return;
    setUploading(true);
    try {
      const { uri, fileName, size } = picked;
      const stored = await File.uploadFile({ uri, name: fileName });
      // The form takes the address of the uploaded copy, not the one on the device. A picture
      // without a name is named after its size, so 20480 bytes give "20480".
      change({ file: { uri: stored.url, fileType: "Pic", fileName: fileName ?? String(size) } });
    } catch (failure) {
      dealSysError(failure);
    }
    // Reached after success and failure alike, because the catch doesn't rethrow; otherwise a
    // failed upload would block submitting.
    setUploading(false);
  };

  const submit = async () => {
    // During an upload the form still holds the previous picture, which would be sent instead of
    // the new one.
    if (!passes([[uploading, "上传中，请稍后"]])) return;
    // Whether a cover is changed or created depends on the id that the store passes in here, not
    // on the screen's own `id`.
    const send = (stored?: string): Promise<object> =>
      stored ? homeStore.editCover({ ...form, id: stored }) : homeStore.createCover(form);
    // The screen closes only after a truthy result; otherwise the form stays open with what was
    // entered.
    if (!(await store(form, send, id))) return;
    navigation.goBack();
  };

  const isDocument = form.coverType === "CompanyText";
  return (
    <TimeLoadingForPage {...frame}>
      <KeyboardScrollView>
        <PanelRadio
          title="内容来源"
          radioOptions={sources}
          value={form.coverType}
          change={(coverType) => {
            // The title belongs to the old source, so a real switch clears it; pressing the
            // current choice again keeps it.
            if (coverType !== form.coverType) change({ coverType, coverTitle: "" });
          }}
        />
        {isDocument ? (
          <>
            <PanelSelect
              title="选择发文"
              value={form.coverTitle}
              onPress={() =>
                navigation.navigate("DocumentList", {
                  // The title is what the form displays, the id is what ties the cover to the
                  // document.
                  cb: (document: { id: string; title: string }) =>
                    change({ coverTitle: document.title, docId: document.id }),
                })
              }
            />
            <PanelRadio
              title="是否显示标题"
              required
              radioOptions={yesOrNo}
              value={form.showTitle}
              change={(showTitle) => change({ showTitle })}
            />
            <PanelRadio
              title="是否显示概要"
              required
              radioOptions={yesOrNo}
              value={form.showOutLine}
              change={(showOutLine) => change({ showOutLine })}
            />
          </>
        ) : (
          <>
            <PanelInput title="链接地址" placeholder="请输入" {...text("customLinkUrl")} />
            <PanelInput title="标题" placeholder="请输入" {...text("coverTitle")} />
            <PanelTextArea title="概要" placeholder="请输入" {...text("outLine")} />
          </>
        )}
        <PanelSelect title="封面图片" onPress={choosePicture} />
        <View style={styles.preview}>
          <CoverPicture uri={form.file?.uri} title={form.showTitle ? form.coverTitle : null}>
            <IconButton
              name="icon_shuaxin1"
              label="换一张默认图片"
              size={getPixel(20)}
              color={colors.white}
              style={styles.next}
              onPress={showNext}
            />
          </CoverPicture>
        </View>
      </KeyboardScrollView>
      <PanelButton btnText="确定" onSubmit={submit} />
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  preview: { margin: getPixel(16) },
  next: { position: "absolute", top: getPixel(10), right: getPixel(10) },
});
