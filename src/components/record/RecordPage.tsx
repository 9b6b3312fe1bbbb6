import { observer } from "mobx-react";
import { type ReactNode, useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { CustomButton, CustomButtonBorder, FootButtons } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { TimeLoadingForPage } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import { askToDelete } from "./askFirst";
import { FormScroll } from "./FormScroll";
import type { RecordForm } from "./RecordForm";
import { useRecord } from "./useRecord";

interface Props {
  // The page never looks into the form itself.
  record: Omit<RecordForm<{ id?: string }>, "set">;
  /** The record was stored before: it is shown once it has been read. */
  isStored: boolean;
  /** It was submitted before, and so can't become a draft again. */
  isCommitted: boolean;
  /** Runs after a save or a submit, before the page closes. */
  onSent?: () => void;
  /** What the form's opener does with the record that was stored, before anything else. */
  onSaved?: (id: string) => void;
  mayDelete?: boolean;
  /** A save leaves the page open, to go on with the draft, and says so. */
  staysOpen?: boolean;
  savedText?: string;
  /** Offers to share the record. */
  onShare?: () => void;
  /** Takes the place of "提交" where another page comes before it. */
  onNext?: () => void;
  /** What the last button says. */
  sendText?: string;
  /** What the user is told once the record is submitted, or deleted; most kinds say nothing. */
  sentText?: string;
  deletedText?: string;
  /** Runs once the record is gone, to close what showed it. */
  onDeleted?: () => void;
  children: ReactNode;
}

/**
 * The page of a record that is filled in: besides what `useRecord` does, it saves, submits and
 * deletes, and tells the rest of the app.
 */
export const RecordPage = observer(({ record, isStored, isCommitted, onSent, ...props }: Props) => {
  const { mayDelete = true, staysOpen = false, savedText = "已保存进草稿箱" } = props;
  const { onShare, onNext, onSaved, children } = props;
  const { sendText = onNext ? "下一步" : "提交", sentText, deletedText, onDeleted } = props;
  const navigation = useNavigation();
  const { state } = record;

  const open = useCallback(async () => {
    if (!isStored) LoadingUtil.showLoading();
    await record.open();
    if (!isStored) LoadingUtil.hideLoading();
  }, [record, isStored]);
  useRecord(record, { isStored, open });

  const remove = async () => {
    if (!(await record.remove())) return;
    if (deletedText) showToast(deletedText);
    onDeleted?.();
    emit("refreshList");
    navigation.goBack();
  };
  const actions = {
    ...(onShare && { 分享给微信好友: onShare }),
    ...(mayDelete && { 删除: () => askToDelete(remove) }),
  };
  useHeaderMenu(navigation, isStored && state === "ready" ? actions : null, { icon: "more" });

  const submit = async (wantsCommit: boolean) => {
    const sent = await record.submit(wantsCommit, isCommitted && record.form.id !== undefined);
    if (!sent) return;
    const { id, isCommit } = sent;
    onSaved?.(id);
    emit("refreshList");
    onSent?.();
    if (isCommit && sentText) showToast(sentText);
    if (staysOpen && !isCommit) showToast(savedText);
    else navigation.goBack();
  };

  const page = (
    <>
      <FormScroll>{children}</FormScroll>
      <FootButtons>
        {!isCommitted && <CustomButtonBorder text="保存" onPress={() => submit(false)} />}
        <CustomButton text={sendText} onPress={onNext ?? (() => submit(true))} />
      </FootButtons>
    </>
  );
  if (!isStored) return <View style={styles.page}>{page}</View>;
  return (
    <View style={styles.page}>
      <TimeLoadingForPage
        timeFirstLoad
        loading={state === "loading"}
        failed={state === "failed"}
        reason={record.reason}
        reload={open}
      >
        {page}
      </TimeLoadingForPage>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
});
