/*
 * Lists the attachments of one outgoing document, which it loads again by id rather than taking
 * the files from the screen before; the file screen comes here unless there is exactly one
 * attachment, which it previews directly.
 */
import { ScrollView } from "react-native";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { PanelFileList } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import postDocStore from "./PostDocStore";

/** All that is attached to an outgoing document. */
export default function PostDocFileList({ params: { id } }: ScreenProps<"PostDocFileList">) {
  const { data, frame } = useLoad(() => postDocStore.getProjectPostDocument(id), id);
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        <PanelFileList hideLabel label="附件" files={itemsOf(data?.files)} />
      </ScrollView>
    </TimeLoadingForPage>
  );
}
