import { observer } from "mobx-react";
import { EmptyView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { ownTeams } from "./pickers/ContactPickers";
import { TeamRows } from "./pickers/TeamRows";

/** The user's chat groups; each opens its chat. */
export default observer(({ navigation }: ScreenProps<"TeamContact">) => {
  const teams = ownTeams();
  if (teams.length === 0) return <EmptyView text="暂无群聊" />;
  return (
    <TeamRows
      teams={teams}
      pressTeam={({ teamId, name }) =>
        navigation.navigate("P2PChatroom", {
          sessionId: `team-${teamId}`,
          scene: "team",
          title: name,
        })
      }
    />
  );
});
