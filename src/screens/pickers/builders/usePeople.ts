import { useCallback, useState } from "react";
import { useLoad } from "@/components/loading";
import { AppError } from "@/core/config/ErrorCode";

/** Whatever the reason, a list that didn't come is told of in one way. */
const loadFailed = () => {
  throw new AppError("数据加载失败");
};

/** A project's people, read once and narrowed by name on the device. */
export function usePeople<T extends { name: string | null }>(read: () => Promise<readonly T[]>) {
  const [name, setName] = useState("");
  const { data = [], reload, ...state } = useLoad(() => read().catch(loadFailed));
  /** Somebody new is there, and shown whatever was looked for. */
  const showAll = useCallback(() => {
    setName("");
    reload();
  }, [reload]);
  return {
    ...state,
    reload,
    name,
    setName,
    people: data.filter((person) => person.name?.includes(name)),
    showAll,
  };
}
