/*
 * Loads the possible approvers of a journal and lists them with the present one marked. A tap
 * hands the chosen id and name to the caller and closes the screen.
 */
import { FlatList } from "react-native";
import { Avatar } from "@/components/list";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { ChoiceRow } from "@/screens/pickers/ChoiceRow";
import memberStore, { type AuditMember } from "./MemberStore";

/** Chooses who approves a journal. */
export default function SelectAuditor({ navigation, params }: ScreenProps<"SelectAuditor">) {
  // The auditorId only sets the mark; it doesn't narrow the list.
  const { projectId, logType, auditorId, cb } = params;
  const { data, frame } = useLoad(() => memberStore.getAuditors(projectId, logType));
  // A null id or name goes out as "", so the callback gets strings. Without a callback the screen
  // just closes.
  const choose = ({ id, name }: AuditMember) => {
    cb?.({ id: id ?? "", name: name ?? "" });
    navigation.goBack();
  };
  return (
    <TimeLoadingForPage {...frame}>
      <FlatList
        data={data}
        keyExtractor={({ id }) => id ?? ""}
        ListEmptyComponent={<EmptyView />}
        renderItem={({ item }) => (
          <ChoiceRow
            text={item.name}
            mark="circle"
            chosen={item.id === auditorId}
            onPress={() => choose(item)}
            picture={<Avatar uri={item.user?.avatar} name={item.name ?? ""} size={36} />}
          />
        )}
      />
    </TimeLoadingForPage>
  );
}
