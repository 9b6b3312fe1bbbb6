import { observer } from "mobx-react";
import type { ScreenProps } from "@/core/navigation/navigation";
import { ownTeams } from "./pickers/ContactPickers";
import { TeamRows } from "./pickers/TeamRows";

/** The user's chat groups; each opens its chat. */
export default observer(({ navigation }: ScreenProps<"TeamContact">) => (
  <TeamRows
    teams={ownTeams()}
    pressTeam={({ teamId, name }) =>
      navigation.navigate("P2PChatroom", {
        sessionId: `team-${teamId}`,
        scene: "team",
        title: name,
      })
    }
  />
));
