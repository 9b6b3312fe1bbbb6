import { RecordRow } from "@/components/list";
import { InstallTypeMap } from "@/components/maps";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getListColor } from "@/core/utils/lists";
import { installText, installTitle } from "./installFields";
import type { InstallSummary } from "./RemodelStore";

interface Props {
  install: InstallSummary;
  /** The filter of a dashboard's list; a record opened from there is only read. */
  board?: object;
  /** On the page of today's records: says whether it has been committed. */
  isToday?: boolean;
}

/** One installation in a list; a draft opens in its form, the others to be read. */
export function InstallItem({ install, board, isToday = false }: Props) {
  const navigation = useNavigation();
  const { id, installType, installTime, checkUser, isCommit } = install;
  const kind = installTitle(installType);
  const open = () => {
    const params = { sheetId: id ?? "", board, ...(isToday && { title: kind }) };
    if (isCommit) navigation.navigate("RemodelDetail", params, "patrolIndex");
    else navigation.navigate("RemodelAdd", params, "patrolIndex");
  };
  return (
    <RecordRow
      tag={kind}
      tagColor={getListColor(installType, InstallTypeMap)}
      title={installText(install)}
      time={installTime}
      hasSeconds={!isToday}
      people={`检查人:${checkUser?.name ?? ""}`}
      state={isToday ? (isCommit ? "已提交" : "未提交") : undefined}
      stateColor={isCommit ? colors.textHint : "#FF892E"}
      onPress={open}
    />
  );
}
