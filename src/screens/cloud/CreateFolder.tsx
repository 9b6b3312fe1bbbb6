/*
 * Asks for a folder's name and hands it to the callbacks in the params, so the page itself knows
 * no box. A non-empty `initValue` turns it from creating into renaming. Creating goes through
 * `useSendOnce`, which is given a search for folders of that name, so that a repeated attempt can
 * continue with a folder already made. The page closes unless the answer is exactly false.
 */
import { useHeaderAction, useTitle } from "@/components/chrome";
import { PanelInput, PanelRadio } from "@/components/form";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";

const answers = [
  { value: false, label: "公开" },
  { value: true, label: "不公开" },
];

/** A folder's name, and in a company whether everybody sees it. */
export default function CreateFolder({ navigation, params }: ScreenProps<"CreateFolder">) {
  const { initValue, isProject, isDangerouse, type } = params;
  const isOfCompany = !isProject && !isDangerouse;
  const [form, change] = useForm(
    navigation,
    { name: initValue ?? "", isPrivate: params.isPrivate },
    { isOfCompany },
  );
  const { name, isPrivate } = form;
  // Without `findFolders` the search finds nothing.
  const store = useSendOnce<typeof form>(
    async ({ sent }) => (await params.findFolders?.(sent.name)) ?? [],
  );
  // When renaming with this type the row is hidden, yet `isPrivate` from the params is still
  // passed on.
  const hasPublicRow = isOfCompany && type !== "rename";

  const title = initValue ? "修改文件夹" : "新建文件夹";
  useTitle(title);
  useHeaderAction(navigation, "确定", async () => {
    // Only the check trims; the name is sent as typed.
    if (name.trim() === "") return showToast("文件夹名不能为空");
    const isSaved = initValue
      ? await params.renameFolder?.(name, isPrivate)
      : await store(form, async (made) => params.createFolder?.(name, isPrivate, made));
    // Undefined, as from a callback that was left out, closes the page too.
    if (isSaved !== false) navigation.goBack();
  });
  return (
    <>
      {type !== "public" && (
        <PanelInput
          required
          title="文件夹名称"
          value={name}
          placeholder="请输入"
          onChangeText={(text) => change({ name: text })}
        />
      )}
      {hasPublicRow && (
        <PanelRadio
          title="是否公开"
          radioOptions={answers}
          value={isPrivate ?? false}
          change={(hidden) => change({ isPrivate: hidden })}
        />
      )}
    </>
  );
}
