import { shareRecord } from "@/components/record/shareRecord";
import { sharePage, sharePicture } from "@/core/config/sites";
import appStore from "@/core/session/AppStore";

/** Recommends the app to friends. */
export const recommend = () =>
  shareRecord(
    {
      title: "监理工作，就用Brellin",
      description: `您的好友${appStore.user?.name ?? ""}邀请你使用监理管理工具Brellin`,
      thumbnail: sharePicture,
    },
    async () => sharePage,
  );
