import { useEffect } from "react";
import { EmptyView } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";

/** Stands where a colleague has deleted a record; the lists that show it still are read again. */
export function DeletedView({ text }: { text: string }) {
  useEffect(() => emit("refreshList"), []);
  return <EmptyView text={text} />;
}

/** The same for a page that closes then, once nothing lies above it that would close, too. */
export function DeletedNotice({ text }: { text: string }) {
  const navigation = useNavigation();
  useEffect(() => {
    const close = () => {
      showToast(text);
      navigation.goBack();
    };
    if (!navigation.isFocused()) return navigation.addListener("focus", close);
    close();
  }, [navigation, text]);
  return <DeletedView text={text} />;
}
