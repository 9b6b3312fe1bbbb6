/*
 * Lists the committed acceptances of the current project, narrowed by kind of work and unit
 * project. SheetList gets the functions that load choices and pages, draw a row, and copy, edit or
 * remove an entry. Copying and editing both lead to the creation screen: a copy hands over
 * starting values, an edit only the id.
 */
import type { FilterTab } from "@/components/filter";
import { optionsOf } from "@/components/filter/filterTabs";
import { RecordRow } from "@/components/list";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { projectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { SheetList } from "@/screens/inspection/SheetList";
import { unitNames } from "../works/workGroups";
import { copyOf } from "./acceptFields";
import acceptStore, { type ListedAccept, mayChangeAcceptance } from "./DangerousAcceptStore";

/**
 * The order matters, as loadPage takes the values by position: kind first, unit second. The keys
 * must match those that readChoices returns.
 */
const filters: FilterTab[] = [
  { type: "single", value: "", name: "危大类型", key: "dangerTypeId" },
  { type: "single", value: "", name: "单位工程", key: "unitEngineerId" },
];

async function readChoices(projectId: string) {
  const { types, units } = await acceptStore.getProjectInfo(projectId);
  return { dangerTypeId: optionsOf(types), unitEngineerId: optionsOf(units) };
}

/** The acceptances of the project's dangerous works. */
export default function DangerousAccept({ navigation }: ScreenProps<"DangerousAccept">) {
  // Without a member id the list offers no way to add.
  const { projectId, memberId } = projectScope();
  const add = () => navigation.navigate("CreateDangerousAccept");
  return (
    <SheetList<ListedAccept>
      projectId={projectId}
      draftType="DangerAccept"
      emptyText="暂无资料"
      filters={filters}
      loadChoices={() => readChoices(projectId)}
      loadPage={(page, tabs) => {
        // A tab that is unset or absent becomes empty text. With kind "3" chosen and no unit, the
        // pair is "3" and "".
        const [dangerTypeId = "", unitEngineerId = ""] = tabs.map((tab) => String(tab.value ?? ""));
        const filter = { projectId, dangerTypeId, unitEngineerId };
        return acceptStore.getDangerousEngineerAccepts(page, filter);
      }}
      row={(accept, more) => (
        <AcceptRow
          accept={accept}
          onPress={() => navigation.push("DangerousAcceptDetail", { id: accept.id ?? "" })}
          onMore={more}
        />
      )}
      copy={(accept) => navigation.navigate("CreateDangerousAccept", copyOf(accept))}
      mayChange={mayChangeAcceptance}
      edit={({ id }) => navigation.navigate("CreateDangerousAccept", { id: id ?? "" })}
      remove={(id) => acceptStore.dangerousEngineerAcceptDelete(id)}
      adding={memberId ? [{ text: "添加", press: add }] : []}
    />
  );
}

interface RowProps {
  accept: ListedAccept;
  onPress: () => void;
  onMore?: () => void;
}

function AcceptRow({ accept, onPress, onMore }: RowProps) {
  // Missing or empty parts are filtered out before joining, so a row with only a location "A区" and
  // a content "验收" reads "A区 验收" without stray spaces.
  const title = [
    accept.dangerEngineerType?.name,
    unitNames(accept, ", "),
    accept.location,
    accept.content,
  ];
  const people = itemsOf(accept.supervisors).map(({ name }) => name);
  // A null verdict is shown like a failed one, since only a truthy isPass gives the green state.
  return (
    <RecordRow
      title={title.filter(Boolean).join(" ")}
      time={accept.acceptTime}
      people={`验收人: ${people.join(",")}`}
      state={accept.isPass ? "合格" : "不合格"}
      stateColor={accept.isPass ? colors.green : colors.red}
      onPress={onPress}
      onMore={onMore}
    />
  );
}
