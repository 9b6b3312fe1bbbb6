import { useCallback, useState } from "react";
import { FlatList, type FlatListProps } from "react-native";
import { Search } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import { AppError } from "@/core/config/ErrorCode";

interface Person {
  name: string | null;
}

/** Whatever the reason, a list that didn't come is told of in one way. */
const loadFailed = () => {
  throw new AppError("数据加载失败");
};

/** A project's people, read once and narrowed by name on the device. */
export function usePeople<T extends Person>(read: () => Promise<readonly T[]>) {
  const [name, setName] = useState("");
  const { data = [], reload, frame } = useLoad(() => read().catch(loadFailed));
  /** Somebody new is there, and shown whatever was looked for. */
  const showAll = useCallback(() => {
    setName("");
    reload();
  }, [reload]);
  const people = data.filter((person) => person.name?.includes(name));
  return { people, name, setName, showAll, frame };
}

interface Props<T extends Person> extends Pick<FlatListProps<T>, "extraData" | "renderItem"> {
  found: ReturnType<typeof usePeople<T>>;
}

/** The people, below the field that narrows them. */
export const PeopleSearch = <T extends Person>({ found, ...list }: Props<T>) => (
  <>
    <Search
      placeholder="请输入姓名"
      value={found.name}
      onChangeText={found.setName}
      onClear={() => found.setName("")}
    />
    <LocalLoading {...found.frame}>
      <FlatList
        {...list}
        data={found.people}
        keyboardShouldPersistTaps="handled"
        keyExtractor={(_, index) => String(index)}
      />
    </LocalLoading>
  </>
);
