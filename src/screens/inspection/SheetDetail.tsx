import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { useHeaderMenu, useTitle } from "@/components/chrome";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { thumbnailOf, type UploadItem } from "@/components/media";
import { DeletedView } from "@/components/record/DeletedView";
import { shareRecord } from "@/components/record/shareRecord";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { type ProjectScope, readProjectScope } from "@/core/session/scope";

interface Sheet {
  deleted?: boolean | null;
  project?: { id: string | null } | null;
}

/** How a sheet looks in a chat; the first picture of its files stands beside the words. */
interface Card {
  title: string;
  description: string;
  files: readonly (UploadItem | null)[] | null;
}

interface Props<S> {
  id: string;
  read: () => Promise<S | null>;
  /** Where it is only looked at. */
  isReadOnly: boolean;
  mayChange: (sheet: S, scope: ProjectScope) => boolean;
  edit: (sheet: S) => void;
  remove: () => Promise<unknown>;
  /** Said of the one that the user has just deleted. */
  deletedText?: string;
  cardOf: (sheet: S) => Card;
  findAddress: () => Promise<string | null>;
  /** Said of one that a colleague has deleted. */
  goneText: string;
  titleOf?: (sheet?: S) => string | null | undefined;
  children: (sheet: S, scope: ProjectScope) => ReactNode;
}

/** A sheet to be read, and changed, shared or deleted by those who may. */
export function SheetDetail<S extends Sheet>({ id, read, isReadOnly, ...props }: Props<S>) {
  const navigation = useNavigation();
  const { data, frame } = useFreshLoad(async () => {
    const sheet = await read();
    if (!sheet || sheet.deleted) return null;
    return { sheet, scope: await readProjectScope(sheet.project?.id) };
  }, id);
  const title = props.titleOf?.(data?.sheet);
  useTitle(title);

  const share = (sheet: S) => {
    const { files, ...card } = props.cardOf(sheet);
    const picture = itemsOf(files).find(({ fileType }) => fileType === "Pic");
    const thumbnail = picture ? thumbnailOf(picture, 100) : "";
    shareRecord({ ...card, thumbnail }, props.findAddress);
  };
  const remove = useDeletion(props.remove, { toast: props.deletedText ?? "删除成功" });
  const actionsOf = (sheet: S) => ({
    编辑: () => props.edit(sheet),
    分享给微信好友: () => share(sheet),
    删除: remove,
  });
  const mayChange = data && !isReadOnly && props.mayChange(data.sheet, data.scope);
  useHeaderMenu(navigation, mayChange ? actionsOf(data.sheet) : null);

  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <ScrollView>{props.children(data.sheet, data.scope)}</ScrollView>
      ) : (
        <DeletedView text={props.goneText} />
      )}
    </TimeLoadingForPage>
  );
}
