/*
 * Collects a comment, files and sometimes a signature, and sends them as an approval, a rejection
 * or a transfer of a sheet. Submitting runs the checks, then passes the form's content and decide
 * to the store, which guards against sending twice. decide picks the call by the decision and, for
 * a signed approval, first gets the signature's address from the pad. The screen is left only when
 * that ends in success; otherwise the user stays with everything as written.
 */
import { useRef, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { CustomText } from "@/components/basic";
import { GoBack, KeyboardScrollView, SafeAreaHeader } from "@/components/chrome";
import { PanelButton, PanelDivider } from "@/components/form";
import {
  mergeAnnex,
  PanelAnnex,
  PanelInputImage,
  Signature,
  type SignatureMode,
  type SignatureRef,
  type UploadItem,
} from "@/components/media";
import { passes } from "@/components/record";
import { numbered } from "@/components/record/alike";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import userSignatureStore from "@/screens/journal/UserSignatureStore";
import flowSheetStore from "./FlowSheetStore";

/** Attendance reads its cards again once the back end has dealt with the decision. */
const SETTLE = 2000;

/** Says yes or no to a sheet, or hands it on, with a comment, files and, where asked, a signature. */
export default function AuditReply({ navigation, params }: ScreenProps<"AuditReply">) {
  const { audit_type: decision, title, sheetId, staffId, staffName, transferId = "" } = params;
  // Rejections and transfers go without a signature even if the route asks for one.
  const isSigned = decision === "Confirm" && params.needSignature === true;
  const { width, height } = useWindowDimensions();
  const [{ comment, files }, change] = useForm(navigation, {
    comment: "",
    files: [] as readonly UploadItem[],
  });
  // Works on the files as they are at that moment, so a photo that arrives late is added to the
  // current list and not to that of an earlier render.
  const setFiles = (next: (now: typeof files) => typeof files) =>
    change((now) => ({ files: next(now.files) }));
  // The upright pad sits within the page and the horizontal one takes its place. The mode is also
  // stored with a new signature, so that it can be turned when shown.
  const [mode, setMode] = useState<SignatureMode>("Vertical");
  const pad = useRef<SignatureRef>(null);
  /** Each decision leaves one entry of its own on the sheet. */
  const store = useSendOnce<object>(
    async () => {
      const sheet = await flowSheetStore.getFlowSheet(sheetId);
      // Entries by other approvers are left out, so that they are not taken for this user's
      // decision.
      return numbered(itemsOf(sheet?.auditLogs).filter(({ auditorId }) => auditorId === staffId));
    },
    {
      reload: () => {
        // The timer is not bound to the component, so the event still goes out after the screen
        // has closed.
        if (decision !== "Confirm") setTimeout(() => emit("refreshAditApply"), SETTLE);
      },
    },
  );

  /** The address of the user's signature; null when there is none yet. */
  const sign = async () => {
    const signature = await pad.current?.save();
    // A pad that is not mounted gives undefined, which is treated like an empty one.
    if (!signature || signature.notSigned) {
      showToast("请签名");
      return null;
    }
    if (!signature.url) {
      showToast("签名处理中");
      return null;
    }
    // One that was kept before has no upload, and stays as it lies.
    if (signature.size === undefined) return signature.url;
    // Only a newly drawn signature gets here. The address in the reply is preferred, and the
    // uploaded one serves if the reply has none.
    const kept = await userSignatureStore.userEditSignatureUrl(signature.url, mode);
    return kept.userEditSignatureUrl?.signatureUrl ?? signature.url;
  };

  // Returns true when the decision stands and false when the user still has to sign. If made is
  // given, the decision was already sent, so nothing goes out again; unless isWhole is true, the
  // user is told that later changes were not saved.
  const decide = async (made?: string, isWhole?: boolean) => {
    if (made) {
      if (!isWhole) showToast("审批已提交，之后的修改未保存");
      return true;
    }
    const input = { id: sheetId, auditorId: staffId, auditorName: staffName, comment };
    // The upload status is dropped here, and toInput then picks the fields to send.
    const reply = { ...input, attaches: files.map(({ status: _, ...file }) => toInput(file)) };
    if (decision === "Shift") {
      await flowSheetStore.flowSheetTransfer({ ...reply, transferId });
    } else if (decision === "Reject") {
      await flowSheetStore.flowSheetReject(reply);
    } else if (isSigned) {
      const signatureUrl = await sign();
      // Nothing has been sent yet, and sign has already told the user why.
      if (!signatureUrl) return false;
      await flowSheetStore.flowSheetApprove({ ...reply, signatureUrl });
    } else await flowSheetStore.flowSheetApprove(reply);
    return true;
  };

  const submit = async () => {
    // The order matters: if the checks fail, the store is not asked and nothing is sent.
    if (!passes() || !(await store.ask({ comment, files }, decide))) return;
    // The picker of whoever takes over lies between this screen and the sheet.
    if (decision === "Shift") navigation.navigate("AuditSheet", { audit_id: sheetId });
    else navigation.goBack();
  };

  // Built once and placed in one of two spots below. Changing the mode changes the key, so a fresh
  // pad is mounted and strokes do not carry over. Its confirm is the same submit as the button's,
  // since the horizontal pad hides that button.
  const signature = (
    <Signature
      key={mode}
      ref={pad}
      mode={mode}
      containerWidth={width}
      containerHeight={mode === "Vertical" ? getPixel(223) : height}
      changeMode={() => setMode("Horizontal")}
      cancel={() => setMode("Vertical")}
      confirm={submit}
    />
  );
  // The index given to deletePhoto counts pictures only, so the file is found by identity and not
  // by its place in files. With a document followed by two pictures, index 1 means the second
  // picture, which lies at index 2 of files.
  const pictures = files.filter(({ fileType }) => fileType === "Pic");
  return (
    <>
      {/* What was written stays while the pad covers it. */}
      <View style={[styles.page, mode === "Horizontal" && styles.covered]}>
        <SafeAreaHeader>
          <View style={styles.header}>
            <GoBack back={params.back} />
            <CustomText numberOfLines={1} style={styles.title}>
              {title}
            </CustomText>
            <View style={styles.balance} />
          </View>
        </SafeAreaHeader>
        <KeyboardScrollView>
          <PanelInputImage
            placeholder={decision === "Shift" ? "请输入转交备注" : "请输入审批意见"}
            inputValue={comment}
            inputChange={(text) => change({ comment: text })}
            imageList={pictures}
            pushPhoto={(photo) => setFiles((all) => [...all, photo])}
            deletePhoto={(index) =>
              setFiles((all) => all.filter((file) => file !== pictures[index]))
            }
          />
          <PanelAnnex
            fileList={files.filter(({ fileType }) => fileType !== "Pic")}
            pushFile={(list, removed) => setFiles((all) => mergeAnnex(list, all, removed))}
          />
          {isSigned && <PanelDivider />}
          {isSigned && mode === "Vertical" && signature}
        </KeyboardScrollView>
        <PanelButton btnText="提交" onSubmit={submit} />
      </View>
      {mode === "Horizontal" && signature}
    </>
  );
}

/** What the back end keeps of a file. */
const toInput = ({ fileType, fileName, size, uri, ext, previewUrl }: UploadItem) => ({
  fileType,
  fileName,
  size,
  uri,
  ext,
  previewUrl,
});

/**
 * Hiding with display none keeps the page mounted, unlike taking it out of the tree. The empty
 * balance box stands opposite the back button to keep the title near the middle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  covered: { display: "none" },
  header: {
    height: 48,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(12),
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  title: {
    flex: 1,
    minWidth: 0,
    fontSize: getPixel(17),
    fontWeight: "600",
    textAlign: "center",
    color: "#000",
  },
  balance: { width: getPixel(50) },
});
