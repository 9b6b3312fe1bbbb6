/*
 * Form page that creates a check item, or edits one when the route hands over an item. Both foot
 * buttons run save, which checks the name and sends the form through the useSendOnce store; they
 * differ in where the user lands afterwards. One goes back, the other leads on to the check
 * points. Deletion sits in the header menu and is offered only for an item that has an id.
 */
import { StyleSheet } from "react-native";
import { CustomButton, CustomButtonBorder, CustomText, FootButtons } from "@/components/basic";
import { useHeaderMenu, useTitle } from "@/components/chrome";
import { PanelInput, PanelRadio, yesOrNo } from "@/components/form";
import { FormScroll, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useDeletion } from "@/components/record/useDeletion";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import libraryStore from "../DangerSourceLibraryStore";

/**
 * Spread as it is into both the edit and the create call, so a field added here goes out with
 * both.
 */
interface Fields {
  name: string;
  /** Left out until the user has answered. */
  isEnsureProject?: boolean;
}

/** Names a check item, and says whether people's lives depend on it. */
export default function AddOrEditCheckEntry({
  navigation,
  params,
}: ScreenProps<"AddOrEditCheckEntry">) {
  // CheckEntry opens this page with dangerId alone, DangerCheckPoint with item alone. The edit
  // call goes by the item's id and takes no dangerId.
  const { dangerId = "", item } = params;
  const id = item?.id;
  // The lookup reads the danger source's check items afresh and compares them with the sent form
  // by name; isEnsureProject takes no part in the match.
  const store = useSendOnce<Fields>(async ({ sent }) => {
    const { checkItems } = await libraryStore.getHiddenDanger(dangerId);
    return alike(itemsOf(checkItems), sent, ["name"]);
  });
  // For a new item isEnsureProject starts undefined. The radio shows that as false, but the form
  // keeps undefined until the user picks an answer.
  const [form, change] = useForm<Fields>(navigation, {
    name: item?.name ?? "",
    isEnsureProject: item?.isEnsureProject,
  });
  useTitle(id ? "编辑检查项" : "新增检查项");
  // The list of its check points lies below and goes with it.
  const remove = useDeletion(() => libraryStore.hiddenDangerCheckItemDelete(id ?? ""), {
    toast: "删除成功",
    // With CheckEntry, DangerCheckPoint and this page on the stack, popping two lands on
    // CheckEntry; popping one would show the check points of a deleted item.
    leave: () => navigation.pop(2),
  });
  useHeaderMenu(navigation, id ? { 删除: remove } : null);

  /** Resolves with the stored check item, and with null when the user has to go on. */
  const save = async () => {
    // Trimming serves the check alone: "  " is refused, while " a " passes and is sent with its
    // spaces.
    if (!passes([[!form.name.trim(), "请输入检查项名称"]])) return null;
    // Goes by the id it is handed, not by the page's own id: with one it edits, without one it
    // creates.
    const send = async (known?: string) => {
      const stored = known
        ? await libraryStore.hiddenDangerCheckItemEdit({ ...form, itemId: known })
        : await libraryStore.hiddenDangerCheckItemCreate({ ...form, dangerId });
      // An empty answer becomes an object, because finish and goOn read a null from save as a
      // reason to stay on the page.
      return stored ?? { id: "", name: "" };
    };
    const stored = await store.ask(form, send, id);
    return stored;
  };
  const finish = async () => {
    if (!(await save())) return;
    showToast(id ? "修改成功" : "创建成功");
    navigation.goBack();
  };
  const goOn = async () => {
    const stored = await save();
    if (!stored) return;
    // Of a stored one, the check points lie below this page.
    if (id) navigation.goBack();
    else {
      // Replacing takes the filled-in form off the stack, so going back from the new item's check
      // points does not return to a form that would create it again.
      const page = { itemId: stored.id ?? "", title: stored.name ?? "" };
      navigation.replace("DangerCheckPoint", page);
    }
  };
  return (
    <>
      <FormScroll>
        <PanelInput
          title="检查项名称"
          required
          placeholder="请输入"
          value={form.name}
          onChangeText={(name) => change({ name })}
        />
        <PanelRadio
          title="是否保证项目"
          radioOptions={yesOrNo}
          value={form.isEnsureProject ?? false}
          change={(isEnsureProject) => change({ isEnsureProject })}
        />
        <CustomText style={styles.note}>
          保证项目：检查评定项目中，对施工人员生命、设备设施及环境安全起关键性作用的项目。
        </CustomText>
      </FormScroll>
      <FootButtons>
        <CustomButtonBorder text="完善检查点" onPress={goOn} />
        <CustomButton text="确定" onPress={finish} />
      </FootButtons>
    </>
  );
}

const styles = StyleSheet.create({
  note: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(10),
    fontSize: getPixel(12),
    lineHeight: getPixel(18),
    color: colors.textSecond,
  },
});
