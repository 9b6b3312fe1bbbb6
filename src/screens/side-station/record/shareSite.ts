/*
 * Builds the card for a chat from a stored record and hands it to shareRecord, with a function
 * that asks the store for the share.
 */
import { thumbnailOf } from "@/components/media/uploadItem";
import { shareRecord } from "@/components/record/shareRecord";
import siteStore, { type Site } from "./SiteStationRecordStore";

/** Shares a stored record with a chat. */
export function shareSite(site: Site) {
  const { unitEngineer, location, problems, startTime, attaches } = site;
  const place = `${unitEngineer?.name ?? ""}${location ?? ""}`;
  // Only the first attachment gives the thumbnail; without attachments it is an empty string.
  const [first] = attaches ?? [];
  return shareRecord(
    {
      title: `旁站：${site.workSuperviseType ?? ""}`,
      description: `${place}\n发现了${problems?.length ?? 0}个问题\n${startTime ?? ""}`,
      thumbnail: first ? thumbnailOf(first, 100) : "",
    },
    () => siteStore.shareSite(site.id ?? ""),
  );
}
