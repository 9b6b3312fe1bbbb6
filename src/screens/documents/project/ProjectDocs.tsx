/*
 * Switches between a project's sent and received documents with a bottom tab, or shows only the
 * approval lists when opened by type. All three lists get the same navigation, project and board.
 */
import { useState } from "react";
import { BottomTab, useTitle } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { PostDocAudits } from "./PostDocAudits";
import { PostDocList } from "./PostDocList";
import { RcvDocList } from "./RcvDocList";

/** What a project sends and receives, or what waits for the user's approval. */
export default function ProjectDocs({ navigation, params }: ScreenProps<"ProjectDocs">) {
  const { board, byType = false } = params;
  // The board sets only the first tab; later the user's choice counts.
  const [isReceived, setReceived] = useState(board?.type === "receive");
  // The route's own project wins, then the board's, then the session's. `||` also passes over an
  // empty id.
  const projectId = params.projectId || board?.projectId || appStore.projectId;
  const title = byType ? "项目发文" : isReceived ? "收文" : "发文";
  useTitle(title);

  const list = { navigation, projectId, board };
  if (byType) return <PostDocAudits {...list} />;
  return (
    <>
      {isReceived ? <RcvDocList {...list} /> : <PostDocList {...list} />}
      <BottomTab
        value={isReceived}
        tabs={[
          { label: "发文", icon: "s_fawen", value: false, press: () => setReceived(false) },
          { label: "收文", icon: "s_shouwen", value: true, press: () => setReceived(true) },
        ]}
      />
    </>
  );
}
