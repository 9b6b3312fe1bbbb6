import { useHeaderMenu } from "@/components/chrome";
import { useNavigation } from "@/core/navigation/context";
import { type ProjectScope, readProjectScope } from "@/core/session/scope";
import type { SheetAction } from "./SheetList";

interface Sheet {
  deleted?: boolean | null;
  project?: { id: string | null } | null;
}

/** A sheet that is there, and who the user is in its project; nothing of one that was deleted. */
export async function withScope<S extends Sheet>(
  read: Promise<S | null>,
): Promise<{ sheet: S; scope: ProjectScope } | null> {
  const sheet = await read;
  if (!sheet || sheet.deleted) return null;
  return { sheet, scope: await readProjectScope(sheet.project?.id) };
}

/** Puts what can be done with a sheet into the header of its detail. */
export function useDetailMenu(actions: readonly SheetAction[]) {
  const navigation = useNavigation();
  useHeaderMenu(navigation, Object.fromEntries(actions.map(({ text, press }) => [text, press])));
}
