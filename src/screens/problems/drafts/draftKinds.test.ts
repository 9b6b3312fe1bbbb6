/*
 * Checks that both kinds of patrol drafts open the PatrolSheet screen with the draft's id and
 * differ only in isDangerous.
 */
import type { Navigation } from "@/core/navigation/navigation";
import { draftKinds } from "./draftKinds";

it.each([
  ["Patrol", false],
  ["DangerPatrol", true],
])("goes on with a draft of %s in its own form", (draftType, isDangerous) => {
  const navigate = jest.fn();
  const kind = draftKinds.find(({ value }) => value === draftType);
  kind?.open({ navigate } as unknown as Navigation, "7");
  expect(navigate).toHaveBeenCalledWith("PatrolSheet", { sheetId: "7", isDangerous });
});
