import { FlatList } from "react-native";
import { LocalLoading, useLoad } from "@/components/loading";
import { ChoiceRow } from "@/screens/pickers/ChoiceRow";

interface Node {
  id: string | null;
  name: string | null;
  isHaveChild: boolean | null;
}

interface Props {
  read: () => Promise<readonly Node[]>;
  /** Marks the node of this name; left out, no node has a mark. */
  value?: string;
  onChoose: (id: string, name: string) => void;
  /** Opens the next level. */
  onOpen: (id: string) => void;
}

/** One level of a tree from which a node is chosen; each level is a screen. */
export function LevelList({ read, value, onChoose, onOpen }: Props) {
  const { data, frame } = useLoad(read);
  return (
    <LocalLoading {...frame} empty={data?.length === 0}>
      <FlatList
        data={data}
        keyExtractor={(node) => node.id ?? ""}
        renderItem={({ item: { id, name, isHaveChild } }) => (
          <ChoiceRow
            text={name}
            mark={value === undefined ? undefined : "round"}
            chosen={value === undefined ? undefined : name === value}
            onPress={() => onChoose(id ?? "", name ?? "")}
            onBelow={isHaveChild ? () => onOpen(id ?? "") : undefined}
          />
        )}
      />
    </LocalLoading>
  );
}
